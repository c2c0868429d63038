using System.Numerics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Ui;

/// <summary>Tells whether a finger gets to an element.</summary>
public static class Reaching
{
    /// <summary>A pixel of the window at which a touch would arrive at the element, or none while something lies above it.</summary>
    public static Vector2? Reach(this SceneObject element)
    {
        if (element.GetAbove<Canvas>() is not { } canvas || element.Transform is not RectTransform place || !CanvasGroup.LetsInteract(element)) return null;
        var pixel = canvas.ToWindow(place.WorldRect.Center);
        // A label on a button lets touches through to it.
        return Stage.Of(canvas.World).Pick(pixel) is { } hit && (hit.IsWithin(element) || element.IsWithin(hit)) ? pixel : null;
    }
}
