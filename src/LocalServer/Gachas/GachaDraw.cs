/*
 * Carries one draw from request to answer. Answer finds the gacha and its group, refuses when the
 * group is closed or no draw is left, and lets Pay take the price. After that it counts the draw,
 * reports it to the missions, draws the prizes and puts them into the inventory. A refusal is
 * thrown before anything is counted or drawn.
 */
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Missions;
using Hidamari.LocalServer.Restaurant;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Gachas;

/// <summary>Takes the price and hands out what was drawn. All of it is kept before the player sees the first capsule.</summary>
static class GachaDraw
{
    public static ExecuteGachaResponse Answer(Call call)
    {
        var gacha = call.Masters.GachaMasterTable.FindById(call.Id) ?? throw new BadRequest($"there is no gacha {call.Id}");
        var group = call.Masters.GachaGroupMasterTable.FindById(gacha.GachaGroupId)!;
        var (offers, inventory, effects) = (new GachaOffers(call), new Inventory(call.Player, call.Masters, call.Now), new Effects(call.Player, call.Masters));
        if (!offers.IsOpen(group)) throw new Refusal(StatusCode.GACHA_NOT_OPEN);
        // Left is null for a gacha without a limit; comparing null with 0 is false, so such a draw
        // passes.
        if (offers.Left(gacha) <= 0) throw new Refusal(StatusCode.GACHA_LIMIT_REACHED);
        Pay(call, gacha, group, offers, inventory);
        // Must follow Pay, because the coin price depends on the draws already counted today:
        // after two draws Pay looks up the price of the third, and only then does the count become
        // three.
        offers.Count(gacha);
        Report(call, gacha, group);

        var before = effects.Deck.EffectValue;
        var drawn = new Prizes(call.Masters, group).Draw(gacha.PullNumber, call.Rules.TenPullsMinRarity, call.Random);
        // The initialisers run from top to bottom, so the decorations are added before the effect
        // is read again for the After value. GachaInfos already reflect the draw counted above.
        return new ExecuteGachaResponse
        {
            DecorationBreakInfos = [.. drawn.Select(decoration => inventory.AddDecoration(decoration.Id))],
            GachaPoint = new GachaPoints(call).Earn(group, gacha.PullNumber),
            GachaInfos = offers.Of(group),
            BeforeDecorationEffectValue = before,
            AfterDecorationEffectValue = effects.Deck.EffectValue,
        };
    }

    static void Report(Call call, GachaMaster gacha, GachaGroupMaster group)
    {
        var missions = new MissionBook(call);
        // Missions count capsules, whereas the limits count requests: a draw of ten adds 10 here
        // but 1 in GachaOffers.
        missions.Count(MissionAchieveType.Gacha, gacha.PullNumber, EventOf(call.Masters, group));
        if (gacha.ConsumeType == (int)GachaConsumeType.Coin) missions.Count(MissionAchieveType.CoinGacha, gacha.PullNumber);
    }

    /// <summary>The gacha of an event opens with it.</summary>
    static int EventOf(MemoryDatabase masters, GachaGroupMaster group) =>
        string.IsNullOrEmpty(group.EndAt) ? 0 : masters.EventMasterTable.All.FirstOrDefault(festival => festival.StartAt == group.StartAt)?.Id ?? 0;

    static void Pay(Call call, GachaMaster gacha, GachaGroupMaster group, GachaOffers offers, Inventory inventory)
    {
        // Kinds without a case, such as FreeGem and Subscription, are refused as not open, in line
        // with GachaOffers, which doesn't list them.
        var isPaid = (GachaConsumeType)gacha.ConsumeType switch
        {
            GachaConsumeType.Free => true,
            GachaConsumeType.Mix => inventory.TrySpendGems(gacha.Price),
            GachaConsumeType.PaidGem => inventory.TrySpend(Inventory.PaidGem, gacha.Price),
            GachaConsumeType.Coin => inventory.TrySpend(Inventory.Coin, offers.NextCoinPrice(gacha)),
            GachaConsumeType.Ticket => inventory.TryUse(group.TicketItemId, gacha.Price),
            GachaConsumeType.Ad => Adverts.TryUse(call.Player, Adverts.ForGacha(gacha.Id)),
            _ => throw new Refusal(StatusCode.GACHA_NOT_OPEN),
        };
        if (!isPaid) throw new Refusal(StatusCode.GACHA_COSTS_NOT_ENOUGH);
    }
}
