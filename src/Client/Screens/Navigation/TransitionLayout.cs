/*
 * Builds the object tree of both covers, together with the animation plans that move them.
 * TransitionController sets the triggers, and each clip reports its end through an event. The
 * fade's animator sits on the controller's own object, which has the methods that its events name;
 * the curtain's events go to the observer beside its animator, which passes them on to the
 * controller. Clip paths, event names and triggers are plain strings that must match the tree and
 * those classes.
 */
using Hidamari.Client.Ui;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Screens.Navigation;

/// <summary>The two covers around a move: a warm fade, and the restaurant's curtain.</summary>
static class TransitionLayout
{
    static readonly Color cream = Color.Hex("#fbeed6");

    /// <summary>
    /// Neither transition names a source state, so the trigger alone picks the clip. The events
    /// stand at .25, the full length, because the controller waits for them: if a name no longer
    /// matched its method, that wait would not end.
    /// </summary>
    static readonly AnimatorPlan fade = new(
    [
        new("Open"),
        new("FadeOut", new Clip("FadeOut", .25f)
        {
            ClipTrack.Alpha("Fade", (0, 0), (.25f, 1)), ClipTrack.Scale("Fade/Paw", (0, .6f), (.25f, 1)),
            ClipEvent.End(.25f, "OnEndFadeOut"),
        }),
        new("FadeIn", new Clip("FadeIn", .25f) { ClipTrack.Alpha("Fade", (0, 1), (.25f, 0)), ClipEvent.End(.25f, "OnEndFadeIn") }),
    ],
    [new(null, "FadeOut") { Trigger = "Out" }, new(null, "FadeIn") { Trigger = "In" }]);

    /// <summary>
    /// One trigger serves both directions, and the current state decides which: Open goes to Close,
    /// Close to Opening, Opening to Close again. An extra "Play" would therefore swap closing and
    /// opening from then on. Closed runs slightly past its goal, to 1.03 at .42 s, and settles at 1
    /// by .6 s; the sign stays invisible until .35 s, when the curtain is nearly shut.
    /// </summary>
    static readonly AnimatorPlan curtain = new(
    [
        new("Open"),
        new("Close", new Clip("Close", .6f)
        {
            ClipTrack.Of<Curtain>("", (it, value) => it.Closed = value, (0, 0), (.42f, 1.03f), (.6f, 1)),
            ClipTrack.Alpha("Sign", (0, 0), (.35f, 0), (.5f, 1)), ClipTrack.Scale("Sign", (0, .4f), (.35f, .4f), (.5f, 1.12f), (.6f, 1)),
            ClipEvent.End(.6f, "OnEndFadeOut"),
        }),
        new("Opening", new Clip("Opening", .65f)
        {
            ClipTrack.Alpha("Sign", (0, 1), (.15f, 0)), ClipTrack.Scale("Sign", (0, 1), (.15f, .7f)),
            ClipTrack.Of<Curtain>("", (it, value) => it.Closed = value, (0, 1), (.08f, 1.03f), (.65f, 0)),
            ClipEvent.End(.65f, "OnEndFadeIn"),
        }),
    ],
    [new("Open", "Close") { Trigger = "Play" }, new("Close", "Opening") { Trigger = "Play" }, new("Opening", "Close") { Trigger = "Play" }]);

    /// <summary>
    /// The blocker and both animators are made first because each is needed twice: in the tree, and
    /// by the controller that steers it. Both covers start with alpha 0 on the fade and on the
    /// sign.
    /// </summary>
    public static SceneObject Build()
    {
        var blocker = new SceneObject("Blocker", Place.Fill()) { new TouchArea() };
        Animator normal = new() { Plan = fade }, main = new() { Plan = curtain };
        return new SceneObject("Transitions", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Transition },
            normal,
            new TransitionController(blocker, normal, main),
            new SceneObject("Fade", Place.Fill())
            {
                new CanvasGroup { Alpha = 0, BlocksTouches = false },
                new SceneObject("Ground", Place.Fill(-4, -4, -4, -4)) { new Image(cream) },
                new SceneObject("Paw", Place.Center(160, 160)) { Pictures.Of(Sprites.Paw, Color.Hex("#f0846f")) },
            },
            new SceneObject("Curtain", Place.Fill())
            {
                new Curtain(), new TransitionAnimationObserver(), main,
                new SceneObject("Sign", Place.Center(0, -40, 420, 420))
                {
                    new CanvasGroup { Alpha = 0 },
                    new SceneObject("Ground", Place.Fill()) { Pictures.Of(Sprites.Disc, Color.Hex("#fffaf0")) },
                    new SceneObject("Bowl", Place.Center(250, 250)) { Pictures.Of(Sprites.Bowl) },
                },
            },
            blocker,
        };
    }
}
