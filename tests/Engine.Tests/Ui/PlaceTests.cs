/*
 * Checks where rectangles of the user interface end up: by their anchors, in front of a camera,
 * and inside rows and columns. The tests build trees of scene objects by hand and compare
 * rectangles, or ask the stage what lies under a point of the window. Anchors are read right after
 * a change, while rows and moved cameras are read after a step of the world.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Layout;
using System.Numerics;

namespace Hidamari.Engine.Tests.Ui;

public sealed class PlaceTests : IDisposable
{
    readonly World world = new();
    public void Dispose() => world.Dispose();

    static SceneObject Box(string name, RectTransform place) => new(name, place);

    [Fact]
    public void Elements_follow_their_anchors_when_their_frame_changes()
    {
        var canvas = new Canvas();
        var frame = Place.Fill(0, 0, 0, 0);
        var box = Box("frame", frame);
        var root = new SceneObject("canvas", new RectTransform()) { canvas, box };
        // The canvas measures 1080 by 1920 with y going up, and a box is placed by its middle.
        // TopRight(78, 82, 92, 92) has its left edge at 1080 - 78 - 46 = 956 and its lower edge at
        // 1920 - 82 - 46 = 1792; 360 units more of width move it to 1316.
        var cases = new (RectTransform Place, Rect Portrait, Rect Wide)[]
        {
            (Place.TopLeft(78, 82, 92, 92), new(32, 1792, 92, 92), new(32, 1792, 92, 92)),
            (Place.TopRight(78, 82, 92, 92), new(956, 1792, 92, 92), new(1316, 1792, 92, 92)),
            (Place.Center(0, 100, 200, 100), new(440, 810, 200, 100), new(620, 810, 200, 100)),
            (Place.Fill(10, 20, 30, 40), new(10, 40, 1040, 1860), new(10, 40, 1400, 1860)),
            (Place.BottomBar(180, 5, 10, 10), new(10, 5, 1060, 180), new(10, 5, 1420, 180)),
            (Place.Bottom(0, 90, 100, 60).WithPivot(0, 1), new(490, 60, 100, 60), new(670, 60, 100, 60)),
        };
        foreach (var (place, _, _) in cases) box.Add(Box("box", place));
        root.Place(null);

        Stage.Of(world).Fit(new(540, 960));
        Assert.All(cases, c => Assert.Equal(c.Portrait, c.Place.WorldRect));
        (frame.StoredSize, frame.AnchoredPosition) = (new(360, 0), new(180, 0));
        // The frame grew by 360 and its middle moved by 180, so its left edge stays at 0. No step
        // lies between, so the boxes must follow at once.
        Assert.All(cases, c => Assert.Equal(c.Wide, c.Place.WorldRect));
        Stage.Of(world).Fit(new(960, 960));   // 540 pixels wide, in the middle
        // The picture starts at (960 - 540) / 2 = 210, so x 480 lies 270 pixels inside it, which
        // are 540 units at two units a pixel.
        Assert.Equal(new Vector2(540, 1920), canvas.FromWindow(new(480, 960)));
    }

    [Fact]
    public void A_canvas_in_front_of_a_camera_is_touched_where_it_is_seen_at_any_zoom()
    {
        Stage.Of(world).Fit(new(540, 960));
        var camera = new Camera { Size = 10 };
        SceneObject button = Box("button", Place.TopRight(100, 100, 200, 200)), sign = Box("sign", Place.Center(4, 2));
        button.Add(new TouchArea());
        sign.Add(new TouchArea());
        var rig = new SceneObject("rig") { camera, new SceneObject("front", new RectTransform()) { new Canvas { WorldCamera = camera, Order = 1 }, new WorldSpaceCanvasAdjuster(), button } };
        rig.Place(null);
        new SceneObject("world canvas", Place.Center(20, 20)) { new Canvas { WorldCamera = camera }, sign }.Place(null);
        foreach (var (size, x) in new[] { (10f, 0f), (4f, 0f), (4f, 1f) })
        {
            (camera.Size, rig.Transform.Position) = (size, new(x, 0, -5));
            world.Step();
            // The middle of the button is 100 units, or 50 pixels, from the top and the right: 540
            // - 50 = 490 and 960 - 50 = 910.
            Assert.Same(button, Stage.Of(world).Pick(new(490, 910)));
            var middle = camera.WorldToWindow(Vector2.Zero);
            Assert.Same(sign, Stage.Of(world).Pick(middle));
            // The sign is 2 units high, so 1.1 units above its middle is just outside. A unit
            // takes 960 / (2 * size) pixels: 48 at size 10, 120 at size 4.
            Assert.Null(Stage.Of(world).Pick(middle + new Vector2(0, 1.1f * 960 / (2 * size))));
        }
    }

    [Fact]
    public void Rows_and_columns_share_out_their_room_and_grow_with_their_content()
    {
        SceneObject a = Box("a", Place.Sized(100, 50)), b = Box("b", Place.Sized(60, 80)), rest = Box("rest", Place.Sized(0, 40));
        rest.Add(new LayoutSize { Width = 20, GreedX = 1 });
        var row = Box("row", Place.TopLeft(200, 100, 400, 200));
        row.Add(new Row { Gap = 10, Padding = new(5, 0, 5, 0), Align = new(0, .5f) });
        row.Add([a, rest, b]);
        row.Place(null);
        world.Step();
        // 400 less 10 of padding, 20 of gaps and 160 for the fixed boxes leaves 210 for the greedy
        // one.
        Assert.Equal([100, 210, 60], row.Children.Select(c => ((RectTransform)c.Transform).Width));
        Assert.Equal([5, 115, 335], row.Children.Select(c => ((RectTransform)c.Transform).WorldRect.X - ((RectTransform)row.Transform).WorldRect.X));

        // The width changes while the row is off, so coming back has to lay it out anew.
        row.Active = false;
        ((RectTransform)row.Transform).Width = 300;
        row.Active = true;
        world.Step();
        Assert.Equal(110, ((RectTransform)rest.Transform).Width);

        rest.Active = false;
        world.Step();
        // An inactive child gives up its gap too: 5 + 100 + 10 = 115.
        Assert.Equal(115, ((RectTransform)b.Transform).WorldRect.X - ((RectTransform)row.Transform).WorldRect.X);

        var column = Box("column", Place.TopLeft(0, 0, 100, 0)); column.Add(new Column { Gap = 4 }); column.Add(new FitContent { Up = true });
        column.Add([Box("x", Place.Sized(50, 30)), Box("y", Place.Sized(50, 30))]);
        // The column was never placed in the world, so its layout is asked for directly: 30 + 4 +
        // 30 = 64.
        Layouts.RenewNow(column);
        Assert.Equal(64, ((RectTransform)column.Transform).Height);
    }
}
