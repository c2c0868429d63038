/*
 * Turns rows of the master tables into the shops and offers that are open at a given moment.
 * GetShopAll picks an event's open shops and hands each id to CreateShop, which gathers the open
 * offers through CreateShopItem; that in turn fills in the goods and asks DescribePrice for the
 * name and icon of the price. Nothing built is kept here, so each call reads the tables again. The
 * badge compares the same offers with the visit date from the local save data.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Shops;

public sealed class ShopFactory(MasterContainer masterContainer, ItemFactory itemFactory, EventShopLocalSaveData eventShopLocalSaveData)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <summary>The open shops of an event, or of none with 0.</summary>
    public Shop[] GetShopAll(int eventId, DateTime now) => [.. Masters.ShopMasterTable.FindByEventId(eventId).OrderBy(row => row.Id)
        .Where(row => Period.Read(row.StartAt, row.EndAt).Contains(now)).CreateEach(row => CreateShop(row.Id, now))];

    /// <summary>Whether an event's shop has offers that began after the player's last visit.</summary>
    public ShopBadge HasUncheckedEventShopItems(int eventId, DateTime now)
    {
        // Without this, 0 would search the shops that belong to no event.
        if (eventId < 1) return new(false);
        var lastVisit = eventShopLocalSaveData.GetLastEventShopDisplayDate(eventId);
        // Only offers open now are compared, and strictly: after a visit at 10:00, an offer from
        // 12:00 counts at 12:30 but not at 11:00, and one from exactly 10:00 does not count.
        return new(GetShopAll(eventId, now).SelectMany(shop => shop.ShopItems).Any(item => item.StartAt > lastVisit));
    }

    /// <summary>
    /// Leaves the shop's own period to the caller: GetShopAll checks it first, while a direct call
    /// builds a closed shop too. Offers without goods are dropped, since ShopItem.DefaultItem needs
    /// a first one.
    /// </summary>
    public Shop CreateShop(int shopId, DateTime now)
    {
        var row = Masters.ShopMasterTable.FindById(shopId).Found(shopId);
        var period = Period.Read(row.StartAt, row.EndAt);
        return new()
        {
            Id = row.Id,
            EventId = row.EventId,
            Name = row.Name,
            IconImagePath = row.IconImagePath,
            BackgroundImagePath = row.BackgroundImagePath,
            StartAt = period.StartAt,
            EndAt = period.EndAt,
            Priority = row.Priority,
            ShopItems = [.. Masters.ShopItemGroupMasterTable.FindByShopId(shopId).OrderBy(item => item.Id)
                .Where(item => Period.Read(item.StartAt, item.EndAt).Contains(now)).CreateEach(item => CreateShopItem(item.Id))
                .Where(item => item.InnerItems.Count > 0)],
        };
    }

    /// <summary>
    /// Checks neither the period nor whether there are goods; CreateShop does both. Goods are in
    /// order of id, so the lowest becomes DefaultItem.
    /// </summary>
    public ShopItem CreateShopItem(int shopItemGroupId)
    {
        var row = Masters.ShopItemGroupMasterTable.FindById(shopItemGroupId).Found(shopItemGroupId);
        var period = Period.Read(row.StartAt, row.EndAt);
        var (priceName, priceIcon) = DescribePrice(row);
        return new()
        {
            Id = row.Id,
            ShopId = row.ShopId,
            Name = row.Name,
            Description = row.Description,
            MaxBuyLimit = row.MaxBuyLimit,
            ConsumeType = (ShopConsumeType)row.ConsumeType,
            ConsumeItemName = priceName,
            ConsumeItemIconName = priceIcon,
            ConsumeGachaGroupId = row.ConsumeGachaGroupId,
            ConsumeItemId = row.ConsumeItemId,
            ConsumeValue = row.ConsumeValue,
            StartAt = period.StartAt,
            EndAt = period.EndAt,
            HideSoldOut = row.HideSoldOut,
            InnerItems = [.. Masters.ShopItemMasterTable.FindByShopItemGroupId(row.Id).OrderBy(item => item.Id)
                .Select(item => itemFactory.CreateItemData(item.ItemId, item.Value))],
        };
    }

    (string Name, string Icon) DescribePrice(ShopItemGroupMaster row)
    {
        switch ((ShopConsumeType)row.ConsumeType)
        {
            case ShopConsumeType.MixedCurrency or ShopConsumeType.FreeCurrencyOnly or ShopConsumeType.PaidCurrencyOnly:
                return (SceneText.Shop.ConsumeGem.ToText(), AssetPath.Shop.ConsumeGemIconName);
            case ShopConsumeType.Item:
                // Made only for its name and icon; the amount to pay reaches the offer as
                // ConsumeValue.
                var item = itemFactory.CreateItemData(row.ConsumeItemId, row.ConsumeValue);
                return (item.Name, AssetPath.Item.GetIconPath(item.ItemType, item.ItemId));
            case ShopConsumeType.GachaPoint:
                var group = Masters.GachaGroupMasterTable.FindById(row.ConsumeGachaGroupId).Found(row.ConsumeGachaGroupId);
                return (SceneText.Shop.ConsumeGachaPoint.ToText(), AssetPath.Gacha.GetGachaPointIconPath(group.GachaPointIconName));
            // ShopConsumeType.None ends here too, although ShopItem.ConsumeTargetId accepts it.
            default: throw new ArgumentOutOfRangeException(nameof(row.ConsumeType), row.ConsumeType, $"Offer {row.Id} has no price.");
        }
    }
}
