/*
 * Feeds pointer events to single controls on a bare canvas and checks where they end up. Swipe is
 * the common path: it puts a finger down, moves it in five frames, lets it rest if asked, lifts it
 * and gives the control time to settle. A way of 0 makes it a tap. A test has to run one frame
 * after adding its control and before the first touch.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.Client.Ui.Paging;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using System.Numerics;

namespace Hidamari.Game.Tests.Ui;

/// <summary>Controls under a finger that comes down at their edge, swipes or rests.</summary>
public sealed class FingerTests : IDisposable
{
    /// <summary>
    /// The point around which the centered controls lie.
    /// </summary>
    static readonly Vector2 middle = new(540, 960);

    readonly GameHost host = new();
    readonly SceneObject canvas = new("Canvas", new RectTransform()) { new Canvas() };

    public FingerTests()
    {
        Stage.Of(host.World).Fit(Canvas.ReferenceSize);
        canvas.Place(null);
    }

    public void Dispose() => host.Dispose();

    void Swipe(Vector2 from, float way, double rest = 0)
    {
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Down, from));
        host.Frame();
        for (var step = 1; step <= 5; step++)
        {
            // The way is split evenly, so 230 becomes five moves of 46, each seen in a frame of
            // its own.
            host.Input.Add(new InputEvent.Pointer(0, PointerAction.Move, from + new Vector2(way * step / 5, 0)));
            host.Frame();
        }
        // A rest takes the speed out of the swipe before the finger is lifted.
        host.Skip(rest);
        host.Input.Add(new InputEvent.Pointer(0, PointerAction.Up, from + new Vector2(way, 0)));
        host.Skip(1);
    }

    [Theory]
    [InlineData(0, -30, 230, .5f)]
    [InlineData(1, 30, -230, .5f)]
    public void The_paw_of_a_slider_can_be_taken_by_its_outer_half(float value, float beside, float way, float result)
    {
        var slider = new ValueSlider(Place.Center(400, 24)) { Value = value };
        canvas.Add(slider);
        host.Frame();
        // The paw is at the value's place on a track of 400. For value 0 that is -200, so the
        // touch is at -230, beyond the track, and a way of 230 ends in the middle, at .5.
        Swipe(middle + new Vector2((value - .5f) * 400 + beside, 0), way);
        Assert.Equal(result, slider.Value, .01f);
    }

    /// <summary>
    /// The box is 460 wide, so its edge is 230 from the middle: 225 is inside, 235 outside.
    /// </summary>
    [Theory]
    [InlineData(-225, true)]
    [InlineData(225, true)]
    [InlineData(235, false)]
    public void A_text_box_is_written_in_wherever_its_frame_is_touched(float beside, bool isWritten)
    {
        var box = new InputBox(Place.Center(460, 104)) { Text = "ねこ" };
        canvas.Add(box);
        host.Frame();
        // The second tap makes sure that touching a box already in use does not take its focus
        // away.
        for (var tap = 0; tap < 2; tap++)
        {
            Swipe(middle + new Vector2(beside, 0), 0);
            Assert.Equal(isWritten, box.Field.IsFocused);
        }
    }

    [Fact]
    public void A_carousel_turns_with_every_swipe()
    {
        var content = new SceneObject("Content", Place.Fill()) { Enumerable.Range(0, 3).Select(i => new SceneObject($"{i}", Place.Fill())) };
        var carousel = new HorizontalCarousel { Content = (RectTransform)content.Transform };
        canvas.Add(new SceneObject("Carousel", Place.Center(1000, 400)) { new TouchArea(), carousel, content });
        host.Frame();
        List<int> seen = [];
        foreach (var way in (int[])[-300, -300, -300, 300, 300])
        {
            Swipe(middle, way);
            seen.Add(carousel.FocusingItemIndex);
        }
        // Three swipes to the left go past the last item back to 0, and the first swipe to the
        // right goes from 0 to 2.
        Assert.Equal([1, 2, 0, 2, 1], seen);
    }

    /// <summary>
    /// Half a page is 540. A pull of 250 turns it when the finger leaves in motion but not after a
    /// rest, while 600 is enough even after a rest.
    /// </summary>
    [Theory]
    [InlineData(-250, 0, 1)]
    [InlineData(-250, 1, 0)]
    [InlineData(-600, 1, 1)]
    public void A_page_turns_by_a_flick_or_when_half_of_it_was_pulled(float way, double rest, int page)
    {
        var scroller = new PageScroller { Count = 3 };
        canvas.Add(new SceneObject("Pages", Place.Center(1080, 400)) { new TouchArea(), scroller });
        host.Frame();
        // The finger starts right of the middle, at 840, so that even the pull of 600 ends on the
        // page, at 240.
        Swipe(middle + new Vector2(300, 0), way, rest);
        Assert.Equal(page, scroller.Position);
    }
}
