namespace Hidamari.Game.Startup.Title;

/// <summary>Lets the title appear softly, and covers it for a change of the language. Lies on one object with its animator.</summary>
public sealed class TitleAnimation(TouchArea blocker) : Component, ITitleAnimation
{
    public static readonly AnimatorPlan Plan = AnimatorPlan.Of(
        new("Open"),
        new("FadeOut", new Clip("FadeOut", .4f) { ClipTrack.Alpha("", (0, 0), (.4f, 1)), ClipEvent.End(.4f, nameof(Anim_FadeOutFinished)) }),
        new("FadeIn", new Clip("FadeIn", .5f) { ClipTrack.Alpha("", (0, 1), (.5f, 0)), ClipEvent.End(.5f, nameof(Anim_FadeInFinished)) }));

    TaskCompletionSource completion = new();

    protected override void OnWake() => blocker.TakesTouches = false;

    /// <summary>The screen stays covered, since the game starts anew behind it.</summary>
    public Task FadeOutForLanguageChange() => Play("FadeOut");

    public async Task FadeIn()
    {
        await Play("FadeIn");
        blocker.TakesTouches = false;
    }

    Task Play(string state)
    {
        completion = new();
        blocker.TakesTouches = true;
        Object.Get<Animator>()!.Play(state, 0);
        return completion.Task;
    }

    public void Anim_FadeOutFinished() => completion.TrySetResult();
    public void Anim_FadeInFinished() => completion.TrySetResult();
}
