using Hidamari.Game.Restaurant.Tables;

namespace Hidamari.Game.Restaurant.Hall;

public enum HallRequestType { Order, Payment, Topping, ServeNormal, ServeCounter }

/// <param name="TableList">Empty for a payment.</param>
public sealed record HallRequest(HallRequestType Type, IReadOnlyList<MainAreaTable> TableList)
{
    public MainAreaTable MainTable => TableList[0];
}

/// <summary>What waits for the cats of the hall, the oldest first.</summary>
public sealed class MainAreaHallNotifier
{
    readonly List<HallRequest> orderList = [];

    public IReadOnlyList<HallRequest> OrderList => orderList;
    public bool HasOrder => orderList.Count > 0;
    public bool HasOrderType(HallRequestType type) => orderList.Exists(order => order.Type == type);

    /// <summary>From the start of cooking until the bowls stand on the counter.</summary>
    public bool IsKitchenBusy { get; set; }

    public void AddOrderRequest(MainAreaTable table) => orderList.Add(new(HallRequestType.Order, [table]));
    public void AddPaymentRequest() => orderList.Add(new(HallRequestType.Payment, []));
    public void AddToppingRequest(IReadOnlyList<MainAreaTable> tables) => orderList.Add(new(HallRequestType.Topping, tables));

    /// <summary>The topping chef serves the counter himself; elsewhere a clerk does.</summary>
    public void AddServeRequest(MainAreaTable table) =>
        orderList.Add(new(table.TableData.IsCounter ? HallRequestType.ServeCounter : HallRequestType.ServeNormal, [table]));

    public void RemoveAt(int index) => orderList.RemoveAt(index);

    /// <summary>
    /// Takes orders for the kitchen, from the oldest on: as many as it holds, where a fraction is the chance of one more.
    /// </summary>
    /// <param name="draw">From 0 to 1.</param>
    public List<MainAreaTable> TakeOrders(float capacity, float draw)
    {
        var whole = (int)capacity;
        var most = draw <= capacity - whole ? whole + 1 : whole;
        var batch = new List<MainAreaTable>();
        for (var i = 0; i < orderList.Count;)
        {
            if (orderList[i].Type == HallRequestType.Order)
            {
                batch.Add(orderList[i].MainTable);
                orderList.RemoveAt(i);
            }
            else i++;
            if (batch.Count >= most) break;
        }
        return batch;
    }

    public void Reset()
    {
        orderList.Clear();
        IsKitchenBusy = false;
    }
}

/// <summary>Batches of tables that wait for the chef.</summary>
public sealed class MainAreaOrderNotifier
{
    readonly Queue<IReadOnlyList<MainAreaTable>> requestQueue = [];

    public bool HasOrder => requestQueue.Count > 0;
    public void AddOrderRequest(IReadOnlyList<MainAreaTable> tables) => requestQueue.Enqueue(tables);
    public IReadOnlyList<MainAreaTable> DequeueOrder() => requestQueue.Dequeue();
    public void Clear() => requestQueue.Clear();
}
