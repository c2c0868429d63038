/*
 * Turns a carousel whose items are 1000 wide and checks its direction early in the turn and its
 * resting place after it. Targets may lie outside the row: with three items, 3 means item 0.
 */
using Hidamari.Client.Ui.Paging;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Tests.Ui;

public sealed class CarouselTests
{
    /// <summary>The way is how far the row moves to the left, in items.</summary>
    [Theory]
    [InlineData(3, 0, -1, 2, -1)]
    [InlineData(3, 2, 3, 0, 1)]
    [InlineData(4, 0, 2, 2, 2)]
    [InlineData(4, 0, -2, 2, -2)]
    [InlineData(5, 0, 4, 4, -1)]
    public void The_carousel_takes_the_shorter_way_round_and_turns_once_at_a_time(int count, int from, int target, int focused, int way)
    {
        using var world = new World();
        var content = new SceneObject("Content", Place.Fill()) { Enumerable.Range(0, count).Select(i => new SceneObject($"{i}", Place.Fill())) };
        var carousel = new HorizontalCarousel { Content = (RectTransform)content.Transform };
        new SceneObject("Carousel", Place.Center(1000, 100)) { carousel, content }.Place(null);
        world.Step();
        carousel.ResetScroll(from);
        var before = content.Transform.LocalPosition.X;
        var turn = carousel.TryScrollAsync(target);
        // A second turn is refused at once, before any frame has passed.
        Assert.False(carousel.TryScrollAsync(1).Result);
        world.Step();
        world.Step();
        // Counted in items. With five items, a step back from 0 may show as 4.9 after the jump to
        // the other end; less 5 this is -0.1, so the sign still tells the way.
        var moved = (before - content.Transform.LocalPosition.X) / 1000;
        // A row that passes its end goes on from the other one.
        Assert.Equal(Math.Sign(way), Math.Sign(moved - count * MathF.Round(moved / count)));
        for (var i = 0; i < 90; i++) world.Step();
        Assert.True(turn.Result);
        Assert.Equal(focused, carousel.FocusingItemIndex);
        Assert.Equal(-1000f * focused, content.Transform.LocalPosition.X, .5f);
    }
}
