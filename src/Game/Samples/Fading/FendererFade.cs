using System.Numerics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Samples.Fading;

/// <summary>Lets all pictures of an object fade with its distance from the camera.</summary>
public sealed class FendererFade : Component
{
    SpriteRenderer[] renderers = [];

    public Transform? CameraTransform { get; set; }

    /// <summary>Opaque up to here.</summary>
    public float ShowDistance { get; set; } = 5;

    /// <summary>Gone from here on.</summary>
    public float HideDistance { get; set; } = 10;

    /// <summary>From the object to the point that counts. The middle of its pictures is added at the start.</summary>
    public Vector3 OffsetPosition { get; set; }

    protected override void OnStart()
    {
        renderers = [.. Object.AllBelow<SpriteRenderer>()];
        if (renderers.Length > 0) OffsetPosition = renderers.Aggregate(OffsetPosition, (sum, renderer) => sum + renderer.Transform.Position - Transform.Position) / renderers.Length;
    }

    protected override void OnUpdate()
    {
        if (!CameraTransform.Exists()) return;
        var alpha = AlphaAt(Vector3.Distance(Transform.Position + OffsetPosition, CameraTransform.Position));
        foreach (var renderer in renderers)
            if (renderer.Exists()) renderer.Color = renderer.Color.WithAlpha(alpha);
    }

    float AlphaAt(float distance) => distance <= ShowDistance ? 1 : distance >= HideDistance ? 0 : 1 - (distance - ShowDistance) / (HideDistance - ShowDistance);
}
