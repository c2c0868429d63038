/*
 * Maps a place and a variant to a Suite: a Look with the drawings that share it. Find splits on
 * the hundreds of the place and hands over to one method per area, and these share the small
 * builders for bars, booths and mats. Most of the rules are in the order of the switch arms, where
 * the first match wins and a trailing catch-all serves the remaining variants. Hall throws for a
 * place it does not know, whereas Stall and CatRooms still answer with furniture.
 */
using Hidamari.ContentPack.Art.Decorating;
using static Hidamari.ContentPack.Art.Drawing.Palette;

namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Which decoration looks how. A place is named by its number, its decorations by their variant; 0 is what stands there from the start.</summary>
static partial class Collection
{
    static readonly SKColor Cream = Hex("#fff4e0"), Navy = Hex("#6f7fb8"), Rose = Hex("#f2b8b4"), White = Hex("#f4efe6"), Straw = Hex("#dcc98f");

    /// <summary>
    /// Integer division drops the last two digits, so 405 goes to Guests. Hundreds without an arm
    /// end in CatRooms, which has a default look for them.
    /// </summary>
    public static Suite Find(int place, int variant) => (place / 100) switch
    {
        1 => Hall(place, variant),
        2 or 3 => Staff(place, variant),
        4 or 5 => Guests(place, variant),
        19 => Stall(place),
        _ => CatRooms(place, variant)
    };

    /// <summary>
    /// The four Kitchen parts are cuts through one counter 24 cells long. To meet without a gap,
    /// their pieces must be 7, 6, 6 and 5 cells wide, as the starts 0, 7, 13 and 19 show. The parts
    /// that start before 13 also get a steel plate.
    /// </summary>
    static Suite Hall(int place, int variant) => (place, variant) switch
    {
        (101, _) => new(Look.Plain, Kitchen(0), Kitchen(7), Kitchen(13), Kitchen(19), Counters.SoupPots, Counters.Boiler, Counters.CuttingTable) { Beside = 84 },
        (102, 0) => new(new(Chestnut, Hex("#e7a493"), Cream), Counters.Till),
        (102, 1) => new(new(Oak, Hex("#a9cfc0"), Cream), Counters.Till),
        (102, 2) => new(new(Chestnut, Hex("#eec486"), Hex("#fff6e4"), Motif.Fish), Counters.Till),
        (102, _) => new(new(Hex("#b8604f"), Hex("#f3e3cf"), Hex("#e0604e"), Motif.Paws), Counters.LuckyTill),
        (103, 0) => Bar(new(Chestnut, CoralCloth, Cream)),
        (103, 1) => Bar(new(Oak, SageCloth, Cream)),
        (103, 2) => Bar(new(Oak, Hex("#8fb0d6"), Hex("#eef4fb"), Motif.Tiles)),
        (103, _) => Bar(new(Hex("#7d6a9c"), Navy, Hex("#ffe39a"), Motif.Stars)),
        (104, 0) => new(Look.Plain, Tables.Square, Seats.Bench, Seats.Bench, SageRug),
        (104, 1) => new(new(Oak, CoralCloth, Cream), Tables.RoundTop, Seats.Bench, Seats.Bench, Rugs.Square),
        (104, _) => new(new(Oak, SkyCloth, White, Motif.Dots), Tables.Square, Seats.Bench, Seats.Bench, Rugs.Square),
        (105, 0) => Booth(new(Chestnut, SageCloth, Cream)), (105, 1) => Booth(new(Oak, MustardCloth, Cream, Motif.Stripes)),
        (105, _) => Booth(new(Oak, Rose, Hex("#fff4f0"), Motif.Blossoms)),
        (106, 0) => Booth(new(Chestnut, CoralCloth, Cream)), (106, 1) => Booth(new(Oak, SageCloth, Cream, Motif.Checks)),
        (106, 2) => Booth(new(Hex("#8fa3bf"), SkyCloth, White, Motif.Waves)),
        (106, _) => new(new(Oak, Hex("#ef9a88"), MustardCloth), Nothing, Seats.CatEarBench, Tables.Square, Seats.Bench),
        (107, _) => new(Mat(variant), Rugs.Square),
        (108, _) => Corner(variant),
        (109, 0) => new(Look.Plain, Ornaments.FloorLamp), (109, 1) => new(new(Chestnut, CoralCloth, Cream), Ornaments.MenuBoard),
        (109, _) => new(Flag(variant), Ornaments.Banner) { Above = 150 },
        (110, _) => BesideTill(variant),
        (191 or 192, _) => new(Look.Plain, Room.Walls.Draw(place)),
        _ => throw new ArgumentOutOfRangeException(nameof(place), place, null)
    };

