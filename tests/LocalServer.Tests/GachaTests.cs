/*
 * Draws from the small test gachas and checks odds, prices, limits, points and what is left after
 * refusals, kills and changes of day. Each test starts its own server and player, draws through
 * Draw, and reads the player's holdings afresh with LogIn, so it judges the stored state and not
 * just the answer to a draw. Ids above 100 mark what was drawn, which keeps the belongings a
 * player starts with out of the sums.
 */
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

public class GachaTests
{
    const int Coin = SmallContent.Coin, PaidGem = 101000004;

    [Fact, Trait("speed", "slow")]
    public async Task Draws_follow_the_odds_that_players_read_and_nothing_gets_lost()
    {
        const int Draws = 10_000, Tens = 200;
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        var odds = (await player.CallAsync<GachaProvisionRateResponse>(Endpoints.GachaRates, 1)).GachaRate!;
        var drawn = new List<int>();
        // A single draw must bring exactly one thing, or Single throws.
        for (var draw = 0; draw < Draws; draw++) drawn.Add((await Draw(player, SmallGachas.Once)).DecorationBreakInfos!.Single().ItemId);

        var decorations = odds.DecorationRate!;
        foreach (var (rarity, things) in new[] { (odds.RarityRate!.Rarity1, decorations.Rarity1), (odds.RarityRate.Rarity2, decorations.Rarity2), (odds.RarityRate.Rarity3, decorations.Rarity3) })
        {
            // Checks the rarity as a whole first, then each thing in it, since a correct total
            // could hide wrong shares.
            AssertRate(rarity, drawn.Count(item => things.Any(thing => thing.ItemId == item)));
            foreach (var thing in things) AssertRate(thing.Rate, drawn.Count(item => item == thing.ItemId));
        }
        Assert.Equal([.7f, .24f, .06f], [odds.RarityRate!.Rarity1, odds.RarityRate.Rarity2, odds.RarityRate.Rarity3]);

        var better = decorations.Rarity2.Concat(decorations.Rarity3).Select(thing => thing.ItemId).ToHashSet();
        // Ten at once promise at least one thing of rarity 2 or 3, in each of the 200 rounds and
        // not just on average.
        for (var ten = 0; ten < Tens; ten++) Assert.Contains((await Draw(player, SmallGachas.Ten)).DecorationBreakInfos!, drop => better.Contains(drop.ItemId));

        var state = await LogIn(player);
        // 10,000 single draws and 200 times ten make 12,000, and that number must show in the gems
        // spent, the things received, the points and the pull count.
        const int All = Draws + 10 * Tens;
        Assert.Equal(SmallGachas.Gems - All * SmallGachas.Price, Held(state, PaidGem));
        // A draw may end up as a decoration or as a ticket, so only both together account for all.
        Assert.Equal(All, state.UserDecorations!.Where(owned => owned.DecorationId > 100).Sum(owned => owned.Value) + state.UserTicket!.Where(ticket => ticket.TicketId > 100).Sum(ticket => ticket.Value));
        Assert.Equal((All, All), (state.UserGachaGroups!.Single().GachaPoint, state.UserGachaGroups!.Single().PullNumber));

        // Allows four standard deviations to either side, so that chance alone hardly ever fails
        // the test. At a rate of .06, 600 hits are expected with a deviation of about 23.7, and
        // 505 to 695 pass.
        static void AssertRate(float rate, int times) => Assert.InRange(times, Draws * rate - 4 * Error(rate), Draws * rate + 4 * Error(rate));
        static double Error(float rate) => Math.Sqrt(Draws * rate * (1 - rate));
    }

