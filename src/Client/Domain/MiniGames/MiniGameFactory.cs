/*
 * Joins the master row of a mini-game and its medals with the player's scores. CreateMiniGame
 * takes the scores from the user's records, CreateEventMiniGame gets one from its caller, and both
 * hand over to Create, which builds the object. The lists and the help entries are made by way of
 * CreateMiniGame. No result is stored, so a new high score shows only in a MiniGame that is
 * created after it.
 */
using System.Globalization;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.MiniGames;

public sealed class MiniGameFactory(UserData userData, MasterContainer masterContainer)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <summary>Those outside events that can be played now.</summary>
    public MiniGame[] CreateMiniGameAll(DateTime now) =>
        [.. Masters.MiniGameMasterTable.All.Where(row => row.EventId == 0 && Period.Read(row.StartAt, row.EndAt).Contains(now))
            .CreateEach(row => CreateMiniGame(row.Id))];

    public MiniGame CreateMiniGame(int miniGameId)
    {
        // Without a record for this game both scores count as 0, and only medals that ask for 0 or
        // less are then clear.
        var record = userData.UserMiniGames.Values.FirstOrDefault(record => record.MiniGameId == miniGameId);
        return Create(miniGameId, record?.HighScore ?? 0, record?.PermanentHighScore ?? 0);
    }

    /// <summary>Events keep high scores of their own.</summary>
    public MiniGame CreateEventMiniGame(int miniGameId, int highScore) => Create(miniGameId, highScore, 0);

    public MiniGame.Help[] CreateHelpAll(IEnumerable<int> miniGameIds) =>
        [.. miniGameIds.CreateEach(CreateMiniGame).Select(game => new MiniGame.Help(game.Name, game.Description, game.IconPath, game.Priority))];

    MiniGame Create(int miniGameId, int highScore, int permanentHighScore)
    {
        var row = Masters.MiniGameMasterTable.FindById(miniGameId).Found(miniGameId);
        var period = Period.Read(row.StartAt, row.EndAt);
        return new()
        {
            Id = row.Id,
            GameType = (MiniGameType)row.GameType,
            EventId = row.EventId,
            Name = row.Name,
            Description = row.Description,
            IconPath = row.IconPath,
            StartAt = period.StartAt,
            EndAt = period.EndAt,
            Priority = row.Priority,
            HighScore = highScore,
            PermanentHighScore = permanentHighScore,
            Medals = [.. Masters.MiniGameMedalMasterTable.FindByMiniGameId(miniGameId).OrderBy(medal => medal.Id).Select(medal => CreateMedal(medal, highScore))],
        };
    }

    /// <summary>
    /// The icon path is a format string: with medal type 2, "medal_{0}" becomes "medal_2". Reaching
    /// the score exactly is enough, so 500 clears a medal of 500 and 499 does not.
    /// </summary>
    static Medal CreateMedal(MiniGameMedalMaster row, int highScore) => new(
        row.Id, (MedalType)row.MedalType, string.Format(CultureInfo.InvariantCulture, row.IconImagePath, row.MedalType), row.Score, row.Score <= highScore);
}
