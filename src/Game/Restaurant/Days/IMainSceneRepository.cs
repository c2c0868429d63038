using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Customers;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.Days;

/// <summary>All data of the living restaurant: what the server plans, what the master data says, what the device keeps.</summary>
public interface IMainSceneRepository
{
    /// <summary>The server's clock.</summary>
    DateTime CurrentTime { get; }
    long CurrentUnixTime { get; }
    ReadOnlyReactiveProperty<int> StoreLevel { get; }

    List<MainMenu> GetAllMainMenu();
    MainMenu GetMainMenu(int menuId);

    /// <summary>Tables whose orders go into the kitchen at once. A fraction is the chance of one more.</summary>
    float GetMaxCookingCapacity();

    List<CustomerGroup> GetAllCustomerGroup();

    /// <summary>None when the master data no longer knows it.</summary>
    CustomerGroup? GetCustomerGroup(int customerGroupId);
    List<CustomerSet> GetAllCustomerSet();
    List<Customer> GetAllCustomer();
    CustomerGroupData GetCustomerGroupData(int customerGroupId);
    CustomerGroupData GetCustomerGroupData(CustomerGroup customerGroup);
    int GetMainCustomerWaitingQueueLength();

    /// <summary>How fast the kitchen works at the present level.</summary>
    float GetCurrentStoreSpeed();

    List<MainMapTable> GetAllTableData();
    MainMapTable GetTableData(int tableId);
    List<MainMapTable> GetUnLockTableData(int storeLevel);
    List<MainMapWall> GetAllWallData();

    /// <summary>None when the server plans nothing.</summary>
    Task<GeneratedMainGameDataContainer?> RequestGenerateGameApiAsync();

    /// <summary>Seconds over which the groups of a day are spread.</summary>
    int GetTimeCycleInterval();

    /// <summary>Seconds that a rare guest stays away after it left.</summary>
    long MainUniqueCharacterInterval { get; }

    void SaveRestaurantSnapshot(RestaurantSnapshot snapshot);
    RestaurantSnapshot? GetRestaurantSnapshot();
    void ClearRestaurantSnapShot();

    float GetEnvironmentVolume();

    /// <summary>The cat who washes up.</summary>
    UnplayableCharacter GetWasher();
    float GetWaitMotionDuration();
    Task<GeneratedEventDataContainer> RequestGenerateEventApiAsync(int eventId);
    Event? GetOpenEvent(DateTime currentTime);
}
