using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    /// <summary>Corners across a line: its two edges, each with a clear one beside it.</summary>
    const int Across = 4;

    /// <summary>A line of even width through all points, with pointed corners and soft edges.</summary>
    /// <param name="isLoop">Goes on from the last point to the first.</param>
    public void Line(ReadOnlySpan<Vector2> points, float width, Color color, bool isLoop = false)
    {
        var count = points.Length;
        if (count < 2 || clip.IsEmpty) return;
        var pieces = isLoop ? count : count - 1;
        var look = Reserve(null, count * Across, pieces * (Across - 1) * 6);
        var first = cornerCount - count * Across;
        uint full = color.Packed, none = color.WithAlpha(0).Packed;
        for (var i = 0; i < count; i++)
        {
            var before = Direction(points, isLoop ? (i + count - 1) % count : Math.Max(0, i - 1));
            var after = Direction(points, isLoop ? i : Math.Min(i, count - 2));
            var middle = before + after;
            middle = middle.LengthSquared() < 1e-6f ? after : Vector2.Normalize(middle);
            // Longer at corners so that the width stays even, but not without end at a sharp one.
            var side = new Vector2(-middle.Y, middle.X) * (width / 2 / Math.Max(.35f, Vector2.Dot(middle, after)));
            var at = Vector2.Transform(points[i], Transform);
            side = Vector2.TransformNormal(side, Transform);
            // The edges fade over one pixel of the target.
            var half = Math.Max(side.Length(), 1e-3f);
            Vector2 inner = side * (Math.Max(0, half - .5f) / half), outer = side * ((half + .5f) / half);
            var to = corners.AsSpan(first + i * Across, Across);
            to[0] = new(at + outer, default, none, 0, look);
            to[1] = new(at + inner, default, full, 0, look);
            to[2] = new(at - inner, default, full, 0, look);
            to[3] = new(at - outer, default, none, 0, look);
        }
        var next = indexCount - pieces * (Across - 1) * 6;
        for (var i = 0; i < pieces; i++)
            for (var strip = 0; strip < Across - 1; strip++, next += 6)
            {
                uint a = (uint)(first + i * Across + strip), b = (uint)(first + (i + 1) % count * Across + strip);
                (indices[next], indices[next + 1], indices[next + 2], indices[next + 3], indices[next + 4], indices[next + 5]) = (a, a + 1, b, b, a + 1, b + 1);
            }

        static Vector2 Direction(ReadOnlySpan<Vector2> points, int from)
        {
            var way = points[(from + 1) % points.Length] - points[from];
            return way.LengthSquared() > 0 ? Vector2.Normalize(way) : Vector2.UnitX;
        }
    }
}
