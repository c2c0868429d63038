using System.Numerics;

namespace Hidamari.Client.Core.Values;

public static class AppMath
{
    public const float DEFAULT_TOLERANCE = 1e-5f;

    /// <summary>Below this, two numbers that should be zero are.</summary>
    const float Smallest = 8 * float.Epsilon;

    /// <summary>The larger of the two decides how much they may differ.</summary>
    public static bool NearlyEqual(float a, float b, float tolerance = DEFAULT_TOLERANCE) =>
        MathF.Abs(b - a) < MathF.Max(MathF.Max(MathF.Abs(a), MathF.Abs(b)) * tolerance, Smallest);

    /// <summary>The ceiling, but a whole number that only misses itself by rounding stays what it is.</summary>
    public static int CeilToIntEpsilonSafely(float value)
    {
        var whole = MathF.Round(value);
        return (int)(NearlyEqual(whole, value, 1e-6f) ? whole : MathF.Ceiling(value));
    }

    /// <summary>Exact where floating numbers round; goes round at the end of the range.</summary>
    public static long Pow(long value, int pow)
    {
        var result = 1L;
        for (; pow > 0; pow >>= 1, value *= value)
            if ((pow & 1) != 0) result *= value;
        return result;
    }

    public static long Pow10(int pow) => Pow(10, pow);

    /// <summary>Whole, and 0 for everything below 10.</summary>
    public static int Log10(long value)
    {
        var log = 0;
        for (; value >= 10; value /= 10) log++;
        return log;
    }

    /// <summary>Goes round from 0 to the length, for negative values too.</summary>
    public static int Repeat(int value, int length) => length > 0 ? (value % length + length) % length
        : throw new ArgumentOutOfRangeException(nameof(length), length, "値が0より大きい必要があります。");

    public static int Repeat(int value, int min, int max) => min + Repeat(value - min, max - min);

    /// <summary>Carries a value from one span over to another; values outside stay outside.</summary>
    public static float Remap(float value, float fromStart, float fromEnd, float toStart, float toEnd) =>
        (value - fromStart) / (fromEnd - fromStart) * (toEnd - toStart) + toStart;

    /// <summary>The direction is zero where there is none.</summary>
    public static (Vector2 Direction, float Magnitude) GetDirectionAndMagnitude(this Vector2 vector) =>
        vector.Length() is > 0 and var length ? (vector / length, length) : default;

    /// <inheritdoc cref="GetDirectionAndMagnitude(Vector2)"/>
    public static (Vector3 Direction, float Magnitude) GetDirectionAndMagnitude(this Vector3 vector) =>
        vector.Length() is > 0 and var length ? (vector / length, length) : default;
}
