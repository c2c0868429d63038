using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>Mirrors places on the floor round a cell, to lay out a room the other way round.</summary>
partial class FurnitureModelBase
{
    /// <summary>Left and right of the picture change sides.</summary>
    public static Cell OffsetInvertFlip(Cell center, Cell target) => new(center.X + target.Y - center.Y, center.Y + target.X - center.X);

    /// <summary>Near and far change sides.</summary>
    public static Cell OffsetInvertUpsideDown(Cell center, Cell target) => new(center.X + center.Y - target.Y, center.X + center.Y - target.X);

    public static ContentRect InvertRectFlip(ContentRect rect, Cell invertOrigin) => Invert(rect, corner => OffsetInvertFlip(invertOrigin, corner));
    public static ContentRect InvertRectUpsideDown(ContentRect rect, Cell invertOrigin) => Invert(rect, corner => OffsetInvertUpsideDown(invertOrigin, corner));

    static ContentRect Invert(ContentRect rect, Func<Cell, Cell> invert)
    {
        Cell one = invert(new(rect.Left, rect.Top)), other = invert(new(rect.Right, rect.Bottom));
        return ContentRect.Set(one.X, other.X, one.Y, other.Y);
    }
}
