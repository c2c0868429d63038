using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>How one value changes in the course of a film.</summary>
sealed class Line(float start)
{
    readonly List<StageKey> keys = [new(0, start)];

    public void Set(float value)
    {
        keys.Clear();
        keys.Add(new(0, value));
    }

    /// <summary>Stays as it is until the moment, then goes to the value.</summary>
    public void Go(float at, float value, float over, Pace pace)
    {
        if (over <= 0)
        {
            keys.Add(new(at, value, Pace.Jump));
            return;
        }
        if (keys[^1].At < at) keys.Add(new(at, keys[^1].Value, Pace.Jump));
        keys.Add(new(at + over, value, pace));
    }

    public StageKey[] ToKeys() => [.. keys];
}
