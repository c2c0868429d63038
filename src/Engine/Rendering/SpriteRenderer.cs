using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Rendering;

/// <summary>A sprite in the world, with its pivot on the object.</summary>
public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    /// <summary>Multiplied with the picture.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>Added to the picture, for a flash; black adds nothing.</summary>
    public Color Added { get; set; } = Color.Clear;

    /// <summary>How it mixes with what lies below, for lights and shades.</summary>
    public Blend Blend { get; set; }

    /// <summary>A size in units that the picture is stretched to, instead of its own.</summary>
    public Vector2? Size { get; set; }

    Rect Box
    {
        get
        {
            if (Sprite == null) return default;
            var size = Size ?? Sprite.Size;
            return new(-Sprite.Pivot.X * size.X, -Sprite.Pivot.Y * size.Y, size.X, size.Y);
        }
    }

    public override Rect Bounds => WorldBox.Of(Box, Transform.Flat);

    public override Texture? Picture => Sprite?.Texture;

    protected override void Draw(DrawList list)
    {
        if (Sprite == null || Color.A <= 0) return;
        list.Blend = Blend;
        list.Sprite(Sprite, Box, Color, Added);
        list.Blend = Blend.Normal;
    }
}
