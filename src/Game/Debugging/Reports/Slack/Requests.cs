using System.Text;

namespace Hidamari.Game.Debugging.Reports.Slack;

/// <summary>Asks for an address to which a file of that length may be sent.</summary>
public sealed class GetUploadUrlExternalRequest(long fileSize, string filename)
{
    public long FileSize => fileSize;
    public string Filename { get; } = Throw.IfStringIsNullOrEmpty(filename, nameof(filename));
    public string? SnippetType { get; init; }
    public string? AlternativeText { get; init; }
}

public sealed class UploadFileRequest(string url, byte[] bytes)
{
    public string Url { get; } = Throw.IfStringIsNullOrEmpty(url, nameof(url));
    public byte[] Bytes { get; } = Throw.IfBytesIsNullOrEmpty(bytes, nameof(bytes));
}

public sealed class UploadFile(string fileId, string filename)
{
    public string FileId { get; } = Throw.IfStringIsNullOrEmpty(fileId, nameof(fileId));
    public string Filename { get; } = Throw.IfStringIsNullOrEmpty(filename, nameof(filename));
}

/// <summary>Shares files that have arrived.</summary>
public sealed class CompleteUploadExternalRequest(UploadFile[] files)
{
    public UploadFile[] Files { get; } = Throw.IfArgumentIsNull(files, nameof(files));
    public string? Message { get; init; }
    public string? ChannelId { get; init; }

    /// <summary>Of the message in whose thread they appear; none makes a message of its own.</summary>
    public string? ParentTimestamp { get; init; }
}

public sealed class FileInfoRequest(string fileId)
{
    public string FileId { get; } = Throw.IfStringIsNullOrEmpty(fileId, nameof(fileId));
    public string? Cursor { get; init; }
    public int? Count { get; init; }
    public int? Limit { get; init; }
    public int? Page { get; init; }
}

public sealed class PostMessageRequest(string channel, string text)
{
    public string Channel { get; } = Throw.IfStringIsNullOrEmpty(channel, nameof(channel));
    public string Text { get; } = Throw.IfStringIsNullOrEmpty(text, nameof(text));
    public string? IconName { get; init; }
    public string? ParentMessageTimestamp { get; init; }
}

/// <summary>A file with the message under which it is shared.</summary>
public sealed class HighLevelUploadFileRequest(byte[] bytes, string fileName)
{
    /// <summary>A text that can be read in the chat itself.</summary>
    public HighLevelUploadFileRequest(string content, string fileName, string snippetType) : this(Encoding.UTF8.GetBytes(Throw.IfStringIsNullOrEmpty(content, nameof(content))), fileName) =>
        SnippetType = Throw.IfStringIsNullOrEmpty(snippetType, nameof(snippetType));

    public byte[] Bytes { get; } = Throw.IfArgumentIsNull(bytes, nameof(bytes));
    public string FileName { get; } = Throw.IfStringIsNullOrEmpty(fileName, nameof(fileName));
    public string? SnippetType { get; }
    public string? AltText { get; init; }
    public string? Message { get; init; }
    public string? ChannelId { get; init; }
    public string? ParentTimestamp { get; init; }
}
