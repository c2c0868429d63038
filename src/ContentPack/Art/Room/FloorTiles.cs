using Hidamari.Game.Field;

namespace Hidamari.ContentPack.Art.Room;

/// <summary>The floor of the whole house by day and by night, cut into tiles so that only those in view are loaded.</summary>
public sealed class FloorTiles : IPictures
{
    const float PixelsPerUnit = 48;
    const int Side = (int)(FieldPictures.TileSize * PixelsPerUnit);

    public IEnumerable<Picture> Pictures => All.DistinctBy(tile => tile.Path);

    static IEnumerable<Picture> All =>
        from night in new[] { false, true }
        from column in Enumerable.Range(FieldPictures.FirstColumn, FieldPictures.LastColumn - FieldPictures.FirstColumn + 1)
        from row in Enumerable.Range(FieldPictures.FirstRow, FieldPictures.LastRow - FieldPictures.FirstRow + 1)
        select new Picture(FieldPictures.Tile(column, row, night), () => Draw(column, row, night)) { PixelsPerUnit = PixelsPerUnit, IsTile = true };

    static Painting Draw(int column, int row, bool night)
    {
        var middle = FieldPictures.Middle(column, row) * PixelsPerUnit;
        return Sketch.Picture(middle.X - Side / 2f, -middle.Y - Side / 2f, Side, Side, 1, s => FloorDrawing.Draw(s, night)).Graded();
    }
}
