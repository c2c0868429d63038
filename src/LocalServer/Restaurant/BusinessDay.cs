using System.Globalization;

namespace Hidamari.LocalServer.Restaurant;

/// <summary>A day on which the player came to the restaurant: its guests, as they were shown, and what the player did.</summary>
sealed record BusinessDay(int Number, int StoreLevel, GeneratedMainGameData Plan) : IUserRecord
{
    public string Id => IdOf(Number);

    /// <summary>The good signs that were tapped, by the time at which they appeared.</summary>
    public long[] Tapped { get; init; } = [];

    /// <summary>The player came only after it had closed, so it counts as a day of absence.</summary>
    public bool IsMissed { get; init; }

    public static string IdOf(int number) => number.ToString(CultureInfo.InvariantCulture);
}
