/*
 * Builds the scene of the event's mission pass. The parts that change later are made first and
 * handed to the view, and the same instances are then placed in the tree, so the view steers
 * exactly what is on the screen. The rewards and the missions each lie under a root of their own,
 * of which the view shows one at a time. The tab bar, the level card and the collect button stand
 * outside those roots and stay visible on both tabs.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Passes;

sealed class EventMissionPassLayout : ISceneLayout
{
    /// <summary>Room below the lists for the button.</summary>
    const float Foot = 200;

    public string Name => SceneName.EventMissionPass;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // Hidden until its sprite has been loaded, so no blank picture shows on the card.
        Image banner = new() { TakesTouches = false, HidesWithoutSprite = true };
        // The gap has to stay 0: each row draws the piece of thread that reaches up into the row
        // above, and any space between rows would tear it.
        ListBox<MissionPassLevelRewardPresenter> rewards = new(
            Place.Fill(0, 824, 0, Foot), new(MissionPassLevelRewardView.Width, MissionPassLevelRewardView.Height), () => new MissionPassLevelRewardView().Object, gap: new(0));
        SceneObject noMission = new("NoMission", Place.Top(0, 1100, 900, 90)) { new Label(SceneText.EventMissionPass.NoMissionMessage.ToText(), TextLook.Text(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) };
        // The one badge sits on the button and is also given to the view, which writes the count.
        Badge badge = new(Place.TopRight(18, 14, 50, 50));
        var view = new EventMissionPassView
        {
            Banner = banner, Level = new(Place.Top(0, 510, 1008, 148)), TabListView = new(Place.Top(0, 698, 1008, 84), SceneText.EventMissionPass.RewardTab, SceneText.EventMissionPass.MissionTab),
            Rewards = rewards, Missions = new(Place.Fill(36, 764, 36, Foot)), NoMission = noMission, Badge = badge,
            BulkReceiveButton = new(SceneText.EventMissionPass.BulkReceipetButton, ButtonLook.Coral, Place.Bottom(0, 100, 600, 108)) { badge },
            TabRoots = [new("Rewards", Place.Fill()), new("Missions", Place.Fill())],
        };
        // The roots are looked up by the model's tab numbers, so their order in TabRoots must
        // follow those. The offsets of -285 and 285 match the track distance in
        // MissionPassLevelRewardView; change both together or the rewards slide off their strips.
        view.TabRoots[EventMissionPassModel.RewardTab].Add([Track(-285, Sprites.Tile, SceneText.EventMissionPass.NormalReward), Track(285, Sprites.TileYellow, SceneText.EventMissionPass.PremiumReward, Sprites.Crown), rewards.Object]);
        view.TabRoots[EventMissionPassModel.MissionTab].Add([view.Missions.Object, noMission]);
        scene.Add(new SceneObject("EventMissionPass", new RectTransform())
        {
            new EventMissionPassLifetimeScope(), new EventMissionPassScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            EventStreet.Soft(),
            new SceneObject("Banner", Place.Top(0, 282, 1008, 252)) { new Skin(Sprites.Card) { TakesTouches = false }, Pictures.Rounded(Place.Fill(8, 8, 8, 8), banner) },
            view.Level, new SceneObject("Sheet", Place.Fill(0, 620, 0, -100)) { new Skin(Sprites.Sheet) }, view.TabRoots, view.TabListView, view.BulkReceiveButton,
            new BackArrow(), Tag.TitleOf(SceneText.EventCommon.EventMissionPass),
        });
    }

    /// <summary>The strip on which the rewards of one kind lie.</summary>
    static SceneObject Track(float x, string ground, SceneTextId name, string? icon = null)
    {
        var style = TextLook.Title(32, icon == null ? TextLook.SoftInk : Color.Hex("#a8672c"));
        var title = icon == null ? new Label(name.ToText(), style) : new Label(AmountText.Of(name.ToText()), style.Behind(icon));
        // The insets put the strip's middle at x from the centre of a screen 1080 wide. For x =
        // -285 they are 36 on the left and 606 on the right, for 285 the reverse, which leaves a
        // width of 438 both times. The strip reaches 16 further down than the list.
        return new($"Track{x}", Place.Fill(540 + x - 219, 764, 540 - x - 219, Foot - 16)) { new Skin(ground) { TakesTouches = false }, new SceneObject("Name", Place.Top(0, 36, 400, 50)) { title } };
    }
}
