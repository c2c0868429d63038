/*
 * Gives the restaurant's screen one place to build facilities, to ask what the player owns and to
 * raise a level on the server. Building goes to FacilityFactory and questions about the player to
 * UserData; only the level request goes through the request runner. That request hands back the
 * rewards alone: FacilityLevelUp learns whether the restaurant rose by comparing StoreLevel before
 * and after the await, so the records have to be current when the task completes.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

public interface IFacilityRepository
{
    ReadOnlyReactiveProperty<int> StoreLevel { get; }

    /// <summary>How many cats the player has.</summary>
    int UserCharacterCount { get; }

    Facility CreateFacility(int facilityId, int level);
    Facility CreateFacility(int facilityId, int level, float positionX, float positionY);

    /// <summary>Where they stand on the floor; the player's levels play no part.</summary>
    List<Facility> CreateFieldFacilities(int fieldId);
    Facility GetUserFacility(int facilityId);
    Facility[] GetUserFacilities();
    bool HasFacility(int facilityId);

    /// <summary>Raises a facility and gives the rewards when the restaurant rose with it, else none.</summary>
    /// <param name="level">To be reached; may lie several levels up.</param>
    Task<List<IItem>?> RequestFacilityLevelUpApiAsync(int facilityId, int level);

    /// <summary>Whether the player has it and can pay for the next level.</summary>
    bool CanLevelupUserFacility(int facilityId);
}

public sealed class FacilityRepository(
    IRequestRunnerManager requestRunnerManager, ILoader loader, FacilityFactory facilityFactory, UserData userData, CharacterFactory characterFactory,
    ItemFactory itemFactory) : IFacilityRepository
{
    public ReadOnlyReactiveProperty<int> StoreLevel => userData.StoreLevel;
    public int UserCharacterCount => userData.UserCharacters.Count;

    /// <summary>
    /// Stands at 0, 0, for callers that want the facility's data and not its place, as the rewards
    /// below do.
    /// </summary>
    public Facility CreateFacility(int facilityId, int level) => CreateFacility(facilityId, level, 0, 0);
    public Facility CreateFacility(int facilityId, int level, float positionX, float positionY) => facilityFactory.CreateFacility(facilityId, level, positionX, positionY);
    public List<Facility> CreateFieldFacilities(int fieldId) => facilityFactory.CreateFieldFacilities(fieldId);
    public Facility GetUserFacility(int facilityId) => facilityFactory.CreateUserFacility(facilityId);
    public Facility[] GetUserFacilities() => facilityFactory.CreateUserFacilities();
    public bool HasFacility(int facilityId) => userData.TryGetFacility(facilityId, out _);

    /// <summary>
    /// Nothing is caught here, so a failed request reaches the caller as an exception; the cover is
    /// disposed either way.
    /// </summary>
    public async Task<List<IItem>?> RequestFacilityLevelUpApiAsync(int facilityId, int level)
    {
        using var cover = loader.ShowConnection();
        var response = await requestRunnerManager.PostAsync<FacilitiesLevelRequest, FacilitiesResponse>(
            Endpoints.FacilityLevel.For(facilityId), new() { Level = level });
        // Null says there was no reward at all. A reward whose four parts are all missing still
        // goes to the item factory, as an empty list.
        if (response.Reward is not { } reward) return null;
        // Facilities and cats arrive as bare ids, so each is built just to read its ItemId and
        // counts as one; level 1 serves only that lookup.
        return itemFactory.CreateItemDataByRewardItems(
        [
            .. reward.Itmes ?? [],
            .. (reward.FacilityIds ?? []).Select(id => One(CreateFacility(id, 1).ItemId)),
            .. (reward.PlayableCharacterIds ?? []).Select(id => One(characterFactory.CreatePlayableCharacter(id).ItemId)),
            .. reward.Decorations ?? [],
        ]);

        static RewardItem One(int itemId) => new() { ItemId = itemId, Count = 1 };
    }

    /// <summary>
    /// Ownership is asked first, so the facility is not built for a player who lacks it. A purse
    /// that matches the cost is enough: 500 coins pay for 500.
    /// </summary>
    public bool CanLevelupUserFacility(int facilityId) =>
        HasFacility(facilityId) && GetUserFacility(facilityId).NextUpgradeCost <= userData.Coin.CurrentValue;
}
