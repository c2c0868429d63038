namespace Hidamari.Game.Shops;

/// <summary>A shop in which things are exchanged.</summary>
public sealed class ShopScene
{
    /// <param name="EventId">0 outside of events.</param>
    public sealed record Input(int EventId, int ShopId);
}
