using Hidamari.Game.Restaurant.Service.Figures;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>A figure is at full speed, or at rest, from one frame to the next.</summary>
sealed class Jerks : IMeasure
{
    const float Full = .9f;

    readonly Dictionary<CharacterBody, Moment> seen = [];
    int starts, stops;

    public void Look(IReadOnlyList<Moment> figures)
    {
        foreach (var figure in figures)
        {
            if (seen.TryGetValue(figure.Figure, out var before))
            {
                if (before.IsStill && IsFast(figure)) starts++;
                if (IsFast(before) && figure.IsStill) stops++;
            }
            seen[figure.Figure] = figure;
        }
    }

    // Who steps through a door is moved by its opening, and has no speed.
    static bool IsFast(Moment figure) => figure.Figure.Agent.Agent.Speed is > 0 and var usual && figure.Speed.Length() > Full * usual && !figure.IsStill;

    public override string ToString() => $"{starts,6}  times a figure was at full speed within a frame, and {stops} times at rest";
}
