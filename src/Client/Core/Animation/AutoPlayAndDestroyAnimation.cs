using Hidamari.Engine.Animation;

namespace Hidamari.Client.Core.Animation;

/// <summary>Plays one state of an animator and then takes its own object away, as for a puff of smoke.</summary>
public sealed class AutoPlayAndDestroyAnimation : Component
{
    float animationLength, activeTime;

    public required Animator Animator { get; init; }
    public required string PlayAnimationStateName { get; init; }

    protected override void OnStart()
    {
        Animator.Play(PlayAnimationStateName);
        (animationLength, activeTime) = (Animator.Length, 0);
    }

    protected override void OnUpdate()
    {
        activeTime += World.Clock.Delta;
        if (activeTime > animationLength) Object.Destroy();
    }
}
