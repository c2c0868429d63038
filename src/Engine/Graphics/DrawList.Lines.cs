using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    /// <summary>A line of even width through all points, with pointed corners.</summary>
    /// <param name="isLoop">Goes on from the last point to the first.</param>
    public void Line(ReadOnlySpan<Vector2> points, float width, Color color, bool isLoop = false)
    {
        var count = points.Length;
        if (count < 2 || clip.IsEmpty) return;
        var pieces = isLoop ? count : count - 1;
        var look = Reserve(null, count * 2, pieces * 6);
        var first = cornerCount - count * 2;
        var packed = color.Packed;
        for (var i = 0; i < count; i++)
        {
            var before = Direction(points, isLoop ? (i + count - 1) % count : Math.Max(0, i - 1));
            var after = Direction(points, isLoop ? i : Math.Min(i, count - 2));
            var middle = before + after;
            middle = middle.LengthSquared() < 1e-6f ? after : Vector2.Normalize(middle);
            // Longer at corners so that the width stays even, but not without end at a sharp one.
            var side = new Vector2(-middle.Y, middle.X) * (width / 2 / Math.Max(.35f, Vector2.Dot(middle, after)));
            corners[first + i * 2] = new(Vector2.Transform(points[i] + side, Transform), default, packed, 0, look);
            corners[first + i * 2 + 1] = new(Vector2.Transform(points[i] - side, Transform), default, packed, 0, look);
        }
        var to = indices.AsSpan(indexCount - pieces * 6);
        for (var i = 0; i < pieces; i++)
        {
            uint a = (uint)(first + i * 2), b = (uint)(first + (i + 1) % count * 2);
            (to[i * 6], to[i * 6 + 1], to[i * 6 + 2], to[i * 6 + 3], to[i * 6 + 4], to[i * 6 + 5]) = (a, a + 1, b, b, a + 1, b + 1);
        }

        static Vector2 Direction(ReadOnlySpan<Vector2> points, int from)
        {
            var way = points[(from + 1) % points.Length] - points[from];
            return way.LengthSquared() > 0 ? Vector2.Normalize(way) : Vector2.UnitX;
        }
    }
}
