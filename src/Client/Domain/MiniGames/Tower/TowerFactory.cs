/*
 * Gathers what a run of the tower game needs. The bounds for score and time come from the game
 * settings, the stage from the master tables. CreateStage finds the row by mini-game id, and the
 * SpawnObstacleSetId of that row then selects the obstacles. The two public methods do not depend
 * on each other's results.
 */
using Hidamari.Client.Core.GameSettings;

namespace Hidamari.Client.Domain.MiniGames.Tower;

public sealed class TowerFactory(MasterContainer masterContainer, GameSettingFactory gameSettingFactory)
{
    public Setting CreateSetting() =>
        new(gameSettingFactory.GetInt("mini_game_climb_tower_max_score", 0), gameSettingFactory.GetInt("mini_game_climb_tower_max_seconds", 0));

    public Stage CreateStage(int miniGameId)
    {
        // Held in a local so that the stage row and its obstacles are read from the same database.
        var masters = masterContainer.Loaded;
        var row = masters.MiniGameTowerStageMasterTable.FindByMiniGameId(miniGameId).Found(miniGameId);
        return new()
        {
            TimeScaleAccel = row.TimeScaleAccel,
            MaxTimeScale = row.MaxTimeScale,
            ClimberJumpHeight = row.JumpHeight,
            ClimberGravityScale = row.GravityScale,
            ClimberRigTemplateId = row.RigTemplateId,
            ObstacleMinSpeed = row.ObstacleMinSpeed,
            ObstacleMaxSpeed = row.ObstacleMaxSpeed,
            BackgroundSpritePath = row.BackgroundSpritePath,
            FloorSpritePath = row.FloorSpritePath,
            HandSpritePath = row.HandSpritePath,
            Obstacles = [.. masters.MiniGameTowerSpawnObstacleSetMasterTable.FindBySpawnObstacleSetId(row.SpawnObstacleSetId)
                .Select(obstacle => new TowerObstacle(obstacle.Id, obstacle.SpritePath, obstacle.SpawnWeight, obstacle.Score))],
        };
    }
}
