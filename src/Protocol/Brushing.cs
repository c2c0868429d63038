/*
 * Carries the two steps of a brushing: the rights that are open to the player, then the report of
 * a finished one and its outcome. BrushingRightResponse tells which rights may be used, and
 * BrushingFinishRequest names the one that was used in ConsumeType, with TicketId left out of the
 * JSON when null. BrushingFinishResponse answers with the friendship values.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record BrushingRightResponse : ApiResponseBase
{
    [JsonPropertyName("is_available_daily")] public bool IsAvailableDaily { get; set; }
    [JsonPropertyName("is_available_ad")] public bool IsAvailableAd { get; set; }
    /// <summary>
    /// The matching ConsumeType is "subscription", not "subscribe".
    /// </summary>
    [JsonPropertyName("is_available_subscribe")] public bool IsAvailableSubscribe { get; set; }
    /// <summary>
    /// Item ids, not a flag as for the other rights; null when the JSON has no such field.
    /// </summary>
    [JsonPropertyName("brushing_ticket_item_ids")] public int[]? BrushingTicketItemIds { get; set; }
    [JsonPropertyName("max_ad_count")] public int MaxAdCount { get; set; }
}

/// <summary>ConsumeType is the right that was used: "daily", "ticket", "ad" or "subscription".</summary>
public sealed record BrushingFinishRequest(
    [property: JsonPropertyName("consume_type")] string ConsumeType,
    [property: JsonPropertyName("acquired_friendship_point")] int AcquiredFriendshipPoint,
    [property: JsonPropertyName("playable_character_id")] int CharacterId,
    [property: JsonPropertyName("ticket_id"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)] int? TicketId,
    [property: JsonPropertyName("select_brush_id")] int SelectBrushId,
    [property: JsonPropertyName("select_posture_type")] int SelectPostureType);

/// <summary>
/// The values come in pairs, before and after, so a change can be worked out from this response
/// alone; a number missing from the JSON reads as 0.
/// </summary>
public sealed record BrushingFinishResponse : ApiResponseBase
{
    [JsonPropertyName("before_friendship_lv")] public int BeforeFriendshipLv { get; set; }
    [JsonPropertyName("after_friendship_lv")] public int AfterFriendshipLv { get; set; }
    [JsonPropertyName("before_friendship_point")] public int BeforeFriendshipPoint { get; set; }
    [JsonPropertyName("after_friendship_point")] public int AfterFriendshipPoint { get; set; }
    [JsonPropertyName("before_reward_item_id")] public int BeforeRewardItemId { get; set; }
    [JsonPropertyName("before_reward_count")] public int BeforeRewardCount { get; set; }
    [JsonPropertyName("after_reward_item_id")] public int AfterRewardItemId { get; set; }
    [JsonPropertyName("after_reward_count")] public int AfterRewardCount { get; set; }
    [JsonPropertyName("before_required_point")] public int BeforeRequiredPoint { get; set; }
    [JsonPropertyName("after_required_point")] public int AfterRequiredPoint { get; set; }
}
