using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    /// <summary>Shows a part of a stretched sprite. Its border keeps its size, but not when it fills by turning.</summary>
    /// <param name="amount">0 = nothing, 1 = all of it.</param>
    public void Filled(Sprite sprite, Rect box, Fill fill, float amount, Color color, Color added = default)
    {
        amount = Math.Clamp(amount, 0, 1);
        if (amount == 0 || clip.IsEmpty) return;
        if (fill is Fill.Clockwise or Fill.CounterClockwise && amount < 1)
        {
            Turned(sprite, box, fill == Fill.Clockwise, amount, color.Packed, added.Packed);
            return;
        }
        var seen = fill switch
        {
            Fill.FromLeft => box with { Width = box.Width * amount },
            Fill.FromRight => box with { X = box.Right - box.Width * amount, Width = box.Width * amount },
            Fill.FromBottom => box with { Height = box.Height * amount },
            Fill.FromTop => box with { Y = box.Top - box.Height * amount, Height = box.Height * amount },
            _ => box,
        };
        Sliced(sprite, box, seen, color.Packed, added.Packed);
    }

    /// <summary>A fan around the middle, along the edge of the box up to the angle reached.</summary>
    void Turned(Sprite sprite, Rect box, bool clockwise, float amount, uint color, uint added)
    {
        Span<Vertex> fan = stackalloc Vertex[7];
        Span<ushort> triangles = stackalloc ushort[15];
        var count = 0;
        fan[count++] = At(new(0, 0));
        fan[count++] = At(new(0, 1));
        ReadOnlySpan<Vector2> edge = [new(1, 1), new(1, -1), new(-1, -1), new(-1, 1)];
        for (var i = 0; i < 4 && (i * 2 + 1) / 8f < amount; i++) fan[count++] = At(edge[i]);
        var (x, y) = MathF.SinCos(amount * MathF.Tau);
        fan[count++] = At(new Vector2(x, y) / Math.Max(Math.Abs(x), Math.Abs(y)));
        for (var i = 0; i < count - 2; i++) (triangles[i * 3], triangles[i * 3 + 1], triangles[i * 3 + 2]) = (0, (ushort)(i + 1), (ushort)(i + 2));
        Triangles(sprite.Texture, fan[..count], triangles[..((count - 2) * 3)]);

        // Places from (-1, -1) at the lower left to (1, 1).
        Vertex At(Vector2 place)
        {
            if (!clockwise) place.X = -place.X;
            var part = place * .5f + new Vector2(.5f);
            var pixel = new Vector2(sprite.Source.X + part.X * sprite.Source.Width, sprite.Source.Top - part.Y * sprite.Source.Height);
            return new(box.Position + part * box.Size, pixel / new Vector2(sprite.Texture.Width, sprite.Texture.Height), color, added);
        }
    }
}
