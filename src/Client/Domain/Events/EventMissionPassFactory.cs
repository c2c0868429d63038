/*
 * Assembles the state of an event's mission pass: the gauge, the reward list for both tracks and
 * the items just received. CreateMissionPassInfo builds the whole picture, while
 * CreateReceivedMissionPassRewardInfo builds the reward part alone from reward ids; both end in
 * CreateReceived. Levels, points and ownership are read from the user data and never written here,
 * so that data must be up to date before a call for the result to show a level or reward just
 * gained.
 */
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Domain.Users;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Events;

/// <summary>The pass of an event: levels with a reward each for everyone and for holders of the premium pass. The server reckons the level.</summary>
public sealed class EventMissionPassFactory(
    MasterContainer masterContainer, EventFactory eventFactory, ItemFactory itemFactory, MissionFactory missionFactory, UserData userData)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    /// <param name="receivedRewards">None when nothing was received.</param>
    public EventMissionPassInfo CreateMissionPassInfo(
        int eventId, IReadOnlyCollection<MissionInfo> missionInfos, DateTime now, IReadOnlyCollection<RewardItem>? receivedRewards,
        bool existsSentPresentBoxItem, bool isLevelUp)
    {
        // Points are stored by event point id, not event id, so the id is resolved first. A player
        // without a record has 0 points.
        var pointId = FindPoint(eventId).Id;
        var points = userData.UserEventPoints.Values.FirstOrDefault(record => record.EventPointId == pointId)?.Value ?? 0;
        return new(
            eventFactory.CreateEvent(eventId, now), CreateMissionPassLevelInfo(eventId, GetLevels(eventId).Level, points),
            missionFactory.CreateEventMissionList(missionInfos),
            CreateReceived(eventId, (receivedRewards ?? []).Select(reward => (reward.ItemId, reward.Count)), existsSentPresentBoxItem), isLevelUp);
    }

    /// <summary>
    /// One reward id can stand for several item rows, so ids are flattened into items before they
    /// are merged.
    /// </summary>
    public ReceivedMissionPassRewardInfo CreateReceivedMissionPassRewardInfo(
        int eventId, IEnumerable<EventMissionPassRewardId> rewardIds, bool existsSentPresentBoxItem) =>
        CreateReceived(eventId, rewardIds.SelectMany(reward => FindRewards(reward.RewardId)).Select(row => (row.ItemId, row.ItemCount)), existsSentPresentBoxItem);

    /// <summary>
    /// False as well for an event that has no pass in the master data.
    /// </summary>
    public PremiumPassInfo CreatePremiumPassInfo(int eventId)
    {
        var pass = Masters.EventMissionPassMasterTable.FindByEventId(eventId);
        return new(pass != null && userData.UserEventMissionPasses.Values.Any(record => record.EventMissionPassId == pass.Id));
    }

    /// <summary>
    /// Takes the level as given and does not derive it from the points. With borders 1: 100, 2:
    /// 250, 3: 450, level 0 and 40 points show 40 of 100, level 1 and 130 points show 30 of 150,
    /// and level 3 and 500 points show 500 of 450.
    /// </summary>
    public MissionPassLevelInfo CreateMissionPassLevelInfo(int eventId, int passLevel, int points)
    {
        // Levels must be unique within an event, and there must be at least one, or this and the
        // Max below throw. The gauge also looks up level 1 and the next level by number, so levels
        // must run on without gaps.
        var borders = Masters.EventMissionPassLevelMasterTable.FindByEventId(eventId).ToDictionary(row => row.Level, row => row.NextUpgradePoint);
        var maxLevel = borders.Keys.Max();
        // At the top the gauge goes on showing all points against the last border.
        var (from, to) = passLevel == 0 ? (0, borders[1]) : passLevel == maxLevel ? (0, borders[passLevel]) : (borders[passLevel], borders[passLevel + 1]);
        // The difference is not clamped, so the current point can exceed what the level needs.
        return new(passLevel, maxLevel, points - from, to - from, points, FindPoint(eventId).ItemId, borders);
    }

    /// <summary>
    /// The received levels are high-water marks: every level up to them counts as received. With
    /// pass level 3 and normal rewards received up to 2, levels 1 and 2 are received, 3 can be
    /// received and 4 is unreleased. The normal track is never locked; the premium one is locked
    /// without the pass.
    /// </summary>
    public EventMissionPassLevelReward[] CreateEventMissionPassLevelRewards(
        int eventId, int passLevel, bool hasPremiumPass, int receivedNormalLevel, int receivedPremiumLevel) =>
        [.. Masters.EventMissionPassLevelMasterTable.FindByEventId(eventId).OrderBy(row => row.Level).Select(row => new EventMissionPassLevelReward(
            row.Level, passLevel < row.Level,
            CreateEventMissionPassReward(row.NormalRewardId, MissionPassRewardType.Normal, row.Level <= receivedNormalLevel, isLock: false, passLevel < row.Level),
            CreateEventMissionPassReward(
                row.PremiumRewardId, MissionPassRewardType.Premium, row.Level <= receivedPremiumLevel, !hasPremiumPass, passLevel < row.Level)))];

    public EventMissionPassReward CreateEventMissionPassReward(int rewardId, MissionPassRewardType rewardType, bool isReceived, bool isLock, bool isUnreleased) =>
        new(rewardType, [.. FindRewards(rewardId).CreateEach(row => itemFactory.CreateItemData(row.ItemId, row.ItemCount))], isReceived, isLock, isUnreleased);

    /// <summary>
    /// The level list is built even when no items came in, so the caller gets the present state
    /// either way.
    /// </summary>
    ReceivedMissionPassRewardInfo CreateReceived(int eventId, IEnumerable<(int ItemId, int Count)> items, bool existsSentPresentBoxItem)
    {
        var levels = GetLevels(eventId);
        // Items of one id are merged in order of first appearance: 5 and 3 of the same item become
        // one entry of 8. Summing as decimal keeps large counts from overflowing int.
        return new(
            CreateEventMissionPassLevelRewards(
                eventId, levels.Level, CreatePremiumPassInfo(eventId).IsPurchased, levels.ReceicedNormalLevel, levels.ReceicedPremiumLevel),
            [.. items.GroupBy(item => item.ItemId).CreateEach(same => itemFactory.CreateItemData(same.Key, same.Sum(item => (decimal)item.Count)))],
            existsSentPresentBoxItem);
    }

    /// <summary>
    /// A fresh record stands in for a player who has none yet, so callers need no null check.
    /// </summary>
    UserEventMissionPassLevel GetLevels(int eventId) => userData.UserEventMissionPassLevels.Values.FirstOrDefault(record => record.EventId == eventId) ?? new();
    EventPointMaster FindPoint(int eventId) => Masters.EventPointMasterTable.FindByEventId(eventId).Found(eventId);
    IEnumerable<EventMissionPassRewardMaster> FindRewards(int rewardId) => Masters.EventMissionPassRewardMasterTable.FindByRewardId(rewardId).OrderBy(row => row.Id);
}
