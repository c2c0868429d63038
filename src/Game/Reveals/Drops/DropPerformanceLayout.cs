/*
 * Assembles the overlay in which granted decorations are revealed: a dark ground that fades, a
 * root for the card and the tap prompt, on a canvas of its own. Build returns the root for the
 * screen's layout and the view that the screen has to register and initialise.
 */
using Hidamari.Client.Ui.Prompts;

namespace Hidamari.Game.Reveals.Drops;

/// <summary>
/// The presentation for a screen's layout. Register <see cref="DropDecorationPerformanceModel"/> and <see cref="DropDecorationPerformancePresenter"/>
/// in the screen's scope, and initialise the view while the screen prepares.
/// </summary>
public static class DropPerformanceLayout
{
    internal const string In = "In", Out = "Out";

    /// <summary>
    /// The empty path means the animator's own object, so only the dark ground fades and not the
    /// cards or the prompt beside it. Both triggers start from no particular state, and Rest keeps
    /// the ground invisible until the first In.
    /// </summary>
    static readonly AnimatorPlan dark = new(
    [
        new("Rest", new Clip("Rest") { ClipTrack.Alpha("", (0, 0)) }),
        new(In, new Clip(In, .3f) { ClipTrack.Alpha("", (0, 0), (.3f, 1)) }), new(Out, new Clip(Out, .3f) { ClipTrack.Alpha("", (0, 1), (.3f, 0)) }),
    ], [new(null, In) { Trigger = In }, new(null, Out) { Trigger = Out }]);

    public static (SceneObject Root, DropDecorationPerformanceView View) Build()
    {
        var background = new Animator { Plan = dark };
        SceneObject prompt = TapPromptLayout.Build(), cards = new("Cards", Place.Fill());
        var view = new DropDecorationPerformanceView { PerformanceAnimatorRoot = cards, TapScreenAnimator = prompt.Get<TapScreenAnimator>()!, BackgroundAnimator = background };
        return (new("DropPerformance", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Animation }, view,
            new SceneObject("Dark", Place.Fill()) { new CanvasGroup(), background, new Image(Color.Hex("#3d2433b8")) },
            cards, prompt,
        }, view);
    }
}
