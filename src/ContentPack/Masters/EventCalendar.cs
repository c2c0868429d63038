using System.Globalization;

namespace Hidamari.ContentPack.Masters;

/// <summary>One event is always open: each takes its turn of fourteen days, from Monday noon, and can be looked at for three days more.</summary>
public sealed class EventCalendar(DateOnly today)
{
    public const int Days = 14;
    public const int DaysShown = 17;

    /// <summary>For dates that must be there although nothing begins or ends. A computer whose battery is empty begins in 1970, and the diner is open on that day too.</summary>
    public const string Always = "1970/01/01 00:00:00", Forever = "2099/12/31 23:59:59";

    /// <summary>What comes back every few weeks is counted from here.</summary>
    public static readonly DateOnly FirstMonday = new(2025, 1, 6);

    static readonly int[] order = [1, 2, 3, 4];

    /// <summary>Of content that is built now.</summary>
    public static EventCalendar Now => new(DateOnly.FromDateTime(DateTime.Now));

    readonly int turn = (int)Math.Floor((today.DayNumber - FirstMonday.DayNumber) / (double)Days);

    /// <summary>At its noon the event of these weeks opens.</summary>
    public DateOnly Opening => FirstMonday.AddDays(turn * Days);

    /// <summary>Noon of a day of the event's run: of the run nearest to today, from two turns back to one ahead.</summary>
    public string Noon(int eventId, int day) => Date(FirstMonday.AddDays(Run(eventId) * Days + day)) + " 12:00:00";

    public static string Morning(DateOnly day) => Date(day) + " 06:00:00";

    /// <summary>Counts all runs of all events.</summary>
    public int Run(int eventId)
    {
        var run = turn - 2;
        while (order[(run % order.Length + order.Length) % order.Length] != eventId) run++;
        return run;
    }

    static string Date(DateOnly day) => day.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);
}
