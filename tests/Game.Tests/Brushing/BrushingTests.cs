/*
 * Plays the whole brushing scene in a GameHost on a simulated machine, with a StrokingHand in the
 * player's place. Brushed builds the scene for one posture, and the test then waits in turn for
 * the start, the end and the result. It compares the playing time and the friendship points with
 * what each posture and liking should give.
 */
using Autofac;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Brushing.Play;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Tests.Brushing;

public sealed class BrushingTests : IClassFixture<ProjectFolder>
{
    sealed class Brushed(int posture) : CareExhibit("brushed", SceneName.BrushingScene, cat => new BrushingScene.Input(cat.PlayableCharacterId, posture, BrushId: 1, ConsumeType.Daily), friendship: 9);

    /// <summary>The clock stops after thirty seconds. Seven points are all that the cat can still take.</summary>
    [Theory]
    [InlineData(11, BrushingLike.Good, 12, 14, 3)]
    [InlineData(12, BrushingLike.Good, 12, 14, 3)]
    [InlineData(13, BrushingLike.Good, 24, 26, 6)]
    [InlineData(14, BrushingLike.Good, 24, 26, 6)]
    [InlineData(15, BrushingLike.Good, 24, 26, 7)]
    [InlineData(11, BrushingLike.Bad, 30, 30.1, 2)]
    public void A_hand_that_strokes_on_makes_the_cat_happy_in_its_time(int posture, BrushingLike like, double shortest, double longest, int points)
    {
        using var host = new GameHost(start: SimulatedMachine.Noon);
        host.World.RunUntil(new Brushed(posture).BuildAsync(host));
        var (player, hand) = (new Driver(host), new StrokingHand(host, like));
        player.WaitUntil(() => hand.Game.IsPlaying, "for the start");
        var start = host.World.Clock.Time;
        // The limit of 40 leaves room beyond the thirty-second clock, so a game that is not won
        // still ends by itself first.
        player.WaitUntil(() => !hand.Game.IsPlaying, "for the end", 40);
        Assert.InRange(host.World.Clock.Time - start, shortest, longest);
        Assert.Equal(like == BrushingLike.Good ? BrushingResultType.GreatSuccess : BrushingResultType.Success, hand.Game.Result);
        var model = host.World.Scenes.Find<BrushingLifeTimeScope>()!.Container.Resolve<BrushingModel>();
        // The result arrives later than the end of play; until then ResultData is null.
        player.WaitUntil(() => model.ResultData != null, "for what it brought");
        // After a level-up AfterPoint no longer continues from BeforePoint, so the gain is taken
        // as what was missing up to the level. That is why posture 15 is expected to bring 7, all
        // that the cat could still take.
        Assert.Equal(points, model.ResultData.IsLevelUp ? model.ResultData.RequiredPoint - model.ResultData.BeforePoint : model.ResultData.AfterPoint - model.ResultData.BeforePoint);
    }
}
