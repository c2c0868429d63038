using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

public sealed record ShopRequest(
    [property: JsonPropertyName("shop_item_group_id")] int ShopItemGroupId,
    [property: JsonPropertyName("count")] int Count);

public sealed record ShopResponse : ApiResponseBase
{
    [JsonPropertyName("decoration_break_list")] public DecorationBreakInfo[]? DropDecorations { get; set; }
}

/// <summary>A watched advert: Type is "game" (Id 0), "gacha" (Id of the gacha) or "brushing" (Id of the cat).</summary>
public sealed record AdvertisingViewRequest(
    [property: JsonPropertyName("type")] string Type,
    [property: JsonPropertyName("id")] int Id);
