/*
 * Turns lists of points into Skia paths that the caller owns. Closed outlines pass through Wind
 * first, directly or by way of Poly, while open ones keep the order given. Angles are in degrees
 * throughout.
 */
namespace Hidamari.ContentPack.Art.Felt;

/// <summary>Soft outlines. Every closed one winds the same way, so a union never cancels itself out.</summary>
public static class Shape
{
    public static float Sin(float degrees) => MathF.Sin(degrees * MathF.PI / 180);
    public static float Cos(float degrees) => MathF.Cos(degrees * MathF.PI / 180);
    public static Vector2 V(float x, float y) => new(x, y);
    public static SKPoint Point(this Vector2 v) => new(v.X, v.Y);

    public static SKPath Poly(IEnumerable<Vector2> points, bool close = true)
    {
        using var path = new SKPathBuilder();
        var p = close ? Wind(points) : points.ToArray();
        path.MoveTo(p[0].Point());
        for (var i = 1; i < p.Length; i++) path.LineTo(p[i].Point());
        if (close) path.Close();
        return path.Detach();
    }

    /// <summary>Catmull-Rom curve through the points; a smaller <paramref name="tension"/> gives tighter corners.</summary>
    public static SKPath Spline(IEnumerable<Vector2> points, bool close = true, float tension = 1 / 6f)
    {
        var p = close ? Wind(points) : points.ToArray();
        var n = p.Length;
        using var path = new SKPathBuilder();
        path.MoveTo(p[0].Point());
        // By default a handle is a sixth of the distance between a point's two neighbours: open
        // points at x 0, 60 and 120 give the first piece handles at 10 and 40.
        for (var i = 0; i < (close ? n : n - 1); i++)
            path.CubicTo((At(i) + (At(i + 1) - At(i - 1)) * tension).Point(), (At(i + 1) - (At(i + 2) - At(i)) * tension).Point(), At(i + 1).Point());
        if (close) path.Close();
        return path.Detach();

        // A closed curve wraps round, an open one repeats its end points: At(-1) is p[n - 1] or
        // p[0].
        Vector2 At(int i) => close ? p[(i + n) % n] : p[Math.Clamp(i, 0, n - 1)];
    }

    /// <summary>Polygon with rounded corners.</summary>
    public static SKPath Round(IEnumerable<Vector2> points, float radius)
    {
        var p = Wind(points);
        using var path = new SKPathBuilder();
        for (var i = 0; i < p.Length; i++)
        {
            Vector2 a = p[(i + p.Length - 1) % p.Length], b = p[i], c = p[(i + 1) % p.Length];
            // Dividing by 2.01 keeps each cut just under half the shorter side, so the cuts of two
            // corners never meet: radius 14 on a side of 10 becomes about 4.98. Neighbouring
            // points must differ, as their distance is a divisor below.
            float before = Vector2.Distance(a, b), after = Vector2.Distance(b, c), cut = MathF.Min(radius, MathF.Min(before, after) / 2.01f);
            var start = b + (a - b) / before * cut;
            var end = b + (c - b) / after * cut;
            if (i == 0) path.MoveTo(start.Point());
            else path.LineTo(start.Point());
            path.QuadTo(b.Point(), end.Point());
        }
        path.Close();
        return path.Detach();
    }

    /// <summary>
    /// A polygon of 32 straight sides; at radius 100 it stays within half a px of the true curve.
    /// </summary>
    public static SKPath Ellipse(Vector2 centre, float rx, float ry, float turn = 0) =>
        Poly(Enumerable.Range(0, 32).Select(i => i * 11.25f).Select(t =>
            centre + V(rx * Cos(t) * Cos(turn) - ry * Sin(t) * Sin(turn), rx * Cos(t) * Sin(turn) + ry * Sin(t) * Cos(turn))));

    public static SKPath Union(params SKPath[] shapes)
    {
        using var path = new SKPathBuilder();
        foreach (var shape in shapes) path.AddPath(shape);
        return path.Detach();
    }

    /// <summary>
    /// Sums twice the signed area and reverses a copy of the points if it is negative: (0, 0), (0,
    /// 10), (10, 10) gives -100 and is turned round. With y pointing down the result runs
    /// clockwise; a zero area keeps its order.
    /// </summary>
    static Vector2[] Wind(IEnumerable<Vector2> points)
    {
        var p = points.ToArray();
        var area = 0f;
        for (var i = 0; i < p.Length; i++)
        {
            Vector2 a = p[i], b = p[(i + 1) % p.Length];
            area += a.X * b.Y - b.X * a.Y;
        }
        if (area < 0) Array.Reverse(p);
        return p;
    }
}
