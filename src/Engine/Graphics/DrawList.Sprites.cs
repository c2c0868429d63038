using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    const float CrispLines = 1.2f;

    /// <summary>A sprite stretched into a box.</summary>
    public void Sprite(Sprite sprite, Rect box, Color color, Color added = default) =>
        Quad(sprite.Texture, sprite.Source, new(box.Width, 0, 0, box.Height, box.X, box.Y), color.Packed, added.Packed);

    /// <summary>A plain box.</summary>
    public void Box(Rect box, Color color) => Quad(null, default, new(box.Width, 0, 0, box.Height, box.X, box.Y), color.Packed);

    /// <summary>A part of a texture.</summary>
    /// <param name="source">In pixels of the texture, from its upper left corner.</param>
    /// <param name="place">Takes a square of one unit, (0, 0) at the lower left, to the units of <see cref="Transform"/>.</param>
    /// <param name="color">See <see cref="Color.Packed"/>.</param>
    public void Quad(Texture? texture, Rect source, in Matrix3x2 place, uint color, uint added = 0)
    {
        var whole = place * Transform;
        Vector2 x = new(whole.M11, whole.M12), y = new(whole.M21, whole.M22), corner = new(whole.M31, whole.M32);
        if (IsOutside(corner + Vector2.Min(x, Vector2.Zero) + Vector2.Min(y, Vector2.Zero), corner + Vector2.Max(x, Vector2.Zero) + Vector2.Max(y, Vector2.Zero))) return;
        var look = Reserve(texture, 4, 6, LevelOf(texture, x, y, new(source.Width, 0), new(0, source.Height)));
        steps[stepCount - 1].Tints |= ~color | added;
        float left = 0, top = 0, right = 0, bottom = 0;
        if (texture != null)
        {
            float width = 1f / texture.Width, height = 1f / texture.Height;
            (left, right) = (source.X * width, (source.X + source.Width) * width);
            (top, bottom) = (source.Y * height, (source.Y + source.Height) * height);
            if (!IsSoft) texture.Show(Math.Abs(x.X * y.Y - x.Y * y.X) / (source.Width * source.Height));
        }
        var to = corners.AsSpan(cornerCount - 4, 4);
        to[3] = new(corner + y, new(left, top), color, added, look);
        to[2] = new(corner + x + y, new(right, top), color, added, look);
        to[1] = new(corner + x, new(right, bottom), color, added, look);
        to[0] = new(corner, new(left, bottom), color, added, look);
        IndexQuads(1);
    }

    /// <summary>A sprite whose border keeps its size while the middle stretches; shrinks as a whole in a box too small for its border.</summary>
    public void Sliced(Sprite sprite, Rect box, Color color, Color added = default) => Sliced(sprite, box, box, color.Packed, added.Packed);

    /// <param name="seen">The part of the box that shows.</param>
    void Sliced(Sprite sprite, Rect box, Rect seen, uint color, uint added)
    {
        var source = sprite.Source;
        if (sprite.Border == Vector4.Zero)
        {
            Part(sprite.Texture, source, box, seen, color, added);
            return;
        }
        var border = sprite.Border / sprite.PixelsPerUnit;
        border *= Math.Min(1, Math.Min(box.Width / Math.Max(border.X + border.Z, 1e-6f), box.Height / Math.Max(border.Y + border.W, 1e-6f)));
        ReadOnlySpan<float> x = [box.X, box.X + border.X, box.Right - border.Z, box.Right];
        ReadOnlySpan<float> y = [box.Y, box.Y + border.Y, box.Top - border.W, box.Top];
        ReadOnlySpan<float> u = [source.X, source.X + sprite.Border.X, source.Right - sprite.Border.Z, source.Right];
        ReadOnlySpan<float> v = [source.Top, source.Top - sprite.Border.Y, source.Y + sprite.Border.W, source.Y];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
                Part(sprite.Texture, new(u[column], v[row + 1], u[column + 1] - u[column], v[row] - v[row + 1]),
                    new(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]), seen, color, added);
    }

    /// <summary>Copies of a sprite from the lower left corner on; the last ones are cut off.</summary>
    public void Tiled(Sprite sprite, Rect box, Color color, Color added = default)
    {
        var size = sprite.Size;
        if (size.X <= 0 || size.Y <= 0) return;
        uint packed = color.Packed, packedAdded = added.Packed;
        for (var y = box.Y; y < box.Top; y += size.Y)
            for (var x = box.X; x < box.Right; x += size.X) Part(sprite.Texture, sprite.Source, new(x, y, size.X, size.Y), box, packed, packedAdded);
    }

    /// <summary>Draws what a cut leaves of a stretched picture: cheaper than a clip, which needs a draw call of its own.</summary>
    void Part(Texture texture, Rect source, Rect box, Rect seen, uint color, uint added)
    {
        if (box.Width <= 0 || box.Height <= 0) return;
        var left = box.Intersect(seen);
        if (left.Width <= 0 || left.Height <= 0) return;
        if (left != box)
        {
            var pace = source.Size / box.Size;
            source = new(source.X + (left.X - box.X) * pace.X, source.Y + (box.Top - left.Top) * pace.Y, left.Width * pace.X, left.Height * pace.Y);
        }
        Quad(texture, source, new(left.Width, 0, 0, left.Height, left.X, left.Y), color, added);
        // Lines of the interface are as sharp as a window can show them, which the half size is not quite.
        texture.Show(CrispLines * Math.Abs(Transform.GetDeterminant()) * left.Width * left.Height / (source.Width * source.Height));
    }
}
