using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>The whole arrangement: what is not named is put away.</summary>
public sealed record ExecuteDecorationEditRequest(
    [property: JsonPropertyName("decoration_ids")] int[] DecorationIds);

public sealed record ProfileResponse : ApiResponseBase
{
    [JsonPropertyName("deco_deck")] public DecoDeck? DecoDeck { get; set; }
    [JsonPropertyName("costume_effect_value_sum")] public int CostumeEffectValueSum { get; set; }
}

public sealed record DecoDeck
{
    [JsonPropertyName("deck_count")] public int DeckCount { get; set; }
    [JsonPropertyName("effect_value")] public int EffectValue { get; set; }
    [JsonPropertyName("decoration_ids")] public int[]? DecorationIds { get; set; }
}

/// <summary>A decoration obtained, with its limit breaks before and after; both 0 for the first copy.</summary>
public sealed record DecorationBreakInfo
{
    [JsonPropertyName("item_id")] public int ItemId { get; set; }
    [JsonPropertyName("is_ticket")] public bool IsTicket { get; set; }
    [JsonPropertyName("before_break_limit")] public int BeforeBreakLimit { get; set; }
    [JsonPropertyName("after_break_limit")] public int AfterBreakLimit { get; set; }
}
