/*
 * Runs through the shipped master tables and has the domain factories build a model from their
 * rows, so a row with a missing partner fails here rather than on a screen. Where a factory
 * expects a server's response, the test makes one from the same rows. The first three tests cover
 * offers, events, and games with lessons; the last gives the player one cat after another. Times
 * are those of TestDiner, so the results do not hang on the day of the run.
 */
using Hidamari.Client.Domain.Banners;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Domain.Helps;
using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Client.Domain.MiniGames.CatRun;
using Hidamari.Client.Domain.MiniGames.Cooking;
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Client.Domain.MiniGames.Tower;
using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Domain.Phrases;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Domain;

/// <summary>What the game ships can be shown: every row finds the others that its model needs.</summary>
public sealed class ContentTests : IDisposable
{
    static readonly DateTime now = TestDiner.Now;
    readonly TestDiner diner = new();

    public void Dispose() => diner.Dispose();

    [Fact]
    public void Every_offer_can_be_shown()
    {
        var masters = diner.Masters;
        // The offers of each group are made from its own rows, as a response would list them.
        // Select is lazy, so the gachas are created only as Assert.All goes through them, and a
        // failure shows there.
        var gachas = masters.GachaGroupMasterTable.All.Select(group => diner.Get<GachaFactory>().CreateGacha(
            now, group.Id, 0, [.. masters.GachaMasterTable.FindByGachaGroupId(group.Id).Select(row => new GachaInfo { GachaId = row.Id })]));
        Assert.All(gachas, gacha => Assert.NotEmpty(gacha.PullOnceInfos));
        foreach (var rarity in (Rarity[])[Rarity.OneStar, Rarity.TwoStar, Rarity.ThreeStar]) Assert.NotEmpty(diner.Get<GachaFactory>().CreateGachaMovie(rarity).AssetPath);

        Assert.All(diner.Get<ShopFactory>().GetShopAll(0, now), shop => Assert.NotEmpty(shop.ShopItems));
        // Goes over the rows rather than the open shops, so items outside their time of sale are
        // checked too.
        Assert.All(masters.ShopItemGroupMasterTable.All, row => Assert.NotNull(diner.Get<ShopFactory>().CreateShopItem(row.Id).DefaultItem));
        Assert.All(masters.PromotionMasterTable.All, row => Assert.NotEmpty(diner.Get<PromotionFactory>().CreatePromotion(row.Id).TransitionButtonLabel));
        Assert.All(masters.PhraseMasterTable.All, row => Assert.NotEmpty(diner.Get<PhraseFactory>().GetPhraseData(row.Id).Items));
        Assert.All(masters.LoginBonusSheetMasterTable.All, row =>
        {
            // Each row is taken in turn as the sheet the player has reached, and exactly one bonus
            // must come of it.
            var bonus = Assert.Single(diner.Get<LoginBonusFactory>().CreateLoginBonusData([new() { SheetId = row.Id }]));
            Assert.Contains(bonus.TodaySheet.Rewards, reward => reward.Id == row.Id);
            // The sheets must be numbered from 1 without a gap and come in that order: three
            // sheets have the keys 1, 2, 3.
            Assert.Equal(Enumerable.Range(1, bonus.SheetsAll.Count), bonus.SheetsAll.Keys);
        });
    }

    [Fact]
    public void Every_event_can_be_shown()
    {
        var masters = diner.Masters;
        foreach (var row in masters.EventMasterTable.All)
        {
            // An event may have no missions; the array is then empty, and the pass below must
            // still have its levels.
            var missions = masters.MissionMasterTable.All.Where(mission => mission.EventId == row.Id).Select(mission => new MissionInfo { MissionId = mission.Id }).ToArray();
            var pass = diner.Get<EventMissionPassFactory>().CreateMissionPassInfo(row.Id, missions, now, null, false, false);
            // Equal lengths show that no mission was dropped for want of a partner.
            Assert.Equal(missions.Length, pass.EventMissions.Length);
            Assert.NotEmpty(pass.ReceivedMissionPassRewardInfo.MissionPassLevelRewards);
            var ranking = diner.Get<EventRankingFactory>();
            // An empty response stands for a player without a result, and the decorations must be
            // there all the same.
            Assert.NotEmpty(ranking.CreateEventRankingFromResponse(row.Id, now, new()).EventDecorationInfo.EventDecorations);
            // The first reward must begin at rank 1, or the winner would fall outside the borders.
            Assert.Equal(1, ranking.GetRewards(row.Id)[0].RankBorderMin);
            // Contents may belong to a help entry or to one inside it, so the entry itself is put
            // before its inner ones.
            Assert.NotEmpty(diner.Get<HelpFactory>().CreateHelpAll(row.Id, now).SelectMany(help => help.InnerHelpAll.Prepend(help)).SelectMany(help => help.Contents));
        }
        Assert.NotNull(diner.Get<MissionFactory>().GetNextMission(TimeCycle.Day));
        // With every mission handed in, each list must get at least one, so none of them can be
        // empty on the screen.
        var lists = diner.Get<MissionFactory>().CreateMissionDataList([.. masters.MissionMasterTable.All.Select(row => new MissionInfo { MissionId = row.Id })]);
        Assert.All(lists.Values, Assert.NotEmpty);
    }

