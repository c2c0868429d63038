using Hidamari.LocalServer.Api;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.MiniGames;

/// <summary>The best runs of a player. Those of the week start anew on Monday, so that every medal can be won again.</summary>
sealed class HighScores(Call call)
{
    /// <summary>Clients judge medals by their records, so they must hear when a new week has begun.</summary>
    public void StartNewWeek()
    {
        foreach (var record in call.Player.MiniGames.ToArray())
        {
            if (IsOfEarlierFestival(record)) call.Player.MiniGames.Put(record with { HighScore = 0, PermanentHighScore = 0, HighScoreUpdateAt = call.Now });
            else if (JapanTime.Week(record.HighScoreUpdateAt) != JapanTime.Week(call.Now)) call.Player.MiniGames.Put(record with { HighScore = 0, HighScoreUpdateAt = call.Now });
        }
    }

    /// <returns>The best score of the week until then.</returns>
    public int Note(int gameId, int score)
    {
        var id = $"mini-game-{gameId}";
        var record = call.Player.MiniGames.Find(id) ?? new UserMiniGame { Id = id, UserId = call.Player.Id, MiniGameId = gameId, HighScoreUpdateAt = call.Now };
        var best = record.HighScore;
        if (score > best) record = record with { HighScore = score, HighScoreUpdateAt = call.Now };
        call.Player.MiniGames.Put(record with { PermanentHighScore = Math.Max(record.PermanentHighScore, score) });
        return best;
    }

    /// <summary>Festivals return, and then everybody begins at zero.</summary>
    bool IsOfEarlierFestival(UserMiniGame record) =>
        JapanTime.Read(call.Masters.MiniGameMasterTable.FindById(record.MiniGameId)?.StartAt) is { } start && record.HighScoreUpdateAt < start && start <= call.Now;
}
