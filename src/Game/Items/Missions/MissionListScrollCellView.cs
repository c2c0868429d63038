/*
 * Shows one mission as a row of a list. The parts are built once in the constructor, and
 * UpdateContent fills them anew for each mission the cell is given, so it must set everything that
 * can differ between two missions. The receive state decides the row's look, the fading and which
 * of the three parts on the right is seen: two buttons or a tag. Taps go out through onClick with
 * the index last stored.
 */
using System.Globalization;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Missions;
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Missions;

/// <summary>What to do, how far it has come, and what it brings.</summary>
public sealed class MissionListScrollCellView : Component, ICompound, IListCell<MissionListScrollCellPresenter>
{
    public const float Width = 960, Height = 164;

    readonly Skin row = new(Sprites.RowPlain) { TakesTouches = false };
    readonly Image sign = Pictures.Of("");
    readonly Label description = new("", TextLook.Title(32) with { Horizontal = HorizontalAlignment.Left, Wraps = true, LineSpacing = 1.2f }), progress = new("", TextLook.Title(30) with { Horizontal = HorizontalAlignment.Left });
    readonly Gauge gauge = new(Place.TopLeft(284, 112, 240, 18));
    /// <summary>
    /// The inner new() runs the initializers of ItemIconOption: free size, quantity and both taps
    /// on. A default value would mean size S with all of them off. Being free, the icon shrinks
    /// from 220 to this place, to about .51. Limit breaks are off because they would hide the
    /// quantity of a decoration.
    /// </summary>
    readonly CompositeItemView icon = new(Place.TopLeft(645, 82, 112, 112), new(new(), EnableNewIcon: false, EnableBreakLimitCount: false));
    readonly TextButton ongoing, canReceive;
    readonly Tag received = new(SceneText.Mission.ReceivedButton, Sprites.TagRule, Place.Right(124, 0, 204, 60));
    readonly CanvasGroup group = new();
    /// <summary>
    /// Read by the button actions at the moment of the tap, so a reused cell reports the row it
    /// shows now, not its first one.
    /// </summary>
    int index;

    /// <param name="onClick">Gets the index of the row.</param>
    public MissionListScrollCellView(Action<int> onClick)
    {
        sign.KeepsShape = true;
        ongoing = new(SceneText.Mission.ProgressButton, ButtonLook.Paper, Place.Right(124, 0, 204, 72), () => onClick(index));
        // Both buttons call the same action with nothing but the index; the receiver must look at
        // the mission's state to tell them apart.
        canReceive = new(SceneText.Mission.ReceiveButton, ButtonLook.Coral, Place.Right(124, 0, 204, 72), () => onClick(index));
        _ = new SceneObject("Mission", Place.Sized(Width, Height))
        {
            this, row,
            new SceneObject("Contents", Place.Fill())
            {
                group, new SceneObject("Frame", Place.Left(82, 0, 120, 120)) { new Skin(Sprites.Frame(0)) { TakesTouches = false }, new SceneObject("Sign", Place.Center(78, 78)) { sign } },
                new SceneObject("Description", Place.TopLeft(372, 56, 416, 84)) { description }, gauge, new SceneObject("Progress", Place.TopLeft(500, 112, 156, 50)) { progress }, icon,
            },
            ongoing, canReceive, received,
        };
    }

    public void UpdateContent(MissionListScrollCellPresenter item, int index)
    {
        this.index = index;
        var (mission, state) = (item.Mission, item.Mission.ReceiveState);
        // Subscribes to the picture but does not request it; that takes a Prepare on the
        // presenter.
        icon.Initialize(item.ItemIconPresenter);
        sign.SetSprite(SignOf(mission.AchieveType));
        description.Text = mission.Description;
        // Each number is shortened by itself, so 9999 of 10000 has plain digits on the left and a
        // unit on the right.
        progress.Text = $"{Count(mission.Progress)}/{Count(mission.MaxProgress)}";
        progress.Color = state == MissionReceiveState.CanReceive ? TextLook.Red : TextLook.SoftInk;
        // The comparison caps the gauge at full and also keeps a goal of 0 from the division,
        // which would throw for decimals: 0 of 0 counts as full, 3 of 4 gives .75.
        gauge.Value = mission.Progress >= mission.MaxProgress ? 1 : (float)(mission.Progress / mission.MaxProgress);
        row.Sprite = state == MissionReceiveState.CanReceive ? Sprites.RowReady : Sprites.RowPlain;
        // Fades only what lies in Contents; the row itself and the tag for a received reward keep
        // their full strength.
        group.Alpha = state == MissionReceiveState.Received ? .5f : 1;
        (ongoing.Object.Active, canReceive.Object.Active, received.Object.Active) =
            (state == MissionReceiveState.Ongoing, state == MissionReceiveState.CanReceive, state == MissionReceiveState.Received);
    }

    /// <summary>Coins soon have more digits than there is room.</summary>
    static string Count(decimal number) => number < 10000 ? number.ToString(CultureInfo.InvariantCulture) : number.ToStringWithUnit("G3", provider: CultureInfo.InvariantCulture);

    /// <summary>
    /// Types without an arm get the general mission sign, so a new one works before it has its own.
    /// Medals count upwards in worth, from 1 for bronze to 3 for gold.
    /// </summary>
    static string SignOf(MissionAchieveType achieveType) => achieveType switch
    {
        MissionAchieveType.Login => Sprites.Home,
        MissionAchieveType.Gacha or MissionAchieveType.CoinGacha => Sprites.Capsules,
        MissionAchieveType.Brushing or MissionAchieveType.BrushingSuccess => Sprites.Brush,
        MissionAchieveType.MiniGame => Sprites.Cup,
        MissionAchieveType.MiniGameGold => Sprites.Medal(3),
        MissionAchieveType.MiniGameSilver => Sprites.Medal(2),
        MissionAchieveType.MiniGameBronze => Sprites.Medal(1),
        MissionAchieveType.Noodle => Sprites.Bowl,
        MissionAchieveType.Coin => Sprites.Coin,
        MissionAchieveType.EventGood => Sprites.Thumb,
        MissionAchieveType.Ad => Sprites.Film,
        MissionAchieveType.Facility => Sprites.Gear,
        MissionAchieveType.Shop => Sprites.Shop,
        MissionAchieveType.Sns => Sprites.Link,
        MissionAchieveType.GetDecoType => Sprites.Sofa,
        MissionAchieveType.DecoDeck => Sprites.Album,
        _ => Sprites.Missions,
    };
}
