using System.Numerics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Core.Rendering;

/// <summary>Keeps its object at the same place of a camera's picture, wherever the camera goes.</summary>
public sealed class ViewportPositioner : Component
{
    public Camera? Camera { get; set; }

    /// <summary>From 0 to 1 over the picture, from its lower left corner.</summary>
    public Vector2 ViewportPosition { get; private set; } = new(.5f);

    public float DistanceFromCamera { get; private set; } = 10;

    public void SetViewportPosition(Vector2 viewportPosition, float distanceFromCamera)
    {
        (ViewportPosition, DistanceFromCamera) = (viewportPosition, distanceFromCamera);
        Follow();
    }

    /// <summary>Late, when the camera has moved.</summary>
    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        if (Camera.OrNone() is not { } camera) return;
        var view = camera.View;
        Transform.Position = new(view.Position + ViewportPosition * view.Size, camera.Transform.Position.Z + DistanceFromCamera);
    }
}