    /// <summary>
    /// One bar and three stools. The bars of place 502 have two stools and are therefore written
    /// out in Guests.
    /// </summary>
    static Suite Bar(Look look) => new(look, Tables.Bar, Seats.Stool, Seats.Stool, Seats.Stool);

    /// <summary>The first piece of a booth only holds the others together.</summary>
    static Suite Booth(Look look) => new(look, Nothing, Seats.BackedBench, Tables.Square, Seats.Bench);

    /// <summary>
    /// Takes up the first position in a booth, so that bench, table and bench stay at the second to
    /// fourth.
    /// </summary>
    static void Nothing(Sketch s, Piece p) { }

    /// <summary>
    /// Changes the cloth in a copy of the piece, so the table and benches of the same suite keep
    /// the plain look. Without it the rug would take its colour from Look.Plain.
    /// </summary>
    static void SageRug(Sketch s, Piece p) => Rugs.Square(s, p with { Look = p.Look with { Cloth = Hex("#b9cdbb") } });

    /// <summary>Part of the long counter that begins so many cells from its far end; stove and boiler stand on steel.</summary>
    static PieceDrawing Kitchen(float from) => (s, p) => Counters.Slice(s, p, from, 24, from < 13 ? _ => Counters.Hob(s, p) : null);

    /// <summary>
    /// Variants without an arm, such as 3 and 7, get the snow look from the last arm.
    /// </summary>
    static Look Mat(int variant) => variant switch
    {
        0 => new(Oak, Hex("#efb9a8"), Cream), 1 => new(Oak, MustardCloth, Cream, Motif.Stripes), 2 => new(Oak, SageCloth, Cream, Motif.Paws),
        4 => new(Oak, Hex("#ea9a88"), Hex("#ffe6b0"), Motif.Waves),
        5 => new(Oak, Rose, Hex("#fffaf6"), Motif.Blossoms), 6 => new(Oak, Navy, Hex("#ffe39a"), Motif.Stars), _ => new(Oak, Hex("#b5cae6"), Hex("#fbfbff"), Motif.Snow)
    };

    /// <summary>
    /// Reached from variant 2 on, since Hall gives 0 and 1 of place 109 a lamp and a menu board.
    /// Variants 4 to 6 have the same motifs as the mats, so both change theme together; 3 and those
    /// above 6 get snow.
    /// </summary>
    static Look Flag(int variant) => variant switch
    {
        2 => new(Oak, SkyCloth, Hex("#fff8ea")), 4 => new(Oak, Hex("#ee8f7f"), Hex("#ffe9b8"), Motif.Waves), 5 => new(Oak, Rose, Hex("#fffaf6"), Motif.Blossoms),
        6 => new(Oak, Navy, Hex("#ffe39a"), Motif.Stars), _ => new(Oak, Hex("#b5cae6"), Hex("#fbfbff"), Motif.Snow)
    };

    /// <summary>
    /// The variant picks the plant, and the cloth changes for variant 1 alone. Numbers above 6 all
    /// give the pine.
    /// </summary>
    static Suite Corner(int variant) => new(new(Oak, variant == 1 ? SkyCloth : Hex("#e8a58f"), Cream), variant switch
    {
        0 => Ornaments.Plant, 1 => Ornaments.BroadPlant, 2 => Ornaments.Bonsai, 3 => Ornaments.LanternTree, 4 => Ornaments.BambooLight, 5 => Ornaments.FlowerPot,
        6 => Ornaments.WishBamboo, _ => Ornaments.Pine
    }) { Above = 150, Beside = 110 };

    /// <summary>
    /// One look serves all variants here, so they differ by drawing only. Variant 7 is the one that
    /// sets Light to a value other than 0.
    /// </summary>
    static Suite BesideTill(int variant) => new(new(Chestnut, SkyCloth, Cream), variant switch
    {
        0 => Ornaments.BroadPlant, 1 => Ornaments.FloorLamp, 2 => Ornaments.FishBowl, 3 => Ornaments.LuckyCat, 4 => Ornaments.FestivalTower,
        5 => Ornaments.CherryTree, 6 => Ornaments.StarLantern, _ => Ornaments.SnowHut
    }) { Above = 170, Beside = 130, Light = variant == 7 ? 250 : 0 };

    /// <summary>
    /// Just 1901 is the cart; other places in the 1900s are tables with a stool.
    /// </summary>
    static Suite Stall(int place) =>
        place == 1901 ? new(Look.Plain, Street.Cart, Street.Duckboard, Street.Awning) { Beside = 160 } : new(Look.Plain, Tables.Square, Seats.Stool);
}
