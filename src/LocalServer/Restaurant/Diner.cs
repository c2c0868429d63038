using System.Globalization;
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;
using Hidamari.Masters.Rules;

namespace Hidamari.LocalServer.Restaurant;

/// <summary>The restaurant of the calling player: its days and what they earn.</summary>
sealed class Diner(Call call)
{
    /// <summary>Seconds by which a client may see the day turn before the server does: so far a time server may set the clock back while the game is open.</summary>
    const int Tolerance = 30;

    readonly Player player = call.Player;
    readonly GameRules rules = call.Rules;
    readonly OpeningHours hours = new(call.Player.User.Only!.TutorialEndAt);

    /// <summary>When the earnings of an absence reach their cap; 0 before the first opening.</summary>
    public long LeaveMaxAt => Ledger is { } ledger ? hours.ClosesAt(ledger.Unpaid().Skip(rules.AwayMaxDays - 1).First()) : 0;

    Ledger? Ledger => player.Ledger.Only?.AsOf(hours.DayAt(call.Now + Tolerance));

    /// <summary>The clock was set back to before there was this restaurant. It can't stay closed until then.</summary>
    public static void PutRight(Call call)
    {
        if (call.Player.User.Only!.TutorialEndAt > call.Now + Tolerance) FirstOpening.Repeat(call.Player, call.Now);
    }

    /// <summary>The day that runs, or by night the one that has ended. From its first call on it stays as it is.</summary>
    public BusinessDay? Today()
    {
        var time = call.Now + Tolerance;
        var number = hours.DayAt(time);
        if (Ledger is not { } ledger || number < 0) return null;
        if (player.Days.Find(BusinessDay.IdOf(number)) is { } known) return known;

        var day = Plan(number) with { IsMissed = call.Now >= hours.ClosesAt(number) };
        player.Days.RemoveAll(old => ledger.IsPaid(old.Number) || old.Number > number);
        player.Days.Put(day);
        return day;
    }

    public long ClosesAt(BusinessDay day) => hours.ClosesAt(day.Number);

    public int SignPoint(BusinessDay day) => rules.GoodSignPoint + day.StoreLevel / rules.GoodSignPointLevels;

    /// <summary>Counts good signs, by the time of their appearance: each once, and only those that there were.</summary>
    public void Tap(IEnumerable<long> signs)
    {
        foreach (var tapped in signs.Where(sign => sign <= call.Now + Tolerance).GroupBy(hours.DayAt))
            if (player.Days.Find(BusinessDay.IdOf(tapped.Key)) is { IsMissed: false } day && !Ledger!.IsPaid(day.Number))
                player.Days.Put(day with { Tapped = [.. day.Tapped.Union(tapped.Intersect(day.Plan.WinningData!.SuddenlyGoodTimeline!))] });
    }

    /// <summary>Pays the day that has just ended. A day that the player never saw is left to the earnings of the absence.</summary>
    public ReceiveRevenue Collect()
    {
        var time = call.Now + Tolerance;
        // The clock was set back while that day ran, and the client learns of it only now. The day comes again, and is paid again.
        if (player.Days.LastOrDefault(day => day.Number > hours.DayAt(time) && !player.Ledger.Only!.IsPaid(day.Number)) is { } lost)
        {
            player.Days.Remove(lost);
            return Pay(lost);
        }
        var number = hours.LastClosedDay(time);
        if (player.Days.Find(BusinessDay.IdOf(number)) is not { IsMissed: false } day || Ledger!.IsPaid(number)) throw new Refusal(StatusCode.STATUS_REVENUE_RECEIVED);
        player.Ledger.Put(Ledger.Pay(number));
        return Pay(day);
    }

    ReceiveRevenue Pay(BusinessDay day)
    {
        var (sales, likes, effect) = Earnings(day);
        var total = sales + likes * effect;
        Pay(total, day.Plan.WinningData!.TotalCustomerNum);
        return new ReceiveRevenue
        {
            Visitors = Text(day.Plan.WinningData.TotalCustomerNum),
            Breakdown = [.. day.Plan.OrderedMenuListDesc!.Select(dish => new Breakdown { MenuId = dish.OrderMenuId, Sum = dish.Sum })],
            Sales = Text(sales),
            Good = likes,
            TotalEffect = effect,
            Total = Text(total),
        };
    }

    /// <summary>What the closed days are worth that nobody has received. More of them than the limit add nothing.</summary>
    public (decimal Coins, decimal Bowls) AwayEarnings()
    {
        if (Ledger is not { } ledger) return (0, 0);
        var closed = hours.LastClosedDay(call.Now);
        var (coins, bowls) = (0m, 0m);
        foreach (var number in ledger.Unpaid().TakeWhile(day => day <= closed).Take(rules.AwayMaxDays))
        {
            var known = player.Days.Find(BusinessDay.IdOf(number));
            var day = known ?? Plan(number);
            var (sales, likes, effect) = Earnings(day);
            var share = (known is { IsMissed: false } ? rules.AwayOpenedPercent : rules.AwayClosedPercent) / 100m;
            coins += share * (sales + likes * effect);
            bowls += share * day.Plan.WinningData!.TotalCustomerNum;
        }
        return (Math.Floor(coins), Math.Floor(bowls));
    }

    public void CollectAway()
    {
        if (Ledger is not { } ledger) return;
        var (coins, bowls) = AwayEarnings();
        Pay(coins * rules.AwayFactor, bowls * rules.AwayFactor);
        player.Ledger.Put(ledger.PayUntil(hours.LastClosedDay(call.Now)));
    }

    BusinessDay Plan(int number)
    {
        var level = player.Store.Only!.Level;
        return new(number, level, new DayPlanner(call.Masters, rules).Plan($"{player.Id}/{number}", level, hours.OpensAt(number)));
    }

    (decimal Sales, int Likes, int Effect) Earnings(BusinessDay day) => (
        day.Plan.OrderedMenuListDesc!.Sum(dish => dish.Sum * (decimal)(call.Masters.MenuMasterTable.FindById(dish.OrderMenuId)?.Price ?? 0)),
        day.Plan.WinningData!.TotalCustomerNum * rules.CustomerGoodPoint + day.Tapped.Length * SignPoint(day),
        new Effects(player, call.Masters).Total);

    void Pay(decimal coins, decimal bowls)
    {
        new Inventory(player, call.Masters, call.Now).AddCurrency(Inventory.Coin, coins);
        player.CoinsEarned.Put(new((player.CoinsEarned.Only?.Total ?? 0) + coins));
        var missions = new MissionBook(call);
        missions.Count(MissionAchieveType.Coin, coins);
        missions.Count(MissionAchieveType.Noodle, bowls);
    }

    static string Text(decimal number) => number.ToString(CultureInfo.InvariantCulture);
}
