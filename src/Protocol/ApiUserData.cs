/*
 * Carries changed player records as one flat set of optional fields, one for each kind of record.
 * Kinds that come as arrays can hold several records, while the store, the brushing state, the
 * tutorial and the user come as a single object. A field missing from the JSON stays null, just
 * like one sent as null; an empty array is not null, only without records. The attributes fix the
 * JSON names, so renaming a property here leaves the JSON as it is.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>Records of the player that a call created, changed or deleted. What is null did not change.</summary>
public sealed record ApiUserData
{
    [JsonPropertyName("user_characters")] public UserCharacter[]? UserCharacters { get; set; }
    /// <summary>
    /// An array in spite of its singular name, like several others below.
    /// </summary>
    [JsonPropertyName("user_currencies")] public UserCurrency[]? UserCurrency { get; set; }
    [JsonPropertyName("user_decorations")] public UserDecoration[]? UserDecorations { get; set; }
    [JsonPropertyName("user_facilities")] public UserFacility[]? UserFacilities { get; set; }
    [JsonPropertyName("user_store")] public UserStore? UserStore { get; set; }
    [JsonPropertyName("user_brushing")] public UserBrushing? UserBrushing { get; set; }
    [JsonPropertyName("user_login_bonuses")] public UserLoginBonus[]? UserLoginBonuses { get; set; }
    [JsonPropertyName("user_rooms")] public UserRoom[]? UserRooms { get; set; }
    [JsonPropertyName("user_tutorial")] public UserTutorial? UserTutorial { get; set; }
    [JsonPropertyName("user_tutorial_movies")] public UserTutorialMovie[]? UserTutorialMovie { get; set; }
    /// <summary>
    /// Here the JSON name is singular too, though the value is an array.
    /// </summary>
    [JsonPropertyName("user_mini_game")] public UserMiniGame[]? UserMiniGames { get; set; }
    [JsonPropertyName("user_tickets")] public UserTicket[]? UserTicket { get; set; }
    [JsonPropertyName("user_brushes")] public UserBrush[]? UserBrush { get; set; }
    [JsonPropertyName("user_pouches")] public UserPouch[]? UserPouch { get; set; }
    [JsonPropertyName("user_event_point")] public UserEventPoint[]? UserEventPoint { get; set; }
    [JsonPropertyName("user_event_mission_pass")] public UserEventMissionPass[]? UserEventMissionPass { get; set; }
    [JsonPropertyName("user_event_mission_pass_level")] public UserEventMissionPassLevel[]? UserEventMissionPassLevel { get; set; }
    [JsonPropertyName("user_comics")] public UserComic[]? UserComic { get; set; }
    [JsonPropertyName("user_illustrations")] public UserIllustration[]? UserIllustration { get; set; }
    [JsonPropertyName("user_voices")] public UserVoice[]? UserVoice { get; set; }
    [JsonPropertyName("user_costumes")] public UserCostume[]? UserCostumes { get; set; }
    [JsonPropertyName("user_missions")] public UserMission[]? UserMissions { get; set; }
    [JsonPropertyName("user_gacha_groups")] public UserGachaGroup[]? UserGachaGroups { get; set; }
    [JsonPropertyName("user_shop_item_groups")] public UserShopItemGroup[]? UserShopItemGroups { get; set; }
    [JsonPropertyName("user_subscriptions")] public UserSubscription[]? UserSubscriptions { get; set; }
    /// <summary>
    /// The lower-case first letter shows only in C#; the JSON name comes from the attribute.
    /// </summary>
    [JsonPropertyName("user_oval_coins")] public UserOvalCoin[]? userOvalCoins { get; set; }
    [JsonPropertyName("user")] public User? User { get; set; }
}
