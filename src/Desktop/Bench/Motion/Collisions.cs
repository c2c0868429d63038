using System.Globalization;
using System.Numerics;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Two who walk through each other.</summary>
sealed class Collisions : IMeasure
{
    const float Body = 1;

    double seconds, last;

    public void Look(IReadOnlyList<Moment> figures)
    {
        for (var i = 0; i < figures.Count; i++)
            for (var j = i + 1; j < figures.Count; j++)
                if (!figures[i].IsStill && !figures[j].IsStill && Vector2.Distance(figures[i].Place, figures[j].Place) < Body) seconds += figures[i].Time - last;
        if (figures.Count > 0) last = figures[0].Time;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{seconds,6:0.0}  seconds two walked through each other");
}
