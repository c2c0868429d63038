/*
 * Gathers fixed numbers and values derived from the event, cat and text classes into one GameRules
 * object, built once when the class is first used.
 */
using Hidamari.ContentPack.Masters.Texts;
using Hidamari.Masters.Rules;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>What the game server adds to the rows.</summary>
static class Balance
{
    /// <summary>
    /// PresentDays grows with the number of festivals, so adding one lengthens it without a change
    /// here. The friendship rewards are written out into a list at once: six cats with nine gifts
    /// each make 54.
    /// </summary>
    public static readonly GameRules Rules = new()
    {
        CustomerGoodPoint = 1, GoodSignsPerDay = 12, GoodSignPoint = 2, GoodSignPointLevels = 10, SideDishPercent = 40,
        AwayOpenedPercent = 50, AwayClosedPercent = 15, AwayMaxDays = 24, AwayFactor = 2,
        BrushingPerDay = 1, BrushingExtraPerDay = 1,
        GachaPointPerPull = 1, TenPullsMinRarity = 2,
        EventSignsPerDay = 30, EventSignSeconds = 20, EventSignPoint = 10, EventSignKoban = 1,
        Rivals = 99, RivalTopPoint = 15000, RivalStepPercent = 96, CoinRivalTop = 2000000, CoinRivalGrowth = 1.83, CoinRivalStepPercent = 94,
        RivalNames = FixedTexts.DinerNames,
        WelcomePresent = [new(ItemIds.GachaTicket, 3), new(ItemIds.BrushingTicket, 3)],
        // Until the same festival comes round again.
        PresentDays = new Dictionary<int, int> { [Festivals.RankingPresentText] = EventCalendar.Days * Festivals.All.Count },
        FriendshipRewards = [.. Cats.FriendshipRewards()],
        PlayerNames = FixedTexts.PlayerNames,
    };
}
