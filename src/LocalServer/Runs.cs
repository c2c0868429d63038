namespace Hidamari.LocalServer;

/// <summary>
/// Festivals return some weeks later with their points, missions, offers and games, and everybody begins at zero. One run is told from the
/// next by its beginning, which the players' records carry: those of another run are known by it, and set aside.
/// </summary>
static class Runs
{
    /// <summary>In Unix seconds, of a date in the master data; 0 for what is always there.</summary>
    public static long BeginningOf(string? startAt) => JapanTime.Read(startAt) ?? 0;
}
