using System.Numerics;

namespace Hidamari.Engine.Graphics;

/// <summary>An upright box. Whether y grows upwards (world, interface) or downwards (pixels of a picture) is the owner's matter.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Position => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;
    public bool Overlaps(Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;
    public Rect Grow(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    public static Rect Between(Vector2 a, Vector2 b)
    {
        var low = Vector2.Min(a, b);
        var size = Vector2.Max(a, b) - low;
        return new(low.X, low.Y, size.X, size.Y);
    }

    /// <summary>The smallest that holds both.</summary>
    public Rect Enclose(Rect other)
    {
        float x = Math.Min(X, other.X), y = Math.Min(Y, other.Y);
        return new(x, y, Math.Max(Right, other.Right) - x, Math.Max(Top, other.Top) - y);
    }

    /// <summary>The smallest that holds all; of none, an empty one at zero.</summary>
    public static Rect Around(IEnumerable<Rect> boxes)
    {
        Rect? all = null;
        foreach (var box in boxes) all = all?.Enclose(box) ?? box;
        return all ?? default;
    }

    public Rect Intersect(Rect other)
    {
        float x = Math.Max(X, other.X), y = Math.Max(Y, other.Y);
        return new(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(Top, other.Top) - y));
    }
}
