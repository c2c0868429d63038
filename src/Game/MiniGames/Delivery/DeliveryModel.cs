/*
 * Keeps the state of one run: play time, speed, score and the models of runner and road, which
 * share one stage. Advance moves all but the road on by a step; the road model picks pieces only
 * when asked.
 */
using Hidamari.Client.Domain.MiniGames.CatRun;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>A delivery: the longer it lasts, the faster it goes and the more it counts.</summary>
public sealed class DeliveryModel
{
    readonly ReactiveProperty<int> score = new(0);

    public DeliveryModel(MiniGameScene.Input input, CatRunFactory factory)
    {
        Stage = factory.CreateStage(input.MiniGameId);
        Speed = Stage.MinSpeed;
        Runner = new(Stage);
        Road = new(Stage.SegmentSpawnParameter);
    }

    public Stage Stage { get; }
    public RunnerModel Runner { get; }
    public RoadModel Road { get; }

    /// <summary>Cells of the road a second.</summary>
    public float Speed { get; private set; }
    public double PlaySeconds { get; private set; }
    public ReadOnlyReactiveProperty<int> Score => score;

    public void Advance(float seconds)
    {
        PlaySeconds += seconds;
        Speed = Math.Clamp(Speed + seconds * Stage.AccelFactor, Stage.MinSpeed, Stage.MaxSpeed);
        // Rounded up after the clamp: at a factor of 2, 1.2 seconds make 2.4 and count as 3.
        score.Value = (int)Math.Ceiling(Math.Clamp(PlaySeconds * Stage.ScoreFactor, 0, Stage.MaxScore));
        // Set before the runner advances, so that gravity in this step already follows the new
        // speed.
        Runner.TimeScale = Speed;
        Runner.Advance(seconds);
    }
}
