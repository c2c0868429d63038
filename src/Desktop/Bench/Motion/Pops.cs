using Hidamari.Game.Restaurant.Service.Figures;
using System.Globalization;
using System.Numerics;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>One head takes the place of another from one frame to the next.</summary>
sealed class Pops : PairMeasure
{
    /// <summary>Between two heads of which one hides the other's face.</summary>
    const float Near = 1.9f;

    /// <summary>More of a face than this must not appear within a frame.</summary>
    const float Soft = .5f;

    readonly Dictionary<(CharacterBody, CharacterBody), float> pairs = [];
    readonly List<string> pops = [];
    int swaps;

    protected override void Look(Moment one, Moment other)
    {
        var pair = (one.Figure, other.Figure);
        if (Vector2.Distance(HeadOf(one), HeadOf(other)) > Near)
        {
            pairs.Remove(pair);
            return;
        }
        var share = one.ShareBefore(other);
        if (pairs.TryGetValue(pair, out var before))
        {
            if (before > .5f != share > .5f) swaps++;
            if (Math.Abs(share - before) > Soft) pops.Add(string.Create(CultureInfo.InvariantCulture, $"\n        at {one.Time:0.00} s: {one}, {other}"));
        }
        pairs[pair] = share;
    }

    static Vector2 HeadOf(Moment figure) => figure.Figure.View.LayoutPosition.Position.AsVector2() + figure.Head;

    public override string ToString() => $"{pops.Count,6}  times a head replaced another within a frame (of {swaps} that passed each other){string.Concat(pops)}";
}
