using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Screens.Navigation;

/// <summary>Two halves of cloth that come together from the sides. The nearer they are, the flatter their folds.</summary>
public sealed class Curtain : Graphic
{
    const int Folds = 7;

    static readonly Color lit = Color.Hex("#8fb4e3"), shade = Color.Hex("#5f86c0"), hem = Color.Hex("#fff8ea"), trim = Color.Hex("#f3dfbd"), thread = Color.Hex("#f0846f");
    static readonly Color shadow = Color.Hex("#3a2a4060"), clear = Color.Hex("#3a2a4000");

    public Curtain() => TakesTouches = false;

    /// <summary>0 is out of sight, 1 covers all.</summary>
    public float Closed { get; set; }

    protected override void Paint(DrawList list, Color color)
    {
        if (Closed <= 0) return;
        var box = Place.Rect.Grow(2);
        var width = box.Width / 2 * Closed;
        Strip(list, box, width, width + 46, shadow, clear);
        for (var fold = 0; fold < Folds; fold++)
        {
            float from = width * fold / Folds, to = width * (fold + 1) / Folds, crest = from + (to - from) * .36f;
            // Folds near the middle hang in the light.
            var light = Color.Lerp(shade, lit, .55f + .45f * fold / Folds);
            Strip(list, box, from, crest, shade, light);
            Strip(list, box, crest, to, light, shade);
        }
        Strip(list, box, width - 26, width, hem, trim);
        Stitches(list, box, width - 13);
    }

    static void Stitches(DrawList list, Rect box, float at)
    {
        for (var y = box.Y; y < box.Top; y += 30)
        {
            list.Box(new(box.X + at - 2, y, 4, 16), thread);
            list.Box(new(box.Right - at - 2, y, 4, 16), thread);
        }
    }

    /// <summary>One strip on each side, by its distances from the edge.</summary>
    static void Strip(DrawList list, Rect box, float from, float to, Color outer, Color inner)
    {
        Quad(list, box.X + from, box.X + to, box, outer, inner);
        Quad(list, box.Right - to, box.Right - from, box, inner, outer);
    }

    static void Quad(DrawList list, float left, float right, Rect box, Color from, Color to) => list.Quads(null,
    [
        new(new(left, box.Y), default, from.Packed), new(new(right, box.Y), default, to.Packed),
        new(new(right, box.Top), default, to.Packed), new(new(left, box.Top), default, from.Packed),
    ]);
}
