using Hidamari.Client.Domain.MiniGames.Tower;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>A run of the tower: it gets faster all the time, and each new steamer under the cat's feet counts.</summary>
public sealed class TowerModel(MiniGameScene.Input input, TowerFactory towerFactory)
{
    readonly Setting setting = towerFactory.CreateSetting();
    readonly ReactiveProperty<int> score = new(0);
    ObstacleModel? lastGrounded;
    double elapsed;

    public Stage Stage { get; } = towerFactory.CreateStage(input.MiniGameId);

    /// <summary>Is also the foot of the tower.</summary>
    public TowerObstacle MostUnderTowerObstacle => Stage.Obstacles[0];

    public float TimeScale { get; private set; } = 1;
    public ReadOnlyReactiveProperty<int> Score => score;
    public double PlaySeconds => Math.Min(elapsed, setting.MaxElapsedTimeSeconds);

    /// <returns>The seconds of the step as the game counts them.</returns>
    public float Advance(float seconds)
    {
        var scaled = seconds * TimeScale;
        TimeScale = Math.Min(TimeScale + seconds * Stage.TimeScaleAccel, Stage.MaxTimeScale);
        elapsed += seconds;
        return scaled;
    }

    public void OnClimberGrounded(ObstacleModel obstacle)
    {
        if (obstacle == lastGrounded) return;
        lastGrounded = obstacle;
        score.Value = Math.Clamp(score.Value + obstacle.TowerObstacle.Score, 0, setting.MaxScore);
    }
}
