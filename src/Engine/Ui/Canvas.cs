using System.Numerics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui;

/// <summary>
/// The root of a piece of interface: fills the stage, 1080 × 1920 units in the usual portrait shape. A taller stage is 1080 wide,
/// a wider one 1920 high. Canvases lie above each other by <see cref="Order"/>, equal ones in the order of their waking.
/// </summary>
public sealed class Canvas : Component
{
    public static readonly Vector2 ReferenceSize = new(1080, 1920);

    Vector2 stagePixels = ReferenceSize;

    public int Order { get; set; }

    /// <summary>The opacity and touch switches of the whole canvas.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>Pixels of the window for one unit of the canvas.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Where the stage begins in the window, in pixels from its lower left corner.</summary>
    public Vector2 StageCorner { get; private set; }

    protected override void OnWake() => Fit(stagePixels, StageCorner);

    /// <summary>Takes on the size of the stage.</summary>
    public void Fit(Vector2 pixels, Vector2 corner)
    {
        (stagePixels, StageCorner) = (pixels, corner);
        PixelsPerUnit = Math.Min(pixels.X / ReferenceSize.X, pixels.Y / ReferenceSize.Y);
        var place = (RectTransform)Transform;
        place.Pivot = Vector2.Zero;
        place.AnchoredPosition = Vector2.Zero;
        place.StoredSize = pixels / PixelsPerUnit;
    }

    public Vector2 FromWindow(Vector2 pixel) => (pixel - StageCorner) / PixelsPerUnit;
    public Vector2 ToWindow(Vector2 point) => point * PixelsPerUnit + StageCorner;

    /// <summary>The topmost element at a point of the canvas that takes touches, or none.</summary>
    public SceneObject? Pick(Vector2 point) => TakesTouches && IsRunning ? Pick(Object, point, blocks: true) : null;

    static SceneObject? Pick(SceneObject element, Vector2 point, bool blocks)
    {
        if (!element.Active) return null;
        foreach (var component in element.Components)
        {
            if (!component.Enabled) continue;
            if (component is CanvasGroup group) blocks = group.BlocksTouches && (blocks || group.IgnoreParents);
            else if (component is ITouchFilter filter && !filter.LetsThrough(point)) return null;
        }
        for (var i = element.Children.Count - 1; i >= 0; i--)
            if (Pick(element.Children[i], point, blocks) is { } found) return found;
        if (!blocks) return null;
        foreach (var component in element.Components)
            if (component is ITouchTarget { TakesTouches: true } target && component.Enabled && target.Hits(point)) return element;
        return null;
    }
}
