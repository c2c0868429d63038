/*
 * Describes the JSON of the event calls: the event's main state, its rankings, its missions and
 * its mission pass. The answers derive from ApiResponseBase and so carry the shared envelope too,
 * while the plain records are elements nested in them. MissionInfo and RewardItem are shared with
 * other calls, so a change to either reaches beyond events.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>Where the ranking of an event stands.</summary>
public enum RankingState
{
    /// <summary>
    /// Numbering starts at 1, so an answer without "event_status" leaves 0, which matches no
    /// member. The serializer reads the state as a number and accepts undefined ones too, so a
    /// switch over it needs a default branch.
    /// </summary>
    Unreleased = 1,
    InProgress = 2,
    Aggregating = 3,
    RewardsDistributed = 4,
    CompletelyEnd = 5,
}

/// <summary>Rank is 0 for a player without one.</summary>
public sealed record EventMainResponse : ApiResponseBase
{
    [JsonPropertyName("rank")] public int Rank { get; set; }
    [JsonPropertyName("event_status")] public RankingState RankingState { get; set; }
    /// <summary>
    /// An array, although its wire name is singular.
    /// </summary>
    [JsonPropertyName("mini_game_info")] public MiniGameInfo[]? MiniGameInfos { get; set; }
}

public sealed record MiniGameInfo
{
    [JsonPropertyName("high_score")] public int HighScore { get; set; }
    [JsonPropertyName("mini_game_id")] public int MiniGameId { get; set; }
}

public sealed record EventRankingTopResponse : ApiResponseBase
{
    [JsonPropertyName("point")] public int Point { get; set; }
    [JsonPropertyName("rank")] public int Rank { get; set; }
    [JsonPropertyName("event_status")] public RankingState RankingState { get; set; }
    [JsonPropertyName("today_good")] public int TodayGoodCount { get; set; }
    /// <summary>
    /// The same wire name occurs at two levels: here it is the total, and inside "deco_effects" it
    /// belongs to a single decoration.
    /// </summary>
    [JsonPropertyName("effect_value")] public int EventDecorationTotalValue { get; set; }
    [JsonPropertyName("deco_effects")] public UserEventDecoration[]? UserEventDecorations { get; set; }
}

public sealed record UserEventDecoration
{
    [JsonPropertyName("decoration_id")] public int DecorationId { get; set; }
    [JsonPropertyName("effect_value")] public int EffectValue { get; set; }
}

public sealed record RankingResponse : ApiResponseBase
{
    [JsonPropertyName("my_ranking")] public RankingInfo? MySelf { get; set; }
    [JsonPropertyName("ranking")] public RankingInfo[]? Others { get; set; }
}

/// <summary>Point is shown as it is sent.</summary>
public sealed record RankingInfo
{
    [JsonPropertyName("name")] public string? Name { get; set; }
    /// <summary>
    /// Text here, whereas EventRankingTopResponse.Point is a number; by default the serializer
    /// converts neither way, so a bare 120 fails here and a quoted "120" fails there.
    /// </summary>
    [JsonPropertyName("point")] public string? Point { get; set; }
    [JsonPropertyName("rank")] public int Rank { get; set; }
}

public sealed record EventMissionResponse : ApiResponseBase
{
    [JsonPropertyName("missions")] public MissionInfo[]? Missions { get; set; }
}

public sealed record EventMissionPassRewardReceiveResponse : ApiResponseBase
{
    [JsonPropertyName("reward_id_list")] public EventMissionPassRewardId[]? Rewards { get; set; }
    [JsonPropertyName("present_reward")] public RewardItem[]? PresentRewards { get; set; }
}

public sealed record EventMissionPassRewardId
{
    /// <summary>
    /// Wrapped in an object, so the list reads [{"reward_id":3}] and not [3].
    /// </summary>
    [JsonPropertyName("reward_id")] public int RewardId { get; set; }
}
