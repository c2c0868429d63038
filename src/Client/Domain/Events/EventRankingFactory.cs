/*
 * Combines the server's ranking response with master data for the ranking view, and lists the
 * rewards by rank. CreateEventRankingFromResponse delegates the banner to EventFactory and the
 * decorations to EventDecorationFactory, and builds the good sign itself. GetRewards works from
 * master data alone.
 */
using Hidamari.Client.Domain.Items;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Events;

public sealed record EventRanking(
    RankingEventBanner RankingEventBanner, EventGoodSign EventGoodSign, int TotalRankingPoint, EventDecorationInfo EventDecorationInfo);

/// <summary>What every rank from the first to the second number wins.</summary>
public sealed record EventRankingReward(int RankBorderMin, int RankBorderMax, IReadOnlyCollection<IItem> RewardItems);

public sealed class EventRankingFactory(
    MasterContainer masterContainer, EventFactory eventFactory, ItemFactory itemFactory, EventDecorationFactory eventDecorationFactory)
{
    public EventRanking CreateEventRankingFromResponse(int eventId, DateTime now, EventRankingTopResponse response) => new(
        eventFactory.CreateRankingEventBanner(eventId, now, response.Rank, response.RankingState), CreateEventGoodSign(eventId, response.TodayGoodCount),
        response.Point, eventDecorationFactory.CreateEventDecorationListInfoFromResponse(eventId, now, response));

    /// <summary>
    /// Today's count is the caller's; the maximum comes from the event's master row.
    /// </summary>
    public EventGoodSign CreateEventGoodSign(int eventId, int todayCount) =>
        new(eventId, todayCount, masterContainer.Loaded.EventMasterTable.FindById(eventId).Found(eventId).MaxSuddenlyGood);

    /// <summary>From the first rank down.</summary>
    public EventRankingReward[] GetRewards(int eventId)
    {
        // Carries the previous border from row to row, so the rows must be sorted and run through
        // exactly once. Borders 1, 10 and 100 give the ranks 1 to 1, 2 to 10 and 11 to 100.
        var above = 0;
        return [.. masterContainer.Loaded.EventRankingMasterTable.FindByEventId(eventId).OrderBy(row => row.RankBorder).Select(row =>
        {
            var reward = new EventRankingReward(above + 1, row.RankBorder, CreateItems(row.RewardId));
            // Must follow the creation of the reward, which still needs the old border.
            above = row.RankBorder;
            return reward;
        })];
    }

    IItem[] CreateItems(int rewardId) => [.. masterContainer.Loaded.EventRankingRewardMasterTable.FindByRewardId(rewardId).OrderBy(row => row.Id)
        .CreateEach(row => itemFactory.CreateItemData(row.ItemId, row.ItemCount))];
}
