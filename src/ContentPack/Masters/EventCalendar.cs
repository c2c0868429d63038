using System.Globalization;

namespace Hidamari.ContentPack.Masters;

/// <summary>One event is always open: each takes its turn of fourteen days, from Monday noon.</summary>
public sealed class EventCalendar(DateOnly today)
{
    private const int TurnDays = 14;
    private static readonly DateOnly firstMonday = new(2025, 1, 6);
    private static readonly int[] order = [1, 2, 3, 4];

    private readonly int turn = (int)Math.Floor((today.DayNumber - firstMonday.DayNumber) / (double)TurnDays);

    /// <summary>Noon of a day of the event's run: of the run nearest to today, from two turns back to one ahead.</summary>
    public string Noon(int eventId, int day)
    {
        for (var run = turn - 2; ; run++)
            if (order[(run % order.Length + order.Length) % order.Length] == eventId)
                return firstMonday.AddDays(run * TurnDays + day).ToString("yyyy/MM/dd", CultureInfo.InvariantCulture) + " 12:00:00";
    }
}
