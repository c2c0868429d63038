using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Figures;
using System.Globalization;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Guests of one table who lift their noodles in the same frame; and how many of those who came in are served. Who comes is up to the day, which is another one in each run.</summary>
sealed class Meals(CustomerAreaManager customers) : IMeasure
{
    const float Frame = 1 / 30f;

    readonly HashSet<MainCharacter> cameIn = [], eating = [];
    int together, inStep;

    public void Look(IReadOnlyList<Moment> figures)
    {
        var movements = figures.ToDictionary(figure => figure.Figure, figure => figure.Movement);
        cameIn.UnionWith(customers.Characters.Where(guest => movements.ContainsKey(guest.Body)));
        foreach (var table in customers.Characters.Where(guest => movements.GetValueOrDefault(guest.Body)?.Name.StartsWith("eat") == true).GroupBy(guest => guest.AssignedTable))
        {
            eating.UnionWith(table);
            double[] times = [.. table.Select(guest => movements[guest.Body]!.Time).Order()];
            if (times.Length < 2) continue;
            together++;
            if (times.Zip(times.Skip(1)).Any(pair => pair.Second - pair.First < Frame)) inStep++;
        }
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{(together == 0 ? 0 : 100.0 * inStep / together),5:0} %  of the time neighbours ate in exact step\n{eating.Count,6}  guests began a meal, of {cameIn.Count} who came in");
}
