namespace Hidamari.LocalServer.Shops;

/// <summary>How often the player has taken each offer. One that comes back with the next run of its event is counted anew.</summary>
sealed class Purchases(Call call)
{
    readonly Player player = call.Player;

    public int Made(ShopItemGroupMaster offer) => Find(offer).BuyCount;

    public void Add(ShopItemGroupMaster offer, int count) => player.ShopItemGroups.Put(Find(offer) with { BuyCount = Made(offer) + count });

    /// <summary>The client takes the first count that it has of an offer, whichever run it is from.</summary>
    public void LeaveOutPastRuns() => player.ShopItemGroups.Turn(IsPast);

    bool IsPast(UserShopItemGroup made) => call.Masters.ShopItemGroupMasterTable.FindById(made.ShopItemGroupId) is { } offer && made.Id != IdOf(offer);

    UserShopItemGroup Find(ShopItemGroupMaster offer) => player.ShopItemGroups.Find(IdOf(offer))
        ?? new UserShopItemGroup { Id = IdOf(offer), UserId = player.Id, ShopItemGroupId = offer.Id };

    string IdOf(ShopItemGroupMaster offer) =>
        $"offer-{offer.Id}-{Runs.BeginningOf(string.IsNullOrEmpty(offer.StartAt) ? call.Masters.ShopMasterTable.FindById(offer.ShopId)!.StartAt : offer.StartAt)}";
}
