/*
 * Gathers behind one interface what the restaurant reads and stores: master data from the
 * factories, tunable numbers from the game settings, the snapshot and the volume from the device,
 * and the plan of the day from the server. It keeps no copies, so each call asks its source again.
 * BusinessDay requests the plan here, and DaySchedule then resolves the ids in it through the same
 * object.
 */
using System.Text.Json;
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Customers;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Protocol;

namespace Hidamari.Game.Restaurant.Days;

public sealed class MainSceneRepository(
    CustomerFactory customerFactory, MainAreaFactory mainAreaFactory, MainMenuFactory mainMenuFactory, MainTableFactory mainTableFactory, CharacterFactory characterFactory,
    GameSettingFactory gameSettingFactory, MainRestaurantLocalSaveData mainRestaurantLocalSaveData, GameSettingLocalSaveData gameSettingLocalSaveData,
    IRequestRunnerManager requestRunnerManager, AppDateTime dateTime, UserData userData, EventFactory eventFactory) : IMainSceneRepository
{
    public DateTime CurrentTime => dateTime.Now;
    /// <summary>
    /// Converted from the same clock as CurrentTime, to be compared with the Unix seconds of a
    /// group's SpawnTime.
    /// </summary>
    public long CurrentUnixTime => DateTimeUtility.ConvertJstDateTimeToUnixTime(dateTime.Now);
    public ReadOnlyReactiveProperty<int> StoreLevel => userData.StoreLevel;

    public List<MainMenu> GetAllMainMenu() => mainMenuFactory.GetAllMainMenuData();
    public MainMenu GetMainMenu(int menuId) => mainMenuFactory.GetMainMenuData(menuId);

    public List<CustomerGroup> GetAllCustomerGroup() => customerFactory.GetAllCustomerGroup();
    /// <summary>
    /// Searches the full list, so an unknown id gives null and no exception.
    /// </summary>
    public CustomerGroup? GetCustomerGroup(int customerGroupId) => GetAllCustomerGroup().Find(group => group.Id == customerGroupId);
    public List<CustomerSet> GetAllCustomerSet() => customerFactory.GetAllCustomerSet();
    public List<Customer> GetAllCustomer() => customerFactory.GetAllCustomer();
    public CustomerGroupData GetCustomerGroupData(int customerGroupId) => GetCustomerGroupData(customerFactory.GetCustomerGroupData(customerGroupId));
    public CustomerGroupData GetCustomerGroupData(CustomerGroup customerGroup) => customerFactory.GetCustomerGroupData(customerGroup);

    public List<MainMapTable> GetAllTableData() => mainTableFactory.GetAllMainMapTable();
    public MainMapTable GetTableData(int tableId) => mainTableFactory.GetMainMapTable(tableId);
    /// <summary>
    /// The limit is inclusive: a table with OpenStoreLevel 3 is in the list at level 3 and missing
    /// at level 2.
    /// </summary>
    public List<MainMapTable> GetUnLockTableData(int storeLevel) => GetAllTableData().FindAll(table => table.OpenStoreLevel <= storeLevel);
    public List<MainMapWall> GetAllWallData() => mainAreaFactory.GetAllMainMapWall();
    public float GetCurrentStoreSpeed() => mainAreaFactory.GetCurrentStoreSpeed();

    public float GetMaxCookingCapacity() => gameSettingFactory.GetFloat(MainAreaConstant.MaxCookingCapacity, 3);
    public int GetMainCustomerWaitingQueueLength() => gameSettingFactory.GetInt(MainAreaConstant.MainCustomerWaitingQueueLength, 3);
    /// <summary>
    /// DaySchedule subtracts this from the closing time to find the opening, and divides it by the
    /// number of groups. With 600 seconds and 4 groups they come 0, 150, 300 and 450 seconds after
    /// the opening.
    /// </summary>
    public int GetTimeCycleInterval() => gameSettingFactory.GetInt(MainAreaConstant.DAY_NIGHT_SWITCH_INTERVAL_KEY, TimeCycleRepository.DAY_TIME_SECONDS);
    public long MainUniqueCharacterInterval => gameSettingFactory.GetInt(MainAreaConstant.MainUniqueCharacterInterval, 0);
    public float GetWaitMotionDuration() => gameSettingFactory.GetInt(MainAreaConstant.WaitMotionDuration, 5);
    public UnplayableCharacter GetWasher() => characterFactory.CreateUnplayableCharacter(gameSettingFactory.GetInt("main_character_washer_id", 0));

    /// <summary>
    /// MainAreaEnvironment multiplies this by its Nearness in each update, so a changed setting is
    /// heard from the next frame on.
    /// </summary>
    public float GetEnvironmentVolume() => gameSettingLocalSaveData.GetSeVolume();

    public void SaveRestaurantSnapshot(RestaurantSnapshot snapshot) => mainRestaurantLocalSaveData.SetRestaurantSnapshot(snapshot);
    public RestaurantSnapshot? GetRestaurantSnapshot() => mainRestaurantLocalSaveData.GetMainSnapShot();
    /// <summary>
    /// BusinessDay calls this at dawn before it requests the new plan, so that yesterday's guests
    /// are not restored into it.
    /// </summary>
    public void ClearRestaurantSnapShot() => mainRestaurantLocalSaveData.ClearMainRestaurantSnapShotData();

    public Event? GetOpenEvent(DateTime currentTime) => eventFactory.GetOpenEvent(currentTime);

    public async Task<GeneratedMainGameDataContainer?> RequestGenerateGameApiAsync()
    {
        var response = await requestRunnerManager.PostAsync<GenerateGameResponse>(Endpoints.GenerateGame);
        // Without a UserGame there is no day at all. A UserGame without JsonGameData still gives a
        // container: DaySchedule finds no groups in it, but the closing time and the tapped signs
        // reach the caller.
        if (response.UserGame is not { } game) return null;
        // The plan is JSON text inside the response and needs a second reading. Malformed text
        // throws a JsonException to the caller.
        var day = game.JsonGameData is { } text ? JsonSerializer.Deserialize<GeneratedMainGameData>(text, ProtocolJson.Options) : null;
        return new(day, game, response.LeaveMaxAt);
    }

    public async Task<GeneratedEventDataContainer> RequestGenerateEventApiAsync(int eventId)
    {
        var response = await requestRunnerManager.PostAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly.For(eventId));
        var most = gameSettingFactory.GetInt("event_suddenly_good_num_daily_max", 0);
        // A missing timeline counts as an empty one.
        return new(response.EventSuddenlyGoodNumDaily, Trim(response.EventSuddenlyGoodTimeline ?? [], response.EventSuddenlyGoodNumDaily, most), response.ExpireAt);
    }

    /// <summary>Together with those that count already there are never more than the day allows. The earliest stay.</summary>
    public static List<long> Trim(IReadOnlyList<long> timeline, int counted, int most) => [.. timeline.Take(Math.Max(0, most - counted))];
}
