/*
 * Draws one row of the pass: the level on a disc in the middle, the normal reward on the left and
 * the premium one on the right. The list hands a row its presenter through UpdateContent, which
 * passes each side on to a MissionPassRewardView. Cells may show one level after another, so both
 * classes set every changing part anew and keep their objects. The rows join into one thread
 * because each draws the piece above its own disc.
 */
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Events.Passes;

/// <summary>One level on the thread between the two tracks.</summary>
public sealed class MissionPassLevelRewardView : Component, ICompound, IListCell<MissionPassLevelRewardPresenter>
{
    /// <summary>
    /// The layout takes the size of its list cells from these.
    /// </summary>
    public const float Width = 1036, Height = 176;

    /// <summary>From the middle of a row to that of a track, and half the height of a level's disc.</summary>
    const float Track = 285, Disc = 46;

    static readonly Color reached = Color.Hex("#5fb0a4"), ahead = Color.Hex("#e9d8c2"), paleInk = Color.Hex("#8d6f66");

    readonly SceneObject ready = new("Ready", Place.Fill(0, 4, 0, 4)) { new Skin(Sprites.RowPass) { TakesTouches = false } };
    readonly Image thread = Pictures.Of(Sprites.White), disc = Pictures.Of(Sprites.Disc);
    readonly SceneObject threadRoot;
    readonly Label caption = new(SceneText.Common.Level.ToText(), TextLook.Title(22)), value = new("", TextLook.Title(38));
    readonly MissionPassRewardView normal = new(Place.Center(-Track, 0, 400, 120)), premium = new(Place.Center(Track, 0, 400, 120));

    public MissionPassLevelRewardView()
    {
        // Centred on the row's upper edge, at -88. Two disc middles lie 176 apart with 84 free
        // between the rims; the piece is 176 - 92 + 6 = 90 long and so slips 3 under each disc.
        threadRoot = new("Thread", Place.Center(0, -Height / 2, 14, Height - 2 * Disc + 6)) { thread };
        _ = new SceneObject("Level", Place.Sized(Width, Height))
        {
            this, Rule(-Track), Rule(Track), ready, threadRoot,
            new SceneObject("Disc", Place.Center(2 * Disc + 8, 2 * Disc + 8)) { Pictures.Of(Sprites.Disc, TextLook.Cream), new SceneObject("Colour", Place.Fill(7, 7, 7, 7)) { disc } },
            new SceneObject("Caption", Place.Center(0, -19, 70, 30)) { caption }, new SceneObject("Value", Place.Center(0, 12, 74, 46)) { value }, normal, premium,
        };
    }

    /// <summary>
    /// On the lower edge of the row, as a dotted line between this reward and the next.
    /// </summary>
    static SceneObject Rule(float x) => new("Rule", Place.Center(x, Height / 2, 384, 6)) { new Skin(Sprites.DottedLine) { TakesTouches = false } };

    public void UpdateContent(MissionPassLevelRewardPresenter item, int index)
    {
        var row = item.LevelReward;
        value.Text = $"{row.Level}";
        ready.Active = row.CanReceive;
        // The thread comes from the level before.
        threadRoot.Active = index > 0;
        // The thread takes the colour of the level it leads to, so it turns pale right after the
        // last level reached.
        thread.Color = disc.Color = row.IsUnreleased ? ahead : reached;
        caption.Color = value.Color = row.IsUnreleased ? paleInk : TextLook.Cream;
        normal.Initialize(item.NormalReward);
        premium.Initialize(item.PremiumReward);
    }
}

/// <summary>What a level brings on one of the tracks.</summary>
public sealed class MissionPassRewardView : Component, ICompound
{
    const float Side = 120, Gap = 16;

    readonly CanvasGroup group = new();
    /// <summary>
    /// The row is centred and keeps the icons' sizes; the place of the stamp is reckoned from that.
    /// </summary>
    readonly SceneObject icons = new("Icons", Place.Fill()) { new Row { Gap = Gap, Align = new(.5f, .5f), KeepSizes = true } };
    readonly SceneObject stamp = new("Received", Place.Center(0, -52, 74, 74)) { Pictures.Of(Sprites.Stamp) };
    /// <summary>
    /// Grows to the largest number of items met so far and never shrinks.
    /// </summary>
    readonly List<CompositeItemView> itemViews = [];

    /// <summary>
    /// The stamp lies outside the group, so it keeps its full strength when the things are faded.
    /// </summary>
    public MissionPassRewardView(RectTransform place) => _ = new SceneObject("Reward", place) { this, new SceneObject("Things", Place.Fill()) { group, icons }, stamp };

    public void Initialize(MissionPassRewardPresenter presenter)
    {
        var (reward, items) = (presenter.Reward, presenter.Items);
        // Only missing views are made. After a level with three items, one with a single item
        // reuses the first view and the loop below hides the other two.
        while (itemViews.Count < items.Count)
        {
            itemViews.Add(new(Place.Sized(Side, Side), new(new(), EnableNewIcon: false, EnableBreakLimitCount: false)));
            icons.Add(itemViews[^1]);
        }
        for (var i = 0; i < itemViews.Count; i++)
        {
            itemViews[i].Object.Active = i < items.Count;
            if (i < items.Count) itemViews[i].Initialize(items[i]);
        }
        // Received is asked first, so a collected reward is faded to half whatever else holds; one
        // not yet released is only slightly pale.
        group.Alpha = reward.IsReceived ? .5f : reward.IsUnreleased ? .85f : 1;
        // With no items there is no corner to stamp. Otherwise the middle of the last icon lies (n
        // - 1) * 136 / 2 to the right, and the stamp 52 beyond: at 52 for one item, at 188 for
        // three.
        stamp.Active = reward.IsReceived && items.Count > 0;
        // On the corner of the last one.
        ((RectTransform)stamp.Transform).AnchoredPosition = new((items.Count - 1) * (Side + Gap) / 2 + 52, 52);
    }
}
