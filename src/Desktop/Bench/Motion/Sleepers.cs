using System.Globalization;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Cats who walk through a sleeping one, or stand in it.</summary>
sealed class Sleepers : IMeasure
{
    /// <summary>Half of the floor that a sleeper covers on the picture.</summary>
    const float Width = 2, Height = 1;

    double seconds, last;

    public void Look(IReadOnlyList<Moment> figures)
    {
        foreach (var sleeper in figures.Where(figure => figure.IsAsleep))
            foreach (var other in figures.Where(figure => figure.Figure != sleeper.Figure))
            {
                var apart = (other.Place - sleeper.Place) / new System.Numerics.Vector2(Width, Height);
                if (apart.Length() < 1) seconds += other.Time - last;
            }
        if (figures.Count > 0) last = figures[0].Time;
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{seconds,6:0.0}  seconds somebody was inside a sleeping cat");
}
