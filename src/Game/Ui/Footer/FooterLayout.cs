/*
 * Builds the object tree of the footer: a wooden bar, the character panel and six buttons in five
 * columns. Build makes the parts that change later, puts them into the tree and hands the same
 * instances to FooterView, which drives them. Button makes each button from its column, ring and
 * icon. Object names matter, because the animation clips find their targets by them.
 */
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Game.CharacterCare.Panel;
using Hidamari.Game.Ui.Buttons;
using Hidamari.Game.Ui.Kit;
using Hidamari.Masters;

namespace Hidamari.Game.Ui.Footer;

static class FooterLayout
{
    /// <summary>
    /// Half the width of a button before scaling, so each button's place is 146 wide and high.
    /// </summary>
    const float Radius = 73;

    static readonly TextStyle nameStyle = new() { Font = FontFamilies.ExtraBold, Size = 26, Wraps = false, Paint = new(Color.Hex("#fffaf0")) };
    static readonly TextStyle countStyle = new() { Font = FontFamilies.ExtraBold, Size = 27, SmallestSize = 18, Wraps = false, Paint = new(Color.White) };

    /// <summary>
    /// The names "Open" and "Close" are those that FooterView plays. "Character" and "Close" as
    /// targets must match the object names, which Button takes from the FooterButtonType.
    /// </summary>
    static readonly AnimatorPlan layouts = AnimatorPlan.Of(new("Rest"), new("Open", Appear("Character")), new("Close", Appear("Close")));

    /// <summary>
    /// Grows the button from half size to 1.08 at .18 s and settles at 1 at .3 s, while it fades in
    /// within the first .1 s.
    /// </summary>
    static Clip Appear(string button) => new(button, .3f) { ClipTrack.Scale(button, (0, .5f), (.18f, 1.08f), (.3f, 1)), ClipTrack.Alpha(button, (0, 0), (.1f, 1)) };

    public static SceneObject Build()
    {
        var animator = new Animator { Plan = layouts };
        var night = new CanvasGroup { Alpha = 0 };
        // Starts without a sprite; FooterView sets it once the face is loaded.
        var face = Pictures.Of(Sprites.White);
        (face.Sprite, face.KeepsShape) = (null, true);
        var panel = CharacterInfoPanelLayout.Build();
        // Character and Close share column 2, and FooterView shows one of them at a time. The
        // badge texts are first values: Gacha and Mission get real counts later, while FooterView
        // sets no count for Menu, so its "!" stays.
        FooterButton[] buttons =
        [
            Button(FooterButtonType.Deco, 0, SceneText.Fotter.DecorationButton, Sprites.RingCoral, Icon(Sprites.Sofa)),
            Button(FooterButtonType.Gacha, 1, SceneText.Fotter.GachaButton, Sprites.RingLavender, Icon(Sprites.Capsules), "1"),
            Button(FooterButtonType.Character, 2, SceneText.Fotter.CharacterButton, Sprites.RingMustard, new("Face", Place.Center(0, 2, 132, 132)) { face }),
            Button(FooterButtonType.Close, 2, SceneText.Fotter.CloseButton, Sprites.RingWood, Icon(Sprites.Home)),
            Button(FooterButtonType.Mission, 3, SceneText.Fotter.MissionButton, Sprites.RingTeal, Icon(Sprites.Missions), "1"),
            Button(FooterButtonType.Menu, 4, SceneText.Fotter.MenuButton, Sprites.RingSky, Icon(Sprites.Menu), "!"),
        ];
        return new SceneObject("Footer", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Bars },
            new SceneObject("Bar", Place.Fill())
            {
                new FooterView { Buttons = buttons, Face = face, Animator = animator, CharacterInfoPanel = panel, NightWood = night },
                animator,
                panel.Object,
                new SceneObject("Wood", Place.BottomBar(210, -2))
                {
                    Pictures.Of(Sprites.Wood), new TouchArea(),
                    new SceneObject("Night", Place.Fill()) { night, Pictures.Of(Sprites.WoodNight) },
                },
                buttons.Select(button => button.Object),
            },
        };
    }

    static SceneObject Icon(string sprite)
    {
        // The zero size is only a start, as SetNativeSize then takes the size from the sprite.
        var icon = new SceneObject("Icon", Place.Center(0, -3, 0, 0)) { Pictures.Of(sprite) };
        icon.Get<Image>()!.SetNativeSize();
        return icon;
    }

    static FooterButton Button(FooterButtonType type, int column, SceneTextId name, string ring, SceneObject icon, string? badge = null)
    {
        // The heights form an arc: 122 at the ends, 128 next to the middle and 140 in the middle.
        // The middle button is scaled by 80 / 73, which gives it a radius of 80.
        var (size, height) = column == 2 ? (80 / Radius, 140f) : (1, column is 1 or 3 ? 128 : 122);
        var margin = Sprites.Margin(ring);
        // Negative insets make the pictures larger than the button by the margin of the ring
        // sprite, so that what lies outside the ring has room.
        SceneObject off = new("Off", Place.Fill(-margin, -margin, -margin, -margin)) { Pictures.Of(ring) },
            on = new("On", Place.Fill(-margin, -margin, -margin, -margin)) { Pictures.Of(Sprites.Active(ring)) };
        // Matches FooterButton.IsOn, which begins as false; otherwise the first SetIsOn(false)
        // would return early and leave the wrong picture.
        on.Active = false;
        var raised = new SceneObject("Raised", Place.Fill()) { off, on, icon, NameTag(name) };
        // The scale sits on this inner object because the appearing clip ends with the outer one
        // at scale 1, which would undo it there.
        raised.Transform.LocalScale = new(size, size, 1);
        Label? count = badge == null ? null : new(badge, countStyle);
        var mark = count == null ? null : new SceneObject("Badge", Place.Center(54, -52, 50, 50)) { Pictures.Of(Sprites.Badge), new SceneObject("Count", Place.Fill(5, 0, 5, 0)) { count } };
        if (mark != null)
        {
            mark.Active = false;
            raised.Add(mark);
        }
        // The offset from the middle of a 1080 wide bar is 118 + column * 211 - 540: -422, -211,
        // 0, 211 and 422 for columns 0 to 4.
        var press = new PictureButton($"{type}", Place.Bottom(118 + column * 211 - 540, height, Radius * 2, Radius * 2), raised) { Sound = type == FooterButtonType.Close ? AppButton.SeType.Cancel : AppButton.SeType.Ok };
        var button = new FooterButton
        {
            Type = type, Button = press, Raised = (RectTransform)raised.Transform, SelectedContents = on, NonSelectedContents = off, Badge = mark, BadgeCount = count,
        };
        // Joins the button's own object, so button.Object is the whole button that Build adds and
        // FooterView shows or hides.
        press.Object.Add(button);
        return button;
    }

    /// <summary>As wide as the name asks.</summary>
    static SceneObject NameTag(SceneTextId name) => new("Name", Place.Center(0, Radius + 4, 100, 40))
    {
        new Row { Padding = new(17, 0, 17, 0), Align = new(.5f, .5f), Stretch = true }, new FitContent { Across = true }, Pictures.Of(Sprites.TagInk),
        new SceneObject("Text", Place.Sized(60, 40)) { new FixedText(name, nameStyle) },
    };
}
