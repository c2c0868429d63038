/*
 * Holds the colour sets from which rooms are painted; Wall reads plaster, boards and wood from the
 * style it is given.
 */
namespace Hidamari.ContentPack.Art.Room;

/// <summary>Colours of a room: plaster, boards below, floor.</summary>
sealed record WallStyle(SKColor Plaster, SKColor Boards, SKColor Wood, SKColor Floor, SKColor FloorMix)
{
    /// <summary>
    /// Must stay above the styles: static fields are initialised in the order they are written, and
    /// a style placed earlier would take the empty default colour.
    /// </summary>
    static readonly SKColor Planks = Hex("#e9c794"), PlankMix = Hex("#d3a36f");

    /// <summary>
    /// Give colours as they look in the light, since Wall itself tints plaster and boards on the
    /// shaded side.
    /// </summary>
    public static readonly WallStyle
        Hall = new(Hex("#f6e6cb"), Hex("#b4cbb4"), Palette.Chestnut, Planks, PlankMix),
        Workshop = new(Hex("#f4eee0"), Hex("#b9d0d4"), Palette.Chestnut, Hex("#f1e9da"), Hex("#b9d0c0")),
        Staff = new(Hex("#f5e3d2"), Hex("#c3b3cf"), Palette.Chestnut, Hex("#e6c79c"), Hex("#cfa277")),
        LargeRoom = new(Hex("#f4e4c6"), Hex("#c9b48f"), Hex("#96603f"), Hex("#d5d9ac"), Hex("#bfc791")),
        Balcony = new(Hex("#f6e6cb"), Hex("#b4cbb4"), Palette.Chestnut, Hex("#d9c3a6"), Hex("#b99a7d")),
        Momo = new(Hex("#f9e3cf"), Hex("#efb9a4"), Palette.Chestnut, Hex("#edcfa2"), PlankMix),
        Yuzu = new(Hex("#f9eccb"), Hex("#efcf86"), Palette.Chestnut, Hex("#ecd0a0"), PlankMix),
        Latte = new(Hex("#eee3ee"), Hex("#c3b4dd"), Palette.Chestnut, Hex("#e6cba4"), PlankMix),
        Night = new(Hex("#e3e6f2"), Hex("#a3b4d6"), Palette.Chestnut, Hex("#dfc6a4"), PlankMix);
}
