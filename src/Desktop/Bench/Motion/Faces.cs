using Hidamari.Game.Restaurant.Service.Figures;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A figure looks elsewhere for a single frame, or turns while it walks and turns on before anybody has seen its face.</summary>
sealed class Faces : IMeasure
{
    const double Short = .15;

    readonly Dictionary<CharacterBody, (Direction Before, Direction Face, double Since)> seen = [];
    int flickers, turns;

    public void Look(IReadOnlyList<Moment> figures)
    {
        foreach (var figure in figures)
        {
            if (!seen.TryGetValue(figure.Figure, out var last)) seen[figure.Figure] = last = (figure.Face, figure.Face, double.NegativeInfinity);
            if (last.Face == figure.Face) continue;
            var shown = figure.Time - last.Since;
            if (shown < 1.5 / 60 && last.Before == figure.Face) flickers++;
            if (shown < Short && !figure.IsStill) turns++;
            seen[figure.Figure] = (last.Face, figure.Face, figure.Time);
        }
    }

    public override string ToString() => $"{flickers,6}  times a figure showed another face for a single frame, and {turns} times a walker for a moment";
}
