using Hidamari.Game.Restaurant.Service.Figures;
using System.Numerics;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A head is elsewhere from one frame to the next, as when a cat lies that stood.</summary>
sealed class Heads : IMeasure
{
    const float Far = 1.2f;

    readonly Dictionary<CharacterBody, Moment> seen = [];
    int jumps;

    public void Look(IReadOnlyList<Moment> figures)
    {
        foreach (var figure in figures)
        {
            if (seen.TryGetValue(figure.Figure, out var before) && before.Face == figure.Face && Vector2.Distance(before.Head, figure.Head) > Far) jumps++;
            seen[figure.Figure] = figure;
        }
    }

    public override string ToString() => $"{jumps,6}  times a head jumped";
}
