/*
 * Holds how far a player has come, as rows that System.Text.Json binds by the names in the
 * attributes. User is the root: its Id is the player's own, and the rows with a UserId point back
 * to it. User, UserStore and UserTutorial declare IUserRecord, UserConnectionExternal declares no
 * interface, and the rest declare IUserRecordDeletable, which decides what generic code accepts
 * them. Progress is kept per mission, event, group or game through the int id beside it, so a
 * lookup goes by that id and not by the row's Id.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>The player. The restaurant counts its days from TutorialEndAt.</summary>
public sealed record User : IUserRecord
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("name")] public string Name { get; set; } = "";
    [JsonPropertyName("session_id")] public string SessionId { get; set; } = "";
    [JsonPropertyName("last_login_at")] public long LastLoginAt { get; set; }
    /// <summary>
    /// A missing field leaves 0, which a count of days would take for a real start.
    /// </summary>
    [JsonPropertyName("tutorial_end_at")] public long TutorialEndAt { get; set; }
    [JsonPropertyName("is_frozen")] public bool IsFrozen { get; set; }
    /// <summary>
    /// One time for the player as a whole; how far each single bonus has come is in
    /// UserLoginBonus.ElapsedDay.
    /// </summary>
    [JsonPropertyName("login_bonus_received_at")] public long LoginBonusReceivedAt { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>Sent by no endpoint today.</summary>
public sealed record UserConnectionExternal
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("type")] public string? Type { get; set; }
}

/// <summary>
/// The level of one facility. The restaurant's own level is a separate number in UserStore.
/// </summary>
public sealed record UserFacility : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("facility_id")] public int FacilityId { get; set; }
    [JsonPropertyName("level")] public int Level { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Names no kind of store, so nothing but the player tells one row from another.
/// </summary>
public sealed record UserStore : IUserRecord
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("level")] public int Level { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>How often the player has brushed, by the right that was used, and when an advert was last seen for it.</summary>
public sealed record UserBrushing : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("brushing_at")] public long BrushingAt { get; set; }
    /// <summary>
    /// No total is sent, so it has to be added up from the three counts: 1 free, 2 by advert and 0
    /// by subscription make 3.
    /// </summary>
    [JsonPropertyName("free_exec_count")] public int FreeExecCount { get; set; }
    [JsonPropertyName("ad_exec_count")] public int AdExecCount { get; set; }
    [JsonPropertyName("subscribe_count")] public int SubscribeCount { get; set; }
    /// <summary>
    /// Separate from BrushingAt, since seeing an advert and brushing are two events that can lie
    /// apart in time.
    /// </summary>
    [JsonPropertyName("ad_views_at")] public long AdViewsAt { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Several bonuses can run side by side, because the days are counted per LoginBonusId.
/// </summary>
public sealed record UserLoginBonus : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("login_bonus_id")] public int LoginBonusId { get; set; }
    [JsonPropertyName("elapsed_day")] public int ElapsedDay { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Step and IsPlayedVideo have the same JSON names and types as in TutorialStepUpdateRequest, so a
/// change to one shape should be checked against the other.
/// </summary>
public sealed record UserTutorial : IUserRecord
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("step")] public int Step { get; set; }
    [JsonPropertyName("is_played_video")] public bool IsPlayedVideo { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Has no user id; the row tells only which movie it is about.
/// </summary>
public sealed record UserTutorialMovie : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("tutorial_movie_id")] public int TutorialMovieId { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Two scores are kept for each game. The time belongs to HighScore, and PermanentHighScore has
/// none of its own, so neither score can be worked out from the other.
/// </summary>
public sealed record UserMiniGame : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("mini_game_id")] public int MiniGameId { get; set; }
    [JsonPropertyName("high_score")] public int HighScore { get; set; }
    [JsonPropertyName("high_score_update_at")] public long HighScoreUpdateAt { get; set; }
    [JsonPropertyName("permanent_high_score")] public int PermanentHighScore { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

public sealed record UserEventPoint : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("event_point_id")] public int EventPointId { get; set; }
    [JsonPropertyName("value")] public int Value { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Tells of the pass alone. The level reached is in UserEventMissionPassLevel, which goes by
/// EventId, so joining the two needs to know which event the pass is for.
/// </summary>
public sealed record UserEventMissionPass : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("event_mission_pass_id")] public int EventMissionPassId { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Keeps one level reached and two marks of what was received, so that normal and premium rewards
/// advance apart: level 10 can stand beside 8 and 0.
/// </summary>
public sealed record UserEventMissionPassLevel : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("event_id")] public int EventId { get; set; }
    [JsonPropertyName("level")] public int Level { get; set; }
    /// <summary>
    /// The serializer goes by the name in the attribute, so the spelling of the property matters
    /// only to C# callers. The same holds for the next one.
    /// </summary>
    [JsonPropertyName("received_normal_level")] public int ReceicedNormalLevel { get; set; }
    [JsonPropertyName("received_premium_level")] public int ReceicedPremiumLevel { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>Progress of a mission (Score is a decimal number as text) and the step whose reward was received last, 0 for none.</summary>
public sealed record UserMission : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("mission_id")] public int MissionId { get; set; }
    /// <summary>
    /// Parse it with the invariant culture: under German rules the dot in "12.5" is a group sign
    /// and the result is 125. Null when the JSON has no score.
    /// </summary>
    [JsonPropertyName("score")] public string? Score { get; set; }
    /// <summary>
    /// A missing field gives 0 as well, and so reads as no reward received.
    /// </summary>
    [JsonPropertyName("received_contents_id")] public int ReceivedContentsId { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Pulls and points are counted per group, so gachas that share a group share both numbers.
/// </summary>
public sealed record UserGachaGroup : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("gacha_group_id")] public int GachaGroupId { get; set; }
    [JsonPropertyName("pull_number")] public int PullNumber { get; set; }
    [JsonPropertyName("gacha_point")] public int GachaPoint { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// The count belongs to the group, so a purchase of one item uses up a limit that its neighbours in
/// the group share.
/// </summary>
public sealed record UserShopItemGroup : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("shop_item_group_id")] public int ShopItemGroupId { get; set; }
    [JsonPropertyName("buy_count")] public int BuyCount { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}
