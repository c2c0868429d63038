/*
 * Counts a halt when a figure moved, stood for one frame and moves again, for which it remembers
 * the last two frames of each figure.
 */
using Hidamari.Game.Restaurant.Service.Figures;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A walker stands for a single frame.</summary>
sealed class Halts : IMeasure
{
    readonly Dictionary<CharacterBody, (bool Before, bool Last)> moved = [];
    int halts;

    public void Look(IReadOnlyList<Moment> figures)
    {
        foreach (var figure in figures)
        {
            var (before, last) = moved.GetValueOrDefault(figure.Figure);
            // An unknown figure starts as (false, false), so it needs two remembered frames before
            // it can count.
            if (before && !last && !figure.IsStill) halts++;
            moved[figure.Figure] = (last, !figure.IsStill);
        }
    }

    public override string ToString() => $"{halts,6}  times a walker halted for a single frame";
}
