using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Masters.Floor;
using Hidamari.Game.Field;

namespace Hidamari.ContentPack.Art.Furniture;

/// <summary>Every piece of furniture of the floor plans, in the look of each decoration that can stand there.</summary>
public sealed class FurniturePictures : IPictures
{
    /// <summary>Pixels for a unit of the world at which the restaurant opens.</summary>
    const float Usual = 48;

    const float LightScale = .125f;

    public IEnumerable<Picture> Pictures =>
        from plan in new[] { FloorPlan.Restaurant, FloorPlan.Stall }
        from spot in plan.FurniturePlaces
        from variant in Variants.Of(spot.Place)
        from picture in Pieces(spot, variant).Concat(OwnLight(spot, variant))
        select picture;

    /// <summary>Pictures of a piece: the decoration times ten, plus the number of the piece.</summary>
    static int Resource(FurnitureSpot spot, int variant) => (spot.Place * 10 + variant) * 10 + spot.Id % 10;

    static IEnumerable<Picture> Pieces(FurnitureSpot spot, int variant)
    {
        var path = $"Images/Furnitures/furniture_{Resource(spot, variant)}";
        return spot.Kind switch
        {
            "Box" => [],
            _ when spot.IsWall => [Full(path), .. Night(spot)],
            "Default" or "Kitchen" => [Full(path)],
            // Cooks stand behind their counter: all of it lies over their legs.
            "Kitchenware" => [Empty(path + "_back"), Full(path + "_front")],
            // Guests sit on top of a seat and lean on top of a table.
            _ => [Full(path + "_back"), Empty(path + "_front")]
        };

        Picture Full(string name) => Whole(name, spot, variant);
    }

    /// <summary>The windows and lanterns of a wall at night. Placed like the wall itself.</summary>
    static IEnumerable<Picture> Night(FurnitureSpot spot)
    {
        var piece = PieceOf(spot, Look.Plain);
        var wall = Walls.Find(spot);
        var windows = wall.NightBox;
        if (!windows.IsEmpty)
            yield return new(FieldPictures.NightWindows(Resource(spot, 0)),
                () => Sketch.Picture(windows.Left, windows.Top, windows.Width, windows.Height, 1, wall.DrawNight)) { Pivot = Pivot(piece, windows), PixelsPerUnit = Usual };
        if (!wall.LightBox.IsEmpty) yield return Light(spot, 0, FieldPictures.LightSide, wall.LightBox, wall.DrawLight);
        if (!wall.HaloBox.IsEmpty) yield return Light(spot, 0, FieldPictures.HaloSide, wall.HaloBox, wall.DrawHalos);
    }

    static IEnumerable<Picture> OwnLight(FurnitureSpot spot, int variant)
    {
        var suite = Collection.Find(spot.Place, variant);
        if (suite.Light == 0) yield break;
        var piece = PieceOf(spot, suite.Look);
        var (middle, across, up) = (Iso.Cell(piece.Width / 2, piece.Depth / 2, 40), suite.Light, suite.Light * .8f);
        var box = SKRect.Create(middle.X - across, middle.Y - up, 2 * across, 2 * up);
        yield return Light(spot, variant, FieldPictures.LightSide, box, shade => shade.Fill(Oval(middle.X, middle.Y, across, up), Room.FieldLight.Pool("#ffe0b0", 1)));
        yield return Light(spot, variant, FieldPictures.HaloSide, box, glow => glow.Fill(Oval(middle.X, middle.Y, across, up), Room.FieldLight.Pool("#ffc98c", .3f)));
    }

    /// <summary>Soft, so a small picture does.</summary>
    static Picture Light(FurnitureSpot spot, int variant, string side, SKRect box, Action<Sketch> draw) => new($"Images/Furnitures/furniture_{Resource(spot, variant)}{side}",
        () => Sketch.Picture(box.Left, box.Top, box.Width, box.Height, LightScale, draw)) { Pivot = Pivot(PieceOf(spot, Look.Plain), box), PixelsPerUnit = Usual * LightScale };

    static Picture Empty(string path) => new(path, () => Sketch.Picture(0, 0, 4, 4, 1, _ => { })) { PixelsPerUnit = Usual };

    static Picture Whole(string path, FurnitureSpot spot, int variant)
    {
        var suite = Collection.Find(spot.Place, variant);
        var piece = PieceOf(spot, suite.Look);
        // Walls are large and seen from afar.
        var scale = spot.IsWall ? 1 : 1.5f;
        var box = Bounds(piece, spot.IsWall, suite);
        return new(path, () => Sketch.Picture(box.Left, box.Top, box.Width, box.Height, scale, s => suite.Pieces[spot.Id % 10 - 1](s, piece)).Graded())
        {
            Pivot = Pivot(piece, box), PixelsPerUnit = Usual * scale
        };
    }

    /// <summary>A drawing's a runs against the plan's second direction and its b against the first.</summary>
    internal static Piece PieceOf(FurnitureSpot spot, Look look) => new(spot.Cells[3], spot.Cells[2], spot.Height * Iso.Level, spot.Id % 10, look);

    /// <summary>The game puts a picture with this point on the piece's near corner, moved to the middle of its width.</summary>
    static Vector2 Pivot(Piece p, SKRect box) =>
        new(((p.Width - p.Depth) * Iso.Across / 2 - box.Left) / box.Width, (box.Bottom - (p.Width + p.Depth) * Iso.Down) / box.Height);

    /// <summary>Room for shadows, and for what stands higher than the floor plan says.</summary>
    static SKRect Bounds(Piece p, bool wall, Suite suite)
    {
        var (top, side, right) = wall ? (8f, 24f, 24f) : p.Height == 0 ? (10, 12, 14) : (suite.Above, suite.Beside, MathF.Max(suite.Beside, 76));
        return new(-p.Depth * Iso.Across - side, -p.Height - top, p.Width * Iso.Across + right, (p.Width + p.Depth) * Iso.Down + 26);
    }
}