    [Theory]
    [InlineData(SmallGachas.Closed, 0, StatusCode.GACHA_NOT_OPEN)]
    [InlineData(SmallGachas.Free, 1, StatusCode.GACHA_LIMIT_REACHED)]
    [InlineData(SmallGachas.Sparkling, 1, StatusCode.GACHA_LIMIT_REACHED)]
    [InlineData(SmallGachas.ByTicket, 1, StatusCode.GACHA_COSTS_NOT_ENOUGH)]
    // A thousand coins pay for the first two.
    [InlineData(SmallGachas.ForCoins, 2, StatusCode.GACHA_COSTS_NOT_ENOUGH)]
    public async Task Refused_draw_costs_and_gives_nothing(int gacha, int drawsBefore, int status)
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // The draws before must succeed, or the refusal below could have another cause than the
        // limit or price under test.
        for (var draw = 0; draw < drawsBefore; draw++) Assert.Equal(StatusCode.OK, (await Draw(player, gacha)).Shared!.Status);
        var before = await LogIn(player);
        Assert.Equal(status, (await Draw(player, gacha)).Shared!.Status);
        var after = await LogIn(player);
        Assert.Equal(before.UserCurrency!, after.UserCurrency!);
        Assert.Equal(before.UserDecorations!, after.UserDecorations!);
        Assert.Equal(before.UserTicket!, after.UserTicket!);
    }

    [Fact]
    public async Task New_day_brings_a_free_draw_and_cheap_coin_draws()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // Gives whether the free draw is on offer, how many coin draws were made today and how
        // many free draws the badge announces.
        async Task<(bool Free, int Coins, int Badge)> Offers()
        {
            var list = await player.CallAsync<GachaListResponse>(Endpoints.Gachas);
            var offers = list.GachaGroups!.SelectMany(group => group.GachaInfos!).ToDictionary(offer => offer.GachaId);
            return (offers.ContainsKey(SmallGachas.Free), offers[SmallGachas.ForCoins].CoinPullCount, list.Shared!.Badge!.FreeGachaIds!.Length);
        }

        Assert.Equal((true, 0, 1), await Offers());
        await Draw(player, SmallGachas.Free);
        Assert.Equal(900, Held((await Draw(player, SmallGachas.ForCoins)).Shared!.ApiUserData!, Coin));
        Assert.Equal((false, 1, 0), await Offers());
        // The last second of the day in Japan, then the first one.
        server.Wait(12 * 3600 - 1);
        Assert.Equal((false, 1, 0), await Offers());
        server.Wait(1);
        Assert.Equal((true, 0, 1), await Offers());
        // The first coin draw of a day costs 100 and the second 900. Had the count not started
        // again, this draw would leave 0 instead of 800.
        Assert.Equal(800, Held((await Draw(player, SmallGachas.ForCoins)).Shared!.ApiUserData!, Coin));
    }

    [Fact]
    public async Task Draws_sent_at_once_are_paid_each_or_refused()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // Task.Run lets the four requests overlap. 1000 coins pay for 100 + 900, so exactly two
        // may succeed, whichever they are.
        var draws = await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => Task.Run(() => Draw(player, SmallGachas.ForCoins))));
        Assert.Equal(2, draws.Count(draw => draw.Shared!.Status == StatusCode.OK));

        // Killed while its film runs: what was drawn is there, and paid once.
        await server.RestartAfterKillAsync();
        var state = await LogIn(player);
        // Both draws were paid in full and nothing was taken for the refused ones.
        Assert.Equal(0, Held(state, Coin));
        Assert.Equal(2, state.UserDecorations!.Where(owned => owned.DecorationId > 100).Sum(owned => owned.Value));
    }

    [Fact]
    public async Task Points_of_an_event_go_on_as_everyday_points()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        await Draw(player, SmallGachas.Once);
        for (var draw = 0; draw < 3; draw++) Assert.Equal(1, (await Draw(player, SmallGachas.Event)).GachaPoint);

        // One everyday draw and three at the event give 1 and 3 points. Two days on, the 3 have
        // moved over and make 4, and a further day does not add them again. The fourth step sets
        // the clock back to the start, where the two counts must be apart once more.
        foreach (var (wait, expected) in new[] { (0, (1, 3)), (2 * 86400, (4, 0)), (86400, (4, 0)), (-3 * 86400, (1, 3)), (3 * 86400, (4, 0)) })
        {
            server.Wait(wait);
            var points = (await LogIn(player)).UserGachaGroups!.ToDictionary(group => group.GachaGroupId, group => group.GachaPoint);
            Assert.Equal(expected, (points[1], points[3]));
        }
    }

    static Task<ExecuteGachaResponse> Draw(TestPlayer player, int gacha) => player.CallAsync<ExecuteGachaResponse>(Endpoints.DrawGacha, gacha);

    static async Task<ApiUserData> LogIn(TestPlayer player) => (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!;

    /// <summary>
    /// Single also guards the answer: a currency that is missing or listed twice throws.
    /// </summary>
    static decimal Held(ApiUserData state, int currency) => state.UserCurrency!.Single(purse => purse.CurrencyId == currency).Value;
}
