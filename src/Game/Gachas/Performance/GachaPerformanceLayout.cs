/*
 * Builds the tree for the film of a draw and the capsule, cards and buttons after it, and hands
 * the moving parts to GachaPerformanceView, which decides when they play. The two meet in the
 * trigger names In and Out: the view sets In after the first tap on the capsule, and Out once the
 * cards are through or skipped. Build makes the shared parts first, since the view and the tree
 * must hold the same objects.
 */
using Hidamari.Client.Presentation.Movies;
using Hidamari.Client.Ui.Fading;
using Hidamari.Client.Ui.Prompts;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Movies;
using Hidamari.Game.Reveals;

namespace Hidamari.Game.Gachas.Performance;

sealed class GachaPerformanceLayout : ISceneLayout
{
    /// <summary>The capsule waits in the dark, jumps open at the first tap and leaves the place to its light.</summary>
    static readonly AnimatorPlan back = new(
    [
        new("Wait", new Clip("Wait", 1.6f, loops: true)
        {
            ClipTrack.Alpha("Light", (0, .4f)), ClipTrack.Turn("Capsule", (0, 0), (.8f, 0), (.9f, 9), (1.05f, -9), (1.2f, 7), (1.35f, -4), (1.5f, 0)),
            ClipTrack.Scale("Capsule", (0, 1), (.7f, 1), (.8f, .94f), (1, 1.05f), (1.6f, 1)),
        }),
        new(GachaPerformanceView.In, new Clip(GachaPerformanceView.In, .4f)
        {
            ClipTrack.Scale("Capsule", (0, 1), (.4f, 2.2f)), ClipTrack.Alpha("Capsule", (0, 1), (.1f, 1), (.35f, 0)), ClipTrack.Alpha("Light", (0, .4f), (.4f, 1)),
        }),
        new(GachaPerformanceView.Out, new Clip(GachaPerformanceView.Out, .3f) { ClipTrack.Alpha("Light", (0, 1), (.3f, 0)), ClipTrack.Alpha("Capsule", (0, 0)) }),
    ], [new(null, GachaPerformanceView.In) { Trigger = GachaPerformanceView.In }, new(null, GachaPerformanceView.Out) { Trigger = GachaPerformanceView.Out }]);

    /// <summary>Who taps on through all capsules must not hit "draw again" on the card that follows.</summary>
    const float BelowResult = 860;

    public string Name => SceneName.GachaPerformance;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // Neither the film nor its ground takes touches. A tap during the film therefore reaches
        // the prompt beneath, where the view waits for it to jump to the end of the prologue.
        MovieScreen screen = new() { TakesTouches = false };
        MoviePlayer player = new() { Target = screen };
        CanvasGroup movieGroup = new(), skipGroup = new();
        // The film's fader starts shown and covers the capsule until the film has ended; the view
        // hides the skip button until the cards come.
        ParametricFader movieFader = new(movieGroup) { FadeInDuration = .35f, ShowAsStart = true }, skipFader = new(skipGroup);
        Animator light = new() { Plan = back };
        // Only a first picture: the view's PrepareAsync puts in the capsule for the rarity of the
        // first thing drawn. The clips move the object around it, so its 1.9 is multiplied by
        // theirs, up to 1.9 * 2.2 = 4.18.
        var capsule = Standing.At(PropSprites.Capsule(1), 0, 0, 1.9f);
        SceneObject card = RevealCardLayout.Build(), prompt = TapPromptLayout.Build(BelowResult);
        TextButton skip = new(SceneText.GachaPerformance.SkipAllButton, ButtonLook.Paper, Place.TopRight(170, 82, 280, 72)) { Sound = AppButton.SeType.Cancel };
        var view = new GachaPerformanceView
        {
            Movie = player, MovieFader = movieFader, Card = card.Get<GachaPerformanceAnimatorView>()!, TapScreenAnimator = prompt.Get<TapScreenAnimator>()!, BackImageAnimator = light,
            Capsule = capsule.Get<Image>()!, SkipButton = skip, SkipFader = skipFader,
        };
        // Later children lie over earlier ones, so the order counts: room, darkness, light and
        // capsule, card, prompt, skip button, and the film on top.
        scene.Add(new SceneObject("GachaPerformance", new RectTransform())
        {
            new GachaPerformanceLifetimeScope { MoviePlayer = player }, new GachaPerformanceScene(), new Canvas { Order = CanvasOrder.Screen }, view, player,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Portrait) { TakesTouches = false } },
            new SceneObject("Dark", Place.Fill()) { new Image(Color.Hex("#3d2433b8")) { TakesTouches = false } },
            new SceneObject("Back", Place.Fill()) { light, FestiveLightIn("Light"), new SceneObject("Capsule", Place.Center(0, -60, 0, 0)) { capsule } },
            card, prompt,
            new SceneObject("Skip", Place.Fill()) { skipGroup, skipFader, skip },
            new SceneObject("Movie", Place.Fill())
            {
                // Until the film has its first picture, nobody sees the capsule behind it.
                movieGroup, movieFader, new SceneObject("Ground", Place.Fill()) { new Image(Color.Hex("#fdebc4")) { TakesTouches = false } }, new SceneObject("Film", Place.Fill()) { screen },
            },
        });
    }

    /// <summary>
    /// The name must be the one the clips use, or they find no light to fade. It is centred at -60
    /// like the capsule, so the glow stays behind it.
    /// </summary>
    static SceneObject FestiveLightIn(string name) => new(name, Place.Fill()) { FestiveLight.Build(Place.Center(0, -60, 0, 0)) };
}
