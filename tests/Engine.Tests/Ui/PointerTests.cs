/*
 * Plays touches on a canvas and checks which components hear of them, and in what order. The
 * constructor fits the window to the canvas and lets the pointers pick from it. Play queues
 * touches and runs frames, and the small listeners write what reaches them into one shared list.
 * Heard returns that list as text and empties it, so each check sees only what came since the last
 * one.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;
using System.Numerics;

namespace Hidamari.Engine.Tests.Ui;

public sealed class PointerTests : IDisposable
{
    readonly World world = new();
    readonly PlayerInput input = new();
    readonly Canvas canvas = new();
    readonly Pointers pointers;
    readonly List<string> heard = [];

    public PointerTests()
    {
        Stage.Of(world).Fit(Canvas.ReferenceSize);
        new SceneObject("canvas", new RectTransform()) { canvas }.Place(null);
        pointers = new(input, canvas.Pick, () => canvas.PixelsPerUnit);
    }

    public void Dispose() => world.Dispose();

    sealed class Area : Component, ITouchTarget
    {
        public bool TakesTouches => true;
        public bool Hits(Vector2 point) => ((RectTransform)Transform).Contains(point);
    }

    sealed class Button(List<string> heard) : Component, IPointerDown, IPointerUp, IPointerClick
    {
        public void OnPointerDown(PointerEvent e) => heard.Add($"{Name} down");
        public void OnPointerUp(PointerEvent e) => heard.Add($"{Name} up");
        public void OnPointerClick(PointerEvent e) => heard.Add($"{Name} click");
    }

    /// <summary>
    /// Listens to drags but not to presses, so a press inside it can still go to a button until the
    /// drag begins.
    /// </summary>
    sealed class List(List<string> heard) : Component, IDragBegin, IDrag, IDragEnd
    {
        public void OnDragBegin(PointerEvent e) => heard.Add("drag begin");
        public void OnDrag(PointerEvent e) => heard.Add($"drag {e.Delta.Y}");
        public void OnDragEnd(PointerEvent e) => heard.Add("drag end");
    }

    void Play(params (PointerAction Action, float X, float Y)[] moves)
    {
        foreach (var (action, x, y) in moves) input.Add(new InputEvent.Pointer(0, action, new(x, y)));
        // The input opens its frame before the pointers run, so that they find the queued touches.
        // Four frames leave time for what takes more than one.
        for (var i = 0; i < 4; i++) world.BeginFrame(.016, () => { input.BeginFrame(); pointers.Run(); });
    }

    string Heard()
    {
        var all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    [Fact]
    public void Presses_reach_the_topmost_button_and_click_only_when_released_over_it()
    {
        // Boxes are placed by their middles: below covers 0 to 200 both ways, above 50 to 150. The
        // touch area of above sits on its child, so the press has to climb to the parent to find
        // the button.
        canvas.Object.Add([
            new("below", Place.BottomLeft(100, 100, 200, 200)) { new Area(), new Button(heard) },
            new("above", Place.BottomLeft(100, 100, 100, 100)) { new SceneObject("picture", Place.Fill()) { new Area() }, new Button(heard) },
        ]);
        Play((PointerAction.Down, 100, 100), (PointerAction.Up, 100, 100));
        Assert.Equal("above down, above up, above click", Heard());
        // (180, 180) is outside above but inside below. The up still goes to the button that was
        // pressed, and below hears nothing.
        Play((PointerAction.Down, 100, 100), (PointerAction.Move, 180, 180), (PointerAction.Up, 180, 180));
        Assert.Equal("above down, above up", Heard());
        // Leaving the button does not spoil the press; what counts is where the finger is when it
        // lifts.
        Play((PointerAction.Down, 100, 100), (PointerAction.Move, 900, 180), (PointerAction.Move, 101, 100), (PointerAction.Up, 101, 100));
        Assert.Equal("above down, above up, above click", Heard());

        // The group also covers the picture inside it, so the touch falls through to below.
        canvas.Object.Find("above")!.Add(new CanvasGroup { BlocksTouches = false });
        Play((PointerAction.Down, 100, 100), (PointerAction.Up, 100, 100));
        Assert.Equal("below down, below up, below click", Heard());
    }

    [Fact]
    public void A_list_takes_the_drag_from_the_button_that_lies_in_it()
    {
        canvas.Object.Add(new SceneObject("list", Place.BottomLeft(200, 200, 400, 400))
        {
            new Area(), new List(heard), new SceneObject("row", Place.Center(100, 100)) { new Area(), new Button(heard) },
        });
        // Five units are too little for a drag, so this stays a click.
        Play((PointerAction.Down, 200, 200), (PointerAction.Move, 200, 205), (PointerAction.Up, 200, 205));
        Assert.Equal("row down, row up, row click", Heard());
        input.Add(new InputEvent.Pointer(0, PointerAction.Down, new(200, 200)));
        Play((PointerAction.Move, 200, 210));
        Play((PointerAction.Move, 200, 220), (PointerAction.Move, 200, 230), (PointerAction.Up, 200, 230));
        // The way to 210 only begins the drag; the moves to 220 and 230 come as one drag of 230 -
        // 210 = 20. The finger lifts over the row, which covers 150 to 250, yet no click follows
        // because the list took the drag.
        Assert.Equal("row down, drag begin, drag 20, row up, drag end", Heard());
    }
}
