using Hidamari.Game.Restaurant.Service.Figures;
using System.Globalization;
using System.Numerics;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Two figures who cover each other change places before and behind, and change back before anybody could have passed.</summary>
sealed class Swaps : PairMeasure
{
    const float Width = 5, Height = 6;
    const double Short = .3;

    readonly Dictionary<(CharacterBody, CharacterBody), (bool IsFront, double Since)> pairs = [];
    readonly List<string> flickers = [];
    int swaps;

    protected override void Look(Moment one, Moment other)
    {
        var pair = (one.Figure, other.Figure);
        var apart = PlaceOf(one) - PlaceOf(other);
        if (Math.Abs(apart.X) > Width || Math.Abs(apart.Y) > Height)
        {
            pairs.Remove(pair);
            return;
        }
        var isFront = one.ShareBefore(other) > .5f;
        if (!pairs.TryGetValue(pair, out var before)) before = (isFront, double.NegativeInfinity);
        else if (before.IsFront != isFront)
        {
            swaps++;
            if (one.Time - before.Since < Short) flickers.Add(string.Create(CultureInfo.InvariantCulture, $"\n        at {one.Time:0.0} s: {one}, {other}"));
            before = (isFront, one.Time);
        }
        pairs[pair] = before;
    }

    /// <summary>Who sits is shown beside the place from which it sat down.</summary>
    static Vector2 PlaceOf(Moment figure) => figure.Place + figure.Figure.View.LayoutPositionOffset.AsVector2();

    public override string ToString() => $"{flickers.Count,6}  times two figures swapped before and behind and back at once (of {swaps} swaps){string.Concat(flickers)}";
}
