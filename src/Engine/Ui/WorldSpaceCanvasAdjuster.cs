using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui;

/// <summary>
/// Keeps a canvas in the world as large as the view of its camera, whatever the zoom, so that it is laid out like one on the stage.
/// Put the canvas below the camera, and it stays in front of it.
/// </summary>
public sealed class WorldSpaceCanvasAdjuster : Component
{
    protected override void OnStart() => Apply();

    /// <summary>After the camera has moved.</summary>
    protected override void OnLateUpdate() => Apply();

    public void Apply()
    {
        if (Object.Get<Canvas>()?.WorldCamera is not { } camera) return;
        var (height, scale) = (Canvas.ReferenceSize.Y, 2 * camera.Size / Canvas.ReferenceSize.Y);
        ((RectTransform)Transform).StoredSize = new(height * camera.Aspect, height);
        Transform.LocalScale = new(scale, scale, 1);
    }
}
