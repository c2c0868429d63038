/*
 * Fills the restaurant's hall with tiles, furniture, eight seated guests at most and 22 walkers,
 * all taken from the floor plan. The same plan yields the walkable grid, on which one crowd steers
 * every walker, while the seated have no agent. Depth comes from the y position: Order turns it
 * into a drawing order, set once for what stands still and each frame for what walks. A single
 * seeded Random picks places and times, so the order in which it is asked matters.
 */
using System.Numerics;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Furniture;
using Hidamari.ContentPack.Art.Room;
using Hidamari.ContentPack.Masters.Floor;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Navigation;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Desktop.Gallery;

/// <summary>Thirty figures in the hall: some carry bowls round the tables, some sit and eat, all find their way.</summary>
sealed class CrowdExhibit : IExhibit
{
    const int Walkers = 22;

    /// <summary>
    /// A fixed seed, shared with the strollers; one more call anywhere shifts all later choices.
    /// </summary>
    readonly Random random = new(7);

    public string Name => "crowd";
    public bool IsWordless => true;
    public double Seconds => 12;

    /// <summary>Shows the hall, once it is built.</summary>
    public Camera Camera { get; private set; } = null!;

    public Task BuildAsync(GameHost host)
    {
        var plan = FloorPlan.Restaurant;
        Camera = new() { Size = 20, Background = Color.Hex("#e9c794") };
        new SceneObject("camera") { Camera }.Place(null).Transform.Position = new(-10, 20, -100);
        BuildFloor();
        var furniture = Furniture(plan);
        var floor = Walkable(plan);
        var crowd = new NavCrowd(floor, host.World);
        var figures = Drawn.Figures(new RoomFigures().Dolls.Take(18));
        // The pattern takes cells with exactly two coordinates, below 40 and 68, which are the
        // bounds of the grid in Walkable.
        var seats = plan.Tables.SelectMany(table => table.Seats).Where(seat => seat.Sit.Cell is [< 40, < 68]).Take(8).ToArray();
        foreach (var seat in seats) Sit(figures[random.Next(figures.Length)], seat);
        // More walkers than figures, so they repeat: of 18 figures, walker 18 gets figure 0 again.
        for (var i = 0; i < Walkers; i++) Walk(figures[i % figures.Length], crowd, i);
        return Task.CompletedTask;
    }

    static void BuildFloor()
    {
        var tiles = Drawn.Sprites(new FloorTiles().Pictures.Where(tile => !tile.Path.Contains("night", StringComparison.Ordinal)));
        // Cells without a tile are skipped. The tiles get the lowest possible order, so nothing is
        // drawn beneath them.
        for (var column = FieldPictures.FirstColumn; column <= FieldPictures.LastColumn; column++)
            for (var row = FieldPictures.FirstRow; row <= FieldPictures.LastRow; row++)
                if (tiles.TryGetValue(FieldPictures.Tile(column, row, night: false), out var tile))
                    Show("tile", tile, FieldPictures.Middle(column, row), int.MinValue);
    }

    static List<SceneObject> Furniture(FloorPlan plan)
    {
        var pictures = Drawn.Sprites(new FurniturePictures().Pictures.Where(picture => IsOfTheHall(picture.Path)));
        var shown = new List<SceneObject>();
        // Integer division, so places 100 to 199 belong to the hall.
        foreach (var spot in plan.FurniturePlaces.Where(spot => spot.Place / 100 == 1))
        {
            // Place 104 with an Id ending in 7 gives (1040 + 0) * 10 + 7, so furniture_10407.
            var path = $"Images/Furnitures/furniture_{(spot.Place * 10 + 0) * 10 + spot.Id % 10}";
            var (x, y) = FloorPlan.World([spot.Cells[0], spot.Cells[1]], spot.Level);
            // Depth is taken from the middle of the footprint at floor level, so that a raised
            // piece sorts by where it stands.
            var middle = FloorPlan.World([spot.Cells[0] + spot.Cells[2] / 2f, spot.Cells[1] + spot.Cells[3] / 2f], 0).Y;
            // Moves from the first cell's corner to the middle of the footprint: a piece of 4 by 2
            // cells shifts by 0.5 to the right.
            var at = new Vector2(x + (spot.Cells[2] - spot.Cells[3]) * .25f, y);
            // A piece may have one picture or separate ones for back and front; names without a
            // picture are passed over. Height 0 is ordered as if y were 1000 and height 60 or more
            // as if it were 900, which puts both behind everybody, the flat ones lowest.
            foreach (var name in new[] { path, path + "_back", path + "_front" })
                if (pictures.TryGetValue(name, out var sprite)) shown.Add(Show(spot.Name, sprite, at, Order(spot.Height == 0 ? 1000 : spot.Height >= 60 ? 900 : middle)));
        }
        return shown;
    }

