using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>What the player holds and has bought, asked anew each time: an exchange changes it.</summary>
public interface IShopRepository
{
    DateTime CurrentTime { get; }
    decimal GetUserQuantity(int itemId);

    /// <summary>What there is to pay a price with. The id is that of an item or of a gacha group, for prices that have one.</summary>
    decimal GetUserConsumeItemQuantity(ShopConsumeType consumeType, int id);

    int GetAlreadyExchangeCount(int shopItemGroupId);

    /// <summary>The open shops of an event, or the everyday ones with 0.</summary>
    IEnumerable<Shop> GetShopAll(int eventId);

    /// <returns>The decorations that came with it.</returns>
    Task<IEnumerable<DropDecoration>> ExecuteShopApiAsync(int shopItemGroupId, int count);
}

public sealed class ShopRepository(
    IRequestRunnerManager requestRunnerManager, ShopFactory shopFactory, ItemFactory itemFactory, UserData userData, AppDateTime dateTime) : IShopRepository
{
    public DateTime CurrentTime => dateTime.Now;

    public decimal GetUserQuantity(int itemId) => itemFactory.CreateUserItemData(itemId, CurrentTime).Qty;

    public decimal GetUserConsumeItemQuantity(ShopConsumeType consumeType, int id) => consumeType switch
    {
        ShopConsumeType.MixedCurrency => userData.FreeGem.CurrentValue + userData.PaidGem.CurrentValue,
        ShopConsumeType.FreeCurrencyOnly => userData.FreeGem.CurrentValue,
        ShopConsumeType.PaidCurrencyOnly => userData.PaidGem.CurrentValue,
        ShopConsumeType.Item => GetUserQuantity(id),
        ShopConsumeType.GachaPoint => userData.UserGachaGroups.Values.FirstOrDefault(group => group.GachaGroupId == id)?.GachaPoint ?? 0,
        _ => throw new ArgumentOutOfRangeException(nameof(consumeType), consumeType, null),
    };

    public int GetAlreadyExchangeCount(int shopItemGroupId) =>
        userData.UserShopItemGroups.Values.FirstOrDefault(group => group.ShopItemGroupId == shopItemGroupId)?.BuyCount ?? 0;

    public IEnumerable<Shop> GetShopAll(int eventId) => shopFactory.GetShopAll(eventId, CurrentTime);

    public async Task<IEnumerable<DropDecoration>> ExecuteShopApiAsync(int shopItemGroupId, int count)
    {
        var answer = await requestRunnerManager.PostAsync<ShopRequest, ShopResponse>(Endpoints.Shop, new(shopItemGroupId, count));
        return (answer.DropDecorations ?? []).Select(drop => new DropDecoration(drop.ItemId, drop.IsTicket, drop.BeforeBreakLimit, drop.AfterBreakLimit));
    }
}

sealed class ShopServices : SystemModule
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterType<ShopRepository>().As<IShopRepository>().InstancePerLifetimeScope();
}
