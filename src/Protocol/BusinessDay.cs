/*
 * Carries a day of business between game server and client. GenerateGameResponse holds a UserGame,
 * whose JsonGameData must be parsed a second time to get GeneratedMainGameData; from there the
 * path runs through WinningData to the groups and their guests. The times of event signs come
 * apart from it, in GenerateEventSuddenlyResponse. SaveSuddenGoodSignRequest reports the tapped
 * signs of both kinds.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>LeaveMaxAt is when the earnings of an absence reach their cap.</summary>
public sealed record GenerateGameResponse : ApiResponseBase
{
    [JsonPropertyName("user_game")] public UserGame? UserGame { get; set; }
    [JsonPropertyName("leave_max_at")] public long LeaveMaxAt { get; set; }
}

/// <summary>The day of business. JsonGameData is itself a JSON text that reads as GeneratedMainGameData.</summary>
public sealed record UserGame
{
    [JsonPropertyName("customer_good_point")] public float CustomerGoodPoint { get; set; }
    [JsonPropertyName("closed_at")] public long ClosedAt { get; set; }
    /// <summary>
    /// A string inside the JSON, so the first parse leaves it as text; check for null before
    /// parsing it again.
    /// </summary>
    [JsonPropertyName("json_game_data")] public string? JsonGameData { get; set; }
    [JsonPropertyName("suddenly_good_point")] public float SuddenlyGoodPoint { get; set; }
    /// <summary>
    /// A count only, while the event signs in the next field are kept as a list of numbers.
    /// </summary>
    [JsonPropertyName("tapped_suddenly_good_num")] public int TappedSuddenlyGoods { get; set; }
    [JsonPropertyName("tapped_event_suddenly_goods")] public long[]? TappedEventSuddenlyGoods { get; set; }
}

public sealed record GeneratedMainGameData
{
    [JsonPropertyName("winning_data")] public WinningData? WinningData { get; set; }
    [JsonPropertyName("ordered_menu_list_desc")] public List<OrderedMenuListDesc>? OrderedMenuListDesc { get; set; }
}

/// <summary>The guests in the order in which they come, and when sudden good signs appear.</summary>
public sealed record WinningData
{
    /// <summary>
    /// Set apart from the list below; nothing here keeps it equal to the sum of CustomerNum over
    /// the groups.
    /// </summary>
    [JsonPropertyName("total_customer_num")] public int TotalCustomerNum { get; set; }
    [JsonPropertyName("customer_group_info")] public List<CustomerGroupInfo>? CustomerGroupInfo { get; set; }
    [JsonPropertyName("suddenly_good_timeline")] public List<long>? SuddenlyGoodTimeline { get; set; }
    [JsonPropertyName("total_customer_group_num")] public int TotalCustomerGroupNum { get; set; }
}

public sealed record CustomerGroupInfo
{
    /// <summary>
    /// Stored beside CustomerInfo and not computed from it, so whoever builds a group must set
    /// both.
    /// </summary>
    [JsonPropertyName("customer_num")] public int CustomerNum { get; set; }
    [JsonPropertyName("customer_info")] public List<CustomerInfo>? CustomerInfo { get; set; }
    [JsonPropertyName("customer_group_id")] public int CustomerGroupId { get; set; }
}

public sealed record CustomerInfo
{
    [JsonPropertyName("customer_id")] public int CustomerId { get; set; }
    [JsonPropertyName("ordered_menu_id")] public int OrderedMenuId { get; set; }
    /// <summary>
    /// Not nullable, so a guest without this field in the JSON reads as 0.
    /// </summary>
    [JsonPropertyName("side_menu_id")] public int SideMenuId { get; set; }
}

/// <summary>How often a dish is ordered in the day.</summary>
public sealed record OrderedMenuListDesc
{
    [JsonPropertyName("sum")] public int Sum { get; set; }
    [JsonPropertyName("order_menu_id")] public int OrderMenuId { get; set; }
}

public sealed record GenerateEventSuddenlyResponse : ApiResponseBase
{
    [JsonPropertyName("event_suddenly_good_timeline")] public long[]? EventSuddenlyGoodTimeline { get; set; }
    [JsonPropertyName("event_suddenly_good_num_daily")] public int EventSuddenlyGoodNumDaily { get; set; }
    [JsonPropertyName("expire_at")] public long ExpireAt { get; set; }
}

/// <summary>Sent by no endpoint today.</summary>
public sealed record HomeResponse : ApiResponseBase
{
    /// <summary>
    /// A text here, unlike the UserMission array that ApiUserData has under the same JSON name.
    /// </summary>
    [JsonPropertyName("user_missions")] public string? UserMissions { get; set; }
    [JsonPropertyName("info")] public string? Info { get; set; }
}

/// <summary>The times of the good signs tapped since the last report.</summary>
public sealed record SaveSuddenGoodSignRequest
{
    /// <summary>
    /// Lets the serializer make an empty object and fill it through the setters, so a list missing
    /// from the JSON stays null.
    /// </summary>
    [JsonConstructor]
    public SaveSuddenGoodSignRequest() { }

    /// <summary>
    /// Copies both sequences, so later changes to them do not reach the request; an empty one gives
    /// an empty array, and null throws.
    /// </summary>
    public SaveSuddenGoodSignRequest(IEnumerable<long> suddenlyGoods, int eventId, IEnumerable<long> eventSuddenlyGoods) =>
        (SuddenlyGoods, EventId, EventSuddenlyGoods) = ([.. suddenlyGoods], eventId, [.. eventSuddenlyGoods]);

    [JsonPropertyName("suddenly_goods")] public long[]? SuddenlyGoods { get; set; }
    [JsonPropertyName("event_id")] public int EventId { get; set; }
    [JsonPropertyName("event_suddenly_goods")] public long[]? EventSuddenlyGoods { get; set; }
}
