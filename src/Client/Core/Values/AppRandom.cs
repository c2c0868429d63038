namespace Hidamari.Client.Core.Values;

/// <summary>Tosses a coin.</summary>
public static class AppRandom
{
    public static bool NextBool() => Random.Shared.Next(2) == 0;

    /// <summary>1 or -1.</summary>
    public static int Sign() => NextBool() ? 1 : -1;
}
