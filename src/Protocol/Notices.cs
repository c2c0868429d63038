/*
 * Describes the JSON of the notice list, whose entries carry their content as nested JSON text.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record NoticeResponse : ApiResponseBase
{
    [JsonPropertyName("notices")] public List<NoticeData>? Notices { get; set; }
}

/// <summary>Text is itself a JSON text of the notice's blocks.</summary>
public sealed record NoticeData
{
    [JsonPropertyName("id")] public int Id { get; set; }
    [JsonPropertyName("title")] public string? Title { get; set; }
    [JsonPropertyName("banner")] public string? Banner { get; set; }
    [JsonPropertyName("genre")] public int Genre { get; set; }
    /// <summary>
    /// Has to be parsed a second time after the answer itself is read.
    /// </summary>
    [JsonPropertyName("text")] public string? Text { get; set; }
    /// <summary>
    /// Unsigned, so a negative number in the JSON makes reading fail.
    /// </summary>
    [JsonPropertyName("started_at")] public uint StartedAt { get; set; }
    [JsonPropertyName("ended_at")] public uint EndedAt { get; set; }
    /// <summary>
    /// An absent flag reads as false, for this and the two other platforms.
    /// </summary>
    [JsonPropertyName("android_private_flag")] public bool AndroidPrivateFlag { get; set; }
    [JsonPropertyName("ios_private_flag")] public bool IosPrivateFlag { get; set; }
    [JsonPropertyName("steam_private_flag")] public bool SteamPrivateFlag { get; set; }
}
