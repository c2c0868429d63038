using Hidamari.Client.Domain.Customers;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Service.Customers;
using R3;

namespace Hidamari.Desktop.Bench.Days;

/// <summary>
/// Compares a day that was watched from opening to closing with what the server will pay for it: everybody who was due in the first eight
/// minutes has eaten, and what was paid at the till and is still owed is what the server reckons.
/// </summary>
sealed class ClosingTime(ILifetimeScope restaurant, Findings findings) : IDisposable
{
    const int Seconds = 600, Fair = 480;

    readonly CustomerAreaManager customers = restaurant.Resolve<CustomerAreaManager>();
    readonly DayNightScheduler clock = restaurant.Resolve<DayNightScheduler>();
    readonly IMainSceneRepository repository = restaurant.Resolve<IMainSceneRepository>();
    readonly DailySalesManager sales = restaurant.Resolve<DailySalesManager>();
    readonly SerialDisposable plans = new();
    decimal expected;
    long wholeDay = -1, checkedDay = -1;
    int servedBefore;

    /// <summary>Whole days that were compared.</summary>
    public int Days { get; private set; }

    public ClosingTime Listen()
    {
        plans.Disposable = restaurant.Resolve<BusinessDay>().OnGenerated.Subscribe(plan =>
        {
            expected = plan?.GeneratedMainGameData?.OrderedMenuListDesc?.Sum(dish => (decimal)dish.Sum * repository.GetMainMenu(dish.OrderMenuId).Price) ?? 0;
            var day = clock.CurrentTimeCycleData;
            if (repository.CurrentTime < day.StartTime.AddSeconds(5)) wholeDay = day.CycleId;
        });
        return this;
    }

    /// <param name="served">Groups so far, since the restaurant was opened.</param>
    public void Look(int served)
    {
        var day = clock.CurrentTimeCycleData.CycleId;
        if (!clock.IsDayTime || wholeDay != day) servedBefore = served;
        else if (clock.SecondsUntilNextCycle.CurrentValue <= 2 && checkedDay != day)
        {
            checkedDay = day;
            Compare(served - servedBefore);
        }
    }

    void Compare(int served)
    {
        Days++;
        var queue = customers.WaitingQueue;
        CustomerGroupData[] outside = [.. customers.ComingGroups, .. queue.WaitingQueue.Concat(queue.SpawningQueue).Select(group => group.CustomerGroupData)];
        var groups = customers.Progress + outside.Length;
        if (served < groups * Fair / Seconds) findings.Unserved.Add($"{served} of {groups} groups had their bowls at closing time");
        var seen = sales.TotalCoin.CurrentValue + customers.Tables.Sum(table => table.Price) + outside.Sum(group => group.Price);
        if (seen != expected) findings.LostRevenue.Add($"the guests of a day were worth {seen}, and the server reckons {expected}");
    }

    public void Dispose() => plans.Dispose();
}
