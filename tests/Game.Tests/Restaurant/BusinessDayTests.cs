using Hidamari.Game.Restaurant.Area;
using Hidamari.Game.Restaurant.Characters;
using Hidamari.Game.Restaurant.Clock;
using Hidamari.Game.Restaurant.Customers;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Kitchen;
using Hidamari.Game.Restaurant.Sales;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Game.Restaurant.Tables;
using R3;

namespace Hidamari.Game.Tests.Restaurant;

[Collection("records"), Trait("speed", "slow")]
public sealed class BusinessDayTests : IDisposable
{
    readonly OpenRestaurant diner = new();

    public void Dispose() => diner.Dispose();

    CustomerAreaManager Customers => diner.Get<CustomerAreaManager>();
    DayNightScheduler Clock => diner.Get<DayNightScheduler>();

    void Run(double seconds, Action? everyFrame = null)
    {
        for (var left = (int)(seconds * 60); left > 0; left--)
        {
            diner.World.Step();
            everyFrame?.Invoke();
        }
        Assert.Empty(diner.Errors);
    }

    void RunTo(TimeCycle timeCycle)
    {
        for (var left = 700; Clock.CurrentTimeCycle != timeCycle; left--)
        {
            Assert.True(left > 0, $"There is no {timeCycle}.");
            Run(1);
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void A_player_sees_guests_at_once_and_everybody_of_a_whole_day_is_served(int storeLevel)
    {
        if (storeLevel > 1)
        {
            diner.RaiseStore(storeLevel);
            diner.Reopen(secondsLater: 1);
        }
        var first = new MealWatch(Customers, diner.Get<RestaurantStaff>());
        Run(10, first.Look);
        Assert.Contains(Customers.Characters, guest => guest.Body.View.Object.Active);
        Run(50, first.Look);
        Assert.NotEqual(0, first.Served);

        RunTo(TimeCycle.Night);
        Assert.Empty(Customers.Characters);
        Assert.All(Customers.Tables, table => Assert.Equal(TableState.Empty, table.State));
        Assert.Equal(0, diner.Get<DailySalesManager>().TotalCoin.CurrentValue);

        decimal sales = 0;
        diner.Get<BusinessDay>().OnGenerated.Subscribe(plan => sales = plan!.GeneratedMainGameData!.OrderedMenuListDesc!.Sum(dish => dish.Sum * Price(dish.OrderMenuId)));
        RunTo(TimeCycle.Day);
        var day = new MealWatch(Customers, diner.Get<RestaurantStaff>());
        Run(590, day.Look);
        Assert.True(day.Served >= day.Groups * 480 / 600, $"Only {day.Served} of {day.Groups} groups were served.");
        Assert.Equal("", day.Stuck);
        // What the server will pay for is what was paid at the till, and what the last guests still owe.
        Run(5);
        Assert.Equal(sales, diner.Get<DailySalesManager>().TotalCoin.CurrentValue
            + Customers.Tables.Sum(table => table.Price)
            + Customers.WaitingQueue.WaitingQueue.Concat(Customers.WaitingQueue.SpawningQueue).Sum(group => group.CustomerGroupData.Price));
    }

    int Price(int menuId) => diner.Get<MainSceneRepository>().GetMainMenu(menuId).Price;

    [Fact]
    public void A_day_goes_on_where_the_player_left_it_and_the_next_one_begins_anew()
    {
        Run(100);
        var (seated, progress) = (Seated(), Customers.Progress);
        Assert.NotEmpty(seated);
        diner.World.Scenes.Find<MainAreaManager>()!.SaveRestaurantSnapshot();

        diner.Reopen(secondsLater: 5);
        Assert.Equal(seated, Seated());
        Assert.Equal(progress, Customers.Progress);
        var watch = new MealWatch(Customers, diner.Get<RestaurantStaff>());
        Run(60, watch.Look);
        Assert.NotEqual(0, watch.Served);

        // To the middle of the next day: its first guests did not come yesterday.
        diner.World.Scenes.Find<MainAreaManager>()!.SaveRestaurantSnapshot();
        diner.Reopen(secondsLater: 1200);
        Assert.Equal(0, Customers.Progress);
        Run(10);
        Assert.NotEqual(0, Customers.Progress);
    }

    string[] Seated() => [.. Customers.Tables.Where(table => table.State is not (TableState.Empty or TableState.Used))
        .Select(table => $"{table.TableId}: {table.CustomerGroupId} eats {string.Join(", ", table.MenuList.Select(menu => menu.Name))}")];

    /// <summary>Counts meals and notices who stays at one thing for longer than it can take.</summary>
    internal sealed class MealWatch(CustomerAreaManager customers, RestaurantStaff staff)
    {
        const int Longest = 60 * 60;

        readonly Dictionary<MainAreaTable, TableState> states = [];
        readonly Dictionary<MainCharacter, (object What, int Frames)> doing = [];

        public int Groups { get; } = customers.Progress + customers.GroupsToCome;
        public int Served { get; private set; }
        public string Stuck { get; private set; } = "";

        public void Look()
        {
            foreach (var table in customers.Tables)
            {
                if (table.State == TableState.Eating && states.GetValueOrDefault(table) != TableState.Eating) Served++;
                states[table] = table.State;
            }
            foreach (var cat in staff.All) Look(cat, (cat.IsBusy, cat.IsBusy));
            foreach (var guest in customers.Characters)
                if (guest.Body.View.Object.Active) Look(guest, guest.State);
        }

        void Look(MainCharacter character, object what)
        {
            var before = doing.GetValueOrDefault(character);
            doing[character] = what.Equals(before.What) ? (what, before.Frames + 1) : (what, 0);
            if (doing[character].Frames == Longest && what is not (false, false)) Stuck += $"{character.Body.Model.GetName} at {character.State}; ";
        }
    }
}
