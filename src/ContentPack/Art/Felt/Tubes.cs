/*
 * Turns a few control points with half widths into a closed outline. Sample lays a smooth curve
 * through the points, and Tube offsets its samples to both sides and joins them with optional
 * half-circle caps. The two lists must be of equal length, since a point and its width share an
 * index.
 */
namespace Hidamari.ContentPack.Art.Felt;

/// <summary>Limbs, tails, cords: a curved line with a half width at each point and round ends.</summary>
public static class Tubes
{
    const int Steps = 48;

    /// <summary>The range from..to (0 to 1) cuts out a ring or one link of a chain.</summary>
    public static SKPath Tube(IReadOnlyList<Vector2> line, IReadOnlyList<float> halfWidth, float from = 0, float to = 1, bool roundStart = true,
        bool roundEnd = true)
    {
        // The tolerance absorbs rounding: .25 to .5 keeps samples 12 to 24.
        var q = Sample(line, halfWidth, Steps).Where((_, i) => i >= from * Steps - .01f && i <= to * Steps + .01f).ToArray();
        var left = new List<Vector2>();
        var right = new List<Vector2>();
        for (var i = 0; i < q.Length; i++)
        {
            // The direction comes from both neighbours, or from one at an end. Where they
            // coincide, the lower bound below avoids dividing by zero.
            var d = q[Math.Min(q.Length - 1, i + 1)] - q[Math.Max(0, i - 1)];
            var across = V(-d.Y, d.X) / MathF.Max(V(d.X, d.Y).Length(), 1e-4f) * q[i].Z;
            left.Add(V(q[i].X, q[i].Y) + across);
            right.Add(V(q[i].X, q[i].Y) - across);
        }
        var outline = new List<Vector2>(left);
        if (roundEnd) outline.AddRange(Cap(q[^1], left[^1]));
        right.Reverse();
        outline.AddRange(right);
        // After the reversal right[^1] is the first sample's right side, where the outline has
        // arrived.
        if (roundStart) outline.AddRange(Cap(q[0], right[^1]));
        return Poly(outline);

        static IEnumerable<Vector2> Cap(Vector3 centre, Vector2 start)
        {
            // Seven points in steps of 22.5 degrees; the two end points are already in the
            // outline.
            var angle = MathF.Atan2(start.Y - centre.Y, start.X - centre.X);
            return Enumerable.Range(1, 7).Select(k => angle - MathF.PI * k / 8).Select(a =>
                V(centre.X + centre.Z * MathF.Cos(a), centre.Y + centre.Z * MathF.Sin(a)));
        }
    }

    /// <summary>Centre line and half width (z) at count + 1 even steps.</summary>
    public static Vector3[] Sample(IReadOnlyList<Vector2> line, IReadOnlyList<float> halfWidth, int count)
    {
        var last = line.Count - 1;
        var result = new Vector3[count + 1];
        for (var j = 0; j <= count; j++)
        {
            var u = j / (float)count * last;
            // Keeps the final step in the last segment with t = 1, so the curve ends exactly on
            // the last point.
            var i = Math.Min((int)u, last - 1);
            var t = u - i;
            Vector3 a = At(i - 1), b = At(i), c = At(i + 1), d = At(i + 2);
            // A Catmull-Rom spline, which passes through its control points; At repeats the end
            // points where a neighbour is missing. Steps are even per segment, not in length.
            result[j] = .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        }
        return result;

        Vector3 At(int i)
        {
            i = Math.Clamp(i, 0, last);
            return new(line[i], halfWidth[i]);
        }
    }
}
