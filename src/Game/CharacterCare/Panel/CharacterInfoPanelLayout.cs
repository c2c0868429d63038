/*
 * Builds the object tree of a popup with a paged strip of character cells and returns the view
 * that drives it. Build makes the animator, scroller, marks and cells first, because the view
 * takes references to them, and then hangs them all into the panel. Cell puts together the
 * portrait, friendship gauge and buttons of one character, with Paw and Button for the repeated
 * pieces. No character data is filled in here: the face has no sprite, the level no text and the
 * gauge no width.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Game.CharacterCare.Friendships;
using Hidamari.Game.Ui.Icons;
using Hidamari.Game.Ui.Kit;
using Hidamari.Game.Ui.Paging;
using Hidamari.Masters;

namespace Hidamari.Game.CharacterCare.Panel;

static class CharacterInfoPanelLayout
{
    /// <summary>
    /// A page of 1008 holds two cells of 480 with 48 to spare, and leaves 12 of the panel free on
    /// either side. The window, 420 high around 234, ends at 444, so the lowest 80 stay free for
    /// the page marks.
    /// </summary>
    const float Width = 1032, Height = 524, PageWidth = 1008, CellWidth = 480, CellHeight = 420;

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay above the styles that paint with
    /// it, and captionStyle above followStyle.
    /// </summary>
    static readonly Color ink = Color.Hex("#5b3a36");
    static readonly TextStyle captionStyle = new() { Font = FontFamilies.ExtraBold, Size = 26, SmallestSize = 20, Wraps = false, Paint = new(ink) };
    /// <summary>
    /// Differs from the caption in its paint alone; a new font or size there changes this one too.
    /// </summary>
    static readonly TextStyle followStyle = captionStyle with { Paint = new(Color.White) };
    static readonly TextStyle levelStyle = new() { Font = FontFamilies.ExtraBold, Size = 38, Wraps = false, Paint = new(Color.White) };

    /// <summary>
    /// Opening overshoots to 1.02 at .18 s and settles at 1, while the panel is opaque from .12 s
    /// on. Closing ends with an event that finds Anim_CloseFinished by name, so that method has to
    /// remain on the view, which sits on the same object as the animator.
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
        // The scroller's page and the window's width share one constant, so that one page fills
        // the window exactly.
        var scroller = new PageScroller { PageWidth = PageWidth };
        var marks = new PageMarks();
        CharacterInfoPanelItemView[] cells = [.. Enumerable.Range(0, CharacterInfoPanelView.CellCount).Select(_ => Cell())];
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
        // The panel stays hidden until somebody activates it. The view returned below is a
        // component of this panel, so its Object leads there.
        panel.Active = false;
        return view;
    }

    /// <summary>
    /// Parts that the views refer to are made first and placed in the tree afterwards, which is why
    /// the order runs from the inside out.
    /// </summary>
    static CharacterInfoPanelItemView Cell()
    {
        // An image needs a sprite to be made, so the face gets the white one and loses it on the
        // next line.
        Image face = Pictures.Of(Sprites.White), circle = Pictures.Of(Sprites.Disc);
        (face.Sprite, face.KeepsShape) = (null, true);
        // The mark hangs in the portrait but is also handed to the cell's view, which can so
        // switch it apart from the face. The ground reaches 32 beyond each edge, 268 by 116 in
        // all. The text starts at 60, past the paws, whose untilted right edges lie at 43 and
        // 55.5.
        var follow = new SceneObject("Follow", Place.TopLeft(104, 206, 204, 52))
        {
            new SceneObject("Ground", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.PillTeal) },
            Paw(26, 31, 34, -10), Paw(42, 19, 27, 12),
            new SceneObject("Text", Place.Fill(60, 0, 14, 2)) { new FixedText(SceneText.Fotter.FollowButton, followStyle) },
        };
        // Later layers lie over earlier ones. The circle is inset by 10 and leaves that much of
        // the rim in sight: 188 of 208. The follow mark comes last to cover the lower edge of the
        // face.
        var portrait = new PictureButton("Portrait", Place.TopLeft(132, 126, 208, 208),
            new SceneObject("Shadow", Place.Center(0, 8, 250, 250)) { Pictures.Of(Sprites.SoftShadow, Color.White.WithAlpha(.5f)) },
            new SceneObject("Rim", Place.Fill()) { Pictures.Of(Sprites.Disc, Color.Hex("#fffcf5")) },
            new SceneObject("Circle", Place.Fill(10, 10, 10, 10)) { circle },
            new SceneObject("Face", Place.Center(0, 2, 186, 186)) { face },
            follow);
        var icon = new CharacterIconView { IconImage = face, CharacterIconCircleImage = circle, Button = portrait };
        // The icon view needs the finished button, so it joins the button's object after both
        // exist.
        portrait.Object.Add(icon);
        Label level = new("", levelStyle);
        // Starts with no width and has its pivot on the left edge, so that a growing width extends
        // it to the right.
        var fill = new SceneObject("Fill", Place.Left(0, 0, 0, 18).WithPivot(0, .5f)) { Pictures.Of(Sprites.GaugeFill) };
        var gauge = new FriendshipLvGaugeView { FriendshipGauge = (RectTransform)fill.Transform, FriendshipLvText = level };
        // Four buttons of 102 and three gaps of 14 take 450 of the 464 in the row below.
        var (info, voice) = (Button(SceneText.Fotter.InfoButton, Sprites.RingSky, Sprites.Profile, 66), Button(SceneText.Fotter.VoiceButton, Sprites.RingMustard, Sprites.Voice, 64));
        var (costume, brush) = (Button(SceneText.Fotter.CostumeButton, Sprites.RingLavender, Sprites.Clothes, 72), Button(SceneText.Fotter.BrushingButton, Sprites.RingCoral, Sprites.Brush, 72));
        var view = new CharacterInfoPanelItemView
        {
            CharacterIconView = icon, FriendshipLvGaugeView = gauge, FollowMark = follow, InfoButton = info, VoiceListButton = voice, CostumeButton = costume, BrushingButton = brush,
        };
        // The object needs no variable: the view is among its components, and Build reaches it
        // through cell.Object.
        _ = new SceneObject("Cell", Place.Left(0, 0, CellWidth, CellHeight))
        {
            view, Pictures.Of(Sprites.Tile),
            portrait,
            new SceneObject("Friendship", Place.TopLeft(355, 130, 186, 130))
            {
                gauge,
                new SceneObject("Heart", Place.Left(38, -28, 78, 78)) { Pictures.Of(Sprites.Heart) },
                new SceneObject("Level", Place.Left(38, -30, 78, 50)) { level },
                new SceneObject("Text", Place.Left(135, -28, 110, 40)) { new FixedText(SceneText.Fotter.Friendship, captionStyle) },
                new SceneObject("Gauge", Place.Bottom(0, 20, 186, 18)) { Pictures.Of(Sprites.Gauge), fill },
            },
            new SceneObject("Buttons", Place.Top(0, 336, 464, 140))
            {
                new Row { Gap = 14, Align = new(.5f, 0), KeepSizes = true }, info.Object, voice.Object, costume.Object, brush.Object,
            },
        };
        return view;
    }

    static SceneObject Paw(float x, float y, float size, float angle)
    {
        var paw = new SceneObject("Paw", Place.TopLeft(x, y, size, size)) { Pictures.Of(Sprites.TouchPaw) };
        paw.Transform.LocalAngle = angle;
        return paw;
    }

    static PictureButton Button(SceneTextId name, string ring, string picture, float size)
    {
        const float radius = 48, scale = radius / 73;
        // The ring's picture has a margin around the circle, which shrinks by the same factor as
        // the circle. A margin of 20 becomes about 13.2, so the picture is drawn about 122.3 wide
        // for a circle of 96. Without it the circle would come out smaller than its radius says.
        var margin = Sprites.Margin(ring) * scale;
        var icon = Pictures.Of(picture);
        icon.KeepsShape = true;
        // The circle takes the upper 96 and the caption the stretch from 102 to 138. The caption
        // may be 116 wide and so stand out 7 on each side of the button.
        return new PictureButton(name.Id, Place.Sized(102, 140),
            new SceneObject("Ring", Place.Top(0, radius, radius * 2 + 2 * margin, radius * 2 + 2 * margin)) { Pictures.Of(ring) },
            new SceneObject("Icon", Place.Top(0, radius - 1, size, size)) { icon },
            new SceneObject("Text", Place.Top(0, 120, 116, 36)) { new FixedText(name, captionStyle) });
    }
}
