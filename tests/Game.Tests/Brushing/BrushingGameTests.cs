/*
 * Drives a BrushingGame directly, with no scene: the tests play the hand through OnTap and OnDrag,
 * the clock through Update, and the cat's animation through OnHitEnd and OnCompleteAnimation.
 * Start hands out a game that has already begun, with a good, a normal and a bad area. The tests
 * then check how fast the gauge fills, when a touch is refused and how the clock runs out.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Game.Brushing.Play;
using Hidamari.Masters.Codes;
using R3;

namespace Hidamari.Game.Tests.Brushing;

public class BrushingGameTests
{
    static readonly BrushingSetting setting = new(Time: 30, TargetPoint: 300, PointTap: 5, PointDrag: .2f, LikeEffectGood: 2, LikeEffectNormal: 1, LikeEffectBad: .5f, BrushEffect: 1);

    static BrushingGame Start(int difficulty = 1)
    {
        var game = new BrushingGame(setting, [new(BrushingArea.Head, BrushingLike.Good), new(BrushingArea.Face, BrushingLike.Normal), new(BrushingArea.Back, BrushingLike.Bad)], difficulty);
        game.Begin();
        return game;
    }

    /// <summary>
    /// The less the cat likes the place, the longer it takes: 13 seconds at the head with effect 2,
    /// 25 at the face with effect 1. At the back, with .5, the gauge is not full when the 30
    /// seconds are over, which gives Success instead of GreatSuccess. Difficulty 2 slows the head
    /// to 25.
    /// </summary>
    [Theory]
    [InlineData(BrushingAreaPosition.Head, 1, 60, 13, BrushingResultType.GreatSuccess)]
    [InlineData(BrushingAreaPosition.Head, 2, 60, 25, BrushingResultType.GreatSuccess)]
    [InlineData(BrushingAreaPosition.Face, 1, 60, 25, BrushingResultType.GreatSuccess)]
    [InlineData(BrushingAreaPosition.Back, 1, 60, 30, BrushingResultType.Success)]
    // The screen's speed changes nothing.
    [InlineData(BrushingAreaPosition.Head, 1, 144, 13, BrushingResultType.GreatSuccess)]
    [InlineData(BrushingAreaPosition.Head, 1, 30, 13, BrushingResultType.GreatSuccess)]
    public void Steady_stroke_fills_the_gauge_in_its_time(BrushingAreaPosition at, int difficulty, int framesPerSecond, double expectedSeconds, BrushingResultType expected)
    {
        using var game = Start(difficulty);
        var ends = 0;
        game.OnFinish.Subscribe(_ => ends++);
        Assert.True(game.OnTap(at));
        var frames = 0;
        // Time is counted in updates: 780 frames at 60 per second are 13 seconds, as are 390 at
        // 30.
        for (; game.IsPlaying; frames++)
        {
            game.Update(1f / framesPerSecond);
            game.OnDrag(at);
        }
        // An update after the end must not announce the end again; ends has to stay at 1.
        game.Update(1);
        Assert.InRange((double)frames / framesPerSecond, expectedSeconds - 1, expectedSeconds + 1);
        Assert.Equal((1, expected), (ends, game.Result));
    }

    [Fact]
    public void Cat_answers_one_touch_at_a_time_and_a_stroke_ends_with_its_place()
    {
        using var game = Start();
        var (reactions, movements) = (0, new List<string>());
        game.OnReaction.Subscribe(_ => reactions++);
        game.OnAnimation.Subscribe(next => movements.Add(next.Name));

        // The stomach is not among the areas that Start gives the game, so the tap is refused.
        Assert.False(game.OnTap(BrushingAreaPosition.Stomach));
        Assert.True(game.OnTap(BrushingAreaPosition.Head));
        // The head has just been tapped and the cat is still answering, so another place is
        // refused. Once a stroke has begun, a tap on the stroked place is refused but one on
        // another place is taken.
        Assert.False(game.OnTap(BrushingAreaPosition.Face));
        game.OnDrag(BrushingAreaPosition.Head);
        Assert.False(game.OnTap(BrushingAreaPosition.Head));
        Assert.True(game.OnTap(BrushingAreaPosition.Face));
        Assert.Equal(4, reactions);
        game.OnHitEnd();
        game.OnCompleteAnimation();

        // After a stroke has left its place, moving on brings nothing until the next touch.
        var before = game.Progress.CurrentValue;
        game.OnDrag(BrushingAreaPosition.Head);
        Assert.Equal(before, game.Progress.CurrentValue);
        // The names stand one step above the liking: Good plays the VeryGood movements and Normal
        // the Good one. Idle follows when the animation is complete.
        Assert.Equal(["Tap_VeryGood", "Swipe_VeryGood", "Tap_Good", "Idle"], movements);
    }

    [Fact]
    public void Hand_that_comes_too_early_and_strokes_on_counts_once_the_cat_is_ready()
    {
        using var game = Start();
        Assert.True(game.OnTap(BrushingAreaPosition.Head));
        game.OnDrag(BrushingAreaPosition.Head);
        game.OnHitEnd();
        // Between OnHitEnd and OnCompleteAnimation the cat takes neither a tap nor a stroke.
        Assert.False(game.OnTap(BrushingAreaPosition.Head));
        var before = game.Progress.CurrentValue;
        game.OnDrag(BrushingAreaPosition.Head);
        Assert.Equal(before, game.Progress.CurrentValue);
        game.OnCompleteAnimation();
        // The same stroke counts now without a new tap, because the hand never left the head.
        game.OnDrag(BrushingAreaPosition.Head);
        Assert.True(game.Progress.CurrentValue > before);
    }

    [Fact]
    public void Untouched_cat_is_a_miss_and_the_clock_ends_at_zero()
    {
        using var game = Start();
        var clock = new List<int>();
        game.ClockCount.Subscribe(clock.Add);
        while (game.IsPlaying) game.Update(.25f);
        Assert.Equal(BrushingResultType.Miss, game.Result);
        // Each whole second from 30 to 0 must be told once, 31 values in all, though the game is
        // updated four times a second. Steps of .25 add up without rounding, so the end falls
        // exactly on zero.
        Assert.Equal([.. Enumerable.Range(0, 31).Reverse()], clock);
    }
}
