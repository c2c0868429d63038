using Hidamari.Engine.Graphics;
using Hidamari.Engine.Ui.Layout;
using System.Numerics;

namespace Hidamari.Engine.Ui;

public enum ImageKind
{
    /// <summary>Keeps the borders that the sprite names, and stretches what lies between.</summary>
    Sliced,
    Tiled,
    /// <summary>Shows only a part, see <see cref="Image.FillAmount"/>.</summary>
    Filled,
}

/// <summary>A sprite in the element's box, or a plain colour without one.</summary>
public sealed class Image : Graphic, ISizeWish
{
    Sprite? sprite;

    public Image() { }
    public Image(Sprite? sprite) => this.sprite = sprite;
    public Image(Color color) => Color = color;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            if (sprite == value) return;
            sprite = value;
            if (Object != null) Layouts.Renew(Object);
        }
    }

    public ImageKind Kind { get; set; }

    /// <summary>From 0 to 1, for <see cref="ImageKind.Filled"/>.</summary>
    public float FillAmount { get; set; } = 1;
    public Fill Fill { get; set; }

    /// <summary>Fits the picture into the box without changing its shape.</summary>
    public bool KeepsShape { get; set; }

    /// <summary>When set, an image without a sprite shows nothing instead of a plain box.</summary>
    public bool HidesWithoutSprite { get; set; }

    /// <summary>One pixel is one unit.</summary>
    public void SetNativeSize()
    {
        if (sprite != null) Place.StoredSize = sprite.Source.Size;
    }

    public SizeWish Wish(int axis) => new(0, sprite?.Size[axis] ?? Place.Size[axis]);

    protected override void Paint(DrawList list, Color color)
    {
        var box = Place.Rect;
        if (sprite == null)
        {
            if (!HidesWithoutSprite) list.Box(box, color);
            return;
        }
        if (KeepsShape)
        {
            var size = sprite.Size * Math.Min(box.Width / sprite.Size.X, box.Height / sprite.Size.Y);
            var corner = box.Center - size / 2;
            box = new(corner.X, corner.Y, size.X, size.Y);
        }
        switch (Kind)
        {
            case ImageKind.Tiled: list.Tiled(sprite, box, color); break;
            case ImageKind.Filled when FillAmount < 1: list.Filled(sprite, box, Fill, FillAmount, color); break;
            default: list.Sliced(sprite, box, color); break;
        }
    }

}
