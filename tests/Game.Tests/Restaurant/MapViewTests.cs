/*
 * Builds a small world by hand for each test and checks where things end up on the screen and who
 * is told of them. One test compares the framing camera's picture with the space left above a
 * menu, one sends a single pointer press through physics, and one walks a body past two
 * overlapping areas. Objects must be placed in the world before it steps, since presses and
 * meetings are worked out from what stands there.
 */
using System.Numerics;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using R3;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class MapViewTests
{
    /// <summary>Whatever the window and however much of its lower edge the system covers.</summary>
    [Theory]
    [InlineData(1080, 1920, 0, 10, 20, 30)]
    [InlineData(540, 960, 0, 4, 10, 4)]
    [InlineData(1080, 1920, 90, 30, 4, 6)]
    [InlineData(1280, 720, 40, 6, 4, 30)]
    public void A_framed_place_lies_in_the_middle_above_the_menu(float width, float height, float covered, int sizeX, int sizeY, int sizeZ)
    {
        // Given for a stage 1920 high, so the free space below scales it by the stage's real
        // height.
        const float menu = 720;
        using var world = new World();
        var stage = Stage.Of(world);
        stage.Fit(new(width, height), new(0, covered, width, height - covered));
        var (camera, grid) = (new Camera(), new GridController());
        new SceneObject("Field") { camera, grid }.Place(null);

        // The framing gets the distance from the stage's lower edge to the safe area, so that a
        // strip the system covers pushes the place up.
        var (cell, box) = (new Cell(12, 25, 1), new ContentSize(sizeX, sizeY, sizeZ));
        (camera.Transform.Position, camera.Size) =
            new CameraFraming(grid, stage.Area.Size, stage.SafeArea.Y - stage.Area.Y).GetCameraData(cell, box, camera, menu, leastSize: 0);

        // Both corners of the place are projected into the window, which gives the rectangle it
        // really takes up there.
        var (middle, extent) = (grid.GetMassCenterPosition(cell, box), grid.GetWorldResolution(cell, box));
        var shown = Rect.Between(camera.WorldToWindow(middle - extent / 2), camera.WorldToWindow(middle + extent / 2));
        var free = Rect.Between(stage.SafeArea.Position + new Vector2(0, menu * stage.Area.Height / 1920), new(stage.Area.Right, stage.Area.Top));
        Assert.Equal(0, Vector2.Distance(free.Center, shown.Center), 1f);
        // The tighter direction fills 1 / 1.05, about 95 percent, of the free space; the other one
        // may fill less.
        Assert.Equal(1 / 1.05f, Math.Max(shown.Width / free.Width, shown.Height / free.Height), .01f);
    }

    [Fact]
    public void A_press_is_felt_once_by_all_that_lies_under_it_from_the_nearest_on()
    {
        using var world = new World();
        var camera = new Camera();
        new SceneObject("Camera") { camera }.Place(null);
        var felt = new List<string>();
        // The press at (.5, .5) falls on the wall (x from -2 to 2) and the lamp (-1 to 3), but not
        // on the door (7 to 11). The lamp is listed second and lies nearer, so the expected order
        // cannot come from the order of placing.
        foreach (var (name, place) in new[] { ("wall", new Vector3(0, 0, 5)), ("lamp", new(1, 0, -2)), ("door", new(9, 0, 0)) })
        {
            var thing = new MainMapClickableMesh();
            thing.OnHitClick.Subscribe(_ => felt.Add(name));
            var on = new SceneObject(name) { thing, new BoxShape { Size = new(4, 4) } };
            on.Transform.Position = place;
            on.Place(null);
        }
        var physics = new MainMapMeshPhysics(new MobileMainMapInput(), camera);
        world.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, camera.WorldToWindow(new(.5f, .5f))));
        // One press and three frames: a press handled again in a later frame would add names
        // twice.
        for (var i = 0; i < 3; i++)
        {
            world.Step();
            physics.OnUpdate();
        }
        Assert.Equal(["lamp", "wall"], felt);
    }

    [Fact]
    public void Who_walks_along_a_counter_is_always_told_the_piece_it_stands_at()
    {
        using var world = new World();
        // The pieces reach from -2 to 2 and from 1 to 5. They overlap, so the change must go
        // straight from 1 to 2 with no empty step between.
        foreach (var (id, x) in new[] { (1, 0f), (2, 3f) })
        {
            var piece = new SceneObject($"{id}") { new HeightFurnitureArea(id), new BoxShape { Size = new(4, 2) } };
            piece.Transform.Position = new(x, 0, 0);
            piece.Place(null);
        }
        var binder = new HeightFurnitureAreaBinder();
        var cat = new SceneObject("Cat") { binder, new BoxShape { Meets = 1, Group = 2 } };
        cat.Transform.Position = new(-4, 0, 0);
        cat.Place(null);
        var told = new List<string>();
        // A missing piece prints as nothing, so " > 1" is the entry and "2 > " the exit.
        binder.OnIncludeFurnitureArea.Subscribe(change => told.Add($"{change.Previous?.LayoutId} > {change.Current?.LayoutId}"));
        for (; cat.Transform.Position.X < 8; cat.Transform.Position += new Vector3(.1f, 0, 0)) world.Step();
        Assert.Equal([" > 1", "1 > 2", "2 > "], told);
    }
}
