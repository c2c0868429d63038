/*
 * Checks the date columns of the tables that AllRows lists, first each text by itself, then pairs
 * of dates within one row. Both passes read dates through Parse, so a single format decides what
 * counts as a date.
 */
using System.Globalization;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Dates are texts: most may be empty for no limit, some must be there, and none may carry a time zone, which would shift it on some machines.</summary>
static class DateCheck
{
    /// <summary>
    /// A pair applies to a table only if it has both columns. Equal dates pass, as only a later
    /// start is reported.
    /// </summary>
    static readonly (string Start, string End)[] periods = [("StartAt", "EndAt"), ("CalcStartAt", "CalcEndAt"), ("ViewStartAt", "ViewEndAt"),
        ("EndAt", "PointExpireAt"), ("EndAt", "CalcEndAt")];

    static readonly HashSet<string> needed =
    [
        "EventMaster.StartAt", "EventMaster.EndAt", "EventMaster.CalcEndAt", "GachaGroupMaster.StartAt", "MenuMaster.StartAt", "MenuMaster.EndAt",
        "TutorialMovieMaster.StartAt", "TutorialMovieMaster.EndAt", "TermsMaster.StartAt",
    ];

    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        foreach (var (table, rows) in AllRows.Tables(db))
        {
            foreach (var date in table.Properties.Where(property => property.Name.EndsWith("At", StringComparison.Ordinal)))
                foreach (var row in rows)
                    if (!IsSound(date.Text(row), needed.Contains($"{table.TableName}.{date.Name}")))
                        problems.Add(row, $"{date.Name} \"{date.Text(row)}\" is no date like 2025/04/01 15:00:00");

            // Comparing with null gives false, so an empty or unreadable date raises nothing here;
            // the loop above has judged it already.
            foreach (var (start, end) in periods)
                if (table.Find(start) is { } first && table.Find(end) is { } last)
                    foreach (var row in rows)
                        if (Parse(first.Text(row)) > Parse(last.Text(row))) problems.Add(row, $"{end} lies before {start}");
        }
    }

    static bool IsSound(string? text, bool isNeeded) => text is "" ? !isNeeded : Parse(text) is not null;

    /// <summary>
    /// The whole text must fit the pattern: "2025/4/1 15:00:00" or a trailing "Z" gives null.
    /// </summary>
    static DateTime? Parse(string? text) =>
        DateTime.TryParseExact(text, "yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;
}
