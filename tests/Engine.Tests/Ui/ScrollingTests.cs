/*
 * Checks a scrolling list that fills a few cells again and again, and how it moves under finger
 * and wheel. The constructor ties one scroll area, its content and the recycling list together in
 * a view of 1000 by 1000 units. Tests of the cells set items or the position and read the cells at
 * once; tests of movement send events through Step, which runs frames of a sixtieth of a second,
 * and watch the offset of the area.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;
using Hidamari.Engine.Ui.Scrolling;

namespace Hidamari.Engine.Tests.Ui;

public sealed class ScrollingTests : IDisposable
{
    readonly World world = new();
    readonly ScrollArea area = new();
    readonly RecyclingList<string> list;
    readonly Pointers pointers;
    /// <summary>
    /// Counts the cells ever made, not those in use, which shows whether the list uses them again.
    /// </summary>
    int cells;

    public ScrollingTests()
    {
        Stage.Of(world).Fit(Canvas.ReferenceSize);
        pointers = new(world.Input, Stage.Of(world).Pick, () => 1);
        list = new() { Area = area, CellSize = new(1000, 90), Gap = new(0, 10), NewCell = () => { cells++; return new("cell", Place.Sized(0, 0)) { new Cell() }; } };
        // The pivot lies on the upper edge, so the content grows downwards when its height
        // changes.
        var content = Place.TopLeft(500, 0, 1000, 0).WithPivot(.5f, 1);
        area.Content = content;
        new SceneObject("canvas", new RectTransform())
        {
            new Canvas(),
            new SceneObject("view", Place.Center(1000, 1000)) { new TouchArea(), area, new ClipBox(), list, new SceneObject("content", content) },
        }.Place(null);
    }

    public void Dispose() => world.Dispose();

    sealed class Cell : Component, IListCell<string>
    {
        public string Shown = "";
        public void UpdateContent(string item, int index) => Shown = item;
    }

    /// <summary>
    /// The view covers y 460 to 1460. Half a unit is taken off at both ends, so a cell that merely
    /// touches the edge does not count. The topmost comes first.
    /// </summary>
    string[] Visible() => [.. world.Scenes.All<Cell>()
        .Where(c => ((RectTransform)c.Transform).WorldRect is var box && box.Top > 460.5f && box.Y < 1459.5f)
        .OrderByDescending(c => c.Transform.Position.Y).Select(c => c.Shown)];

    void Step(int frames, params InputEvent[] events)
    {
        foreach (var e in events) world.Input.Add(e);
        // The input has to open its frame before the pointers run, or they would miss the events
        // queued above.
        for (var i = 0; i < frames; i++) world.Step(1 / 60.0, () => { world.Input.BeginFrame(); pointers.Run(); });
    }

    [Fact]
    public void Ten_thousand_rows_need_a_dozen_cells()
    {
        list.Items = [.. Enumerable.Range(0, 10_000).Select(i => $"row {i}")];
        // A row takes 90 and a gap of 10, so exactly ten fit into 1000. No step is run in this
        // test: the cells must be right as soon as the items or the position are set.
        Assert.Equal(Enumerable.Range(0, 10).Select(i => $"row {i}"), Visible());
        list.JumpTo(5000);
        Assert.Equal("row 5000", Visible()[0]);
        // 0 is the end of the list and 1 its start.
        area.VerticalPosition = 0;
        Assert.Equal("row 9999", Visible()[^1]);
        Assert.InRange(cells, 10, 14);

        list.Items = ["only one"];
        Assert.Equal(["only one"], Visible());
        // What is shorter than the view rests at the start, even though the list stood at its end
        // before.
        Assert.Equal(1, area.VerticalPosition);
    }

    [Fact]
    public void A_list_that_runs_across_also_needs_a_few_cells()
    {
        (area.Across, area.Up, list.IsAcross, list.CellSize, list.Gap) = (true, false, true, new(190, 200), new(10, 0));
        (area.Content!.Pivot, area.Content.AnchoredPosition) = (new(0, 1), new(0, 0));
        // A cell and its gap take 200, so five fill the width, and an offset of 600 brings number
        // 600 / 200 = 3 to the front.
        list.Items = [.. Enumerable.Range(0, 1000).Select(i => $"{i}")];
        // The same test as Visible, but across: the view covers x 40 to 1040, and the leftmost
        // comes first.
        string[] Shown() => [.. world.Scenes.All<Cell>()
            .Where(cell => ((RectTransform)cell.Transform).WorldRect is var box && box.Right > 40.5f && box.X < 1039.5f).OrderBy(cell => cell.Transform.Position.X).Select(cell => cell.Shown)];
        Assert.Equal(["0", "1", "2", "3", "4"], Shown());
        area.Offset = new(600, 0);
        Assert.Equal(["3", "4", "5", "6", "7"], Shown());
        list.JumpTo(999);
        Assert.Equal("999", Shown()[^1]);
        Assert.InRange(cells, 5, 7);
    }

    [Fact]
    public void A_drag_swings_on_and_springs_back_from_the_end()
    {
        list.Items = [.. Enumerable.Range(0, 100).Select(i => $"row {i}")];
        InputEvent.Pointer At(PointerAction action, float y) => new(0, action, new(540, y));
        Step(1, At(PointerAction.Down, 900));
        // The first move goes nowhere, the ten after it 40 units each. The offset grows as the
        // finger goes up.
        for (var y = 900; y <= 1300; y += 40) Step(1, At(PointerAction.Move, y));
        var released = area.Offset.Y;
        Step(2, At(PointerAction.Up, 1300));
        Step(180);
        Assert.True(area.Offset.Y > released + 200, $"{released} -> {area.Offset.Y}");

        area.VerticalPosition = 1;
        Step(1, At(PointerAction.Down, 1300));
        for (var y = 1300; y >= 900; y -= 40) Step(1, At(PointerAction.Move, y));
        // The finger went 400 units past the start, but the list follows it only part of the way.
        // Below, two seconds are enough to bring it back to exactly 0.
        Assert.InRange(area.Offset.Y, -399, -100);
        Step(120, At(PointerAction.Up, 900));
        Assert.Equal(0, area.Offset.Y);

    }

    [Theory]
    [InlineData(100, 1, 0, true)]    // lifted while it moves
    [InlineData(100, 60, 0, false)]  // held still first
    [InlineData(100, 60, 2, false)]  // the held finger trembles as it is lifted
    [InlineData(5, 1, 0, false)]     // nothing to scroll
    public void Only_a_list_that_a_moving_finger_let_go_flies_and_a_tap_on_it_just_catches_it(int rows, int rest, int tremble, bool flies)
    {
        var taps = 0;
        area.Object.Add(new Tapped(() => taps++));
        // Five rows take 5 * 100 - 10 = 490 units, less than the view, so that case has nowhere to
        // fly.
        list.Items = [.. Enumerable.Range(0, rows).Select(i => $"row {i}")];
        InputEvent.Pointer At(PointerAction action, float y) => new(0, action, new(540, y));
        Step(1, At(PointerAction.Down, 700));
        for (var y = 700; y <= 1100; y += 40) Step(1, At(PointerAction.Move, y));
        // Sixty frames are a second of holding still, after which the earlier speed must no longer
        // count.
        Step(rest);
        var released = area.Offset.Y;
        // The last move and the up are queued together, so a tremble of 2 arrives just as the
        // finger lifts and must not pass for a swing.
        Step(5, At(PointerAction.Move, 1100 + tremble), At(PointerAction.Up, 1100 + tremble));
        Assert.Equal(flies, area.Offset.Y > released + 50);

        // Counts only the two taps that follow. On a flying list the first one stops it and is no
        // click; the second finds it at rest and is one.
        taps = 0;
        Step(3, At(PointerAction.Down, 900), At(PointerAction.Up, 900));
        Assert.Equal(flies ? 0 : 1, taps);
        Step(3, At(PointerAction.Down, 900), At(PointerAction.Up, 900));
        Assert.Equal(flies ? 1 : 2, taps);
    }

    sealed class Tapped(Action tell) : Component, IPointerClick
    {
        public void OnPointerClick(PointerEvent e) => tell();
    }

    [Fact]
    public void Notches_of_the_wheel_glide_and_add_up_until_a_press_holds_the_list()
    {
        list.Items = [.. Enumerable.Range(0, 100).Select(i => $"row {i}")];
        InputEvent notch = new InputEvent.Wheel(new(540, 900), -1);
        Step(3, notch);
        Assert.InRange(area.Offset.Y, 1, 159);
        // A notch is worth 160 units. The second comes while the first still glides and adds to
        // its goal, not to the place reached so far, so both end at 320.
        Step(10, notch);
        Assert.Equal(320, area.Offset.Y);

        Step(3, notch);
        // The press catches the list on its way from 320 to 480, and it has to stay there.
        Step(1, new InputEvent.Pointer(0, PointerAction.Down, new(540, 900)));
        var held = area.Offset.Y;
        Step(10);
        Assert.InRange(held, 321, 479);
        Assert.Equal(held, area.Offset.Y);
    }
}
