using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Fading;

/// <summary>Fades by two clips, which an <see cref="Animator"/> of its own object plays. They are named after the scene behind: it fades out while the cover shows.</summary>
public sealed class AnimationFader(Clip fadeOut, Clip fadeIn) : FaderBase
{
    const string FadeOut = "FadeOut", FadeIn = "FadeIn";

    /// <summary>For the animator beside the fader.</summary>
    public AnimatorPlan Plan { get; } = AnimatorPlan.Of(new("Rest"), new(FadeOut, fadeOut), new(FadeIn, fadeIn));

    protected override Task FadeCoreAsync(FadeState state, bool immediately, CancellationToken stoppingToken)
    {
        var (animator, clip) = (Object.Get<Animator>()!, state == FadeState.Visible ? FadeOut : FadeIn);
        animator.Play(clip, immediately ? 1 : 0);
        return immediately ? Task.CompletedTask : Wait.Until(() => animator.State != clip || animator.NormalizedTime >= 1, stoppingToken);
    }
}
