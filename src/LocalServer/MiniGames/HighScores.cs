namespace Hidamari.LocalServer.MiniGames;

/// <summary>The best runs of a player. Those of the week start anew on Monday, so that every medal can be won again.</summary>
sealed class HighScores(Call call)
{
    /// <summary>Clients judge medals by their records, so they must hear when a new week has begun.</summary>
    public void StartNewWeek()
    {
        foreach (var record in call.Player.MiniGames.ToArray())
        {
            if (IsOfPastRun(record)) call.Player.MiniGames.Put(record with { HighScore = 0, PermanentHighScore = 0, HighScoreUpdateAt = call.Now });
            else if (JapanTime.Week(record.HighScoreUpdateAt) != JapanTime.Week(call.Now)) call.Player.MiniGames.Put(record with { HighScore = 0, HighScoreUpdateAt = call.Now });
        }
    }

    /// <summary>The best of the festival that goes on. A game that is still to open has the one of an earlier festival on record.</summary>
    public int OfRun(MiniGameMaster game) => JapanTime.IsWithin(game.StartAt, null, call.Now) ? call.Player.MiniGames.Find(IdOf(game.Id))?.PermanentHighScore ?? 0 : 0;

    /// <returns>The best score of the week until then.</returns>
    public int Note(int gameId, int score)
    {
        var id = IdOf(gameId);
        var record = call.Player.MiniGames.Find(id) ?? new UserMiniGame { Id = id, UserId = call.Player.Id, MiniGameId = gameId, HighScoreUpdateAt = call.Now };
        var best = record.HighScore;
        if (score > best) record = record with { HighScore = score, HighScoreUpdateAt = call.Now };
        call.Player.MiniGames.Put(record with { PermanentHighScore = Math.Max(record.PermanentHighScore, score) });
        return best;
    }

    bool IsOfPastRun(UserMiniGame record) =>
        Runs.BeginningOf(call.Masters.MiniGameMasterTable.FindById(record.MiniGameId)?.StartAt) is var start && record.HighScoreUpdateAt < start && start <= call.Now;

    static string IdOf(int gameId) => $"mini-game-{gameId}";
}
