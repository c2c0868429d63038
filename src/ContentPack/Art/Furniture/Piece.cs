namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Colours and pattern of one decoration; all its pieces share them.</summary>
sealed record Look(SKColor Wood, SKColor Cloth, SKColor Trim, Motif Motif = Motif.None)
{
    public static readonly Look Plain = new(Palette.Chestnut, Palette.MustardCloth, Hex("#fff4e0"));

    public SKColor Top => Mix(Wood, Palette.Oak, .5f);
}

/// <summary>A piece of furniture to draw: cells along a and b of the drawing, height in px, and which number it has in its decoration.</summary>
readonly record struct Piece(float Width, float Depth, float Height, int Number, Look Look)
{
    /// <summary>True when its long side runs down-right.</summary>
    public bool Long => Width >= Depth;
}
