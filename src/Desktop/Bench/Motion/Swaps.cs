using Hidamari.Game.Restaurant.Service.Figures;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Two figures who cover each other change places before and behind, and change back before anybody could have passed.</summary>
sealed class Swaps : IMeasure
{
    const float Width = 4, Height = 6;
    const double Short = .3;

    readonly Dictionary<(CharacterBody, CharacterBody), (bool IsFront, double Since)> pairs = [];
    int swaps, flickers;

    public void Look(IReadOnlyList<Moment> figures)
    {
        for (var i = 0; i < figures.Count; i++)
            for (var j = i + 1; j < figures.Count; j++) Look(figures[i], figures[j]);
    }

    void Look(Moment one, Moment other)
    {
        var pair = (one.Figure, other.Figure);
        var apart = one.Place - other.Place;
        if (Math.Abs(apart.X) > Width || Math.Abs(apart.Y) > Height)
        {
            pairs.Remove(pair);
            return;
        }
        var isFront = one.Order > other.Order;
        if (!pairs.TryGetValue(pair, out var before)) before = (isFront, double.NegativeInfinity);
        else if (before.IsFront != isFront)
        {
            swaps++;
            if (one.Time - before.Since < Short) flickers++;
            before = (isFront, one.Time);
        }
        pairs[pair] = before;
    }

    public override string ToString() => $"{flickers,6}  times two figures swapped before and behind and back at once (of {swaps} swaps)";
}
