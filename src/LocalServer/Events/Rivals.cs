using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Events;

/// <summary>
/// The other diners of the rankings. Nobody runs them: what each has at a time follows from the rules alone, so they grow steadily whether
/// anybody looks or not. Each has its own busy days, by which neighbours overtake each other.
/// </summary>
/// <param name="contest">Another contest has other diners at the top.</param>
sealed class Rivals(Call call, string contest)
{
    /// <summary>How much more than on others a diner does on its busy days; below one, so that nobody ever loses points.</summary>
    const double Zeal = .6;

    /// <summary>By how much the best of a contest differs from that of another. Between two neighbours lies up to half a step more or less.</summary>
    const double Fortune = .08;
    const double Week = 7, Turn = 2 * Math.PI;
    const long Day = 86400;

    readonly GameRules rules = call.Rules;

    public IEnumerable<Entrant> InEvent(EventRun run)
    {
        var (days, length) = ((Math.Clamp(call.Now, run.StartAt, run.EndAt) - run.StartAt) / (double)Day, (run.EndAt - run.StartAt) / (double)Day);
        return All(rules.RivalStepPercent, rhythm => rules.RivalTopPoint * Worked(days, rhythm) / Worked(length, rhythm));
    }

    /// <summary>Coins ever earned. All began on the same day as the player, who should meet neighbours and no giants.</summary>
    public IEnumerable<Entrant> InCoins(long openedAt) =>
        All(rules.CoinRivalStepPercent, rhythm => rules.CoinRivalTop * Math.Pow(1 + Worked((call.Now - openedAt) / (double)Day, rhythm), rules.CoinRivalGrowth));

    IEnumerable<Entrant> All(int stepPercent, Func<double, double> best)
    {
        var luck = Seeded.Random(contest);
        string[] names = [.. call.InLanguage(rules.RivalNames)];
        luck.Shuffle(names);
        var (share, step) = (1 + Fortune * (2 * luck.NextDouble() - 1), 1 - stepPercent / 100.0);
        var entrants = new List<Entrant>();
        foreach (var name in names.Take(rules.Rivals))
        {
            entrants.Add(new(name, (long)(best(luck.NextDouble()) * share)));
            share *= 1 - step * (.5 + luck.NextDouble());
        }
        return entrants;
    }

    /// <summary>Days of work after so many days.</summary>
    static double Worked(double days, double rhythm) =>
        days + Zeal * Week / Turn * (Math.Sin(Turn * (days / Week + rhythm)) - Math.Sin(Turn * rhythm));
}
