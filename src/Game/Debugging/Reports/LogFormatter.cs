/*
 * Puts a report together as text: the additional log, one section for each ClassLog, the times,
 * and last the captured log lines in the order given. Create sizes its builder with
 * PredictLogLength, so a change to the layout belongs in both.
 */
using System.Globalization;
using System.Text;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>Writes the text file of one report.</summary>
/// <param name="applicationRunningTime">In seconds.</param>
public sealed class LogFormatter(EngineLog[] engineLogs, string? additionalLog, ClassLog[] classLogs, int applicationRunningTime, DateTimeOffset currentDateTime)
{
    /// <summary>
    /// Takes the parameter's place, so that neither method meets a null.
    /// </summary>
    readonly string additionalLog = additionalLog ?? "";

    public string Create()
    {
        var text = new StringBuilder(PredictLogLength());
        text.AppendLine("----- AdditionalLog -----").AppendLine(additionalLog).AppendLine();
        foreach (var group in classLogs)
        {
            text.AppendLine($"----- {group.Name} -----");
            foreach (var member in group.MemberLogs) text.AppendLine($"{member.Name}: {member.Value}");
            text.AppendLine();
        }
        text.AppendLine("----- OtherInfo -----");
        text.AppendLine(CultureInfo.InvariantCulture, $"Application running time: {applicationRunningTime}s");
        text.AppendLine($"Current time in device: {Format(currentDateTime)}").AppendLine();
        text.AppendLine("----- ApplicationLog -----");
        foreach (var log in engineLogs)
        {
            // The stack trace is added without a line break, so it must end with its own for the
            // date to start a new line.
            text.AppendLine(log.Condition).Append(log.StackTrace);
            text.AppendLine(CultureInfo.InvariantCulture, $"Date:{Format(log.DateTime)}, Frame:{log.Frame}").AppendLine();
        }
        return text.ToString();
    }

    /// <summary>
    /// The invariant culture keeps the slashes, colons and calendar the same on each machine.
    /// </summary>
    static string Format(DateTimeOffset time) => time.ToString("yyyy/MM/dd HH:mm:ss", CultureInfo.InvariantCulture);

    /// <summary>Near enough that the text is written without moving it about.</summary>
    public int PredictLogLength()
    {
        var line = Environment.NewLine.Length;
        // In a log's 43, "Date:", the 19 characters of the time and ", Frame:" take 32, which
        // leaves 11 for the frame, enough for any int.
        return additionalLog.Length + 200
            + classLogs.Sum(group => line + group.Name.Length + 12 + (group.MemberLogs.Length + 1) * line + group.MemberLogs.Sum(member => member.Name.Length + member.Value.Length + 2))
            + engineLogs.Sum(log => 3 * line + log.Condition.Length + log.StackTrace.Length + 43);
    }
}
