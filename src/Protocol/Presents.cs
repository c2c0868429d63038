/*
 * Describes the JSON of the present box: the waiting presents, the history of received ones, and
 * the request and answer for receiving. The client takes PresentId values from the list, sends
 * them in PresentRequest, and can match them against those in the answer.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record PresentResponse : ApiResponseBase
{
    [JsonPropertyName("list")] public PresentData[]? List { get; set; }
}

/// <summary>Value is a decimal number and LimitDatetime a date, both as text; no date means no deadline.</summary>
public sealed record PresentData
{
    /// <summary>
    /// Ids are text, so they are compared as strings. A missing member leaves "", but an explicit
    /// null in the JSON replaces it.
    /// </summary>
    [JsonPropertyName("present_id")] public string PresentId { get; set; } = "";
    [JsonPropertyName("item_id")] public int ItemId { get; set; }
    [JsonPropertyName("name")] public string? Name { get; set; }
    [JsonPropertyName("value")] public string? Value { get; set; }
    [JsonPropertyName("present_text_id")] public int PresentTextId { get; set; }
    [JsonPropertyName("limit_datetime")] public string? LimitDatetime { get; set; }
}

public sealed record PresentHistoriesResponse : ApiResponseBase
{
    [JsonPropertyName("list")] public PresentHistoryData[]? List { get; set; }
}

/// <summary>
/// Carries no present id, so an entry cannot be traced back to one in the list.
/// </summary>
public sealed record PresentHistoryData
{
    [JsonPropertyName("item_id")] public int ItemId { get; set; }
    [JsonPropertyName("name")] public string? Name { get; set; }
    [JsonPropertyName("value")] public string? Value { get; set; }
    [JsonPropertyName("present_text_id")] public int PresentTextId { get; set; }
    [JsonPropertyName("received_at")] public string? ReceivedAt { get; set; }
}

/// <summary>
/// The "property:" target puts the wire name on the generated property, where the serializer looks
/// for it, and not on the constructor parameter.
/// </summary>
public sealed record PresentRequest(
    [property: JsonPropertyName("present_ids")] string[] PresentIds);

public sealed record ReceivedPresentResponse : ApiResponseBase
{
    [JsonPropertyName("received_presents")] public ReceivedPresentData[]? ReceivedPresents { get; set; }
    /// <summary>
    /// Same wire name and element type as in the answer to a gacha draw.
    /// </summary>
    [JsonPropertyName("decoration_break_list")] public DecorationBreakInfo[]? DropDecorations { get; set; }
}

public sealed record ReceivedPresentData
{
    [JsonPropertyName("present_id")] public string PresentId { get; set; } = "";
}
