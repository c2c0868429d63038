/*
 * Holds the player's records by kind and takes over the changes that each server answer brings.
 * Update calls UpdatePossessions first and UpdateProgress later, and both merge array by array; an
 * array that is missing leaves its records as they were. Rooms and missions need more than a
 * merge: rooms also renew the set of placed decorations, and missions notify subscribers.
 */
using System.Diagnostics.CodeAnalysis;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Users;

/// <summary>Everything that the player owns or has reached, one record each.</summary>
public sealed partial class UserData
{
    readonly UserRecords<UserLoginBonus> loginBonuses = new();
    readonly UserRecords<UserDecoration> decorations = new();
    readonly UserRecords<UserFacility> facilities = new();
    readonly UserRecords<UserRoom> rooms = new();
    /// <summary>
    /// Derived from rooms and written only by UpdateRooms, so that asking about one decoration
    /// needs no walk through the rooms.
    /// </summary>
    readonly HashSet<string> placedDecorations = [];

    /// <summary>
    /// A live view, not a copy: a merge that adds a record while someone enumerates it makes the
    /// enumeration throw.
    /// </summary>
    public IReadOnlyCollection<UserLoginBonus> UserLoginBonuses => loginBonuses.Values;
    public IReadOnlyCollection<UserDecoration> UserDecorations => decorations.Values;
    public IReadOnlyCollection<UserFacility> UserFacilities => facilities.Values;
    public UserRecords<UserCharacter> UserCharacters { get; } = new();
    public UserRecords<UserMiniGame> UserMiniGames { get; } = new();
    public UserRecords<UserGachaGroup> UserGachaGroups { get; } = new();
    public UserRecords<UserShopItemGroup> UserShopItemGroups { get; } = new();
    public UserRecords<UserTicket> UserTickets { get; } = new();
    public UserRecords<UserBrush> UserBrushes { get; } = new();
    public UserRecords<UserPouch> UserPouches { get; } = new();
    public UserRecords<UserEventPoint> UserEventPoints { get; } = new();
    public UserRecords<UserEventMissionPass> UserEventMissionPasses { get; } = new();
    public UserRecords<UserEventMissionPassLevel> UserEventMissionPassLevels { get; } = new();
    public UserRecords<UserComic> UserComics { get; } = new();
    public UserRecords<UserIllustration> UserIllustrations { get; } = new();
    public UserRecords<UserVoice> UserVoices { get; } = new();
    public UserRecords<UserCostume> UserCostumes { get; } = new();
    public UserRecords<UserTutorialMovie> UserTutorialMovie { get; } = new();
    public UserRecords<UserMission> UserMissions { get; } = new();
    public UserRecords<UserSubscription> UserSubscriptions { get; } = new();
    public UserRecords<UserOvalCoin> UserOvalCoins { get; } = new();

    /// <summary>
    /// The records are keyed by their id on the server, not by the character's id, so this walks
    /// through the values. On a miss the out value is null.
    /// </summary>
    public bool TryGetCharacter(int playableCharacterId, [NotNullWhen(true)] out UserCharacter? character) =>
        (character = UserCharacters.Values.FirstOrDefault(record => record.PlayableCharacterId == playableCharacterId)) != null;

    public bool TryGetFacility(int facilityId, [NotNullWhen(true)] out UserFacility? facility) =>
        (facility = UserFacilities.FirstOrDefault(record => record.FacilityId == facilityId)) != null;

    /// <summary>
    /// Answers from the rooms alone, as of the last answer that named any.
    /// </summary>
    public bool IsPlacedDecorationInRooms(UserDecoration decoration) => placedDecorations.Contains(decoration.Id);

    void UpdatePossessions(ApiUserData changes)
    {
        decorations.Merge(changes.UserDecorations);
        UserCharacters.Merge(changes.UserCharacters);
        facilities.Merge(changes.UserFacilities);
    }

    void UpdateProgress(ApiUserData changes)
    {
        UserTutorialMovie.Merge(changes.UserTutorialMovie);
        if (changes.UserRooms != null) UpdateRooms(changes.UserRooms);
        loginBonuses.Merge(changes.UserLoginBonuses);
        UserMiniGames.Merge(changes.UserMiniGames);
        UserTickets.Merge(changes.UserTicket);
        UserBrushes.Merge(changes.UserBrush);
        UserPouches.Merge(changes.UserPouch);
        UserEventPoints.Merge(changes.UserEventPoint);
        UserEventMissionPasses.Merge(changes.UserEventMissionPass);
        UserEventMissionPassLevels.Merge(changes.UserEventMissionPassLevel);
        UserComics.Merge(changes.UserComic);
        UserIllustrations.Merge(changes.UserIllustration);
        UserVoices.Merge(changes.UserVoice);
        UserGachaGroups.Merge(changes.UserGachaGroups);
        UserShopItemGroups.Merge(changes.UserShopItemGroups);
        UserCostumes.Merge(changes.UserCostumes);
        // The check keeps answers without missions from notifying subscribers; an empty array
        // still does.
        if (changes.UserMissions != null) UpdateMission(changes.UserMissions);
        UserSubscriptions.Merge(changes.UserSubscriptions);
        UserOvalCoins.Merge(changes.userOvalCoins);
    }

    void UpdateRooms(UserRoom[] changes)
    {
        rooms.Merge(changes);
        // Built anew from all rooms, because adding the changes alone would keep decorations that
        // were taken away. With rooms holding "a" and "b", a change of the first to "c" must leave
        // "c" and "b". A deleted room drops out the same way.
        placedDecorations.Clear();
        placedDecorations.UnionWith(rooms.Values.Select(room => room.UserDecorationId));
    }

    void UpdateMission(UserMission[] changes)
    {
        UserMissions.Merge(changes);
        // Runs the subscribers in the middle of UpdateProgress: they already see the characters,
        // tickets and costumes of this answer, but UserSubscriptions and UserOvalCoins are still
        // those from before. Moving the merges around changes what they see.
        onUpdateUserMission.OnNext(Unit.Default);
    }
}
