namespace Hidamari.LocalServer.Restaurant;

/// <summary>A restaurant is open for ten minutes and closed for ten, over and over since its first opening. Client and server count alike.</summary>
sealed class OpeningHours(long firstOpening)
{
    public const int Open = 600;
    const int Cycle = 2 * Open;

    /// <summary>The day that runs, or whose night it is. Negative before the first opening.</summary>
    public int DayAt(long time) => (int)Math.Floor((time - firstOpening) / (double)Cycle);

    public int LastClosedDay(long time) => DayAt(time - Open);

    public long OpensAt(int day) => firstOpening + (long)Cycle * day;

    public long ClosesAt(int day) => OpensAt(day) + Open;
}
