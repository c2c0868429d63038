namespace Hidamari.Engine.Animation;

/// <summary>A smooth line through keys of time and value, flat at its turning points, so that it never overshoots.</summary>
public sealed class Curve
{
    readonly float[] times, values, slopes;
    bool isStepped;

    public Curve(params ReadOnlySpan<(float Time, float Value)> keys)
    {
        if (keys.Length == 0) throw new ArgumentException("A curve needs a key.", nameof(keys));
        times = new float[keys.Length];
        values = new float[keys.Length];
        for (var i = 0; i < keys.Length; i++) (times[i], values[i]) = keys[i];
        slopes = new float[keys.Length];
        for (var i = 0; i < keys.Length; i++) slopes[i] = SlopeAt(i);
    }

    /// <summary>Keeps the value of each key until the next one, for what is either on or off.</summary>
    public static Curve Steps(params ReadOnlySpan<(float Time, float Value)> keys) => new(keys) { isStepped = true };

    float SlopeAt(int i)
    {
        if (times.Length == 1) return 0;
        if (i == 0) return Between(0);
        if (i == times.Length - 1) return Between(i - 1);
        float before = Between(i - 1), after = Between(i);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    float Between(int i) => (values[i + 1] - values[i]) / Math.Max(1e-6f, times[i + 1] - times[i]);

    public float At(float time)
    {
        if (time <= times[0]) return values[0];
        if (time >= times[^1]) return values[^1];
        var i = 0;
        while (times[i + 1] <= time) i++;
        if (isStepped) return values[i];
        float width = times[i + 1] - times[i], s = (time - times[i]) / width, s2 = s * s, s3 = s2 * s;
        return (2 * s3 - 3 * s2 + 1) * values[i] + (s3 - 2 * s2 + s) * width * slopes[i]
            + (3 * s2 - 2 * s3) * values[i + 1] + (s3 - s2) * width * slopes[i + 1];
    }
}
