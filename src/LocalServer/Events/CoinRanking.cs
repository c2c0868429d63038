using System.Globalization;

namespace Hidamari.LocalServer.Events;

/// <summary>Whose diner has earned the most since it opened.</summary>
static class CoinRanking
{
    static readonly string[] units = ["", "K", "M", "B", "T", "Qa", "Qi", "Sx", "Sp"];

    public static RankingResponse Answer(Call call)
    {
        var user = call.Player.User.Only!;
        return new Standings(new(user.Name ?? "", call.Player.CoinsEarned.Only?.Total ?? 0), new Rivals(call, "coins").InCoins(user.TutorialEndAt)).Tell(Write);
    }

    /// <summary>Cut, never rounded up, as clients write coins everywhere.</summary>
    static string Write(decimal coins)
    {
        var unit = 0;
        for (; coins >= 1000 && unit < units.Length - 1; unit++) coins /= 1000;
        return (Math.Floor(coins * 100) / 100).ToString("0.##", CultureInfo.InvariantCulture) + units[unit];
    }
}
