/*
 * Fills one gallery screen with interface parts that move or change by themselves. Fill builds
 * everything in one synchronous pass, roughly from top to bottom, and ties each behaviour to the
 * picture, label or group it drives. The texts get their values once their labels are on the
 * screen. The last step starts MoveAsync, which runs on beside the screen, turning the carousel
 * and showing and hiding both faders until the carousel is gone.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Ui.Effects;
using Hidamari.Client.Ui.Fading;
using Hidamari.Client.Ui.Kit;
using Hidamari.Client.Ui.Paging;
using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Ui.Text;
using Hidamari.Game.Items.Icons;
using System.Numerics;

namespace Hidamari.Desktop.Gallery;

/// <summary>What moves, fades or shines by itself: a drifting ground, a carousel on its way, faders half-way, a light on a picture; and texts that follow values.</summary>
sealed class MovingPartsExhibit() : KitExhibit("moving")
{
    /// <summary>
    /// The curtain's clips last half a second each, so this moment falls inside them and catches it
    /// part of the way.
    /// </summary>
    public override double Seconds => .3;

    protected override void Fill(SceneObject screen)
    {
        screen.Add(new BgCommon(Place.Fill(), TitleSprites.LoadingGround, new(40, 30)).Object);
        screen.Add(Tag.TitleOf(In("うごくもの", "Moving Parts")).Object);

        RoundButton left = new(Sprites.Previous, Place.TopLeft(70, 420, 0, 0)), right = new(Sprites.Next, Place.TopRight(70, 420, 0, 0));
        SceneObject[] pages = [.. new[] { Sprites.Sofa, Sprites.Capsules, Sprites.Gift }.Select(Page)];
        var strip = new SceneObject("Strip", Place.Fill()) { pages };
        var carousel = new HorizontalCarousel { Content = (RectTransform)strip.Transform, LeftScrollButton = left, RightScrollButton = right };
        screen.Add(new SceneObject("Carousel", Place.Top(0, 420, 760, 420)) { carousel, new TouchArea(), new ClipBox(), strip });
        // The buttons stand outside the carousel's object, so the ClipBox that cuts the strip to
        // 760 by 420 leaves them whole.
        screen.Add(left);
        screen.Add(right);

        var group = new CanvasGroup();
        var byOpacity = new ParametricFader(group);
        // The clips mirror each other: "Out" scales from 0 to 1 in half a second, "In" from 1 back
        // to 0. The curtain's Animator is given this fader's own Plan, which ties the two
        // together.
        var byClips = new AnimationFader(new Clip("Out", .5f) { ClipTrack.Scale("", (0, 0), (.5f, 1)) }, new Clip("In", .5f) { ClipTrack.Scale("", (0, 1), (.5f, 0)) });
        screen.Add(new SceneObject("Cover", Place.Top(-250, 800, 400, 240)) { group, byOpacity, new Skin(Sprites.CardTeal) });
        screen.Add(new SceneObject("Curtain", Place.Top(250, 800, 400, 240)) { byClips, new Animator { Plan = byClips.Plan }, new Skin(Sprites.CardTeal) });

        screen.Add(new SceneObject("Lit", Place.Top(-250, 1120, 300, 300)) { Pictures.Of(Sprites.Gift), new HighlightRect { Scale = 1.6f, Size = new(.4f), Position = new(.35f) } });
        screen.Add(Tinted());

        Label before = new("", TextLook.Title(52, TextLook.SoftInk)), after = new("", TextLook.Title(60, TextLook.Teal)), period = new("", TextLook.Title(34));
        var change = new DeltaValueIndicator(before, after);
        var time = new TimePeriodText(period, DateTimeFormatType.MonthDayHourMinute);
        screen.Add(new SceneObject("Values", Place.Top(0, 1400, 960, 150))
        {
            new Skin(Sprites.Card), change, new SceneObject("Before", Place.Center(-200, 0, 300, 80)) { before },
            new SceneObject("Arrow", Place.Center(0, 0, 60, 60)) { Pictures.Of(Sprites.ChevronRight) }, new SceneObject("After", Place.Center(200, 0, 300, 80)) { after },
        });
        screen.Add(new SceneObject("Period", Place.Top(0, 1530, 960, 60)) { time, period });
        // Both labels are empty until this call. The format groups digits and drops decimals: 1350
        // reads ×1,350 where a comma groups.
        change.SetValues(1200, 1350, "×{0:N0}");
        time.SetStartAndEnd(new(2026, 4, 1, 12, 0, 0), new(2026, 4, 15, 11, 59, 0));

        TileButton news = new(In("おしらせ", "News"), Sprites.Bell, Place.Top(-130, 1720, 230, 230)), presents = new(In("プレゼント", "Presents"), Sprites.Gift, Place.Top(130, 1720, 230, 230));
        screen.Add([news.Object, presents.Object]);
        news.Badge.IsShown = true;
        // Not awaited, because the loop lasts as long as the carousel and Fill has to return.
        MoveAsync(carousel, byOpacity, byClips).Forget();
    }

    /// <summary>
    /// The card takes no touches, so a drag over a page is left to the TouchArea around the strip.
    /// </summary>
    static SceneObject Page(string picture) => new(picture, Place.Fill()) { new SceneObject("Card", Place.Fill(20, 20, 20, 20)) { new Skin(Sprites.Card) { TakesTouches = false }, new SceneObject("Picture", Place.Center(260, 260)) { Pictures.Of(picture) } } };

    /// <summary>The same picture as beside it, with a colour of its own through a value of its shader.</summary>
    static SceneObject Tinted()
    {
        var picture = Pictures.Of(Sprites.Gift);
        // The added light is multiplied by the picture's alpha, so clear pixels stay unlit: at
        // alpha .5 a green of .35 adds .175. The name _Emission must be the same here and in the
        // ShaderProperty below, since only that string joins them.
        picture.Material = new(new("glowing", "uniform vec4 _Emission;\nvec4 paint() { vec4 c = texture(picture, uv) * color; return vec4(c.rgb + _Emission.rgb * c.a, c.a); }"));
        var modifier = new UiMaterialModifier();
        var element = new SceneObject("Glowing", Place.Top(250, 1120, 300, 300)) { picture, modifier };
        var emission = new UiMaterialModifier.ShaderProperty<Vector4>("_Emission");
        emission.SetValue(new(.1f, .35f, .3f, 0));
        modifier.Initialize();
        modifier.AddVectorProperty(emission);
        return element;
    }

    static async Task MoveAsync(HorizontalCarousel carousel, params FaderBase[] faders)
    {
        // Lets Fill return before the first scroll is asked for.
        await Wait.NextFrame();
        while (carousel.Exists())
        {
            // Forgotten, so that both faders run during the scroll, which alone is awaited.
            foreach (var fader in faders) fader.ShowAsync().Forget();
            await carousel.TryScrollAsync(carousel.FocusingItemIndex + 1);
            await Wait.Seconds(1);
            foreach (var fader in faders) fader.HideAsync().Forget();
            await Wait.Seconds(1);
        }
    }
}
