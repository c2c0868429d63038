/*
 * Builds the character panel once, with a fixed number of empty cells, and returns its view. Build
 * joins animator, scroller, cells and page marks; Cell makes one cell and wires its parts to the
 * item view, with Paw and Button as helpers. No character is known here: names, pictures and
 * visible buttons arrive when a cell's Initialize is called. Several positions depend on each
 * other, so a changed size needs the neighbouring numbers checked.
 */
using Hidamari.Client.Ui.Paging;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Hud.Panel;

static class CharacterInfoPanelLayout
{
    /// <summary>
    /// Two cells take 960 of the page's 1008 and leave 48 to spare; the panel is 12 wider than the
    /// page on each side.
    /// </summary>
    const float Width = 1032, Height = 524, PageWidth = 1008, CellWidth = 480, CellHeight = 420;

    /// <summary>
    /// Opening overshoots to 1.02 at .18 seconds before it settles at 1. Closing reports its end
    /// through an event at .14, the clip's full length, so the fade is complete by then; a longer
    /// clip needs the event moved too.
    /// </summary>
    static readonly AnimatorPlan moves = AnimatorPlan.Of(
        new("Open", new Clip("Open", .28f) { ClipTrack.Scale("", (0, .8f), (.18f, 1.02f), (.28f, 1)), ClipTrack.Alpha("", (0, 0), (.12f, 1)) }),
        new("Close", new Clip("Close", .14f)
        {
            ClipTrack.Scale("", (0, 1), (.14f, .86f)), ClipTrack.Alpha("", (0, 1), (.14f, 0)), ClipEvent.End(.14f, nameof(CharacterInfoPanelView.Anim_CloseFinished)),
        }));

    public static CharacterInfoPanelView Build()
    {
        var animator = new Animator { Plan = moves };
        var scroller = new PageScroller { PageWidth = PageWidth };
        var marks = new PageMarks { ActiveWidth = 20 };
        // Makes all CellCount cells now. The same array goes to the view, and their objects go
        // into the strip.
        CharacterInfoPanelItemView[] cells = [.. Enumerable.Range(0, CharacterInfoPanelView.CellCount).Select(_ => Cell())];
        // Has no width of its own here. It lies in a window with a ClipBox, so cells outside the
        // page are cut off.
        var strip = new SceneObject("Strip", Place.Left(0, 0, 0, CellHeight)) { cells.Select(cell => cell.Object) };
        var view = new CharacterInfoPanelView { Animator = animator, Scroller = scroller, Strip = (RectTransform)strip.Transform, Cells = cells, Marks = marks };
        // Grows out of the button below it.
        var panel = new SceneObject("Characters", Place.Bottom(0, 256 + Height / 2, Width, Height).WithPivot(.5f, 0))
        {
            new CanvasGroup(), animator, view, scroller,
            new SceneObject("Paper", Place.Fill()) { new Skin(Sprites.Popup) },
            new SceneObject("Tail", Place.Bottom(0, -14, 72, 40)) { new Skin(Sprites.PopupTail) { TakesTouches = false } },
            new SceneObject("Window", Place.Top(0, 234, PageWidth, CellHeight)) { new ClipBox(), strip },
            new SceneObject("Marks", Place.Bottom(0, 40, 900, 20)) { marks, new Row { Gap = 18, Align = new(.5f, .5f), KeepSizes = true } },
        };
        // Starts closed. The animator sits on this object, and so does the view that is returned,
        // which gives the caller the panel through its Object.
        panel.Active = false;
        return view;
    }

