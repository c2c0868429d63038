using System.Text.Json;
using Hidamari.Game.Core.GameSettings;
using Hidamari.Game.Core.LocalSaveData;
using Hidamari.Game.Core.Times;
using Hidamari.Game.Domain.Characters;
using Hidamari.Game.Domain.Events;
using Hidamari.Game.Domain.Users;
using Hidamari.Game.Restaurant.Clock;
using Hidamari.Game.Restaurant.Customers;
using Hidamari.Game.Restaurant.Menus;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Game.Restaurant.Tables;
using Hidamari.Game.Server.Requests;
using Hidamari.Protocol;
using R3;

namespace Hidamari.Game.Restaurant.Days;

/// <summary>All data of the living restaurant: what the server plans, what the master data says, what the device keeps.</summary>
public sealed class MainSceneRepository(
    CustomerFactory customerFactory, MainMenuFactory mainMenuFactory, MainTableFactory mainTableFactory, CharacterFactory characterFactory,
    GameSettingFactory gameSettingFactory, MainRestaurantLocalSaveData mainRestaurantLocalSaveData, GameSettingLocalSaveData gameSettingLocalSaveData,
    IRequestRunnerManager requestRunnerManager, AppDateTime dateTime, UserData userData, EventFactory eventFactory)
{
    /// <summary>The server's clock.</summary>
    public DateTime CurrentTime => dateTime.Now;
    public long CurrentUnixTime => DateTimeUtility.ConvertJstDateTimeToUnixTime(dateTime.Now);
    public ReadOnlyReactiveProperty<int> StoreLevel => userData.StoreLevel;

    public List<MainMenu> GetAllMainMenu() => mainMenuFactory.GetAllMainMenuData();
    public MainMenu GetMainMenu(int menuId) => mainMenuFactory.GetMainMenuData(menuId);

    public CustomerGroupData GetCustomerGroupData(int customerGroupId, IEnumerable<int> menuIds, long spawnTime = 0) =>
        customerFactory.GetCustomerGroupData(customerGroupId, [.. menuIds.Select(GetMainMenu)], spawnTime);

    public List<MainMapTable> GetAllTableData() => mainTableFactory.GetAllMainMapTable();
    public MainMapTable GetTableData(int tableId) => mainTableFactory.GetMainMapTable(tableId);
    public List<MainMapTable> GetUnLockTableData(int storeLevel) => GetAllTableData().FindAll(table => table.OpenStoreLevel <= storeLevel);

    /// <summary>Tables whose orders go into the kitchen at once. A fraction is the chance of one more.</summary>
    public float GetMaxCookingCapacity() => gameSettingFactory.GetFloat(MainAreaConstant.MaxCookingCapacity, 3);
    public int GetMainCustomerWaitingQueueLength() => gameSettingFactory.GetInt(MainAreaConstant.MainCustomerWaitingQueueLength, 3);

    /// <summary>Seconds over which the groups of a day are spread.</summary>
    public int GetTimeCycleInterval() => gameSettingFactory.GetInt(MainAreaConstant.DAY_NIGHT_SWITCH_INTERVAL_KEY, TimeCycleRepository.DAY_TIME_SECONDS);

    /// <summary>Seconds that a rare guest stays away after it left.</summary>
    public long MainUniqueCharacterInterval => gameSettingFactory.GetInt(MainAreaConstant.MainUniqueCharacterInterval, 0);
    public float GetWaitMotionDuration() => gameSettingFactory.GetInt(MainAreaConstant.WaitMotionDuration, 5);

    /// <summary>The cat who washes up.</summary>
    public UnplayableCharacter GetWasher() => characterFactory.CreateUnplayableCharacter(gameSettingFactory.GetInt("main_character_washer_id", 0));

    public float GetEnvironmentVolume() => gameSettingLocalSaveData.GetSeVolume();

    public void SaveRestaurantSnapshot(RestaurantSnapshot snapshot) => mainRestaurantLocalSaveData.SetRestaurantSnapshot(snapshot);
    public RestaurantSnapshot? GetRestaurantSnapshot() => mainRestaurantLocalSaveData.GetMainSnapShot();
    public void ClearRestaurantSnapShot() => mainRestaurantLocalSaveData.ClearMainRestaurantSnapShotData();

    public Event? GetOpenEvent(DateTime currentTime) => eventFactory.GetOpenEvent(currentTime);

    /// <summary>None when the server plans nothing.</summary>
    public async Task<GeneratedMainGameDataContainer?> RequestGenerateGameApiAsync()
    {
        var response = await requestRunnerManager.PostAsync<GenerateGameResponse>(Endpoints.GenerateGame);
        if (response.UserGame is not { } game) return null;
        var day = game.JsonGameData is { } text ? JsonSerializer.Deserialize<GeneratedMainGameData>(text, ProtocolJson.Options) : null;
        return new(day, game, response.LeaveMaxAt);
    }

    public async Task<GeneratedEventDataContainer> RequestGenerateEventApiAsync(int eventId)
    {
        var response = await requestRunnerManager.PostAsync<GenerateEventSuddenlyResponse>(Endpoints.GenerateEventSuddenly.For(eventId));
        var most = gameSettingFactory.GetInt("event_suddenly_good_num_daily_max", 0);
        return new(response.EventSuddenlyGoodNumDaily, Trim(response.EventSuddenlyGoodTimeline ?? [], response.EventSuddenlyGoodNumDaily, most), response.ExpireAt);
    }

    /// <summary>Together with those that count already there are never more than the day allows. The earliest stay.</summary>
    public static List<long> Trim(IReadOnlyList<long> timeline, int counted, int most) => [.. timeline.Take(Math.Max(0, most - counted))];
}
