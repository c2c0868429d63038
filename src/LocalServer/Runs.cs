using System.Globalization;

namespace Hidamari.LocalServer;

/// <summary>
/// Festivals return some weeks later with their points, missions, offers and games, and everybody begins at zero. One run is told from the
/// next by its beginning, which the players' records carry: those of another run are known by it, and set aside.
/// </summary>
static class Runs
{
    /// <summary>In Unix seconds, of a date in the master data; 0 for what is always there.</summary>
    public static long BeginningOf(string? startAt) => JapanTime.Read(startAt) ?? 0;

    /// <summary>What stands behind the slash of a record's id: in Unix seconds, or the day's number for missions. None in the ids of another kind that old saves may hold.</summary>
    public static long? BeginningIn(string recordId) =>
        recordId.Split('/') is [_, var start] && long.TryParse(start, CultureInfo.InvariantCulture, out var number) ? number : null;
}
