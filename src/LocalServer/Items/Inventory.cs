using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Items;

/// <summary>Puts things into a player's hands. What they can't carry goes to the present box.</summary>
sealed partial class Inventory(Player player, MemoryDatabase masters, long now)
{
    public const int Coin = 101000001;
    public const int FreeGem = 101000002;

    /// <summary>The purse that desktop and Android clients read; the item itself has another number.</summary>
    public const int PaidGem = 101000004;

    const int PaidGemItem = 101000003;

    /// <summary>The text that goes with a reward which the player could not carry.</summary>
    const int LeftoverText = 4;

    const int UncollectedText = 6;

    public Receipt Give(int itemId, decimal count, int presentTextId = LeftoverText)
    {
        if (masters.DecorationMasterTable.FindByItemId(itemId) is { } decoration)
            return new([.. Enumerable.Range(0, (int)count).Select(_ => AddDecoration(decoration.Id))], 0);
        var left = Take(itemId, count);
        if (left > 0) SendPresent(itemId, left, presentTextId);
        return new([], left);
    }

    public void SendPresent(int itemId, decimal count, int presentTextId) =>
        player.Presents.Put(new Present(Guid.CreateVersion7().ToString("N"), itemId, count, presentTextId, now));

    /// <summary>What the player had earned and not collected when its time was over. It adds up: whoever never collects finds one present of each kind.</summary>
    public void SendUncollected(IEnumerable<RewardItem> rewards)
    {
        foreach (var item in rewards.GroupBy(reward => reward.ItemId))
        {
            var count = item.Sum(reward => reward.Count);
            if (player.Presents.FirstOrDefault(present => present.ItemId == item.Key && present.PresentTextId == UncollectedText) is { } waiting)
                player.Presents.Put(waiting with { Value = waiting.Value + count, SentAt = now });
            else SendPresent(item.Key, count, UncollectedText);
        }
    }

    public decimal Held(int currencyId) => player.Currencies.Find(CurrencyRecord(currencyId))?.Value ?? 0;

    public void Spend(int currencyId, decimal amount) => SetCurrency(currencyId, Held(currencyId) - amount);

    /// <summary>With too little nothing changes and the answer is false.</summary>
    public bool TrySpend(int currencyId, decimal amount)
    {
        if (Held(currencyId) < amount) return false;
        if (amount > 0) Spend(currencyId, amount);
        return true;
    }

    /// <summary>Free gems go first, since the others also open what free ones can't.</summary>
    public bool TrySpendGems(decimal amount)
    {
        var free = Math.Min(Held(FreeGem), amount);
        return TrySpend(PaidGem, amount - free) && TrySpend(FreeGem, free);
    }

    /// <summary>Returns how many the player could not carry.</summary>
    public decimal AddCurrency(int currencyId, decimal amount)
    {
        var held = Held(currencyId);
        var fitting = Fitting(amount, held, masters.CurrencyMasterTable.FindById(currencyId)!.PossessionLimit);
        SetCurrency(currencyId, held + fitting);
        return amount - fitting;
    }

    decimal Take(int itemId, decimal count)
    {
        switch (KindOf(itemId))
        {
            case ItemType.Currency: return AddCurrency(PurseOf(itemId), count);
            case ItemType.Ticket: return AddTicket(masters.TicketMasterTable.FindByItemId(itemId)!.Id, (int)count);
            case ItemType.DecoPouch: return AddPouch(masters.PouchMasterTable.FindByItemId(itemId)!.Id, (int)count);
            case ItemType.EventPoint: return AddEventPoint(masters.EventPointMasterTable.FindByItemId(itemId)!.Id, (int)count);
            case ItemType.OvalCoin: return AddOvalCoin(masters.OvalCoinMasterTable.FindByItemId(itemId)!.Id, (int)count);
            case ItemType.Costume: AddCostume(masters.CostumeMasterTable.FindByItemId(itemId)!.Id); return 0;
            case ItemType.Brush: AddBrush(masters.BrushMasterTable.FindByItemId(itemId)!.Id); return 0;
            case ItemType.Character: AddCharacter(masters.PlayableCharacterMasterTable.FindByItemId(itemId)!.Id, friendshipLevel: 1, friendshipPoint: 0); return 0;
            case ItemType.Facility: AddFacility(masters.FacilityMasterTable.All.First(row => row.ItemId == itemId).Id, level: 1); return 0;
            case ItemType.Voice: AddVoice(masters.VoiceMasterTable.FindByItemId(itemId)!.Id); return 0;
            case ItemType.Illustration: AddIllustration(masters.IllustrationMasterTable.FindByItemId(itemId)!.Id); return 0;
            case ItemType.Comic: AddComic(masters.ComicMasterTable.FindByItemId(itemId)!.Id); return 0;
            case var kind: throw new NotSupportedException($"item {itemId} of kind {kind} can't be given");
        }
    }

    ItemType KindOf(int itemId) => (ItemType)masters.ItemMasterTable.FindById(itemId)!.Type;

    static int PurseOf(int itemId) => itemId == PaidGemItem ? PaidGem : itemId;

    void SetCurrency(int currencyId, decimal value) =>
        player.Currencies.Put(new UserCurrency { Id = CurrencyRecord(currencyId), UserId = player.Id, CurrencyId = currencyId, Value = value });

    static string CurrencyRecord(int currencyId) => $"currency-{currencyId}";

    static decimal Fitting(decimal count, decimal held, decimal limit) => Math.Clamp(limit - held, 0, count);
}
