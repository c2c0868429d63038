/*
 * Checks the rules of the puzzle, the cat's road, the runner and the cooking directly on their
 * models, without a running game. Most tests state numbers worked out beforehand; those of the
 * pieces and the road check a rule over all that was made.
 */
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Game.MiniGames.Cooking;
using Hidamari.Game.MiniGames.Delivery;
using Hidamari.Game.MiniGames.Puzzle;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Tests.MiniGames;

public sealed class MiniGameRulesTests
{
    /// <summary>
    /// Against the norm of 180 seconds, 100 fewer add 200 points and 10 more cost 300. Even 3000
    /// seconds leave 800.
    /// </summary>
    [Theory]
    [InlineData(20, 180, 180, 1400)]
    [InlineData(20, 180, 80, 1600)]
    [InlineData(20, 180, 190, 1100)]
    [InlineData(20, 180, 3000, 800)]
    public void A_puzzle_counts_its_pieces_and_the_time(int pieces, int norm, double seconds, int score) => Assert.Equal(score, PuzzleModel.ScoreOf(pieces, norm, seconds, 99999));

    /// <summary>
    /// The same puzzle earns 800 above, so here the limit of 500 cuts it.
    /// </summary>
    [Fact]
    public void The_most_that_a_puzzle_earns_holds_also_for_many_pieces() => Assert.Equal(500, PuzzleModel.ScoreOf(20, 180, 3000, 500));

    [Fact]
    public void Pieces_fit_into_their_neighbours_and_only_into_their_own_place()
    {
        var pieces = PieceModel.Cut(5, 4, new(960, 1200));
        foreach (var piece in pieces)
        {
            // A shared edge must be the reverse of its neighbour's, and an edge without a
            // neighbour must be flat.
            if (pieces.FirstOrDefault(other => (other.Row, other.Column) == (piece.Row, piece.Column + 1)) is { } right) Assert.Equal(piece.Right.Reverse(), right.Left);
            else Assert.Equal(ShapeType.Flat, piece.Right);
            if (pieces.FirstOrDefault(other => (other.Row, other.Column) == (piece.Row + 1, piece.Column)) is { } below) Assert.Equal(piece.Bottom.Reverse(), below.Top);
            Assert.Equal([piece], pieces.Where(other => other.Fits(piece.CorrectPosition)));
        }
    }

    [Fact]
    public void The_same_thing_never_stands_on_the_road_twice_running()
    {
        var road = new RoadModel(new([new(1, "plain", false, 1), new(2, "crates", true, 9), new(3, "cart", true, 1)], 0, 2));
        var things = Enumerable.Range(0, 500).Select(_ => road.PickNext()).Where(segment => segment.IsObstacle).ToArray();
        // Makes sure that there are enough pairs, as the check below would pass on an empty list.
        Assert.True(things.Length > 100);
        // Plain road was filtered out before, so the same thing may not return even after a plain
        // stretch.
        Assert.All(things.Zip(things.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));

        // With crates as the only obstacle they have to return, but plain road must lie between.
        var poor = new RoadModel(new([new(1, "plain", false, 1), new(2, "crates", true, 9)], 1, 1));
        Assert.Equal([1, 2, 1, 2], Enumerable.Range(0, 4).Select(_ => poor.PickNext().SegmentId));
    }

    [Theory]
    [InlineData(1.5f)]
    [InlineData(2.6f)]
    public void A_runner_jumps_as_high_at_any_speed(float speed)
    {
        var runner = new RunnerModel(3, 20) { TimeScale = speed };
        runner.Advance(1 / 60f);
        Assert.True(runner.TryJump());
        var highest = 0f;
        do
        {
            runner.Advance(1 / 60f);
            highest = Math.Max(highest, runner.Height);
            // No second jump in the air.
            if (!runner.IsGrounded) Assert.False(runner.TryJump());
        }
        while (!runner.IsGrounded);
        // The height is seen only once per step of 1/60, so the peak of 3 may be missed by a
        // little.
        Assert.InRange(highest, 2.95f, 3.01f);
    }

    [Theory]
    [InlineData(PhaseType.Shredding, .5f, 100)]
    [InlineData(PhaseType.Shredding, .25f, 10)]
    [InlineData(PhaseType.Topping, .5f, 100)]
    [InlineData(PhaseType.Topping, 0, 10)]
    [InlineData(PhaseType.Draining, .35f, 100)]
    [InlineData(PhaseType.Draining, 0, 10)]
    [InlineData(PhaseType.Draining, 1, 10)]
    public void A_tap_earns_more_the_nearer_it_is(PhaseType type, float progress, int score)
    {
        // The target of .3 counts for draining: .35 is .05 away and earns 100, 0 is .3 away and
        // earns 10. Shredding and topping earn 100 at .5 in spite of it.
        var result = new Timing(new(type, 1, 1, .1f, 10, 100), progress, target: .3f).Judge();
        Assert.Equal(new(score, score == 100), result);
    }
}
