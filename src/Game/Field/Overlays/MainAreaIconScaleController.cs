using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Field.Overlays;

/// <summary>Lets an icon over the field grow when the camera comes closer, and shrink when it goes away, though less than the field itself.</summary>
public sealed class MainAreaIconScaleController : Component
{
    CameraController? cameraController;
    float size;

    /// <summary>At the closest and at the widest view; 1 is the view with which the screen opens.</summary>
    public float ScaleMax { get; init; } = 2;
    public float ScaleMin { get; init; } = .8f;

    public void Initialize(CameraController cameraController)
    {
        this.cameraController = cameraController;
        Rescale(cameraController);
    }

    protected override void OnLateUpdate()
    {
        if (cameraController != null && cameraController.CameraSize != size) Rescale(cameraController);
    }

    void Rescale(CameraController camera)
    {
        size = camera.CameraSize;
        var scale = ScaleOf(size, camera.DefaultOrthographicSize, camera.ZoomMin, camera.ZoomMax);
        Transform.LocalScale = new(scale, scale, scale);
    }

    float ScaleOf(float size, float usual, float closest, float widest) => size >= usual
        ? float.Lerp(1, ScaleMin, Share(size - usual, widest - usual))
        : float.Lerp(1, ScaleMax, Share(usual - size, usual - closest));

    static float Share(float part, float whole) => whole <= 0 ? 0 : Math.Clamp(part / whole, 0, 1);
}
