/*
 * Sums the time in which moving figures are at a place their crowd's floor calls not walkable,
 * leaving out those on a link.
 */
using System.Globalization;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Figures who walk where the floor is taken by furniture.</summary>
sealed class Obstacles : IMeasure
{
    double seconds, last;

    public void Look(IReadOnlyList<Moment> figures)
    {
        // Each figure adds its own frame: two in furniture for one second make two seconds.
        foreach (var figure in figures)
            if (!figure.IsStill && figure.Figure.Agent.Agent is { Link: null, Crowd: { } crowd } && !crowd.Floor.IsWalkable(figure.Place)) seconds += figure.Time - last;
        if (figures.Count > 0) last = figures[0].Time;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{seconds,6:0.0}  seconds somebody walked through furniture");
}
