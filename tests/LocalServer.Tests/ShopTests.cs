/*
 * Checks buying, presents and notices, above all that nothing is paid, granted or handed out
 * twice. JoinWithGemsAsync prepares a player who has taken the free gems out of the present box,
 * and GemsAsync reads both purses back through a login. Tests that join a player directly start
 * with the paid gems only, and the presents still wait in the box.
 */
using System.Net;
using System.Text.Json;
using Hidamari.Protocol;

namespace Hidamari.LocalServer.Tests;

/// <summary>Everybody has 60,500 paid gems, here 3,000 free ones too, and two lamps of the eight that make a difference.</summary>
public class ShopTests
{
    const int PaidGem = 101000004;

    /// <summary>
    /// One exchange costs 20000 gems. Paid with any gems, the 3000 free ones go first: 63500 -
    /// 20000 leaves 0 and 43500. Where only paid gems are taken, three leave 500 and the free ones
    /// stay. Four of those would also be too dear, but the limit is answered, so it is checked
    /// before the price. The largest int must hit the limit rather than overflow into a price that
    /// can be paid.
    /// </summary>
    [Theory]
    [InlineData(SmallShops.ForAnyGems, 1, StatusCode.OK, 0, 43500)]
    [InlineData(SmallShops.ForAnyGems, 3, StatusCode.OK, 0, 3500)]
    [InlineData(SmallShops.ForAnyGems, 4, StatusCode.SHOP_COSTS_NOT_ENOUGH, 3000, 60500)]
    [InlineData(SmallShops.ForAnyGems, int.MaxValue, StatusCode.SHOP_BUY_LIMIT, 3000, 60500)]
    [InlineData(SmallShops.ForPaidGems, 3, StatusCode.OK, 3000, 500)]
    [InlineData(SmallShops.ForPaidGems, 4, StatusCode.SHOP_BUY_LIMIT, 3000, 60500)]
    [InlineData(SmallShops.Late, 1, StatusCode.SHOP_NOT_OPEN, 3000, 60500)]
    [InlineData(SmallShops.ForVouchers, 1, StatusCode.SHOP_COSTS_NOT_ENOUGH, 3000, 60500)]
    [InlineData(SmallShops.ForPoints, 1, StatusCode.SHOP_COSTS_NOT_ENOUGH, 3000, 60500)]
    [InlineData(SmallShops.AtTheStall, 1, StatusCode.SHOP_NOT_OPEN, 3000, 60500)]
    [InlineData(99, 1, StatusCode.SHOP_NOT_OPEN, 3000, 60500)]
    public async Task An_exchange_takes_its_price_or_nothing(int offer, int count, int status, int free, int paid)
    {
        await using var server = await TestServer.StartAsync();
        var player = await JoinWithGemsAsync(server);

        Assert.Equal(status, await player.StatusAsync(Endpoints.Shop, body: new ShopRequest(offer, count)));
        Assert.Equal((free, paid), await GemsAsync(player));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task What_was_bought_counts_and_decorations_tell_how_they_grew(bool startsAnew)
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);

        var first = await player.CallAsync<ShopResponse>(Endpoints.Shop, body: new ShopRequest(SmallShops.ForPaidGems, 2));
        // Two copies bought at once are told as two steps, each starting where the one before it
        // ended.
        Assert.Equal([(1, 2), (2, 3)], first.DropDecorations!.Select(copy => (copy.BeforeBreakLimit, copy.AfterBreakLimit)));
        Assert.Equal(2, first.Shared!.ApiUserData!.UserShopItemGroups!.Single().BuyCount);
        // Two are bought and three are allowed, so two more are refused as a whole, and a single
        // one still goes through.
        Assert.Equal(StatusCode.SHOP_BUY_LIMIT, await player.StatusAsync(Endpoints.Shop, body: new ShopRequest(SmallShops.ForPaidGems, 2)));
        Assert.Equal(StatusCode.OK, await player.StatusAsync(Endpoints.Shop, body: new ShopRequest(SmallShops.ForPaidGems, 1)));

