namespace Hidamari.Engine.Graphics.Particles;

/// <summary>Colours along a way from 0 to 1.</summary>
public sealed class Gradient(params (float Time, Color Color)[] keys)
{
    /// <summary>Each colour fills the room from the key before it up to its own, without mixing.</summary>
    public bool IsStepped { get; init; }

    public static implicit operator Gradient(Color color) => new((0, color));

    public Color At(float time)
    {
        var next = 0;
        while (next < keys.Length - 1 && keys[next].Time < time) next++;
        if (next == 0 || IsStepped || time >= keys[next].Time) return keys[next].Color;
        var (from, to) = (keys[next - 1], keys[next]);
        return Color.Lerp(from.Color, to.Color, (time - from.Time) / (to.Time - from.Time));
    }
}
