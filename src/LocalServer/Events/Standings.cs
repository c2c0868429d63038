namespace Hidamari.LocalServer.Events;

sealed record Entrant(string Name, decimal Points);

/// <summary>Who stands where. Equal points share a rank; who has none has no rank.</summary>
sealed class Standings(Entrant player, IEnumerable<Entrant> rivals)
{
    /// <summary>So many are listed. The player's own row is told in any case.</summary>
    const int Listed = 100;

    readonly List<Entrant> ranked = [.. rivals.Prepend(player).Where(entrant => entrant.Points > 0).OrderByDescending(entrant => entrant.Points)];

    /// <summary>0 for a player without one.</summary>
    public int Rank => player.Points > 0 ? RankOf(player) : 0;

    /// <param name="write">Clients show points as they are sent.</param>
    public RankingResponse Tell(Func<decimal, string> write)
    {
        return new() { MySelf = Rank > 0 ? Row(player) : null, Others = [.. ranked.Take(Listed).Select(Row)] };

        RankingInfo Row(Entrant entrant) => new() { Name = entrant.Name, Point = write(entrant.Points), Rank = RankOf(entrant) };
    }

    int RankOf(Entrant entrant) => 1 + ranked.Count(other => other.Points > entrant.Points);
}