    /// <summary>
    /// The number must follow the first underscore of the path: furniture_10407_back gives 10407,
    /// and / 10000 leaves 1. Anything else there makes Parse throw.
    /// </summary>
    static bool IsOfTheHall(string path) => int.Parse(path.Split('_')[1]) / 10000 == 1;

    /// <summary>Rugs and steps lie on the floor, below everybody.</summary>
    static readonly int Flat = Order(1000);

    /// <summary>
    /// What stands lower on the screen is drawn later: y 2 gives -200, y -3 gives 300.
    /// </summary>
    static int Order(float y) => (int)(-y * 100);

    static SceneObject Show(string name, Sprite sprite, Vector2 at, int order)
    {
        var shown = new SceneObject(name) { new SpriteRenderer { Sprite = sprite, Order = order, IsGround = order <= Flat } };
        shown.Transform.LocalPosition = new(at, 0);
        return shown.Place(null);
    }

    static NavFloor Walkable(FloorPlan plan)
    {
        var floor = new NavFloor(new(Vector2.Zero, new(.5f, .288675f), new(-.5f, .288675f), 40, 68));
        // Both ends are included, so this opens all 40 by 68 cells. Furniture is blocked out of
        // them afterwards, and Close comes last, when the floor is complete.
        floor.Open(0, 0, 39, 67);
        // Pieces of height 0 can be walked over and those of 60 or more don't stand in the way, so
        // neither blocks.
        foreach (var spot in plan.FurniturePlaces.Where(spot => spot.Place / 100 == 1 && spot.Height is > 0 and < 60))
            floor.Block(spot.Cells[0], spot.Cells[1], spot.Cells[2], spot.Cells[3]);
        floor.Close(margin: 2);
        return floor;
    }

    static void Sit(SkeletonData data, SeatSpot seat)
    {
        var figure = new Figure(data);
        figure.Player.Set(0, "eat_counter", loop: true);
        var (x, y) = FloorPlan.World(seat.Sit.Cell, seat.Sit.Lift);
        var guest = new SceneObject("guest") { figure, new FigureRenderer(figure) { Order = Order(y) } };
        guest.Transform.LocalPosition = new(x, y, 0);
        guest.Place(null);
    }

    void Walk(SkeletonData data, NavCrowd crowd, int number)
    {
        var figure = new Figure(data);
        // Speeds run through 5, 6 and 7. Each walker has a priority of its own, from 10 to 31.
        var agent = new NavAgent { Crowd = crowd, Speed = 5 + number % 3, Avoidance = NavAvoidance.Low, Priority = 10 + number, Radius = 1.2f };
        // Every third walker, beginning with number 0, carries a tray.
        var cat = new SceneObject("cat") { figure, agent, new FigureRenderer(figure), new Stroller(figure, agent, random, number % 3 == 0) };
        cat.Transform.LocalPosition = new(Somewhere(crowd.Floor, random), 0);
        cat.Place(null);
    }

    static Vector2 Somewhere(NavFloor floor, Random random)
    {
        // Tries until a cell is free, so the floor must have a walkable one in this range, or the
        // loop would not end.
        while (true)
        {
            // The upper bounds are excluded: columns 2 to 37 and rows 2 to 65, which keeps two
            // cells from the edge.
            var place = floor.Grid.ToWorld(new(random.Next(2, 38), random.Next(2, 66)));
            if (floor.IsWalkable(place)) return place;
        }
    }

    /// <summary>Walks from place to place and rests a while at each.</summary>
    sealed class Stroller(Figure figure, NavAgent agent, Random random, bool carries) : Component
    {
        double restUntil;

        protected override void OnUpdate()
        {
            Object.Get<FigureRenderer>()!.Order = Order(Transform.Position.Y);
            // Compares squares, so a cat counts as moving from a speed of about 0.32.
            var moving = agent.Velocity.LengthSquared() > .1f;
            var motion = moving ? carries ? "walk_tray" : "walk1" : "stand1";
            // Set only when the motion changes; setting it each frame would hold the loop at its
            // start.
            if (figure.Player[0]?.Name != motion) figure.Player.Set(0, motion, loop: true);
            // Left is 0 when heading down and 1 when up, right is 2 when up and 3 when down. A
            // standing cat keeps its last facing.
            if (moving) figure.Player.Facing = (agent.Forward.X >= 0, agent.Forward.Y >= 0) switch { (false, false) => 0, (false, true) => 1, (true, true) => 2, _ => 3 };
            // A path still being sought counts as being under way, or a new destination would
            // replace it before the cat set off.
            if (agent.HasPath || agent.IsPathPending || World.Clock.Time < restUntil) return;
            restUntil = World.Clock.Time + random.NextDouble() * 3;
            agent.Destination = new(Somewhere(agent.Crowd!.Floor, random), 0);
        }
    }
}
