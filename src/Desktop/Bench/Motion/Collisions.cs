/*
 * Adds up the seconds in which two moving figures are less than Body apart. Look tests each pair
 * of a frame once and hands the close ones to Meet, which books the frame's length on that pair.
 * ToString prints the sum, then where each pair above Noticed first met.
 */
using Hidamari.Game.Restaurant.Service.Figures;
using System.Globalization;
using System.Numerics;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Two who walk through each other.</summary>
sealed class Collisions : IMeasure
{
    const float Body = 1;

    /// <summary>Seconds from which on a meeting is told.</summary>
    const double Noticed = .3;

    readonly Dictionary<(CharacterBody, CharacterBody), (double Seconds, string Where)> meetings = [];
    double last;

    public void Look(IReadOnlyList<Moment> figures)
    {
        for (var i = 0; i < figures.Count; i++)
            for (var j = i + 1; j < figures.Count; j++)
                if (!figures[i].IsStill && !figures[j].IsStill && Vector2.Distance(figures[i].Place, figures[j].Place) < Body) Meet(figures[i], figures[j]);
        // Set after the pairs, because Meet still needs the earlier time: a frame at 2.05 s after
        // one at 2.00 s books .05.
        if (figures.Count > 0) last = figures[0].Time;
    }

    void Meet(Moment one, Moment other)
    {
        var pair = (one.Figure, other.Figure);
        // A new pair starts from zero seconds; its place is written once, and later meetings only
        // add time.
        if (!meetings.TryGetValue(pair, out var meeting)) meeting.Where = string.Create(CultureInfo.InvariantCulture, $"at {one.Time:0.0} s: {one}, {other}");
        meetings[pair] = meeting with { Seconds = meeting.Seconds + one.Time - last };
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{meetings.Values.Sum(meeting => meeting.Seconds),6:0.0}  seconds two walked through each other")
        + string.Concat(meetings.Values.Where(meeting => meeting.Seconds > Noticed).Select(meeting => $"\n        {meeting.Where}"));
}