        // The season is over, and the next one begins with full shelves.
        server.Publish("v2");
        player.Resource = "v2";
        // Both ways into the new content must tell the client that its old count is gone: a fresh
        // login and the call at the break of day.
        Assert.True((await player.CallAsync<ApiResponseBase>(startsAnew ? Endpoints.Login : Endpoints.DayBreak)).Shared!.ApiUserData!.UserShopItemGroups!.Single().IsDeleted);
        // Three purchases left 500 gems. Since the limit is checked before the price, this answer
        // proves that the count was reset.
        Assert.Equal(StatusCode.SHOP_COSTS_NOT_ENOUGH, await player.StatusAsync(Endpoints.Shop, body: new ShopRequest(SmallShops.ForPaidGems, 1)));
    }

    [Fact]
    public async Task Requests_that_make_no_sense_are_turned_away()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        // A count of zero, a negative one, none at all and broken JSON are answered with HTTP 400
        // and not with a game status.
        foreach (var body in new[] { """{"shop_item_group_id":10,"count":0}""", """{"shop_item_group_id":10,"count":-1}""", """{"shop_item_group_id":10}""", "{" })
            Assert.Equal(HttpStatusCode.BadRequest, (await player.SendAsync(Endpoints.Shop, 0, body)).StatusCode);
    }

    [Fact]
    public async Task Fifty_purchases_at_once_are_paid_as_often_as_they_are_granted()
    {
        await using var server = await TestServer.StartAsync();
        var player = await JoinWithGemsAsync(server);

        // The 63500 gems pay for three exchanges, so of fifty requests in flight together exactly
        // three may succeed, whichever they are.
        var answers = await Task.WhenAll(Enumerable.Range(0, 50).Select(_ => player.StatusAsync(Endpoints.Shop, body: new ShopRequest(SmallShops.ForAnyGems, 1))));
        Assert.Equal(3, answers.Count(status => status == StatusCode.OK));
        Assert.Equal((0, 3500), await GemsAsync(player));
        Assert.Equal(3, (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserTicket!.Single(ticket => ticket.TicketId == 9).Value);
    }

    [Fact]
    public async Task Presents_come_out_whole_and_once()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);
        async Task<PresentData[]> Box() => (await player.CallAsync<PresentResponse>(Endpoints.Presents)).List!;
        Task<ReceivedPresentResponse> Take(IEnumerable<PresentData> presents) =>
            player.CallAsync<ReceivedPresentResponse>(Endpoints.ReceivePresents, body: new PresentRequest([.. presents.Select(present => present.PresentId)]));

        // Five vouchers are the most that anybody carries, and one has just been bought.
        await player.StatusAsync(Endpoints.Shop, body: new ShopRequest(SmallShops.ForAnyGems, 1));
        var waiting = await Box();
        // The values are text and sort as such, with "3000" before "5". Both presents expire three
        // days after the start.
        Assert.Equal([("3000", "2026-04-04 12:00:00"), ("5", "2026-04-04 12:00:00")], waiting.Select(present => (present.Value!, present.LimitDatetime!)).Order());

        // Both requests name the same presents at the same time. The first one served gets the
        // gems but not the vouchers, as 1 + 5 is over the limit of five; the other finds only the
        // vouchers left. Which is served first is open, so the statuses are sorted.
        var answers = await Task.WhenAll(Take(waiting), Take(waiting));
        Assert.Equal([StatusCode.NO_RECEIVABLE_PRESENT_BY_EXCEEDING, StatusCode.FAIL_TO_RECEIVE_PART_OF_PRESENT_BY_EXCEEDING], answers.Select(answer => answer.Shared!.Status).Order());
        Assert.Equal((3000, 40500), await GemsAsync(player));
        var left = await Box();
        // The vouchers stay in the box as one present; four of them are not split off to fill the
        // purse.
        Assert.Equal(SmallShops.Voucher, left.Single().ItemId);
        var history = (await player.CallAsync<PresentHistoriesResponse>(Endpoints.PresentHistories)).List!.Single();
        Assert.Equal((SmallContent.Gem, "3000", "2026-04-01 12:00:00"), (history.ItemId, history.Value, history.ReceivedAt));

        server.Wait(3 * 86400);
        // Exactly at the time limit the present can still be received; one second later it is
        // gone.
        Assert.True((await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.Badge!.IsReceivePresent);
        server.Wait(1);
        var late = await player.CallAsync<PresentResponse>(Endpoints.Presents);
        Assert.Empty(late.List!);
        Assert.False(late.Shared!.Badge!.IsReceivePresent);
        // A client with an old list may still ask for it, and is told that it has expired.
        Assert.Equal(StatusCode.PRESENT_IS_EXPIRED, (await Take(left)).Shared!.Status);
    }

    [Fact]
    public async Task Notices_come_in_the_language_that_the_player_reads()
    {
        await using var server = await TestServer.StartAsync();
        var player = await TestPlayer.JoinAsync(server);

        var told = await player.CallAsync<NoticeResponse>(Endpoints.Notices);
        var notice = told.Notices!.Single();
        Assert.Equal([notice.Id], told.Shared!.Badge!.NoticeIds!);
        Assert.Equal("ようこそ", notice.Title);
        // The text of a notice is itself a JSON document. GetRawText compares it character by
        // character, so even the spacing and escaping have to stay the same.
        Assert.Equal("""[{"TextType":1,"Text":"「こんにちは」"},{"TextType":2,"Text":"/Notices/cat.png"}]""", JsonDocument.Parse(notice.Text!).RootElement.GetProperty("TextSet").GetRawText());
        player.Language = "En";
        Assert.Equal("Welcome", (await player.CallAsync<NoticeResponse>(Endpoints.Notices)).Notices!.Single().Title);
    }

    /// <summary>
    /// Takes only the gems and leaves the other presents in the box. The paid gems need no such
    /// step.
    /// </summary>
    static async Task<TestPlayer> JoinWithGemsAsync(TestServer server)
    {
        var player = await TestPlayer.JoinAsync(server);
        var gems = (await player.CallAsync<PresentResponse>(Endpoints.Presents)).List!.Single(present => present.ItemId == SmallContent.Gem);
        await player.StatusAsync(Endpoints.ReceivePresents, body: new PresentRequest([gems.PresentId]));
        return player;
    }

    static async Task<(int Free, int Paid)> GemsAsync(TestPlayer player)
    {
        // A missing purse for free gems counts as 0, while a missing one for paid gems throws.
        var purses = (await player.CallAsync<ApiResponseBase>(Endpoints.Login)).Shared!.ApiUserData!.UserCurrency!.ToDictionary(purse => purse.CurrencyId, purse => (int)purse.Value);
        return (purses.GetValueOrDefault(SmallContent.Gem), purses[PaidGem]);
    }
}
