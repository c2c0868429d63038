using System.Numerics;

namespace Hidamari.Game.Field.Overlays;

/// <summary>Keeps an object of the scene where another one is.</summary>
public sealed class SyncPosition : Component
{
    public Transform? Target { get; set; }
    public Vector3 Offset { get; set; }

    protected override void OnUpdate()
    {
        if (Target != null) Transform.Position = Target.Position + Offset;
    }
}
