/*
 * Builds the whole title scene in code. Components that several places need are made first, then
 * handed to TitleView and hung into the tree, so the view steers the very objects that are on the
 * screen. Children follow from back to front: street, logo, controls, splash, and the fade over
 * all of them. The one TitleAnimation lies on the fade and also goes to the lifetime scope,
 * through which TitleModel reaches it.
 */
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Ui.Splash;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Startup.Title;

sealed class TitleLayout : ISceneLayout
{
    static readonly Color ink = Color.Hex("#5b3a36"), cream = Color.Hex("#fff6e3");

    public string Name => SceneName.Title;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // Whoever comes back from the game has not seen them for long.
        World.Current.Content.PrepareDrawing(TitleSprites.Atlas);
        // For the dialogs that greet a new player.
        World.Current.Content.PrepareDrawing(Sprites.Atlas);
        // Both stay empty until TitleView.PrepareAsync writes the version and the player's id into
        // them.
        Label version = new("", Small(HorizontalAlignment.Left)), userId = new("", Small(HorizontalAlignment.Right));
        // Fills its parent, the object "Start", which carries the breathing animator. The button
        // and its caption therefore grow and shrink together.
        var start = new SurfaceButton(Sprites.StartButton, Place.Fill())
        {
            Paw(-266, 16), Paw(266, -16),
            new SceneObject("Caption", Place.Center(0, 0, 460, 90)) { new Label(SceneText.Title.TapToStart.ToText(), TextLook.Title(50, TextLook.Cream)) },
        };
        start.Object.Add(new EnterPress());
        // The four stand 240 apart, at -360, -120, 120 and 360, evenly around the middle. A fifth
        // would need new places for all.
        RingButton terms = Round(SceneText.Common.TermOfService, -360, Sprites.Terms), transfer = Round(SceneText.Common.DataTransfer, -120, Sprites.Transfer),
            cache = Round(SceneText.Common.ClearCache, 120, Sprites.Broom), contact = Round(SceneText.Common.Contact, 360, Sprites.Mail);
        // Made here because two need it: Logo.Build gives it its plan and its object, and the view
        // plays it.
        var logoAnimator = new Animator();
        var film = new TitleFilm();
        var (splash, splashAnimator) = Splash();
        // Takes the touches while the fade runs. TitleAnimation switches it on and off; the
        // picture "Ground" takes none, so once the fade is over the buttons beneath can be tapped.
        var blocker = new TouchArea();
        var animation = new TitleAnimation(blocker);
        // Must get the same instances that are added to the scene below. With a second label or
        // film the view would change something nobody sees.
        var view = new TitleView
        {
            StartButton = start, TermsButton = terms, DataTransferButton = transfer, CacheClearButton = cache, ContactUsButton = contact,
            VersionText = version, UserIdText = userId, Splash = splash, SplashScreenAnimator = splashAnimator, Film = film, LogoAnimator = logoAnimator,
        };
        // The order decides what covers what: the splash hides the controls, and the fade hides
        // even the splash.
        scene.Add(new SceneObject("Title", new RectTransform())
        {
            new TitleLifetimeScope { Animation = animation },
            new TitleScene { Option = new SceneOption { EnableTimeCycleObserve = false } },
            new Canvas { Order = CanvasOrder.Screen },
            view, film,
            Street.Build(Crew.Build()),
            Logo.Build(logoAnimator),
            new SceneObject("Controls", Place.Fill())
            {
                new SafeAreaAdjuster(),
                new SceneObject("Start", Place.Bottom(0, 330, 680, 140)) { new Animator { Plan = breath }, start },
                terms, transfer, cache, contact,
                new SceneObject("Version", Place.BottomLeft(200, 40, 330, 40)) { version },
                new SceneObject("UserId", Place.BottomRight(280, 40, 490, 40)) { userId },
            },
            splash,
            new SceneObject("Fade", Place.Fill())
            {
                new CanvasGroup { Alpha = 0 }, blocker, animation, new Animator { Plan = TitleAnimation.Plan },
                new SceneObject("Ground", Place.Fill()) { new Image(cream) { TakesTouches = false } },
            },
        });
    }

    static TextStyle Small(HorizontalAlignment side) => new() { Size = 26, Paint = new(ink), Horizontal = side, Wraps = false };

    /// <summary>
    /// Swells by 2.5 percent until 1.2 seconds and is back at 1 by 2.4, where the loop begins
    /// again.
    /// </summary>
    static readonly AnimatorPlan breath =
        AnimatorPlan.Of(new AnimatorState("Breath", new Clip("Breath", 2.4f, loops: true) { ClipTrack.Scale("", (0, 1), (1.2f, 1.025f), (2.4f, 1)) }));

    /// <summary>
    /// The two paws lean by 16 and -16 degrees at equal distance from the middle, so they mirror
    /// each other.
    /// </summary>
    static SceneObject Paw(float x, float turn)
    {
        var paw = new SceneObject("Paw", Place.Center(x, 4, 48, 48)) { Pictures.Of(Sprites.Paw, cream.WithAlpha(.85f)) };
        paw.Transform.LocalAngle = turn;
        return paw;
    }

    static RingButton Round(SceneTextId caption, float x, string icon) => new(caption, Sprites.RingWood, icon, Place.Bottom(x, 158, 112, 112));

    /// <summary>
    /// Gives the object and its animator, since the view needs both: it starts the animator and
    /// switches the object off when that has finished. Both pages begin invisible, and the animator
    /// receives their groups to show them.
    /// </summary>
    static (SceneObject, SplashScreenAnimator) Splash()
    {
        CanvasGroup advice = new() { Alpha = 0 }, fonts = new() { Alpha = 0 };
        // Long enough to read; whoever starts the game each day has read it.
        var animator = new SplashScreenAnimator(advice, fonts) { FadeDuration = .35f, DisplayDuration = 1.4f };
        return (new SceneObject("Splash", Place.Fill())
        {
            animator,
            new Image(cream),
            LoaderLayout.Ground(),
            new SceneObject("Advice", Place.Fill()) { advice, Waving(DinerCat.Hai, 2), Lines(SceneText.Title.SplashCoution, 110, 40) },
            new SceneObject("Fonts", Place.Fill())
            {
                fonts, Waving(DinerCat.Yuzu, 1.7f), Lines(SceneText.Title.LicenseHeadline, 60, 46), Lines(SceneText.Title.UsageLicenseNumber, 150, 38),
            },
        }, animator);

        static SceneObject Waving(int cat, float size) => DinerCat.Build("Cat", cat, Place.Center(0, -30, 0, 0), size, "action");

        static SceneObject Lines(SceneTextId text, float y, float size) => new("Text", Place.Center(0, y, 960, 240)) { new Label(text.ToText(), new() { Size = size, Paint = new(ink) }) };
    }
}
