using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Skeletons;

/// <summary>Keeps a figure moving while its object is active. It can be posed before it ever woke.</summary>
public sealed class Figure(SkeletonData data) : Component
{
    IDisposable? stepping;

    public SkeletonPlayer Player { get; } = new(data);

    protected override void OnEnable() => stepping = World.Every(FramePhase.Animation, () => Player.Update(World.Clock.Delta));
    protected override void OnDisable() => stepping?.Dispose();
}
