/*
 * Turns an item id into the model of its kind: the kind is read from the item master, then a
 * switch hands the id to the factory for that kind, or to Plain for kinds that need no more than
 * the common facts. How much the player holds comes from a second switch over the same kinds,
 * which asks the user data or those factories, and CreateUserItemData joins the two. A new
 * ItemType needs a case in both switches, since each throws for a kind that it does not list.
 */
using Hidamari.Client.Domain.Archives;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Items;

/// <summary>Any item by its id, as the model of its kind, and how much of it the player holds.</summary>
public sealed class ItemFactory(
    MasterContainer masterContainer, UserData userData, DecorationFactory decorations, BrushingFactory brushes, TicketFactory tickets, CostumeFactory costumes,
    CharacterFactory characters, FacilityFactory facilities, PouchFactory pouches, EventPointFactory eventPoints, PurchaseSubscriptionFactory subscriptions,
    ComicFactory comics, OvalCoinFactory ovalCoins, VoiceFactory voices, IllustrationFactory illustrations)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <summary>
    /// Reads the kind from the item master first, so an id without a row there throws before any
    /// factory is asked.
    /// </summary>
    public IItem CreateItemData(int itemId, decimal quantity) => CreateItemData(TypeOf(itemId), itemId, quantity);

    /// <summary>
    /// The kind given by the caller alone picks the branch. A costume takes no quantity from here,
    /// and a decoration gets it cut to a whole number, so 2.7 becomes 2. Several currencies can
    /// share one item, in which case the first row found gives the limit.
    /// </summary>
    public IItem CreateItemData(ItemType itemType, int itemId, decimal quantity) => itemType switch
    {
        ItemType.Currency => Plain(itemId, quantity, Masters.CurrencyMasterTable.FindByItemId(itemId).FirstOrDefault().Found(itemId).PossessionLimit),
        ItemType.Decoration => decorations.GetDecorationDataAsDefault(itemId, (int)quantity),
        ItemType.Costume => costumes.GetCostumeByItemId(itemId),
        ItemType.Brush => brushes.CreateBrushByItemId(itemId, quantity),
        ItemType.Ticket => tickets.GetTicketByItemId(itemId, quantity),
        ItemType.Character or ItemType.Facility or ItemType.EventMissionPass or ItemType.Illustration => Plain(itemId, quantity, possessionLimit: 0),
        ItemType.DecoPouch => pouches.CreatePouchFromItemId(itemId, quantity),
        ItemType.EventPoint => eventPoints.CreateEventPointFromItemId(itemId, quantity),
        ItemType.Voice => voices.GetVoiceByItemId(itemId, quantity),
        ItemType.Comic => comics.CreateComicByItemId(itemId, quantity),
        ItemType.Subscription => subscriptions.CreatePurchaseSubscriptionByItemId(itemId, quantity),
        ItemType.OvalCoin => ovalCoins.GetOvalCoinByItemId(itemId, quantity),
        _ => throw new ArgumentOutOfRangeException(nameof(itemType), $"未実装のItemTypeが指定されました アイテムID:{itemId}"),
    };

    /// <summary>The item with what the player holds of it now as its quantity.</summary>
    public IItem CreateUserItemData(int itemId, DateTime now) => CreateItemData(itemId, GetHeldQuantity(itemId, now));

    /// <summary>
    /// A reward whose item cannot be built is logged and left out, so the list can be shorter than
    /// the rewards and must not be matched to them by position.
    /// </summary>
    public List<IItem> CreateItemDataByRewardItems(IEnumerable<RewardItem> rewards) => [.. rewards.CreateEach(reward => CreateItemData(reward.ItemId, reward.Count))];

    /// <summary>Every item but the passes of events.</summary>
    public IEnumerable<IItem> CreateItemDataAll(decimal quantity)
    {
        // The passes are collected at the call, but the items are built only while the caller goes
        // through the result, and again on each pass over it. CreateEach is not used here, so an
        // item that cannot be built throws at that point and ends the loop.
        var passes = Masters.EventMissionPassMasterTable.All.Select(row => row.ItemId).ToHashSet();
        return Masters.ItemMasterTable.All.Where(row => !passes.Contains(row.Id)).Select(row => CreateItemData(row.Id, quantity));
    }

    /// <summary>
    /// Goes by the kind set on the item, so the item must be complete before it is asked about. A
    /// decoration without a row throws; other kinds give None without a lookup.
    /// </summary>
    public Rarity GetRarity(IItem item) =>
        item.ItemType == ItemType.Decoration ? (Rarity)Masters.DecorationMasterTable.FindByItemId(item.ItemId).Found(item.ItemId).Rarity : Rarity.None;

    /// <summary>
    /// Kinds that are owned or not count as 1 or 0, found by searching the player's list for the
    /// item id. A currency other than the three named ids gives 0, and so does the pass of an
    /// event. The time matters only for illustrations and comics.
    /// </summary>
    decimal GetHeldQuantity(int itemId, DateTime now) => TypeOf(itemId) switch
    {
        ItemType.Currency => itemId switch
        {
            ItemConstants.COIN_ID => userData.Coin.CurrentValue,
            ItemConstants.FREE_GEM_ID => userData.FreeGem.CurrentValue,
            ItemConstants.PAID_GEM_ID => userData.PaidGem.CurrentValue,
            _ => 0,
        },
        ItemType.Decoration => decorations.GetDecorationLimitBreakByItemId(itemId),
        ItemType.Costume => costumes.GetCostumeByItemId(itemId).Qty,
        ItemType.Brush => brushes.CreateUserBrushByItemId(itemId).Qty,
        ItemType.Ticket => tickets.GetUserTicketByItemId(itemId).Qty,
        ItemType.Character => OneIf(characters.GetPlayableCharacters().Any(cat => cat.ItemId == itemId)),
        ItemType.Facility => OneIf(facilities.CreateUserFacilities().Any(facility => facility.ItemId == itemId)),
        ItemType.DecoPouch => pouches.CreateUserPouchFromItemId(itemId).Qty,
        ItemType.EventPoint => eventPoints.CreateUserEventPointFromItemId(itemId).Qty,
        ItemType.EventMissionPass => 0,
        ItemType.Voice => voices.GetUserVoiceByItemId(itemId).Qty,
        ItemType.Illustration => OneIf(illustrations.GetUserIllustrations(now).Any(illustration => illustration.ItemId == itemId)),
        ItemType.Comic => OneIf(comics.GetUserComics(now).Any(comic => comic.ItemId == itemId)),
        ItemType.Subscription => subscriptions.GetUserPurchaseSubscriptionByItemId(itemId).Qty,
        ItemType.OvalCoin => ovalCoins.GetUserOvalCoinByItemId(itemId).Qty,
        var other => throw new ArgumentOutOfRangeException(nameof(itemId), other, $"The kind of item {itemId} is not known."),
    };

    static decimal OneIf(bool isOwned) => isOwned ? 1 : 0;

    /// <summary>
    /// The cast accepts numbers that ItemType does not define; they are refused later, by the last
    /// case of the switches.
    /// </summary>
    ItemType TypeOf(int itemId) => (ItemType)Masters.ItemMasterTable.FindById(itemId).Found(itemId).Type;

    /// <summary>
    /// The item is made with kind None on purpose: Describe sets the kind from the item master only
    /// where none is set yet.
    /// </summary>
    Item Plain(int itemId, decimal quantity, decimal possessionLimit) => Masters.Describe(itemId, quantity, new Item(possessionLimit: possessionLimit));
}
