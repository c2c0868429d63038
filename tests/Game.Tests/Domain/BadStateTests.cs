/*
 * Checks that lists built by the domain factories leave out entries they cannot resolve and keep
 * the rest. The bad data comes in two ways: the constructor of TestDiner changes the master rows,
 * and Answer brings a state as the server would send it. The first test covers ids that no master
 * row has, the second covers slips in the rows themselves. The factories are then asked as the
 * game would ask them, and no call may throw.
 */
using Hidamari.Client.Domain.Banners;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Domain.Presents;
using Hidamari.Masters;
using Hidamari.Protocol;

namespace Hidamari.Game.Tests.Domain;

/// <summary>The server knows things that the content lacks, and rows have slips: each list goes on without them.</summary>
public sealed class BadStateTests : IDisposable
{
    /// <summary>
    /// The same id stands for everything missing, so it must not be that of a real row in the
    /// tables where it is looked up.
    /// </summary>
    const int Gone = 999_999;

    /// <summary>
    /// The rows are wrong in different ways: a start that is no date, an unusual banner type with
    /// empty times, and references to a character and a mission content that do not exist.
    /// </summary>
    readonly TestDiner diner = new(rows =>
    {
        rows.Diff([new EventMaster { Id = Gone, StartAt = "soon", EndAt = "", CalcEndAt = "", BgmPath = "", BgmCueName = "" }]);
        rows.Diff([new MainBannerMaster { Id = Gone, BannerType = 99, StartAt = "", EndAt = "" }]);
        rows.Diff([new FooterCharacterMaster { Id = Gone, UnplayableCharacterId = Gone }]);
        rows.Diff([new NextMissionMaster { Id = 0, ContentsId = Gone }]);
    });

    public void Dispose() => diner.Dispose();

    [Fact]
    public void What_the_content_lacks_hides_nothing_else()
    {
        var known = diner.Masters;
        // In each list the unknown entry comes first and a known one second, so a factory that
        // stops at the first failure would return nothing.
        diner.Answer(new()
        {
            UserCharacters = [new() { Id = "a", PlayableCharacterId = Gone }, new() { Id = "b", PlayableCharacterId = 1, WearCostumeId = "a" }],
            UserCostumes = [new() { Id = "a", CostumeId = Gone }, new() { Id = "b", CostumeId = known.CostumeMasterTable.All.First.Id }],
            UserDecorations = [new() { Id = "a", DecorationId = Gone }, new() { Id = "b", DecorationId = known.DecorationMasterTable.All.First.Id, Value = 1 }],
            UserFacilities = [new() { Id = "a", FacilityId = Gone, Level = 1 }, new() { Id = "b", FacilityId = known.FacilityMasterTable.All.First.Id, Level = 1 }],
            UserTicket = [new() { Id = "a", TicketId = Gone, Value = 3 }, new() { Id = "b", TicketId = known.TicketMasterTable.All.First.Id, Value = 3 }],
        });
        // Character b wears the user costume a, whose master row is missing. The character must
        // stay in the list, only without a costume.
        Assert.Null(Assert.Single(diner.Get<CharacterFactory>().GetPlayableCharacters()).WearCostume);
        Assert.Single(diner.Get<CostumeFactory>().GetAllUserCostume());
        Assert.Single(diner.Get<DecorationFactory>().GetUserDecorations(TestDiner.Now));
        Assert.Single(diner.Get<FacilityFactory>().CreateUserFacilities());
        Assert.Single(diner.Get<TicketFactory>().GetAllUserTickets());
        // The coin comes after the missing item and must be the one left.
        Assert.Single(diner.Get<ItemFactory>().CreateItemDataByRewardItems([new() { ItemId = Gone, Count = 1 }, new() { ItemId = ItemConstants.COIN_ID, Count = 1 }]));
        var text = known.PresentTextMasterTable.All.First.Id;
        // Only the item differs between the two presents, and the text is a real one, so nothing
        // but the item can remove a present.
        PresentData Present(int itemId) => new() { PresentId = "p", ItemId = itemId, Value = "1", PresentTextId = text };
        Assert.Single(diner.Get<PresentFactory>().CreatePresentsFromResponse(new() { List = [Present(Gone), Present(ItemConstants.COIN_ID)] }));
    }

    [Fact]
    public void A_slip_in_one_row_hides_no_other()
    {
        // The slips lie among the shipped rows, so any result shows that reading went on past
        // them.
        Assert.NotEmpty(diner.Get<EventFactory>().GetDisplayableEventAll(TestDiner.Now));
        Assert.NotEmpty(diner.Get<MainBannerFactory>().GetActiveBanners(TestDiner.Now));
        Assert.NotEmpty(diner.Get<CharacterFactory>().CreateCharaInfoPanelDataList());
        // The added row has Id 0 and leads to nothing, yet a real next mission must be found.
        Assert.NotNull(diner.Get<MissionFactory>().GetNextMission(TimeCycle.Day));
    }
}
