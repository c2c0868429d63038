using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Masters.Floor;

namespace Hidamari.ContentPack.Art.Decorating;

/// <summary>A whole decoration with all its pieces, as it stands in its place.</summary>
static class Arrangement
{
    /// <summary>Reach that holds the largest of them, see <see cref="Fitted"/>.</summary>
    public const float Reach = 760;

    public static void Draw(Sketch s, int place, int variant)
    {
        var suite = Collection.Find(place, variant);
        var spots = FloorPlan.Restaurant.FurniturePlaces.Where(spot => spot.Place == place).ToArray();
        float x = spots.Min(p => p.Cells[0]), y = spots.Min(p => p.Cells[1]), w = spots.Max(p => p.Cells[0] + p.Cells[2]) - x,
            d = spots.Max(p => p.Cells[1] + p.Cells[3]) - y;
        var middle = Floors.Point(x + w / 2, y + d / 2);
        // Rugs first, then from back to front.
        foreach (var spot in spots.OrderBy(p => p.Height > 0).ThenByDescending(p => p.Cells[0] + p.Cells[1] + (p.Cells[2] + p.Cells[3]) / 2f - p.Level))
        {
            var corner = Floors.Point(spot.Cells[0] + spot.Cells[2], spot.Cells[1] + spot.Cells[3], spot.Level * Iso.Level) - middle;
            s.At(corner, 1, () => suite.Pieces[spot.Id % 10 - 1](s, FurniturePictures.PieceOf(spot, suite.Look)));
        }
    }
}
