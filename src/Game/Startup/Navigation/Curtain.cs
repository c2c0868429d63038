using Hidamari.Engine.Graphics;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Startup.Navigation;

/// <summary>Two halves of cloth that come together from the sides. The nearer they are, the flatter their folds.</summary>
public sealed class Curtain : Graphic
{
    const int Folds = 7;

    static readonly Color lit = Color.Hex("#8fb4e3"), shade = Color.Hex("#5f86c0"), hem = Color.Hex("#fff4dd");

    public Curtain() => TakesTouches = false;

    /// <summary>0 is out of sight, 1 covers all.</summary>
    public float Closed { get; set; }

    protected override void Paint(DrawList list, Color color)
    {
        if (Closed <= 0) return;
        var box = Place.Rect.Grow(2);
        var width = box.Width / 2 * Closed;
        for (var fold = 0; fold < Folds; fold++)
        {
            float from = width * fold / Folds, to = width * (fold + 1) / Folds, middle = (from + to) / 2;
            Strip(list, box, from, middle, shade, lit);
            Strip(list, box, middle, to, lit, shade);
        }
        Strip(list, box, width - 14, width, hem, hem);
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
