/*
 * Builds the stage of the cat run for a mini game. One row gives the speeds, the jump and the
 * looks, and names the set of road segments that CreateSegments reads; the top score comes from
 * the game settings.
 */
using Hidamari.Client.Core.GameSettings;

namespace Hidamari.Client.Domain.MiniGames.CatRun;

public sealed class CatRunFactory(MasterContainer masterContainer, GameSettingFactory gameSettingFactory)
{
    public Stage CreateStage(int miniGameId)
    {
        // A missing stage or segment reaches the caller as one InvalidOperationException with the
        // cause inside, never as a stage with gaps.
        try
        {
            var row = masterContainer.Loaded.MiniGameCatrunStageMasterTable.FindByMiniGameId(miniGameId).Found(miniGameId);
            return new()
            {
                MinSpeed = row.MinSpeed,
                MaxSpeed = row.MaxSpeed,
                AccelFactor = row.AccelFactor,
                JumpHeight = row.JumpHeight,
                GravityScale = row.GravityScale,
                ScoreFactor = row.ScoreFactor,
                MaxScore = gameSettingFactory.GetInt("mini_game_catrun_max_score", 0),
                Appearance = new(row.RunnerRigTemplateId, row.TilesetId),
                SegmentSpawnParameter = new(CreateSegments(row.SpawnSegmentSetId), row.MinSpawnPlainSegment, row.MaxSpawnPlainSegment),
            };
        }
        catch (Exception e) { throw new InvalidOperationException("猫走のステージ情報の作成に失敗しました。", e); }
    }

    /// <summary>
    /// The weight belongs to the entry in the set, the name and the obstacle flag to the segment,
    /// so one segment can have a different weight in another set. The array is filled at once,
    /// which keeps a failed lookup inside the try of CreateStage.
    /// </summary>
    SpawnableSegment[] CreateSegments(int setId) => [..
        from row in masterContainer.Loaded.MiniGameCatrunSpawnSegmentSetMasterTable.FindBySpawnSegmentSetId(setId)
        let segment = masterContainer.Loaded.MiniGameCatrunSegmentMasterTable.FindById(row.SpawnSegmentId).Found(row.SpawnSegmentId)
        select new SpawnableSegment(segment.Id, segment.SegmentName, segment.IsObstacle, row.SpawnWeight)];
}