    static CharacterInfoPanelItemView Cell()
    {
        // Part of the face button, not a button of its own. Its centre is at 206 in a portrait 208
        // high, so it hangs 24 over the lower edge. The paws end at 55.5 and the text starts at
        // 60.
        var follow = new SceneObject("Follow", Place.TopLeft(104, 206, 204, 52))
        {
            new Skin(Sprites.PillTeal) { TakesTouches = false }, new TouchArea(), Paw(26, 31, 34, -10), Paw(42, 19, 27, 12),
            new SceneObject("Text", Place.Fill(60, 0, 14, 2)) { new Label(SceneText.Fotter.FollowButton.ToText(), TextLook.Title(26, TextLook.Cream)) },
        };
        // Both images also go to the CharacterIconView below. The face has no sprite yet and stays
        // hidden until it gets one.
        Image face = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true }, circle = Pictures.Of(Sprites.Disc);
        var portrait = new SurfaceButton("", Place.TopLeft(132, 126, 208, 208))
        {
            new SceneObject("Shadow", Place.Center(0, 8, 250, 250)) { Pictures.Of(Sprites.SoftShadow, Color.White.WithAlpha(.5f)) },
            new SceneObject("Rim", Place.Fill()) { Pictures.Of(Sprites.Disc, Color.Hex("#fffcf5")) },
            new SceneObject("Circle", Place.Fill(10, 10, 10, 10)) { circle }, new SceneObject("Face", Place.Center(0, 2, 186, 186)) { face }, follow,
        };
        portrait.HidesOff = true;
        // Only the guest's name may wrap: it has 110 of height to itself, while the cat's name has
        // a strip of 44 above the friendship.
        Label level = new("", TextLook.Title(38, TextLook.Cream)), name = new("", TextLook.Title(36) with { Wraps = true, LineSpacing = 1.15f }), catName = new("", TextLook.Title(32));
        // Made before the cell's object, because the tree below is put together from the view's
        // gauge and buttons.
        var view = new CharacterInfoPanelItemView
        {
            CharacterIconView = portrait.Object.Add(new CharacterIconView { IconImage = face, CharacterIconCircleImage = circle, Button = portrait }), FollowMark = follow, GuestName = name, CatName = catName,
            FriendshipLvGaugeView = new() { FriendshipGauge = new Gauge(Place.Bottom(0, 20, 186, 18)), FriendshipLvText = level },
            InfoButton = Button(SceneText.Fotter.InfoButton, Sprites.RingSky, Sprites.Profile), VoiceListButton = Button(SceneText.Fotter.VoiceButton, Sprites.RingMustard, Sprites.Voice),
            CostumeButton = Button(SceneText.Fotter.CostumeButton, Sprites.RingLavender, Sprites.Clothes), BrushingButton = Button(SceneText.Fotter.BrushingButton, Sprites.RingCoral, Sprites.Brush),
        };
        // Needs no variable: adding the view ties it to this object, and Build finds it again as
        // cell.Object. The gauge view sits on the Friendship object, so switching that off hides
        // heart, level, gauge and cat name together. All four buttons fit in the row: 10 + 4 * 96
        // + 3 * 20 = 454 of 464.
        _ = new SceneObject("Cell", Place.Left(0, 0, CellWidth, CellHeight))
        {
            view, new Skin(Sprites.Tile) { TakesTouches = false }, portrait,
            new SceneObject("Name", Place.TopLeft(355, 126, 214, 110)) { name },
            new SceneObject("Friendship", Place.TopLeft(355, 130, 186, 130))
            {
                view.FriendshipLvGaugeView, view.FriendshipLvGaugeView.FriendshipGauge, new SceneObject("CatName", Place.Top(0, -22, 214, 44)) { catName },
                new SceneObject("Heart", Place.Left(38, -28, 78, 78)) { Pictures.Of(Sprites.Heart) },
                new SceneObject("Level", Place.Left(38, -30, 60, 50)) { level },
                new SceneObject("Text", Place.Left(135, -28, 110, 40)) { new Label(SceneText.Fotter.Friendship.ToText(), TextLook.Title(26)) },
            },
            new SceneObject("Buttons", Place.Top(0, 314, 464, 96))
            {
                new Row { Gap = 20, Padding = new(10, 0, 0, 0), KeepSizes = true }, view.InfoButton.Object, view.VoiceListButton.Object, view.CostumeButton.Object, view.BrushingButton.Object,
            },
        };
        return view;
    }

    static SceneObject Paw(float x, float y, float size, float angle)
    {
        var paw = new SceneObject("Paw", Place.TopLeft(x, y, size, size)) { Pictures.Of(Sprites.TouchPaw) };
        // The angle is set on the finished object, since the place holds only position and size.
        paw.Transform.LocalAngle = angle;
        return paw;
    }

    /// <summary>
    /// One caption gives both the text below the ring and the object's name. The text is 114 wide
    /// on a ring of 96, so it stands out 9 on each side; with the row's gap of 20, neighbouring
    /// texts keep 2 between them.
    /// </summary>
    static SurfaceButton Button(Caption name, string ring, string picture)
    {
        var icon = Pictures.Of(picture);
        // Keeps the picture's proportions inside the square of 68.
        icon.KeepsShape = true;
        var button = new SurfaceButton(ring, Place.Sized(96, 96))
        {
            new SceneObject("Icon", Place.Center(0, -1, 68, 68)) { icon }, new SceneObject("Text", Place.Bottom(0, -24, 114, 36)) { new Label(name.Text, TextLook.Title(26)), new TouchArea() },
        };
        button.Object.Name = name.Name;
        return button;
    }
}
