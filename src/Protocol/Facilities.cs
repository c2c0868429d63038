/*
 * Describes the JSON for raising a facility's level: the request gives a target, and the answer
 * lists what was gained.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>Level is the level to reach, which may be several above the present one.</summary>
public sealed record FacilitiesLevelRequest
{
    [JsonPropertyName("level")] public int Level { get; set; }
}

public sealed record FacilitiesResponse : ApiResponseBase
{
    [JsonPropertyName("reward")] public Reward? Reward { get; set; }
}

public sealed record Reward
{
    /// <summary>
    /// The attribute sets the wire name "items", so the spelling of the property matters only to C#
    /// callers.
    /// </summary>
    [JsonPropertyName("items")] public RewardItem[]? Itmes { get; set; }
    [JsonPropertyName("playable_character_ids")] public int[]? PlayableCharacterIds { get; set; }
    [JsonPropertyName("facility_ids")] public int[]? FacilityIds { get; set; }
    /// <summary>
    /// Uses RewardItem as Itmes does, so each entry has a count, unlike the bare ids above.
    /// </summary>
    [JsonPropertyName("decorations")] public RewardItem[]? Decorations { get; set; }
}

public sealed record RewardItem
{
    [JsonPropertyName("item_id")] public int ItemId { get; set; }
    [JsonPropertyName("count")] public int Count { get; set; }
}
