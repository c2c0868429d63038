/*
 * Holds what a player owns as rows that System.Text.Json binds by the names in the attributes, so
 * a property can be renamed in C#, while a changed JSON name breaks the exchange. Each row has an
 * Id of its own as text, apart from the int that names the kind of thing, where there is one. Rows
 * point to each other by that Id: UserCharacter to UserCostume, and UserRoom to UserDecoration.
 * Setters are public and equality goes by value, so changing a row also changes its hash code.
 */
using System.Text.Json.Serialization;

namespace Hidamari.Protocol;

/// <summary>An owned cat. The costume it wears is named by the id of the UserCostume record, not by the costume's own id.</summary>
public sealed record UserCharacter : IUserRecordDeletable
{
    /// <summary>
    /// Stays empty rather than null when the JSON lacks the field. Numbers and flags stay 0 and
    /// false in the same way, so a missing field can't be told from a real 0.
    /// </summary>
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("playable_character_id")] public int PlayableCharacterId { get; set; }
    /// <summary>
    /// Joins to UserCostume.Id: a costume row with Id "a1" and CostumeId 5 is worn as "a1", and a
    /// search for 5 finds nothing. Null when the JSON names no costume.
    /// </summary>
    [JsonPropertyName("wear_costume_id")] public string? WearCostumeId { get; set; }
    [JsonPropertyName("friendship_lv")] public int FriendshipLv { get; set; }
    [JsonPropertyName("friendship_point")] public int FriendshipPoint { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>The balance of one currency.</summary>
public sealed record UserCurrency : IUserRecord
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("currency_id")] public int CurrencyId { get; set; }
    /// <summary>
    /// A decimal, unlike the int amounts of the other rows here, so it keeps decimal fractions
    /// exactly and goes far beyond 2,147,483,647. A cast to int would lose both.
    /// </summary>
    [JsonPropertyName("value")] public decimal Value { get; set; }
    /// <summary>
    /// Present although the type declares IUserRecord and not IUserRecordDeletable, so code that
    /// asks for the latter doesn't take this row.
    /// </summary>
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>An owned decoration; Value counts the copies owned.</summary>
public sealed record UserDecoration : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    /// <summary>
    /// The kind of decoration. UserRoom refers to Id instead, so the way from a placed piece to its
    /// kind leads through this row.
    /// </summary>
    [JsonPropertyName("decoration_id")] public int DecorationId { get; set; }
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("value")] public int Value { get; set; }
    [JsonPropertyName("effect_value")] public int EffectValue { get; set; }
    [JsonPropertyName("last_obtained_at")] public long LastObtainedAt { get; set; }
    [JsonPropertyName("created_at")] public long CreatedAt { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>The place of one decoration in the restaurant, by the id of its UserDecoration record.</summary>
public sealed record UserRoom : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    /// <summary>
    /// Matches UserDecoration.Id, not DecorationId. The link is all that the row tells of the
    /// piece: its kind has to be looked up there.
    /// </summary>
    [JsonPropertyName("user_decoration_id")] public string UserDecorationId { get; set; } = "";
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// An amount of 0 and IsDeleted are separate facts, so a row can remain with nothing left in it.
/// </summary>
public sealed record UserTicket : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("ticket_id")] public int TicketId { get; set; }
    [JsonPropertyName("value")] public int Value { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Has no amount, so owning the brush is told by the row being there and not marked as deleted.
/// </summary>
public sealed record UserBrush : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("brush_id")] public int BrushId { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

public sealed record UserPouch : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("pouch_id")] public int PouchId { get; set; }
    [JsonPropertyName("value")] public int Value { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// The Id of this row, not CostumeId, is what UserCharacter.WearCostumeId holds. Removing or
/// renumbering a row therefore touches the cat that wears it.
/// </summary>
public sealed record UserCostume : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("costume_id")] public int CostumeId { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

public sealed record UserOvalCoin : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("oval_coin_id")] public int OvalCoinId { get; set; }
    [JsonPropertyName("value")] public int Value { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

public sealed record UserComic : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("comic_id")] public int ComicId { get; set; }
    [JsonPropertyName("created_at")] public long CreatedAt { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Carries an amount as well as the time of creation, where UserComic has only the time.
/// </summary>
public sealed record UserIllustration : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("illustration_id")] public int IllustrationId { get; set; }
    [JsonPropertyName("created_at")] public long CreatedAt { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
    [JsonPropertyName("value")] public int Value { get; set; }
}

/// <summary>
/// Names the voice alone; a cat that it may belong to can't be read from the row.
/// </summary>
public sealed record UserVoice : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("voice_id")] public int VoiceId { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>
/// Has no user id, so whose subscription it is must be known from where the row came.
/// </summary>
public sealed record UserSubscription : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("subscription_id")] public int SubscriptionId { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}

/// <summary>Sent by no endpoint today.</summary>
public sealed record UserItem : IUserRecordDeletable
{
    [JsonPropertyName("id")] public string Id { get; set; } = "";
    [JsonPropertyName("user_id")] public string UserId { get; set; } = "";
    [JsonPropertyName("item_id")] public int ItemId { get; set; }
    [JsonPropertyName("value")] public int Value { get; set; }
    [JsonPropertyName("is_deleted")] public bool IsDeleted { get; set; }
}
