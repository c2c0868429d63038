/*
 * Turns the number of a wall place into a Wall: its style, its length, the way it faces and what
 * hangs on it at which distance. Draw returns a drawing that looks its wall up when it is run, and
 * HouseView asks Find for the wall again to paint light, halos and the night layer over it. Both
 * ways end in the same switch, so picture and light agree as long as both arrive at the same
 * length.
 */
using Hidamari.ContentPack.Art.Furniture;
using static Hidamari.ContentPack.Art.Drawing.Palette;

namespace Hidamari.ContentPack.Art.Room;

/// <summary>The high walls of every room. Doorways stand where the floor plan has its openings.</summary>
static class Walls
{
    /// <summary>
    /// Distances written as a multiple of Cell follow the grid of the floor plan, which keeps
    /// doorways at their openings. Bare numbers such as 1400 are units of the drawing and would
    /// stay put if Iso.Side changed.
    /// </summary>
    const float Cell = Iso.Side;

    /// <summary>
    /// One poster serves several walls: Paw hangs in 291, 1191, 1292 and 1391, so a new colour here
    /// shows in all four.
    /// </summary>
    static readonly WallPicture
        Paw = OnWall.Poster(Hex("#f6d9c8"), s => Signs.Paw(s, 0, 0, 2.6f, "#ee9c86")),
        Fish = OnWall.Poster(Hex("#cfe0ec"), s => Motifs.Single(s, Motif.Fish, 0, 0, "#7fa6c8", 1, 2.6f)),
        Bowl = OnWall.Poster(Hex("#f8e8c4"), s => s.At(0, -10, () => Tableware.Bowl(s, 34, Hex("#e8907f")))),
        Moon = OnWall.Poster(Hex("#b9bbe0"), s => Motifs.Single(s, Motif.Stars, 0, 0, "#ffe39a", 1, 2.6f)),
        Flower = OnWall.Poster(Hex("#f9e6b8"), s => Motifs.Single(s, Motif.Blossoms, 0, 0, "#f0a58f", 1, 2.8f));

    /// <summary>Numbers end in 91 for the wall that looks down-left, in 92 for the one that looks down-right.</summary>
    public static PieceDrawing Draw(int place) => (s, p) => Find(place, MathF.Max(p.Width, p.Depth)).Draw(s);

    /// <summary>
    /// Cells[2] and Cells[3] are the extents along the two axes of the floor. The larger is the
    /// length whichever way the wall runs: 2 by 40 and 40 by 2 both give 40.
    /// </summary>
    public static Wall Find(FurnitureSpot spot) => Find(spot.Place, MathF.Max(spot.Cells[2], spot.Cells[3]));

