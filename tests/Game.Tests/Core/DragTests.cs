/*
 * Checks how a piece inside a sideways list decides between being carried off and leaving the
 * pointer to the list. The constructor builds a canvas with a list 1080 wide over content 3000
 * wide, which holds the piece. Play sends pointer events and lets time pass; the outcome is read
 * from the piece's centre, the list's offset and the begin and end events in heard.
 */
using Hidamari.Client.Core.Input;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Scrolling;
using R3;
using System.Numerics;

namespace Hidamari.Game.Tests.Core;

public sealed class DragTests : IDisposable
{
    readonly GameHost host = new();
    readonly ScrollArea list = new() { Across = true, Up = false };
    readonly SceneObject piece = new("Piece", Place.Left(100, 0, 100, 100));
    readonly List<string> heard = [];

    public DragTests()
    {
        Stage.Of(host.World).Fit(Canvas.ReferenceSize);
        var drag = new DragObjectInScroll { IsCheckStartVertical = true };
        piece.Add(new TouchArea());
        piece.Add(drag);
        var content = new SceneObject("Content", Place.Sized(3000, 200).WithPivot(0, 1)) { piece };
        list.Content = (RectTransform)content.Transform;
        new SceneObject("Canvas", new RectTransform()) { new Canvas(), new SceneObject("List", Place.BottomLeft(540, 200, 1080, 200)) { list, new TouchArea(), content } }.Place(null);
        drag.OnBeginDragObservable.Subscribe(_ => heard.Add("up"));
        drag.OnEndDragObservable.Subscribe(_ => heard.Add("down"));
        host.Frame();
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Time passes after the event, so seconds is how long the pointer rests in its new state, at
    /// least one frame of a sixtieth.
    /// </summary>
    void Play(PointerAction action, float x, float y, double seconds = 1 / 60.0)
    {
        host.Input.Add(new InputEvent.Pointer(0, action, new(x, y)));
        host.Skip(Math.Max(seconds, 1 / 60.0));
    }

    Vector2 Centre => ((RectTransform)piece.Transform).WorldRect.Center;

    [Fact]
    public void A_piece_leaves_its_list_upwards_or_after_a_moment_and_sideways_the_list_scrolls()
    {
        var start = Centre;
        Play(PointerAction.Down, 100, 200);
        Play(PointerAction.Move, 100, 240);
        Play(PointerAction.Move, 150, 500);
        // The pointer went 50 to the right and 300 up, from 200 to 500. The other 300 is a lift
        // the piece gets when it is picked up, seen alone further down where the pointer does not
        // move.
        Assert.Equal(start + new Vector2(50, 300 + 300), Centre);
        Play(PointerAction.Up, 150, 500);
        Assert.Equal(["up", "down"], heard);

        ((RectTransform)piece.Transform).AnchoredPosition = new(100, 0);
        heard.Clear();
        Play(PointerAction.Down, 100, 200);
        Play(PointerAction.Move, 60, 202);
        // The list has taken the stroke, 40 sideways against 2 up, so even a full second of rest
        // does not pick up the piece.
        Play(PointerAction.Move, 20, 202, seconds: 1);
        Play(PointerAction.Up, 20, 202);
        Assert.Empty(heard);
        Assert.True(list.Offset.X > 50, $"{list.Offset}");

        // Scrolling that is still running would move the list away from the offset set next.
        list.Stop();
        list.Offset = default;
        Play(PointerAction.Down, 100, 200, seconds: .4);
        Assert.Empty(heard);
        // After .4 seconds the piece still lies in the list; after .6 in all it has been picked
        // up.
        host.Skip(.2);
        Assert.Equal(start + new Vector2(0, 300), Centre);
        Play(PointerAction.Up, 100, 200);
        Assert.Equal(["up", "down"], heard);

        // A list that shows all it has needs no drag.
        ((RectTransform)piece.Transform).AnchoredPosition = new(100, 0);
        // Content 600 wide fits into the list of 1080, so the same sideways stroke now carries the
        // piece.
        list.Content!.Width = 600;
        host.Frame();
        heard.Clear();
        Play(PointerAction.Down, 100, 200);
        Play(PointerAction.Move, 140, 202);
        Play(PointerAction.Up, 140, 202);
        Assert.Equal(["up", "down"], heard);
    }
}
