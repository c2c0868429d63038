using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>What every answer of the game server carries besides its own members.</summary>
public record ApiResponseBase
{
    [JsonPropertyName("shared")] public Shared? Shared { get; set; }
}

/// <summary>The envelope: how the call ended, the versions the server holds, badges and changed records.</summary>
public sealed record Shared : ApiResponseBase
{
    [JsonPropertyName("status")] public int Status { get; set; }
    [JsonPropertyName("resource")] public string? ResourceVersion { get; set; }
    [JsonPropertyName("term")] public string? TermVersion { get; set; }
    [JsonPropertyName("badge")] public SharedBadge? Badge { get; set; }
    [JsonPropertyName("application")] public string? ApplicationVersion { get; set; }
    [JsonPropertyName("user_data")] public ApiUserData? ApiUserData { get; set; }
}

/// <summary>Counters of the menus. A badge without IsReceivePresent clears the present mark; an absent list keeps its old count.</summary>
public sealed record SharedBadge : ApiResponseBase
{
    [JsonPropertyName("free_gacha_ids")] public int[]? FreeGachaIds { get; set; }
    [JsonPropertyName("mission_ids")] public int[]? MissionIds { get; set; }
    [JsonPropertyName("event_mission_ids")] public int[]? EventMissionIds { get; set; }
    [JsonPropertyName("is_receive_present")] public bool IsReceivePresent { get; set; }
    [JsonPropertyName("notice_ids")] public int[]? NoticeIds { get; set; }
}
