using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Masters.Floor;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>Somebody in the house.</summary>
/// <param name="Cell">Along cx and cy of the floor plan.</param>
/// <param name="Lift">Levels above the floor, for those who sit.</param>
/// <param name="At">Number of a piece of furniture that stands before the legs and behind the arms.</param>
sealed record Guest(int Id, Vector2 Cell, string Facing, string Motion = "stand1", float Seconds = .4f, float Lift = 0, int At = 0, float Size = 1);

/// <summary>A piece of the house as the game shows it, for pictures that tell of the restaurant. One unit of the world is 48 px, its origin the drawing's.</summary>
sealed record HouseView
{
    public required int[] Rooms { get; init; }
    public IReadOnlyList<Guest> Guests { get; init; } = [];

    /// <summary>Bowls on tables: cell and height in levels.</summary>
    public IReadOnlyList<(Vector2 Cell, float Lift, string China)> Bowls { get; init; } = [];

    /// <summary>Which decoration stands in a place.</summary>
    public Func<int, int> Variant { get; init; } = _ => 0;

    public bool Night { get; init; }

    /// <summary>A point of the world on the picture.</summary>
    public static Vector2 World(float x, float y) => new(x * 48, -y * 48);

    /// <summary>A photograph of the part round a point of the drawing.</summary>
    /// <param name="over">What hangs in the air before it.</param>
    public Painting Picture(float width, float height, Vector2 middle, float scale, Action<Sketch>? over = null)
    {
        float w = width / scale, h = height / scale;
        return Sketch.Scene(middle.X - w / 2, middle.Y - h / 2, w, h, scale, s =>
        {
            Draw(s);
            over?.Invoke(s);
        }).Graded();
    }

    /// <summary>At the hour of the view: a night is dark but for its lights.</summary>
    public void Draw(Sketch s)
    {
        DrawBright(s);
        if (Night) FieldLight.Darken(s, Lights, glow => OnWalls(glow, wall => wall.DrawHalos(glow)));

        void Lights(Sketch shade)
        {
            OnWalls(shade, wall => wall.DrawLight(shade));
            foreach (var guest in Guests) shade.At(Floors.Point(guest.Cell.X, guest.Cell.Y, guest.Lift * Iso.Level), 1, () => FieldLight.CatLight(shade));
        }

        void OnWalls(Sketch light, Action<Wall> draw)
        {
            foreach (var spot in Furniture.Where(spot => spot.IsWall)) light.At(CornerOf(spot), 1, () => draw(Walls.Find(spot)));
        }
    }

    IEnumerable<FurnitureSpot> Furniture
    {
        get
        {
            var places = FloorPlan.Restaurant.DecorationPlaces.Where(p => Rooms.Contains(p.Room)).Select(p => p.Id).ToHashSet();
            return FloorPlan.Restaurant.FurniturePlaces.Where(spot => places.Contains(spot.Place));
        }
    }

    static Vector2 CornerOf(FurnitureSpot spot) => Floors.Point(spot.Cells[0] + spot.Cells[2], spot.Cells[1] + spot.Cells[3], spot.Level * Iso.Level);

    /// <summary>As by lamplight, whatever the hour.</summary>
    public void DrawBright(Sketch s)
    {
        FloorDrawing.Draw(s, Night);
        var items = new List<(float Depth, Action Draw)>();
        var depths = new Dictionary<int, float>();
        foreach (var spot in Furniture)
        {
            var variant = Variants.Of(spot.Place).Contains(Variant(spot.Place)) ? Variant(spot.Place) : 0;
            var suite = Collection.Find(spot.Place, variant);
            var corner = CornerOf(spot);
            var middle = spot.Cells[0] + spot.Cells[1] + (spot.Cells[2] + spot.Cells[3]) / 2f;
            var depth = spot.Height == 0 ? -1000 : spot.IsWall ? -900 : spot.Level - middle;
            depths[spot.Id] = depth;
            items.Add((depth, () => s.At(corner, 1, () => suite.Pieces[spot.Id % 10 - 1](s, FurniturePictures.PieceOf(spot, suite.Look)))));
            if (Night && spot.IsWall) items.Add((depth + .1f, () => s.At(corner, 1, () => Walls.Find(spot).DrawNight(s))));
        }
        foreach (var g in Guests)
        {
            var foot = Floors.Point(g.Cell.X, g.Cell.Y, g.Lift * Iso.Level);
            var (depth, facing) = (.6f - g.Cell.X - g.Cell.Y, Night ? $"{g.Facing} bare" : g.Facing);
            if (g.At == 0) items.Add((depth, () => Actors.Room(s, g.Id, facing, foot.X, foot.Y, g.Size, g.Motion, g.Seconds)));
            else
            {
                items.Add((MathF.Min(depth, depths[g.At] - .01f), () => Actors.Room(s, g.Id, facing, foot.X, foot.Y, g.Size, g.Motion, g.Seconds, 0, 0)));
                items.Add((depths[g.At] + .01f, () => Actors.Room(s, g.Id, facing, foot.X, foot.Y, g.Size, g.Motion, g.Seconds, 1, 2)));
            }
        }
        foreach (var (cell, lift, china) in Bowls)
        {
            var foot = Floors.Point(cell.X, cell.Y, lift * Iso.Level);
            items.Add((8 - cell.X - cell.Y, () =>
            {
                Tableware.BowlAt(s, foot.X, foot.Y - 27, 34, Felt.Tint.Hex(china));
                Tableware.Steam(s, foot.X, foot.Y - 40, .42f, (int)foot.X);
            }));
        }
        foreach (var (_, draw) in items.OrderBy(item => item.Depth)) draw();
    }
}
