using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Restaurant.Service.Customers;

partial class CustomerAreaManager
{
    /// <summary>Seconds between friends who go the same way, one behind the other.</summary>
    const float FriendsApart = .45f;

    void CheckWaitingQueue()
    {
        foreach (var group in waitingQueue.WaitingQueue)
        {
            if (GetEmptyTable(group.SeatsNum) is not { } table) continue;
            GuideToTable(table, group);
            waitingQueue.DequeueGroup(group);
            return;
        }
        if (!waitingQueue.CanSpawn || waitingQueue.Next(group => GetEmptyTable(group.SeatsNum) != null) is not { } next) return;
        waitingQueue.LetIn(next);
        GuideToTable(GetEmptyTable(next.SeatsNum)!, next);
    }

    /// <summary>Any of those that fit.</summary>
    MainAreaTable? GetEmptyTable(int groupSize)
    {
        var (chosen, count) = (default(MainAreaTable), 0);
        foreach (var table in Tables)
            if (table.State == TableState.Empty && table.TableData.SeatCount == groupSize && IsValid(table) && Random.Shared.Next(++count) == 0) chosen = table;
        return chosen;
    }

    void GuideToTable(MainAreaTable table, WaitingGroup group)
    {
        var (data, guests) = (group.CustomerGroupData, group.CharacterList);
        (table.State, table.TakenAt) = (TableState.Assigned, repository.CurrentUnixTime);
        table.CustomerList = guests;
        table.CustomerGroupId = data.CustomerGroup.Id;
        table.MainMenuList = data.MainMenuList;
        var coming = Math.Min(table.SeatList.Count, guests.Count);
        for (var i = 0; i < coming; i++) GoInAsync(guests[i], table.SeatList[i], i * FriendsApart).Forget();
        guidedGroups.Add(data.Number);

        // Friends come in one behind the other, not as a clump.
        async Task GoInAsync(MainCharacter guest, Seat seat, float delay)
        {
            guest.AssignedTable = table;
            await Wait.Seconds(delay);
            if (guest.IsDestroyed) return;
            guest.Body.SetActive(true);
            guest.Body.Agent.SetFreeze(false);
            guest.Body.Agent.SetAvoidanceType(true);
            guest.Move(seat.EnterPosition, redirect: true).Then(() =>
            {
                guest.Sit(seat);
                if (--coming == 0) table.State = TableState.Arrived;
            });
        }
    }

    /// <summary>The first who is up pays at the till, the others wait beside it, then they leave one after the other.</summary>
    void ExitRestaurant(MainAreaTable table)
    {
        table.State = TableState.Used;
        var isPaid = false;
        var standing = new List<MainCharacter>();
        // Friends do not rise in step; who sits nearest to the way goes first, so that nobody has to pass the others.
        for (var i = 0; i < table.CustomerList.Count; i++) GoAsync(table.CustomerList[^(i + 1)], i * .4f + Random.Shared.NextSingle() * .25f).Forget();

        async Task GoAsync(MainCharacter guest, float delay)
        {
            await Wait.Seconds(delay);
            if (guest.IsDestroyed) return;
            await guest.StandUpAsync();
            if (guest.IsDestroyed) return;
            if (isPaid)
            {
                Leave(guest);
                return;
            }
            standing.Add(guest);
            if (standing.Count > 1)
            {
                guest.Move(places.Cashier.GetIndexPoint(standing.Count - 1)).Then(guest.None);
                return;
            }
            // It makes room for nobody, or others would keep it from the till.
            guest.Body.Agent.SetAvoidanceTypeWithDelay(false).Forget();
            guest.Payment(places.Cashier).Then(() =>
            {
                isPaid = true;
                Pay(table);
                table.Clear();
                LeaveInTurnAsync(standing).Forget();
            });
        }
    }

    async Task LeaveInTurnAsync(IReadOnlyList<MainCharacter> guests)
    {
        foreach (var guest in guests)
        {
            if (!guest.IsDestroyed) Leave(guest);
            await Wait.Seconds(FriendsApart);
        }
    }

    void Pay(MainAreaTable table)
    {
        dailySales.AddOrderInfo(new(table.Price, table.CustomerList.Count * customerGoodPoint));
        paymentEffect.PlayEffect();
        hallNotifier.AddPaymentRequest();
    }

    void Leave(MainCharacter guest) => guest.Exit(plan.Guests!.Exit).Then(() => Remove(guest));
}
