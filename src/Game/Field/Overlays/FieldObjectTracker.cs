using System.Numerics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field.Overlays;

/// <summary>Keeps an element of the interface over something on the field. The element is placed from the lower left corner of its canvas.</summary>
public sealed class FieldObjectTracker : Component
{
    Camera? fieldRenderingCamera;
    Transform? target;
    Vector2 offset;

    public Transform? Target => target;

    public void SetCamera(Camera newCamera)
    {
        fieldRenderingCamera = newCamera;
        UpdatePosition();
    }

    public void SetTarget(Transform newTarget)
    {
        target = newTarget;
        UpdatePosition();
    }

    /// <summary>In units of the interface.</summary>
    public void SetOffset(Vector2 newOffset)
    {
        offset = newOffset;
        UpdatePosition();
    }

    // The camera and whatever it shows have moved by then.
    protected override void OnLateUpdate() => UpdatePosition();

    void UpdatePosition()
    {
        if (fieldRenderingCamera == null || target == null || Object?.GetAbove<Canvas>() is not { } canvas) return;
        ((RectTransform)Transform).AnchoredPosition = canvas.FromWindow(fieldRenderingCamera.WorldToWindow(target.Position.AsVector2())) + offset;
    }
}
