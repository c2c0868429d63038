/*
 * Describes the JSON of the gacha calls: the list of groups, the result of a draw and the chances.
 * The list nests GachaInfo in groups, and a draw sends GachaInfo again without the group around
 * it. The chances go from GachaRate to one chance for each rarity and to lists of single items.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record GachaListResponse : ApiResponseBase
{
    [JsonPropertyName("gacha_groups")] public GachaGroup[]? GachaGroups { get; set; }
}

public sealed record GachaGroup
{
    [JsonPropertyName("id")] public int Id { get; set; }
    [JsonPropertyName("gacha_infos")] public GachaInfo[]? GachaInfos { get; set; }
}

public sealed record GachaInfo
{
    [JsonPropertyName("gacha_id")] public int GachaId { get; set; }
    [JsonPropertyName("left_day_count")] public int LeftDayCount { get; set; }
    [JsonPropertyName("coin_pull_count")] public int CoinPullCount { get; set; }
    [JsonPropertyName("left_limited_pull_count")] public int LeftLimitPullCount { get; set; }
}

/// <summary>GachaPoint is what this draw gained.</summary>
public sealed record ExecuteGachaResponse : ApiResponseBase
{
    [JsonPropertyName("gacha_point")] public int GachaPoint { get; set; }
    [JsonPropertyName("decoration_break_list")] public DecorationBreakInfo[]? DecorationBreakInfos { get; set; }
    /// <summary>
    /// Holds GachaInfo entries, not groups, despite the wire name; they are matched to the list by
    /// GachaId.
    /// </summary>
    [JsonPropertyName("gacha_group_info_list")] public GachaInfo[]? GachaInfos { get; set; }
    [JsonPropertyName("before_deco_deck_effect_value")] public int BeforeDecorationEffectValue { get; set; }
    /// <summary>
    /// Sent together with the value before the draw, so the gain is a subtraction: 120 before and
    /// 150 after make 30.
    /// </summary>
    [JsonPropertyName("after_deco_deck_effect_value")] public int AfterDecorationEffectValue { get; set; }
}

/// <summary>One object, whatever its name on the wire says.</summary>
public sealed record GachaProvisionRateResponse : ApiResponseBase
{
    [JsonPropertyName("gacha_rate_list")] public GachaRate? GachaRate { get; set; }
}

public sealed record GachaRate
{
    [JsonPropertyName("rarity_rate")] public RarityRate? RarityRate { get; set; }
    [JsonPropertyName("decoration_rate")] public DecorationRate? DecorationRate { get; set; }
}

/// <summary>Chances as fractions: 0.05 is 5 %.</summary>
public sealed record RarityRate
{
    /// <summary>
    /// A float holds most decimal fractions only approximately, so sums of chances should be
    /// compared with a tolerance and not with ==.
    /// </summary>
    [JsonPropertyName("rarity_1")] public float Rarity1 { get; set; }
    [JsonPropertyName("rarity_2")] public float Rarity2 { get; set; }
    [JsonPropertyName("rarity_3")] public float Rarity3 { get; set; }
}

public sealed record DecorationRate
{
    /// <summary>
    /// Two ways lead to an empty array: a missing member keeps the initial value, and an explicit
    /// null is replaced by the setter. Readers can therefore loop over the list without a null
    /// check. As an empty array is not null, it is still written as [] under AnswerOptions.
    /// </summary>
    [JsonPropertyName("rarity_1")] public ItemRate[] Rarity1 { get; set => field = value ?? []; } = [];
    [JsonPropertyName("rarity_2")] public ItemRate[] Rarity2 { get; set => field = value ?? []; } = [];
    [JsonPropertyName("rarity_3")] public ItemRate[] Rarity3 { get; set => field = value ?? []; } = [];
}

public sealed record ItemRate
{
    [JsonPropertyName("rate")] public float Rate { get; set; }
    [JsonPropertyName("item_id")] public int ItemId { get; set; }
}
