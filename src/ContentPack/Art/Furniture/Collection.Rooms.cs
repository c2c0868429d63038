/*
 * Chooses the look and the drawings for staff rooms, guest rooms and the cats' own rooms. Find
 * passes in a place and a variant, and each method answers with a Suite of one Look and one or
 * more drawings. The switches take the first arm that fits, so an exact variant must stand before
 * the catch-all of its place. Numbers without an arm of their own in Staff and Guests get the wall
 * drawing for that place.
 */
using Hidamari.ContentPack.Art.Decorating;
using static Hidamari.ContentPack.Art.Drawing.Palette;

namespace Hidamari.ContentPack.Art.Furniture;

static partial class Collection
{
    /// <summary>
    /// A catch-all arm also serves higher variants: place 202 has arms for 0, 1 and 2, so 3 and
    /// above share the last sofa. For 302 the mill of variant 2 must come first; of the others, 0
    /// gets sky-coloured sacks and the rest coral ones.
    /// </summary>
    static Suite Staff(int place, int variant) => (place, variant) switch
    {
        (201, < 2) => new(new(variant == 0 ? Chestnut : Oak, SageCloth, Cream), CatRoom.Lockers), (201, _) => new(new(Oak, SageCloth, Cream, Motif.Dots), CatRoom.Lockers),
        (202, 0) => new(new(Chestnut, SageCloth, MustardCloth), Seats.Sofa), (202, 1) => new(new(Chestnut, Hex("#d9b9a0"), CoralCloth), Seats.Sofa),
        (202, 2) => new(new(Oak, Hex("#ef9a88"), MustardCloth), Seats.CatEarSofa), (202, _) => new(new(Oak, Hex("#e3e8f6"), SkyCloth), Seats.Sofa),
        (203, 0) => new(Look.Plain, Tables.Square), (203, 1) => new(new(Oak, CoralCloth, Cream), Tables.RoundTop),
        (203, _) => new(new(Oak, Rose, Cream, Motif.Fish), Tables.RoundTop),
        (204, 0) => new(new(Oak, Hex("#cdbfdc"), Cream), Rugs.Square), (204, 1) => new(new(Oak, Hex("#e6c9a8"), Hex("#fffaf0"), Motif.Straw), Rugs.Square),
        (204, _) => new(new(Oak, SkyCloth, Cream, Motif.Fish), Rugs.Square),
        (301, _) => new(Look.Plain, Workshop.NoodleTable, Workshop.NoodleMachine, Workshop.Sink, Workshop.Dishes),
        (302, 2) => new(Look.Plain, Workshop.StoneMill), (302, _) => new(new(Oak, variant == 0 ? SkyCloth : CoralCloth, MustardCloth), Workshop.FlourSacks),
        (303, 0) => new(Look.Plain, Workshop.Crates), (303, 1) => new(Look.Plain, Workshop.BowlPile), (303, _) => new(Look.Plain, Workshop.Cupboard),
        _ => new(Look.Plain, Room.Walls.Draw(place))
    };