    /// <summary>
    /// The flag after the length is true in the rows ending in 91 and false in those ending in 92.
    /// Where a row sets Lanterns, it repeats the points at which InFront draws its lamps, as (-48,
    /// -230) in 192; move one without the other and the light parts from its lamp. A place without
    /// a row throws, though not before its drawing is run.
    /// </summary>
    static Wall Find(int place, float length) => place switch
    {
        191 => new(WallStyle.Hall, length, true, (145, OnWall.MenuTablets), (20.5f * Cell, OnWall.Storeroom), (800, Bowl), (985, OnWall.Window),
            (44 * Cell, OnWall.GlassDoor), (1400, OnWall.Clock), (1580, OnWall.Window), (1790, Flower))
        {
            InFront = s => { Shelf(s, 9.6f, 6.8f); Lanterns(s); }, Lanterns = [(V(442, -242), 315), (V(604, -188), 300), (V(1010, 60), 300), (V(1240, 190), 285)],
        },
        192 => new(WallStyle.Hall, length, false, (241, OnWall.Window), (480, OnWall.Clock), (26.5f * Cell, OnWall.Doorway(Hex("#e9d9a8"), SageCloth)),
            (930, OnWall.Window)) { InFront = s => Lamps.Lantern(s, -48, -230, .74f, null, 240), Lanterns = [(V(-48, -230), 200)] },
        291 => new(WallStyle.Staff, length, true, (150, Paw), (360, OnWall.SmallWindow), (560, OnWall.Clock), (760, OnWall.SmallWindow), (930, Flower)),
        292 => new(WallStyle.Staff, length, false, (180, OnWall.SmallWindow)),
        391 => new(WallStyle.Workshop, length, true, (160, OnWall.SmallWindow), (400, OnWall.MenuTablets), (640, OnWall.SmallWindow), (840, Bowl)),
        392 => new(WallStyle.Workshop, length, false, (6.5f * Cell, OnWall.Doorway(Hex("#e6c9b4"), CoralCloth))),
        491 => new(WallStyle.LargeRoom, length, true, (210, OnWall.Window), (19 * Cell, OnWall.Doorway(Hex("#dcc4dc"), Hex("#c3b3cf"))), (730, Moon),
            (880, OnWall.SmallWindow)),
        492 => new(WallStyle.LargeRoom, length, false, (10.5f * Cell, OnWall.Doorway(Hex("#e9d0a8"), MustardCloth)), (560, OnWall.Window), (790, Flower),
            (960, OnWall.SmallWindow)),
        1191 => new(WallStyle.Momo, length, true, (120, Paw), (12.5f * Cell, OnWall.Doorway(Hex("#efd3b0"), CoralCloth))),
        1192 => new(WallStyle.Momo, length, false, (200, OnWall.Window), (460, Flower), (620, Bowl)),
        1291 => new(WallStyle.Yuzu, length, true, (200, OnWall.SmallWindow), (420, Flower)), 1292 => new(WallStyle.Yuzu, length, false, (200, OnWall.Window), (480, Paw)),
        1391 => new(WallStyle.Latte, length, true, (110, Paw), (12 * Cell, OnWall.Doorway(Hex("#e6d3ea"), Hex("#bfb0e0")))),
        1392 => new(WallStyle.Latte, length, false, (220, OnWall.Window), (500, Fish)),
        1491 => new(WallStyle.Night, length, true, (200, OnWall.SmallWindow), (420, Moon)), 1492 => new(WallStyle.Night, length, false, (200, OnWall.Window), (480, Fish)),
        _ => throw new ArgumentOutOfRangeException(nameof(place), place, null)
    };

    /// <summary>A plank with jars and bowls on the wall that looks down-left.</summary>
    static void Shelf(Sketch s, float from, float length)
    {
        const float high = 300;
        // The shadow goes first, so that the plank covers its upper edge. It reaches from 4 to 34
        // below the height of the plank.
        s.Fill(Felt.Shape.Poly([Iso.Cell(from, 0, high - 4), Iso.Cell(from + length, 0, high - 4), Iso.Cell(from + length, 0, high - 34),
            Iso.Cell(from, 0, high - 34)]), Plum, .26f, 6);
        Blocks.Block(s, from, 0, length, 1.7f, 10, high, Chestnut, corner: 4);
        for (var i = 0; i < 4; i++)
        {
            // Four things share the plank evenly: with from 9.6 and length 6.8 they stand at 10.5,
            // 12.3, 14.1 and 15.9, and the plank ends at 16.4. Half of the depth of 1.7 is .85,
            // and high + 10 is the top of the plank.
            var at = Iso.Cell(from + .9f + i * (length - 1.4f) / 3, .85f, high + 10);
            if (i % 2 == 0) Tableware.Jar(s, at.X, at.Y, Hex(i == 0 ? "#c9d6c4" : "#eec67e"), i == 0 ? 15 : 13, i == 0 ? 30 : 24);
            else Tableware.BowlAt(s, at.X, at.Y - 16, 19, i == 1 ? CoralCloth : SkyCloth, topping: Topping.None);
        }
    }

    /// <summary>Round lanterns that hang before the doorway.</summary>
    static void Lanterns(Sketch s)
    {
        // These four points must stay equal to those in the Lanterns list of wall 191, from which
        // its light is made.
        Lamps.Lantern(s, 442, -242, .86f, Hex("#f3dca8"), 340);
        Lamps.Lantern(s, 604, -188, .86f, null, 400);
        Lamps.Lantern(s, 1010, 60, .86f, Hex("#f3dca8"), 400);
        Lamps.Lantern(s, 1240, 190, .8f, null, 400);
    }
}
