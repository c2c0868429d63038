/*
 * Checks small rules of the restaurant's day by plain calls, without opening a restaurant: when
 * groups arrive, how many signs an event may bring, how many orders the kitchen takes, and how
 * bowls line up on the counter.
 */
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Service.Hall;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class DayRulesTests
{
    /// <summary>
    /// The share is cut off only after multiplying. With 7 groups the third comes at 600 * 2 / 7 =
    /// 171, whereas twice the cut-off 85 would be 170.
    /// </summary>
    [Theory]
    [InlineData(4, "0 150 300 450")]
    [InlineData(3, "0 200 400")]
    [InlineData(7, "0 85 171 257 342 428 514")]   // cut off, not rounded
    public void Groups_are_spread_over_the_day(int count, string seconds) =>
        Assert.Equal(seconds, string.Join(" ", Enumerable.Range(0, count).Select(i => DaySchedule.Offset(600, count, i))));

    /// <summary>
    /// With 3 counted and 6 allowed, 3 of the 5 planned are kept, and they are the first ones. If
    /// more are counted than allowed, none is kept.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 6, 3)]
    [InlineData(4, 10, 6, 0)]
    [InlineData(4, 0, 10, 4)]
    public void An_event_never_brings_more_signs_than_the_day_allows(int planned, int counted, int most, int kept) =>
        Assert.Equal(Enumerable.Range(0, kept).Select(i => (long)i), MainSceneRepository.Trim([.. Enumerable.Range(0, planned).Select(i => (long)i)], counted, most));

    /// <summary>
    /// The fraction of the capacity decides about one more order: 2.5 takes three at a draw of .5
    /// but two at .6. Even a capacity of 0 takes one. Payments are passed over and keep their
    /// place, so "POO" becomes "PO".
    /// </summary>
    [Theory]
    [InlineData("OOOOO", 3, .5f, 3, "OO")]
    [InlineData("OOOO", 2.5f, .6f, 2, "OO")]
    [InlineData("OOOO", 2.5f, .5f, 3, "O")]
    [InlineData("POO", 1, .5f, 1, "PO")]
    [InlineData("OO", 0, .5f, 1, "O")]
    public void The_kitchen_takes_as_many_orders_as_it_holds(string requests, float capacity, float draw, int taken, string left)
    {
        var hall = new MainAreaHallNotifier();
        var table = new MainAreaTable(new(1, "", 1, 0, false, [], Clerk: new Mark([0, 0])), new(1, false, 0, 1, []));
        foreach (var request in requests)
        {
            if (request == 'O') hall.AddOrderRequest(table);
            else hall.AddPaymentRequest();
        }
        Assert.Equal(taken, hall.TakeOrders(capacity, draw).Count);
        Assert.Equal(left, string.Concat(hall.OrderList.Select(request => request.Type.ToString()[0])));
    }

    [Fact]
    public void Bowls_close_up_on_the_counter()
    {
        var mark = new Mark([0, 0]);
        var counter = new MainAreaDishUp(new(1, mark, mark, []));
        // After one of three is removed the other two stand without a gap, and the new bowl comes
        // behind them.
        for (var i = 0; i < 3; i++) counter.AddTanvel(TanvelType.Noodle);
        counter.RemoveTanvel(TanvelType.Noodle);
        counter.AddTanvel(TanvelType.Tanvel);
        Assert.Equal([TanvelType.Noodle, TanvelType.Noodle, TanvelType.Tanvel], counter.Bowls);
    }
}
