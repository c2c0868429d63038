/*
 * Builds paths that other drawing code fills, sews or clips with. Ovals and stars take their
 * centre, boxes their upper left corner. Moved and Turned both go through Changed, which writes to
 * a fresh path, so the path handed in keeps its shape.
 */
namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>Plain geometric outlines.</summary>
public static class Forms
{
    public static SKPath Circle(float x, float y, float radius) => Oval(x, y, radius, radius);

    /// <summary>
    /// The oval is built upright and then turned by degrees round its own centre, so x and y stay
    /// its middle at any angle.
    /// </summary>
    public static SKPath Oval(float x, float y, float rx, float ry, float turn = 0)
    {
        using var path = new SKPathBuilder();
        path.AddOval(SKRect.Create(x - rx, y - ry, 2 * rx, 2 * ry), SKPathDirection.Clockwise);
        var oval = path.Detach();
        return turn == 0 ? oval : Turned(oval, turn, x, y);
    }

    /// <summary>Rectangle with round corners.</summary>
    public static SKPath Box(float x, float y, float width, float height, float radius = 0)
    {
        using var path = new SKPathBuilder();
        // Keeps the corners within half the shorter side: a box of 10 by 4 with radius 9 gets 2.
        radius = MathF.Min(radius, MathF.Min(width, height) / 2);
        path.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius, SKPathDirection.Clockwise);
        return path.Detach();
    }

    /// <summary>Star with five soft points.</summary>
    public static SKPath Star(float x, float y, float radius) =>
        Round(Enumerable.Range(0, 10).Select(i => V(x, y) + V(Sin(i * 36), -Cos(i * 36)) * radius * (i % 2 == 0 ? 1 : .62f)), radius * .3f);

    public static SKPath Segment(Vector2 a, Vector2 b) => Poly([a, b], false);

    public static SKPath Moved(SKPath path, float x, float y) => Changed(path, SKMatrix.CreateTranslation(x, y));
    public static SKPath Turned(SKPath path, float degrees, float x = 0, float y = 0) => Changed(path, SKMatrix.CreateRotationDegrees(degrees, x, y));

    public static SKPath Changed(SKPath path, SKMatrix matrix)
    {
        var result = new SKPath();
        path.Transform(matrix, result);
        return result;
    }
}
