using Hidamari.Game.Restaurant.Service.Tables;
using static Hidamari.Game.Restaurant.Service.Hall.MainAreaHallRequestContent;

namespace Hidamari.Game.Restaurant.Service.Hall;

/// <param name="TableList">Empty for a payment.</param>
public sealed record MainAreaHallRequestContent(MainAreaHallRequestContent.RequestType Type, IReadOnlyList<MainAreaTable> TableList)
{
    public enum RequestType { Order, Payment, Topping, ServeNormal, ServeCounter }

    public MainAreaTable MainTable => TableList[0];
}

/// <summary>What waits for the cats of the hall, the oldest first.</summary>
public sealed class MainAreaHallNotifier
{
    readonly List<MainAreaHallRequestContent> orderList = [];

    public IReadOnlyList<MainAreaHallRequestContent> OrderList => orderList;
    public bool HasOrder => orderList.Count > 0;
    public bool HasOrderType(RequestType type) => orderList.Exists(order => order.Type == type);

    /// <summary>From the start of cooking until the bowls stand on the counter.</summary>
    public bool IsKitchenBusy { get; set; }

    public void AddOrderRequest(MainAreaTable table) => orderList.Add(new(RequestType.Order, [table]));
    public void AddPaymentRequest() => orderList.Add(new(RequestType.Payment, []));
    public void AddToppingRequest(IReadOnlyList<MainAreaTable> tables) => orderList.Add(new(RequestType.Topping, tables));

    public void AddServeNormalRequest(MainAreaTable table) => orderList.Add(new(RequestType.ServeNormal, [table]));

    /// <summary>The topping chef serves the counter himself.</summary>
    public void AddServeCounterRequest(MainAreaTable table) => orderList.Add(new(RequestType.ServeCounter, [table]));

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
            if (orderList[i].Type == RequestType.Order)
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
