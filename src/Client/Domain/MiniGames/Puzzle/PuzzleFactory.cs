/*
 * Turns puzzle rows of the master data into Stage objects. CreateStageAll picks the rows of one
 * mini-game whose period contains the given time, while CreateStageInfo takes a stage by its id
 * whatever its period. Both end in Create, which parses the colour, the dates and the image path.
 */
using System.Globalization;
using Hidamari.Client.Core.Values;

namespace Hidamari.Client.Domain.MiniGames.Puzzle;

public sealed class PuzzleFactory(MasterContainer masterContainer)
{
    /// <summary>The pictures that can be chosen now.</summary>
    public Stage[] CreateStageAll(int miniGameId, DateTime now) => [.. masterContainer.Loaded.MiniGamePuzzleStageMasterTable.All
        .Where(row => row.MiniGameId == miniGameId && Period.Read(row.StartAt, row.EndAt).Contains(now)).CreateEach(Create)];

    public Stage CreateStageInfo(int stageId) => Create(masterContainer.Loaded.MiniGamePuzzleStageMasterTable.FindById(stageId).Found(stageId));

    static Stage Create(MiniGamePuzzleStageMaster row)
    {
        // Checked before anything is built, so no stage exists without a readable colour; the
        // message names the row to correct in the master data.
        if (!row.ColorCode.TryToColor(out var color))
            throw new InvalidCastException($"master_mini_game_puzzle_stageのId:{row.Id}のカラーコード変換に失敗しました。");
        var period = Period.Read(row.StartAt, row.EndAt);
        return new()
        {
            Id = row.Id,
            Name = row.Name,
            ColumnCount = row.HorizontalPieceCount,
            ImagePath = string.Format(CultureInfo.InvariantCulture, row.ImagePath, row.Id),
            BackgroundImagePath = row.BackgroundImagePath,
            ImageWidth = row.ImageWidth,
            ImageHeight = row.ImageHeight,
            NormaTime = row.NormaTime,
            StartAt = period.StartAt,
            EndAt = period.EndAt,
            Priority = row.Priority,
            Color = color,
        };
    }
}
