namespace Hidamari.Game.Hud.Clock;

public readonly record struct DailySalesOrderHistoryItem(decimal Coin, float Like);

/// <summary>What the running half of the day has brought so far, for display only: the server reckons the real revenue.</summary>
public sealed class DailySalesManager
{
    readonly List<DailySalesOrderHistoryItem> orderHistory = [];
    readonly ReactiveProperty<decimal> totalCoin = new();
    readonly ReactiveProperty<float> totalLike = new();

    public ReadOnlyReactiveProperty<decimal> TotalCoin => totalCoin;
    public ReadOnlyReactiveProperty<float> TotalLike => totalLike;

    public void Reset(decimal coin, int like)
    {
        orderHistory.Clear();
        totalCoin.Value = coin;
        totalLike.Value = like;
    }

    /// <summary>The totals are always the sums of what came since the last reset.</summary>
    public void AddOrderInfo(DailySalesOrderHistoryItem item)
    {
        orderHistory.Add(item);
        totalCoin.Value = orderHistory.Sum(order => order.Coin);
        totalLike.Value = orderHistory.Sum(order => order.Like);
    }

    public void AddSuddenlyGoodSign(float goodPoint) => AddOrderInfo(new(0, goodPoint));
}
