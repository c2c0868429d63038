using Hidamari.Engine.Animation;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Game.Startup.Navigation;
using Hidamari.Game.Startup.Screens;
using Hidamari.Game.Ui;
using Hidamari.Game.Ui.Kit;
using Hidamari.Game.Ui.Splash;
using Hidamari.Masters;

namespace Hidamari.Game.Startup.Title;

sealed class TitleLayout : ISceneLayout
{
    static readonly Color ink = Color.Hex("#5b3a36"), cream = Color.Hex("#fff6e3");

    public string Name => SceneName.Title;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        Label version = new("", Small(HorizontalAlignment.Left)), userId = new("", Small(HorizontalAlignment.Right));
        TitleButton start = new(), terms = new(), transfer = new(), cache = new(), contact = new();
        var logoAnimator = new Animator();
        var film = new TitleFilm();
        var (splash, splashAnimator) = Splash();
        var blocker = new TouchArea();
        var animation = new TitleAnimation(blocker);
        var view = new TitleView
        {
            StartButton = start, TermsButton = terms, DataTransferButton = transfer, CacheClearButton = cache, ContactUsButton = contact,
            VersionText = version, UserIdText = userId, Splash = splash, SplashScreenAnimator = splashAnimator, Film = film, LogoAnimator = logoAnimator,
        };
        scene.Add(new SceneObject("Title", new RectTransform())
        {
            new TitleLifetimeScope { View = view, Animation = animation },
            new TitleScene { Option = new SceneOption { EnableTimeCycleObserve = false } },
            new Canvas { Order = CanvasOrder.Screen },
            view, film,
            Street.Build(Crew.Build()),
            Logo.Build(logoAnimator),
            StartButton(start),
            Round(SceneText.Common.TermOfService, -360, terms, Sprites.Terms), Round(SceneText.Common.DataTransfer, -120, transfer, Sprites.Transfer),
            Round(SceneText.Common.ClearCache, 120, cache, Sprites.Broom), Round(SceneText.Common.Contact, 360, contact, Sprites.Mail),
            new SceneObject("Version", Place.BottomLeft(200, 40, 330, 40)) { version },
            new SceneObject("UserId", Place.BottomRight(280, 40, 490, 40)) { userId },
            splash,
            new SceneObject("Fade", Place.Fill())
            {
                new CanvasGroup { Alpha = 0 }, blocker, animation, new Animator { Plan = TitleAnimation.Plan },
                new SceneObject("Ground", Place.Fill()) { new Image(cream) { TakesTouches = false } },
            },
        });
    }

    static TextStyle Small(HorizontalAlignment side) => new() { Size = 26, Paint = new(ink), Horizontal = side, Wraps = false };

    static SceneObject StartButton(TitleButton button) => new("Start", Place.Bottom(0, 330, 680, 140))
    {
        button,
        new TouchArea(),
        new SceneObject("Breath", Place.Fill())
        {
            new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Breath", new Clip("Breath", 2.4f, loops: true) { ClipTrack.Scale("", (0, 1), (1.2f, 1.025f), (2.4f, 1)) })) },
            new SceneObject("Ground", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.StartButton) },
            Paw(-266, 16), Paw(266, -16),
            new SceneObject("Caption", Place.Center(0, 4, 460, 90))
            {
                new Label(SceneText.Title.TapToStart.ToText(), new() { Font = FontFamilies.ExtraBold, Size = 50, SmallestSize = 30, Wraps = false }),
            },
        },
    };

    static SceneObject Paw(float x, float turn)
    {
        var paw = new SceneObject("Paw", Place.Center(x, 4, 48, 48)) { Pictures.Of(Sprites.Paw, cream.WithAlpha(.85f)) };
        paw.Transform.LocalAngle = turn;
        return paw;
    }

    static SceneObject Round(SceneTextId caption, float x, TitleButton button, string icon)
    {
        var text = new Label(caption.ToText(), new() { Size = 25, SmallestSize = 17, Wraps = false });
        var tag = new SceneObject("Caption", Place.Center(0, 62, 230, 42)) { Pictures.Of(Sprites.TagInk), new SceneObject("Text", Place.Fill(14, 0, 14, 0)) { text } };
        ((RectTransform)tag.Transform).Width = Math.Min(230, text.Layout.PreferredWidth + 44);
        return new SceneObject(caption.Id, Place.Bottom(x, 158, 112, 112))
        {
            button, new TouchArea(),
            new SceneObject("Ground", Place.Fill(-32, -32, -32, -32)) { Pictures.Of(Sprites.RingWood) },
            new SceneObject("Icon", Place.Center(0, -4, 66, 66)) { Pictures.Of(icon) },
            tag,
        };
    }

    static (SceneObject, SplashScreenAnimator) Splash()
    {
        CanvasGroup advice = new() { Alpha = 0 }, fonts = new() { Alpha = 0 };
        var animator = new SplashScreenAnimator(advice, fonts);
        SceneObject[] kitten = Crew.Cat(106060001, Place.Center(0, -30, 0, 0), 1.2f) is { } cat ? [cat] : [];
        return (new SceneObject("Splash", Place.Fill())
        {
            animator,
            new Image(cream),
            new SceneObject("Advice", Place.Fill())
            {
                advice,
                kitten,
                new SceneObject("Text", Place.Center(0, 110, 900, 240)) { new Label(SceneText.Title.SplashCoution.ToText(), new() { Size = 40, Paint = new(ink) }) },
            },
            new SceneObject("Fonts", Place.Fill())
            {
                fonts, new SceneObject("Text", Place.Center(900, 240)) { new Label(SceneText.Title.UsageLicenseNumber.ToText(), new() { Size = 32, Paint = new(ink) }) },
            },
        }, animator);
    }
}
