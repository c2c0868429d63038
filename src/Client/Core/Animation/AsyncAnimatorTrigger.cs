using Hidamari.Engine.Animation;

namespace Hidamari.Client.Core.Animation;

/// <summary>Lets code wait for an animation that a trigger starts. Lies on one object with the animator, whose clip ends with OnEndAnimation.</summary>
public sealed class AsyncAnimatorTrigger : Component
{
    TaskCompletionSource? completion;

    public Animator Animator => Object.Get<Animator>()!;

    /// <summary>Cancelled by the token and with the component.</summary>
    public async Task PlayAsync(CancellationToken token = default, string trigger = "Play")
    {
        token.ThrowIfCancellationRequested();
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(token, DestroyToken);
        var mine = completion = new();
        Animator.SetTrigger(trigger);
        using var cancelling = linked.Token.Register(() => mine.TrySetCanceled(linked.Token));
        await mine.Task;
        if (completion == mine) completion = null;
    }

    public void OnEndAnimation() => completion?.TrySetResult();
}

/// <summary>Hands animation events with a number to one of several listeners.</summary>
public sealed class AnimationEventProxy : Component
{
    public required Action[] Listeners { get; init; }

    public void OnAnimationEvent(int animationEventIndex)
    {
        if (animationEventIndex < Listeners.Length) Listeners[animationEventIndex]();
    }
}