    [Fact]
    public void Every_game_and_every_lesson_can_be_shown()
    {
        foreach (var game in diner.Masters.MiniGameMasterTable.All.Select(row => diner.Get<MiniGameFactory>().CreateMiniGame(row.Id)))
        {
            // The comparison includes the order, so the medals must come from bronze up to gold.
            Assert.Equal([MedalType.Bronze, MedalType.Silver, MedalType.Gold], game.Medals.Select(medal => medal.MedalType));
            // A puzzle needs more than one piece, a cat run more than one obstacle and a tower at
            // least one. Any other type is taken for cooking, so a new type of game needs a case
            // of its own here.
            Assert.True(game.GameType switch
            {
                MiniGameType.Puzzle => diner.Get<PuzzleFactory>().CreateStageAll(game.Id, now).All(stage => stage.TotalPieceCount > 1),
                MiniGameType.CatRun => diner.Get<CatRunFactory>().CreateStage(game.Id).SegmentSpawnParameter.Segments.Count(segment => segment.IsObstacle) > 1,
                MiniGameType.Tower => diner.Get<TowerFactory>().CreateStage(game.Id).Obstacles.Length > 0,
                _ => IsPlayable(diner.Get<CookingFactory>(), game.Id),
            });
        }
        var film = diner.Get<TutorialMovieFactory>().GetTutorialMovie(TutorialMovieType.BeginnerMovie, now)!;
        // The film for beginners must also be found among the general help, under the same path.
        Assert.Contains(diner.Get<HelpFactory>().CreateHelpAll(0, now), help => help.MoviePath == film.MoviePath);
        Assert.NotEmpty(diner.Get<TutorialFactory>().GetRandomPlayerName());

        // The pattern with var always matches and only gives the stage a name. Intersect yields
        // each id once, so a count of 2 means that both characters have a costume in the group.
        static bool IsPlayable(CookingFactory cooking, int gameId) => cooking.CreateStage(gameId) is var stage
            && stage.Phases.DistinctBy(phase => phase.PhaseType).Count() == 3
            && cooking.GetCostumeList(stage.CostumeGroupId).Select(costume => costume.PlayableCharacterId)
                .Intersect([CookingConst.TOLVIN_PLAYABLE_CHARACTER_ID, CookingConst.RUVEL_PLAYABLE_CHARACTER_ID]).Count() == 2
            && cooking.GetChangeDecorationList(stage.DecorationGroupId).Count > 0;
    }

    [Fact]
    public void Every_cat_can_be_brushed()
    {
        var brushing = diner.Get<BrushingFactory>();
        foreach (var cat in diner.Get<CharacterFactory>().CreateAllPlayableCharacters())
        {
            // The postures are asked for after the state holds this cat at friendship level 1, the
            // same as for a beginner.
            diner.Answer(new() { UserCharacters = [new() { Id = "c", PlayableCharacterId = cat.PlayableCharacterId, FriendshipLv = 1 }] });
            var postures = brushing.CreatePostures(cat.PlayableCharacterId);
            // The first posture must be open at level 1, or a new cat could not be brushed at all.
            Assert.Equal(1, postures[0].RequiredFriendshipLv);
            var liked = brushing.GetDefaultLikeAreaList(cat.PlayableCharacterId).Select(like => like.Area).ToHashSet();
            foreach (var posture in postures)
            {
                // The first argument is the larger set: each area that a posture offers must be
                // among those for which the cat has a liking on record. Areas with a liking but no
                // posture are allowed.
                Assert.Subset(liked, brushing.GetPossibleAreaList(posture.PostureType).ToHashSet());
                Assert.NotNull(brushing.GetFurColor(cat.PlayableCharacterId, posture.PostureType));
                // Each posture needs its own background and a difficulty above zero, looked up by
                // its Id and not by its type.
                Assert.True(brushing.GetBackgroundResourceId(posture.Id) > 0 && brushing.GetPostureCoefficient(posture.Id).Difficulty > 0);
            }
        }
    }
}
