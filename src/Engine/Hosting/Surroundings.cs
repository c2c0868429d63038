/*
 * Adds the cloth's dots and two shadows to a draw list, around the stage. Dots run in staggered
 * rows across the whole window, leaving out the stage; the shadows then lie over them along its
 * left and right edges.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Hosting;

/// <summary>Fills the room beside the stage in windows of another shape: warm cloth with faint dots, darker towards the stage.</summary>
sealed class Surroundings
{
    public static readonly Color Ground = Color.Hex("#e9c794");
    static readonly Color dot = Color.Hex("#d7a06755"), shade = Color.Hex("#80503a40"), clear = Color.Hex("#80503a00");

    const float Step = 44, Dot = 10, ShadeWidth = 36;

    public void Draw(DrawList list, Rect stage, Vector2 window)
    {
        if (stage.Width >= window.X && stage.Height >= window.Y) return;
        // One step beyond the window, so dots cut by its edge still appear: a width of 100 gets
        // columns at 0, 44, 88 and 132.
        for (var row = 0; row * Step < window.Y + Step; row++)
            for (var column = 0; column * Step < window.X + Step; column++)
            {
                var at = new Vector2(column * Step + (row % 2 == 0 ? 0 : Step / 2), row * Step);
                // Tests the centre alone.
                if (stage.Contains(at)) continue;
                list.Quad(null, default, Diamond(at), dot.Packed);
            }
        Shade(list, new(stage.X - ShadeWidth, stage.Y), new(stage.X, stage.Top), clear, shade);
        Shade(list, new(stage.Right, stage.Y), new(stage.Right + ShadeWidth, stage.Top), shade, clear);
    }

    /// <summary>
    /// Turns the unit square onto its corner, with its middle on the point: (0, 0) lands 5 below,
    /// (1, 1) 5 above.
    /// </summary>
    static Matrix3x2 Diamond(Vector2 at) => new(Dot / 2, Dot / 2, -Dot / 2, Dot / 2, at.X, at.Y - Dot / 2);

    static void Shade(DrawList list, Vector2 low, Vector2 high, Color left, Color right) => list.Quads(null,
    [
        new(low, default, left.Packed), new(new(high.X, low.Y), default, right.Packed),
        new(high, default, right.Packed), new(new(low.X, high.Y), default, left.Packed),
    ]);
}
