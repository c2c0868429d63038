namespace Hidamari.Game.Core.Values;

public static class AppMath
{
    public const float DEFAULT_TOLERANCE = 1e-5f;

    /// <summary>Below this, two numbers that should be zero are.</summary>
    const float Smallest = 8 * float.Epsilon;

    /// <summary>The larger of the two decides how much they may differ.</summary>
    public static bool NearlyEqual(float a, float b, float tolerance = DEFAULT_TOLERANCE) =>
        MathF.Abs(b - a) < MathF.Max(MathF.Max(MathF.Abs(a), MathF.Abs(b)) * tolerance, Smallest);

    /// <summary>Goes round from 0 to the length, for negative values too.</summary>
    public static int Repeat(int value, int length) => length > 0 ? (value % length + length) % length
        : throw new ArgumentOutOfRangeException(nameof(length), length, "値が0より大きい必要があります。");

    public static int Repeat(int value, int min, int max) => min + Repeat(value - min, max - min);

    /// <summary>Carries a value from one span over to another; values outside stay outside.</summary>
    public static float Remap(float value, float fromStart, float fromEnd, float toStart, float toEnd) =>
        (value - fromStart) / (fromEnd - fromStart) * (toEnd - toStart) + toStart;
}