    /// <summary>
    /// Place 403 is spread over three arms: variant 0 shares the first one with 401, 1 has the
    /// round table, and others get the blossom look. For 405 the variants 0 to 2 are the same vase
    /// in different cloth, and the drawing changes from 3 on.
    /// </summary>
    static Suite Guests(int place, int variant) => (place, variant) switch
    {
        (401 or 403, 0) => LowTable(new(Chestnut, SageCloth, Cream)), (401, 1) => LowTable(new(Oak, MustardCloth, Cream)),
        (401, _) => LowTable(new(Oak, Hex("#e8a07f"), Hex("#fff0dc"), Motif.Leaves)),
        (403, 1) => new(new(Oak, SkyCloth, Cream), Tables.RoundTop, Seats.Bench, Seats.Bench, Rugs.Circle),
        (403, _) => LowTable(new(Oak, Rose, Hex("#fff4f0"), Motif.Blossoms)),
        (402, 0) => Booth(new(Chestnut, SageCloth, Cream)), (402, 1) => Booth(new(Oak, Straw, Hex("#8fa36f"), Motif.Straw)),
        (402, 2) => Booth(new(Oak, Hex("#9dbb9a"), Cream, Motif.Leaves)),
        (402, _) => Booth(new(Hex("#b8604f"), Hex("#c9a2d2"), Hex("#ffe0a0"), Motif.Waves)),
        (404, 0) => Booth(new(Chestnut, MustardCloth, Cream)), (404, 1) => Booth(new(Oak, Hex("#e3cf94"), Hex("#b98455"), Motif.Straw)),
        (404, _) => Booth(new(Oak, Hex("#9fc6d8"), White, Motif.Waves)),
        (405, _) => new(new(Chestnut, variant switch { 0 => SageCloth, 1 => SkyCloth, _ => Hex("#c9b4e0") }, Hex("#f2a7a6")), variant switch
        {
            <= 2 => Ornaments.Vase, 3 => Ornaments.MoonViewing, 4 => Ornaments.FestivalDrum, 5 => Ornaments.PicnicBoxes, 6 => Ornaments.Telescope, _ => Ornaments.SnowRabbit
        }),
        (501, 0) => Terrace(Look.Plain), (501, 1) => Terrace(new(White, SageCloth, Cream)),
        (501, _) => new(new(White, CoralCloth, Cream, Motif.Stripes), Street.ParasolTable, Seats.Bench, Seats.Bench) { Above = 250 },
        (502, 0) => new(Look.Plain, Tables.Bar, Seats.Stool, Seats.Stool), (502, 1) => new(new(Oak, SageCloth, Cream), Tables.Bar, Seats.Stool, Seats.Stool),
        (502, _) => new(new(Oak, MustardCloth, Hex("#fff3cf"), Motif.Bowls), Street.LanternBar, Seats.Stool, Seats.Stool) { Above = 140 },
        _ => new(Look.Plain, Room.Walls.Draw(place))
    };

    /// <summary>
    /// Same furniture as Terrace, with a rug as a fourth drawing.
    /// </summary>
    static Suite LowTable(Look look) => new(look, Tables.Square, Seats.Bench, Seats.Bench, Rugs.Square);
    /// <summary>
    /// Has no rug; the parasol variant of 501 is spelled out in Guests because it replaces the
    /// table and sets Above.
    /// </summary>
    static Suite Terrace(Look look) => new(look, Tables.Square, Seats.Bench, Seats.Bench);

    /// <summary>Each cat has its colour; the better pieces follow a theme of their own.</summary>
    static Suite CatRooms(int place, int variant)
    {
        // Numbers ending in 91 to 99 are walls, and must leave before the furniture switch, whose
        // last arm would turn them into toys.
        if (place % 100 > 90) return new(Look.Plain, Room.Walls.Draw(place));
        // The hundreds name the room and the last two digits the piece: 1302 is piece 2 of room
        // 13. Rooms other than 11, 12 and 13 share the last look, here and in the themed set.
        var plain = (place / 100) switch
        {
            11 => new Look(Oak, Hex("#8cc4ba"), Cream), 12 => new Look(Oak, Hex("#f0c979"), Cream), 13 => new Look(Oak, Hex("#bfb0e0"), Cream),
            _ => new Look(Oak, Hex("#93acd8"), Hex("#f2b0a4"))
        };
        // Used from variant 2 on. Below that the plain look applies, except that piece 2 in
        // variant 0 swaps its cloth for light straw and keeps wood and trim. So 1102 is straw,
        // then teal, then yellow with blossoms.
        var themed = (place / 100) switch
        {
            11 => new Look(Oak, Hex("#f3cd78"), Hex("#fff8e4"), Motif.Blossoms), 12 => new Look(Oak, Hex("#bcd39a"), Hex("#fbe08a"), Motif.Dots),
            13 => new Look(White, Hex("#f1e3da"), Hex("#c9a890"), Motif.Paws), _ => new Look(Hex("#7d6a9c"), Navy, Hex("#ffe39a"), Motif.Stars)
        };
        // What a cat brings along is of plain sisal; everything better is seen at once.
        var look = variant == 0 && place % 100 == 2 ? plain with { Cloth = Straw.Lit(.3f) } : variant < 2 ? plain : themed;
        // The test for 1301 must come before the general arm for piece 1, or the loft would become
        // a bed. Piece 3 is a rug, square in variant 0 and round otherwise, and the remaining
        // numbers are toys.
        return new(look, (place % 100) switch
        {
            1 when place == 1301 => CatRoom.Loft, 1 => variant == 1 ? CatRoom.BasketBed : CatRoom.Bed, 2 => CatRoom.ClimbingTree,
            3 => variant == 0 ? Rugs.Square : Rugs.Circle,
            _ => variant switch { 0 => CatRoom.ToyBox, 1 => CatRoom.YarnBall, _ => CatRoom.Toy }
        }) { Above = 90 };
    }
}
