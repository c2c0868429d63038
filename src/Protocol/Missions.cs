using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record MissionListResponse : ApiResponseBase
{
    [JsonPropertyName("missions")] public MissionInfo[]? Missions { get; set; }
}

/// <summary>Score is a decimal number as text; ReceivedContentsId is the step whose reward was received last, 0 for none.</summary>
public sealed record MissionInfo
{
    [JsonPropertyName("mission_id")] public int MissionId { get; set; }
    [JsonPropertyName("score")] public string? Score { get; set; }
    [JsonPropertyName("received_contents_id")] public int ReceivedContentsId { get; set; }
}

public sealed record ReceiveMissionRewardRequest
{
    [JsonPropertyName("mission_ids")] public int[]? MissionIds { get; set; }
}

/// <summary>PresentRewards is null unless something went to the present box; an empty array counts as "yes".</summary>
public sealed record ReceiveMissionRewardResponse : ApiResponseBase
{
    [JsonPropertyName("missions")] public MissionInfo[]? Missions { get; set; }
    [JsonPropertyName("rewards")] public RewardItem[]? Rewards { get; set; }
    [JsonPropertyName("present_reward")] public RewardItem[]? PresentRewards { get; set; }
}
