/*
 * Finds the upright bounds of a transformed box from one moved corner and its two edge vectors,
 * without transforming all four corners.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Rendering;

public static class WorldBox
{
    /// <summary>The upright box around a transformed one.</summary>
    public static Rect Of(Rect box, in Matrix3x2 transform)
    {
        Vector2 x = new Vector2(transform.M11, transform.M12) * box.Width, y = new Vector2(transform.M21, transform.M22) * box.Height;
        var corner = Vector2.Transform(box.Position, transform);
        // Mirrored or turned edges can point left or down: x = (-2, 0) shifts the low corner by
        // -2, the high one by 0.
        return Rect.Between(
            corner + Vector2.Min(x, Vector2.Zero) + Vector2.Min(y, Vector2.Zero),
            corner + Vector2.Max(x, Vector2.Zero) + Vector2.Max(y, Vector2.Zero));
    }
}
