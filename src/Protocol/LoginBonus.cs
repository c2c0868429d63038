/*
 * Describes the JSON for receiving login bonuses: the request sends several bonus ids at once, and
 * the answer returns an array with the sheet id of each received bonus.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record ReceiveLoginBonusRequest
{
    [JsonPropertyName("login_bonus_ids")] public int[]? LoginBonusIds { get; set; }
}

public sealed record ReceiveLoginBonusResponse : ApiResponseBase
{
    [JsonPropertyName("received_login_bonuses")] public ReceivedLoginBonus[]? ReceivedLoginBonuses { get; set; }
}

/// <summary>One day's sheet of a login bonus.</summary>
public sealed record ReceivedLoginBonus
{
    [JsonPropertyName("sheet_id")] public int SheetId { get; set; }
}
