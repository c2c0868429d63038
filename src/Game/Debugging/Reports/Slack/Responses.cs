namespace Hidamari.Game.Debugging.Reports.Slack;

public enum SlackRequestResult
{
    Success,
    ConnectionError,
    /// <summary>The server answered with an error of its own.</summary>
    ProtocolError,
    /// <summary>Something came back, but no answer of this service.</summary>
    DataProcessingError,
    /// <summary>The service understood and refused.</summary>
    SlackError,
}

/// <summary>How a call ended. A failure is a value too: a report must never disturb the game.</summary>
public abstract class ResponseBase
{
    public IReadOnlyDictionary<string, string> Headers { get; set; } = new Dictionary<string, string>();
    public SlackRequestResult Result { get; set; }

    /// <summary>The whole answer, of a success only.</summary>
    public string? Text { get; set; }

    /// <summary>Why it failed. It never tells where the service is.</summary>
    public string? Error { get; set; }
}

public sealed class GetUploadUrlExternalResponse : ResponseBase
{
    public string? UploadUrl { get; set; }
    public string? FileId { get; set; }
}

public sealed class UploadFileResponse : ResponseBase;

public sealed class CompleteUploadExternalResponse : ResponseBase
{
    public string? FileId { get; set; }
}

public sealed class FileInfoResponse : ResponseBase
{
    public string? FileId { get; set; }
    public string? FileName { get; set; }
    public long FileSize { get; set; }
    public string? Url { get; set; }

    /// <summary>Of the message that shares the file; empty until there is one.</summary>
    public string ParentTimestamp { get; set; } = "";
}

public sealed class PostMessageResponse : ResponseBase
{
    public string? ParentTimestamp { get; set; }
}

public sealed class HighLevelUploadFileResponse : ResponseBase
{
    public string? UploadUrl { get; set; }
    public string? FileId { get; set; }
    public string? ParentTimestamp { get; set; }
}
