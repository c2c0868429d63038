namespace Hidamari.LocalServer.MiniGames;

/// <summary>The best run of a player in one week.</summary>
sealed record WeekBest(int GameId, int Week, int Score) : IUserRecord
{
    public string Id => IdOf(GameId, Week);

    public static string IdOf(int gameId, int week) => $"{gameId}/{week}";
}
