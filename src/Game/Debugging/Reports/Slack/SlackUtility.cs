using System.Text.RegularExpressions;

namespace Hidamari.Game.Debugging.Reports.Slack;

public static partial class SlackUtility
{
    /// <summary>Each way of sharing a file tells its message's time at another place of the answer.</summary>
    [GeneratedRegex("""
        "ts":"(?<ts_string>.*?)"
        """)]
    static partial Regex TimestampRegex { get; }

    /// <summary>The first one of the answer, or nothing.</summary>
    public static string GetTimestampFromResponse(string text) => TimestampRegex.Match(text).Groups["ts_string"].Value;
}
