using Hidamari.Game.Restaurant.Service.Figures;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A figure looks elsewhere for a single frame.</summary>
sealed class Faces : IMeasure
{
    readonly Dictionary<CharacterBody, (Direction Before, Direction Last)> seen = [];
    int flickers;

    public void Look(IReadOnlyList<Moment> figures)
    {
        foreach (var figure in figures)
        {
            var (before, last) = seen.GetValueOrDefault(figure.Figure, (figure.Face, figure.Face));
            if (before == figure.Face && last != figure.Face) flickers++;
            seen[figure.Figure] = (last, figure.Face);
        }
    }

    public override string ToString() => $"{flickers,6}  times a figure showed another face for a single frame";
}
