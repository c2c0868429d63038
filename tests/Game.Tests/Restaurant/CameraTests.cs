/*
 * Steers the camera by pointer and wheel events, as a player's hand would, and checks that the
 * view follows without leaps. Events are put into the world's input and take effect while
 * diner.Run lets frames pass, so an event is followed by a run before anything is measured. Leaps
 * are found by comparing the camera's position from one frame to the next. Each test opens a
 * restaurant of its own.
 */
using Hidamari.Client.Ui.Buttons;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Game.Field.Map;
using System.Numerics;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class CameraTests
{
    static readonly Vector2 middle = new(540, 1100);

    [Fact]
    public void The_view_never_leaps_where_a_way_led_beyond_the_limit_nor_at_a_notch_of_the_wheel()
    {
        using var diner = new OpenRestaurant();
        var camera = diner.Get<CameraController>();
        // The target at x -60 lies beyond the map's limit: at the widest zoom, further down, x may
        // not go below -42.
        camera.MoveToPosition(new(-60, 0, 0), 12);
        diner.Run(1);
        var led = camera.CameraPosition;

        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, middle));
        diner.Run(.1);
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Move, middle + new Vector2(60, 0)));
        diner.Run(.5);
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Up, middle + new Vector2(60, 0)));
        diner.Run(1);
        // Along the map it may go on.
        Assert.InRange(Vector3.Distance(led, camera.CameraPosition), 0, 2);

        // The position before is renewed on each frame, so farthest is the longest step between
        // two frames and not the whole way.
        var (before, size, farthest, steps) = (camera.CameraPosition, camera.CameraSize, 0f, new HashSet<float>());
        diner.World.Input.Add(new InputEvent.Wheel(middle, -1));
        diner.Run(.3, () =>
        {
            farthest = Math.Max(farthest, Vector3.Distance(before, camera.CameraPosition));
            before = camera.CameraPosition;
            steps.Add(camera.CameraSize);
        });
        // One notch back widens the view by a tenth, from 12 to 13.2 for example.
        Assert.Equal(size * 1.1f, camera.CameraSize, 3);
        // More than four different sizes show that the zoom is spread over several frames instead
        // of done in one.
        Assert.True(steps.Count > 4 && farthest < 3, $"{steps.Count} steps, {farthest}");

        // The widest view shows nothing but the map.
        for (var i = 0; i < 15; i++) diner.World.Input.Add(new InputEvent.Wheel(middle, -1));
        diner.Run(.5);
        Assert.Equal(camera.ZoomMax, camera.CameraSize);
        Assert.InRange(camera.CameraPosition.X, -42, 0);
    }

    [Theory]
    [InlineData(.05)]
    [InlineData(.3)]
    public void Who_takes_the_map_while_the_view_is_on_its_way_can_drag_it_from_there(double after)
    {
        using var diner = new OpenRestaurant();
        var camera = diner.Get<CameraController>();
        // The last press was on a card of the screen.
        var menu = (RectTransform)diner.World.Scenes.All<AppButton>().First(button => button.Object.Name == "Menu").Transform;
        // The card's centre is known on its canvas, while input events need a point in the window.
        var card = menu.Object.GetAbove<Canvas>()!.ToWindow(menu.WorldRect.Center);
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, card));
        diner.Run(.1);
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Cancel, card));
        diner.Run(.1);

        camera.MoveToPosition(camera.CameraPosition + new Vector3(1, 0, 0), camera.CameraSize);
        diner.Run(after);
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, middle));
        // Waits for the whole way, so that the view rests before the drag is measured. The finger
        // stays down from before and is not pressed anew.
        diner.Run(CameraController.DEFAULT_TWEEN_DURATION);
        var before = camera.CameraPosition;
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Move, middle + new Vector2(200, 0)));
        diner.Run(.5);
        // Dragging to the right pulls the map along, so the camera itself goes left and its X
        // becomes smaller.
        Assert.True(before.X - camera.CameraPosition.X > 1, $"{before} {camera.CameraPosition}");
    }

    [Fact]
    public void A_finger_that_moved_while_the_view_was_on_its_way_makes_no_leap_at_the_end()
    {
        using var diner = new OpenRestaurant();
        var camera = diner.Get<CameraController>();
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, middle));
        diner.Run(.1);
        camera.MoveToPosition(camera.CameraPosition + new Vector3(1, 0, 0), camera.CameraSize);
        diner.Run(.2);
        // The finger moves 300 to the side while the view is still led. Once it arrives, that
        // distance must not be made up in a single frame.
        diner.World.Input.Add(new InputEvent.Pointer(0, PointerAction.Move, middle + new Vector2(300, 0)));
        var (before, farthest) = (camera.CameraPosition, 0f);
        diner.Run(1, () =>
        {
            farthest = Math.Max(farthest, Vector3.Distance(before, camera.CameraPosition));
            before = camera.CameraPosition;
        });
        Assert.InRange(farthest, 0, .5f);
    }

    [Fact]
    public void The_wheel_zooms_over_what_hangs_in_the_diner_but_not_over_the_screens_own_controls()
    {
        using var diner = new OpenRestaurant();
        var camera = diner.Get<CameraController>();
        diner.Run(1);
        foreach (var (name, zooms) in new[] { ("Lock 6", true), ("Facility 3", true), ("Menu", false) })
        {
            var element = diner.World.Scenes.All<AppButton>().First(button => button.Object.Name == name).Object;
            var at = element.GetAbove<Canvas>()!.ToWindow(((RectTransform)element.Transform).WorldRect.Center);
            // Makes sure that the point really hits this element and not something lying over it,
            // or the wheel would test the wrong thing.
            Assert.True(Stage.Of(diner.World).Pick(at)?.IsWithin(element), name);
            var before = camera.CameraSize;
            diner.World.Input.Add(new InputEvent.Wheel(at, -1));
            diner.Run(.3);
            // The size must change exactly where zooming is expected. Over Menu it has to stay as
            // it was.
            Assert.True(zooms == (camera.CameraSize != before), name);
        }
    }
}
