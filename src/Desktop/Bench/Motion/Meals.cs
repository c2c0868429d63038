using Hidamari.Game.Restaurant.Service.Figures;
using System.Globalization;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Guests of one table who lift their noodles in the same frame.</summary>
sealed class Meals : IMeasure
{
    const float Frame = 1 / 30f;

    readonly HashSet<MainCharacter> eating = [];
    int together, inStep;

    public void Look(IReadOnlyList<Moment> figures)
    {
        Moment[] eaters = [.. figures.Where(figure => figure.Figure.State == MainCharacterState.Eating && figure.Movement?.Name.StartsWith("eat") == true)];
        foreach (var eater in eaters) eating.Add(eater.Figure);
        foreach (var table in eaters.GroupBy(figure => figure.Figure.AssignedTable).Where(table => table.Count() > 1))
        {
            together++;
            if (table.Select(figure => figure.Movement!.Time).Order().Pairwise().Any(pair => pair.Later - pair.Earlier < Frame)) inStep++;
        }
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{(together == 0 ? 0 : 100.0 * inStep / together),5:0} %  of the time neighbours ate in exact step\n{eating.Count,6}  guests began a meal");
}

static class Pairs
{
    public static IEnumerable<(T Earlier, T Later)> Pairwise<T>(this IEnumerable<T> all) => all.Zip(all.Skip(1));
}
