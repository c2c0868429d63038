namespace Hidamari.LocalServer.MiniGames;

/// <summary>The best runs of a player. Those of the week start anew on Monday, so that every medal can be won again, and those of a festival with it.</summary>
sealed class HighScores(Call call)
{
    readonly Player player = call.Player;

    /// <summary>Clients judge medals by their records, so they must hear when a new week has begun.</summary>
    public void BringUpToDate()
    {
        player.WeekBests.Turn(best => best.Week != ThisWeek && !IsOfRun(best));
        foreach (var record in player.MiniGames.ToArray())
        {
            var id = record.MiniGameId;
            var now = record with { HighScore = OfWeek(id), PermanentHighScore = OpeningOf(id) == 0 ? record.PermanentHighScore : OfRun(id) };
            if (now != record) player.MiniGames.Put(now with { HighScoreUpdateAt = call.Now });
        }
    }

    /// <summary>The best of the festival that goes on, or has just ended.</summary>
    public int OfRun(int gameId) => player.WeekBests.Where(best => best.GameId == gameId && IsOfRun(best)).Select(best => best.Score).DefaultIfEmpty().Max();

    /// <returns>The best score of the week until then.</returns>
    public int Note(int gameId, int score)
    {
        var best = OfWeek(gameId);
        if (score > best) player.WeekBests.Put(new(gameId, ThisWeek, score));
        var id = $"mini-game-{gameId}";
        var record = player.MiniGames.Find(id) ?? new UserMiniGame { Id = id, UserId = player.Id, MiniGameId = gameId, HighScoreUpdateAt = call.Now };
        player.MiniGames.Put(record with
        {
            HighScore = Math.Max(best, score), PermanentHighScore = Math.Max(record.PermanentHighScore, score),
            HighScoreUpdateAt = score > best ? call.Now : record.HighScoreUpdateAt,
        });
        return best;
    }

    int ThisWeek => JapanTime.Week(call.Now);

    int OfWeek(int gameId) => player.WeekBests.Find(WeekBest.IdOf(gameId, ThisWeek))?.Score ?? 0;

    bool IsOfRun(WeekBest best) => OpeningOf(best.GameId) is var opening and not 0 && JapanTime.Week(opening) <= best.Week && best.Week <= ThisWeek;

    /// <summary>0 for a game that is always there.</summary>
    long OpeningOf(int gameId) => Runs.BeginningOf(call.Masters.MiniGameMasterTable.FindById(gameId)?.StartAt);
}
