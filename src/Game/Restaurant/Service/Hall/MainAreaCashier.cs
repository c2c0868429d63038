using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Restaurant.Service.Hall;

/// <summary>The till.</summary>
public sealed class MainAreaCashier(CashierSpot spot)
{
    /// <summary>Where the cat stands, and where guests pay.</summary>
    public Mark ClerkCashier => spot.Clerk;
    public Mark CustomerCashier => spot.Customer;

    /// <summary>Where somebody in line stands, from the head on.</summary>
    public Mark GetIndexPoint(int index) => spot.Queue.At(index);
}
