namespace Hidamari.Game.Debugging.Reports;

static class Constants
{
    public const int MaxLogCount = 1000, DefaultLogCount = 300;
}

/// <summary>Where reports go and what they hold. No record, for its text would show the token.</summary>
/// <param name="address">Of the chat service, up to the host.</param>
public sealed class SlackReportSettings(string address, string authToken, string channelId)
{
    public string Address { get; } = address;
    public string AuthToken { get; } = authToken;
    public string ChannelId { get; } = channelId;

    /// <summary>Without a channel nobody would ever see the files.</summary>
    public bool IsComplete => Address != "" && AuthToken != "" && ChannelId != "";

    /// <summary>How many lines of the log are kept and sent.</summary>
    public int LogCount { get; set; } = Constants.DefaultLogCount;
    public int MaxLogCount { get; set; } = Constants.MaxLogCount;

    public IAdditionalLogProvider? AdditionalLogProvider { get; set; }
    public IUploadModifier? UploadModifier { get; set; }

    /// <summary>Only on the machine of whoever works on the game: what came with the program could be read by every player.</summary>
    public static SlackReportSettings FromEnvironment() => new(Read("HIDAMARI_REPORT_ADDRESS"), Read("HIDAMARI_REPORT_TOKEN"), Read("HIDAMARI_REPORT_CHANNEL"));

    static string Read(string name) => Environment.GetEnvironmentVariable(name)?.Trim() ?? "";
}
