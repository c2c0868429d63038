/*
 * Gives the tutorial's messages their JSON shape.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record TutorialResponse : ApiResponseBase
{
    [JsonPropertyName("leave_max_at")] public long LeaveMaxAt { get; set; }
}

/// <summary>
/// With two public constructors, System.Text.Json needs this mark to know which one to read with.
/// </summary>
[method: JsonConstructor]
public sealed record TutorialStepUpdateRequest(
    [property: JsonPropertyName("step")] int Step,
    [property: JsonPropertyName("is_played_video")] bool IsPlayedVideo)
{
    public TutorialStepUpdateRequest(int step) : this(step, false) { }
}
