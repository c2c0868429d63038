using System.Numerics;
using Hidamari.Engine.Input;

namespace Hidamari.Game.Samples.Fading;

/// <summary>Moves its object against the finger. On a camera, the world seems to follow the hand.</summary>
public sealed class ObjectMove : Component
{
    Vector2 last;

    /// <summary>Units for one pixel in a second.</summary>
    public float Value { get; set; } = 1;

    protected override void OnUpdate()
    {
        if (World.Input.Touches is not [var touch, ..]) return;
        // Along its own axes, whichever way it is turned.
        if (touch.Phase != TouchPhase.Began)
            Transform.Position += Vector3.Transform(new((last - touch.Position) * Value * World.Clock.Delta, 0), Matrix4x4.CreateRotationZ(float.DegreesToRadians(Transform.Angle)));
        last = touch.Position;
    }
}
