/*
 * Checks the rules of missions, event passes, gachas, shops, notices, medals and puzzles, mostly
 * with rows made up for the purpose. A test hands these rows to a TestDiner, which lays them over
 * the game's own master data, and then compares what a factory makes of them with numbers worked
 * out by hand. Diff adds to the existing rows or replaces those with the same key, whereas
 * ReplaceAll drops a whole table, for tests whose result depends on every row in it.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Domain.News;
using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Tests.Core;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Domain;

public class RuleTests
{
    static readonly DateTime now = TestDiner.Now;

    /// <summary>
    /// NextContentsId links the steps into a chain, and 0 ends it.
    /// </summary>
    static MissionContentsMaster Step(int id, int next, int clearScore) =>
        new() { Id = id, MissionId = 900, NextContentsId = next, ClearScore = clearScore, RewardItemId = 101000001, RewardValue = 5 };

    [Theory]
    [InlineData(0, "0", 1, MissionReceiveState.Ongoing)]
    [InlineData(0, "1", 1, MissionReceiveState.CanReceive)]
    [InlineData(902, "10", 10, MissionReceiveState.CanReceive)]
    [InlineData(902, "9.5", 10, MissionReceiveState.Ongoing)]
    [InlineData(902, "many", 10, MissionReceiveState.Ongoing)]
    [InlineData(903, "10", 10, MissionReceiveState.Received)]
    public void A_mission_stands_at_the_step_after_the_last_reward(int received, string score, int asked, MissionReceiveState state)
    {
        using var diner = new TestDiner(rows =>
        {
            rows.Diff([new MissionMaster { Id = 900, MissionType = 1, AchieveType = 1, Description = "{0}回", FirstContentsId = 901, StartAt = "", EndAt = "" }]);
            // The steps ask for 1, 5 and 10. With nothing received the mission stands at 901 and
            // asks 1; after 902 it stands at 903 and asks 10. After 903 there is no next step, so
            // it stays there as Received. The score is text: "many" is no number and counts as not
            // reached, without an error.
            rows.Diff([Step(901, 902, 1), Step(902, 903, 5), Step(903, 0, 10)]);
        });
        var mission = diner.Get<MissionFactory>().CreateMissionData(new MissionInfo { MissionId = 900, Score = score, ReceivedContentsId = received });
        Assert.Equal((asked, $"{asked}回", state), (mission.MaxProgress, mission.Description, mission.ReceiveState));
    }

    [Theory]
    [InlineData(0, 60, 60, 100)]
    [InlineData(1, 180, 80, 150)]
    [InlineData(3, 500, 500, 450)]
    public void The_gauge_of_a_pass_shows_the_current_level(int level, int points, int shown, int needed)
    {
        static EventMissionPassLevelMaster Level(int level, int points) => new() { Id = 900 + level, EventId = 900, Level = level, NextUpgradePoint = points };
        using var diner = new TestDiner(rows =>
        {
            // NextUpgradePoint is a total since level 0, not the cost of one level. At level 1
            // with 180 points the gauge shows 180 - 100 = 80 of 250 - 100 = 150. At level 3, the
            // highest, nothing is subtracted: 500 of 450.
            rows.Diff([Level(3, 450), Level(1, 100), Level(2, 250)]);
            rows.Diff([new EventPointMaster { Id = 900, EventId = 900, ItemId = 900 }]);
        });
        var gauge = diner.Get<EventMissionPassFactory>().CreateMissionPassLevelInfo(900, level, points);
        Assert.Equal((shown, needed, level == 3), (gauge.CurrentPoint, gauge.NeedLevelUpPoint, gauge.IsMaxLevel));
    }

    [Fact]
    public void Gems_of_both_kinds_pay_together_and_coins_step_by_step()
    {
        using var diner = new TestDiner(rows =>
        {
            // The game's own steps are dropped, so pull number n costs n * 1000 coins and there
            // are five pulls.
            rows.ReplaceAll([.. Enumerable.Range(1, 5).Select(step => new GachaUseCoinMaster { Id = step, PullNumber = step, Coin = step * 1000 })]);
            rows.Diff([
                new GachaMaster { Id = 9001, GachaGroupId = 1, ConsumeType = (int)GachaConsumeType.Mix, Price = 300, PullNumber = 1, Name = "", Description = "" },
                new GachaMaster { Id = 9002, GachaGroupId = 1, ConsumeType = (int)GachaConsumeType.Coin, PullNumber = 1, Name = "", Description = "" },
                new GachaMaster { Id = 9003, GachaGroupId = 1, ConsumeType = (int)GachaConsumeType.FreeGem, PullNumber = 1, Name = "", Description = "" }]);
        });
        // CreateGacha runs anew on each call, so a pull reflects the purse as the latest answer
        // left it. Assert.Single also makes sure that one gacha gives one kind of pull.
        PullInfo Pull(int gachaId, int coinPulls = 0) => Assert.Single(
            diner.Get<GachaFactory>().CreateGacha(now, 1, 0, [new() { GachaId = gachaId, CoinPullCount = coinPulls }]).PullOnceInfos);
        void Purse(decimal free, decimal paid, decimal coins) => diner.Answer(new()
        {
            UserCurrency = [new() { CurrencyId = 101000002, Value = free }, new() { CurrencyId = 101000004, Value = paid }, new() { CurrencyId = 101000001, Value = coins }],
        });

        Purse(100, 250, 3000);
        // 100 free and 250 paid gems make 350, enough for the price of 300. The quantities listed
        // are what the player holds, free gems first, and not what the pull would take.
        Assert.Equal((true, "100, 250"), (Pull(9001).CanPull, string.Join(", ", Pull(9001).ConsumeItemInfo.ConsumeItems.Select(item => item.Qty))));
        // CoinPullCount is the number of pulls already made, so 2 leads to the third step: 3000
        // coins, just affordable, with three pulls left. After 3 the price is 4000 and the purse
        // too small. After 5 no step is left, and the last price stays on show.
        Assert.Equal([(1000, 5, true), (3000, 3, true), (4000, 2, false), (5000, 0, false)],
            new[] { 0, 2, 3, 5 }.Select(count => Pull(9002, count)).Select(pull => ((int)pull.ConsumeItemInfo.Price, pull.LeftPullCount, pull.CanPull)));
        // Now the gems make 250 and miss the price by 50. Coins abound, so the refusal of the coin
        // pull below comes from the used-up steps and not from the purse.
        Purse(100, 150, 99999);
        Assert.False(Pull(9001).CanPull);
        Assert.False(Pull(9002, 5).CanPull);
        // A gacha for free gems alone is a kind that the factory does not build.
        Assert.Throws<InvalidOperationException>(() => Pull(9003));
    }

    [Fact]
    public void An_event_shop_has_news_until_the_player_looks()
    {
        // Declared before the diner and therefore disposed after it.
        using var records = new TestRecords();
        static ShopItemGroupMaster Offer(int id, string startAt) => new()
        {
            Id = id, ShopId = 900, ConsumeType = (int)ShopConsumeType.MixedCurrency, Name = "", Description = "", StartAt = startAt, EndAt = "",
        };
        using var diner = new TestDiner(rows =>
        {
            rows.Diff([new ShopMaster { Id = 900, EventId = 900, Name = "", IconImagePath = "", BackgroundImagePath = "", StartAt = "", EndAt = "" }]);
            // At TestDiner.Now, 15:00 on 7 January, offer 9002 has been open for three hours,
            // while 9003 opens at noon of the next day.
            rows.Diff([Offer(9001, ""), Offer(9002, "2026/01/07 12:00:00"), Offer(9003, "2026/01/08 12:00:00")]);
            rows.Diff([.. Enumerable.Range(9001, 3).Select(offer => new ShopItemMaster { Id = offer, ShopItemGroupId = offer, ItemId = 101000001, Value = 1 })]);
        });
        bool HasNews(DateTime at) => diner.Get<ShopFactory>().HasUncheckedEventShopItems(900, at).IsShow;

        Assert.True(HasNews(now));
        // The visit is stored per event. Afterwards an offer counts as news if it starts later
        // than the visit, which 9003 does by the following afternoon.
        diner.Get<EventShopLocalSaveData>().SaveLastEventShopDisplayDate(900, now);
        Assert.False(HasNews(now));
        Assert.True(HasNews(now.AddDays(1)));
    }

    [Fact]
    public void One_unreadable_notice_hides_no_other()
    {
        static NoticeData Notice(int id, string text) => new() { Id = id, Title = "", Text = text, Genre = 1 };
        // The broken JSON of notice 1 costs it its texts but not its place in the list. Notice 2
        // is read because its id is in the first argument, and notice 3 is left out for its
        // AndroidPrivateFlag.
        var notices = new NoticeFactory().CreateNoticeList([2], [
            Notice(1, """{"TextSet":["""), Notice(2, """{"TextSet":[{"TextType":1,"Text":"a"},{"TextType":2,"Text":"b"}]}"""),
            Notice(3, "") with { AndroidPrivateFlag = true }]);
        Assert.Equal([(1, false, 0), (2, true, 2)], notices.Select(notice => (notice.Id, notice.Read, notice.TextSetList.Count)));
        Assert.Equal([new(NoticeTextType.Sentence, "a"), new(NoticeTextType.ImagePath, "b")], notices[1].TextSetList);
    }

    [Theory]
    [InlineData(250, 200, true, "Bronze Silver", "")]
    [InlineData(300, 200, true, "Bronze Silver", "Gold")]
    [InlineData(200, 200, false, "Bronze Silver", "")]
    [InlineData(250, null, true, "", "Bronze Silver")]
    public void A_run_wins_the_medals_that_it_reaches_first(int score, int? before, bool isHighScore, string had, string won)
    {
        // Bronze, Silver and Gold stand at 100, 200 and 300 points, and reaching the number is
        // enough: 300 wins Gold.
        using var diner = new TestDiner(rows => rows.ReplaceAll([.. Enumerable.Range(1, 3).Select(grade =>
            new MiniGameMedalMaster { Id = grade, MiniGameId = 1, MedalType = (byte)grade, Score = grade * 100, IconImagePath = "" })]));
        MiniGame Game(int highScore) => diner.Get<MiniGameFactory>().CreateEventMiniGame(1, highScore);
        static string Text(IEnumerable<Medal> medals) => string.Join(" ", medals.Select(medal => medal.MedalType));

        // The result compares the game before the run with the game after it, whose high score is
        // the better of the two. A null before means a first run: every medal reached is new. An
        // equal score, 200 after 200, is no high score.
        var result = new MiniGameResult(score, before is { } old ? Game(old) : null, Game(Math.Max(score, before ?? 0)));
        Assert.Equal((isHighScore, had, won), (result.IsHighScore, Text(result.AlreadyGetMedals), Text(result.NewGetMedals)));
    }

    [Theory]
    [InlineData(1000, 750, 4, 3)]
    [InlineData(1000, 800, 4, 3)]
    [InlineData(1080, 1080, 7, 7)]
    public void A_picture_is_cut_into_square_pieces(int width, int height, int columns, int rowCount)
    {
        // The width sets the size of a piece: 1000 / 4 = 250, so a height of 750 gives 3 rows, and
        // 800 gives 3.2, cut down to 3. 1080 / 7 does not come out even, yet a square picture must
        // keep its 7 rows.
        using var diner = new TestDiner(rows => rows.Diff([new MiniGamePuzzleStageMaster
        {
            Id = 900, Name = "", HorizontalPieceCount = columns, ImageWidth = width, ImageHeight = height, ImagePath = "puzzle_{0}", ColorCode = "#ffffff",
        }]));
        var stage = diner.Get<PuzzleFactory>().CreateStageInfo(900);
        // The stage id takes the place of {0} in the path.
        Assert.Equal((rowCount, "puzzle_900"), (stage.RowCount, stage.ImagePath));
    }
}
