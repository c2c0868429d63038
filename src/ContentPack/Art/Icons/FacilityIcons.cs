/*
 * Gives each facility, by number, a function that draws it with the same routines that furnish the
 * room. ItemIcons adds 107000000 to the number for the picture's name and fits the drawing into
 * its frame, so positions here need not be centred.
 */
using Hidamari.ContentPack.Art.Furniture;

namespace Hidamari.ContentPack.Art.Icons;

/// <summary>The facilities that rise in level, as they stand in the restaurant.</summary>
static class FacilityIcons
{
    /// <summary>
    /// Where a bowl stands on a table, its height repeats the number of levels passed to Of, and
    /// the two must change together: a bar of 8 by 4 with 6 levels has its bowl at Cell(4, 2, 6 *
    /// Iso.Level), the middle of the top.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, Action<Sketch>> All = new Dictionary<int, Action<Sketch>>
    {
        [1] = s => Tableware.Pot(s, 0, 0, 50, 66, Hex("#b6becb"), Hex("#f0c684")),
        [2] = s => Counters.Boiler(s, Of(4, 2, 4)),
        [3] = s => Counters.Till(s, new(5.6f, 3.6f, 5 * Iso.Level, 1, new(Palette.Chestnut, Hex("#e7a493"), Hex("#fff4e0")))),
        [4] = s =>
        {
            Tables.Bar(s, Of(8, 4, 6));
            var bowl = Iso.Cell(4, 2, 6 * Iso.Level);
            Tableware.BowlAt(s, bowl.X, bowl.Y - 24, 32, Hex("#d9705f"));
        },
        [5] = s =>
        {
            Tables.Square(s, Of(7, 7, 5));
            var bowl = Iso.Cell(3.5f, 3.5f, 5 * Iso.Level);
            Tableware.BowlAt(s, bowl.X, bowl.Y - 26, 34, Hex("#7fa6c8"), Hex("#f0dca6"), Topping.Salt);
        },
        [6] = s => Workshop.NoodleMachine(s, Of(7, 3.4f, 9)),
        [7] = s => Workshop.Sink(s, Of(6, 3.4f, 6)),
        [8] = s =>
        {
            Tables.Square(s, Of(10, 5, 3));
            foreach (var (at, colour) in new[] { (2.8f, "#d9705f"), (7.2f, "#7fa6c8") })
            {
                var bowl = Iso.Cell(at, 2.5f, 3 * Iso.Level);
                Tableware.BowlAt(s, bowl.X, bowl.Y - 24, 32, Hex(colour));
            }
        }
    };

    /// <summary>
    /// Takes the height in levels and multiplies it by Iso.Level, since Piece expects the finished
    /// height.
    /// </summary>
    static Piece Of(float width, float depth, int levels) => new(width, depth, levels * Iso.Level, 1, Look.Plain);
}
