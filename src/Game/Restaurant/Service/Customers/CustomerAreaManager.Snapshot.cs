using Hidamari.Client.Domain.Customers;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.Service.Customers;

partial class CustomerAreaManager
{
    /// <summary>Seconds from the door to the table, to the bowl and to the till.</summary>
    const int WayIn = 6, Cooking = 40, LongestMeal = 90;

    /// <summary>Adds who sits where.</summary>
    public void SetDataToRestaurantSnapShot(RestaurantSnapshot snapshot)
    {
        foreach (var table in Tables)
        {
            if (table.State is TableState.Empty or TableState.Used || table.CustomerGroupId == 0) continue;
            snapshot.CustomerGroupIdList.Add(table.CustomerGroupId);
            snapshot.TableIdList.Add(table.TableId);
            snapshot.TableStateList.Add(table.State);
            snapshot.TakenAtList.Add(table.TakenAt);
            snapshot.MainMenuIdData.Add([.. table.MainMenuList.Select(menu => menu.Id)]);
        }
        snapshot.UniqueCharacterData = uniqueCharacters;
        snapshot.GenerateProgress = Progress;
        snapshot.GuidedGroups = [.. guidedGroups];
    }

    /// <summary>Seats the guests again, unless they have eaten and gone by now. Those of a table that is gone, or whom the master data no longer knows, do not come back.</summary>
    public void SetRestaurantData(RestaurantSnapshot snapshot)
    {
        for (var i = 0; i < snapshot.CustomerGroupIdList.Count; i++)
        {
            var (id, takenAt) = (snapshot.TableIdList[i], snapshot.TakenAtList.ElementAtOrDefault(i));
            if (takenAt != 0 && takenAt + LongestMeal <= repository.CurrentUnixTime) continue;
            if (GetValidTables().Find(table => table.TableId == id) is { State: TableState.Empty } table)
            {
                table.TakenAt = takenAt;
                Restore(table, snapshot.CustomerGroupIdList[i], snapshot.MainMenuIdData[i], snapshot.TableStateList[i]);
            }
        }
        uniqueCharacters = snapshot.UniqueCharacterData;
    }

    /// <summary>
    /// Those whose time has come while the player was elsewhere sit at their tables or stand in line already: the hall is never empty, and nobody
    /// sees the same ones come in again.
    /// </summary>
    public void ShowWhoCame() => comingGroups = new([.. comingGroups.Where(group => !IsInside(group))]);

    bool IsInside(CustomerGroupData group)
    {
        var seconds = repository.CurrentUnixTime - group.SpawnTime;
        if (seconds < 0 || group.CustomerList.Exists(guest => StaysAway(guest) || IsHere(guest))) return false;
        if (seconds >= WayIn && GetEmptyTable(group.CustomerGroup.SeatsNum) is { } table)
        {
            KeepAway(group);
            table.TakenAt = group.SpawnTime;
            guidedGroups.Add(group.Number);
            Restore(table, group.CustomerGroup.Id, [.. group.MainMenuList.Select(menu => menu.Id)], seconds < Cooking ? TableState.Arrived : TableState.Served);
            return true;
        }
        if (group.CustomerGroup.SeatsNum != 1 || waitingQueue.IsMaxQueue) return false;
        waitingQueue.Stand(LetIn(group));
        return true;
    }

    void Restore(MainAreaTable table, int customerGroupId, List<int> menuIds, TableState state)
    {
        CustomerGroupData group;
        try { group = repository.GetCustomerGroupData(customerGroupId) with { MainMenuList = [.. menuIds.Select(repository.GetMainMenu)] }; }
        catch (KeyNotFoundException e)
        {
            Engine.Logging.Log.Warning($"Table {table.TableId} stays empty: {e.Message}");
            return;
        }
        table.CustomerList = [.. group.CustomerList.Zip(table.SeatList, (customer, seat) => Spawn(customer, seat.EnterPosition.Position))];
        for (var i = 0; i < table.CustomerList.Count; i++)
        {
            var guest = table.CustomerList[i];
            guest.AssignedTable = table;
            guest.PositionUpdate();
            guest.Sit(table.SeatList[i], animate: false);
        }
        (table.MainMenuList, table.CustomerGroupId) = (group.MainMenuList, customerGroupId);
        table.State = state switch
        {
            // They order anew: nobody remembers how far the kitchen was.
            TableState.Assigned or TableState.Arrived or TableState.Ordered => TableState.Arrived,
            TableState.Served or TableState.Eating => TableState.Served,
            _ => TableState.EatFinished,
        };
    }
}
