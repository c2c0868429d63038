/*
 * Fetches the player's missions and collects their rewards over the server, turning answers into
 * domain objects through the factories. Both requests show the connection overlay while they run,
 * and both return the full mission lists by category, so a caller can replace what it holds
 * instead of merging. The update event and the hint for the next mission are passed on from the
 * user data and the factory.
 */
using Hidamari.Client.Domain;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Missions;

using MissionLists = IReadOnlyDictionary<MissionCategory, Mission[]>;

public interface IMissionRepository
{
    /// <summary>After every answer that speaks of missions.</summary>
    Observable<Unit> OnUpdateUserMission { get; }

    Task<MissionLists> GetMissionLists();
    Task<ReceiveMissionResult> RequestReceiveRewardApiAsync(int[] missionIds);

    /// <summary>What the player might do next at this time of day; none when all hints are done.</summary>
    Mission? GetNextMission(TimeCycle currentTimeCycle);
}

public sealed class MissionRepository(MissionFactory factory, ItemFactory itemFactory, ILoader loader, IRequestRunnerManager requestRunnerManager, UserData userData) : IMissionRepository
{
    public Observable<Unit> OnUpdateUserMission => userData.OnUpdateUserMission;

    public async Task<MissionLists> GetMissionLists()
    {
        // Held until the method returns or throws, so the overlay also goes away after a failed
        // request.
        using var overlay = loader.ShowConnection();
        return factory.CreateMissionDataList((await requestRunnerManager.GetAsync<MissionListResponse>(Endpoints.Missions)).Missions ?? []);
    }

    public async Task<ReceiveMissionResult> RequestReceiveRewardApiAsync(int[] missionIds)
    {
        using var overlay = loader.ShowConnection();
        var answer = await requestRunnerManager.PostAsync<ReceiveMissionRewardRequest, ReceiveMissionRewardResponse>(Endpoints.ReceiveMissions, new() { MissionIds = missionIds });
        // Missing lists count as empty. The last argument asks only whether the answer has present
        // rewards at all, so an empty list there still counts as true. Two rewards of item 7 with
        // counts 2 and 3 are merged into one item with count 5.
        return new(factory.CreateMissionDataList(answer.Missions ?? []), CreateRewardItems(answer.Rewards ?? []), answer.PresentRewards != null);
    }

    /// <summary>One for each item, however many missions gave it.</summary>
    IItem[] CreateRewardItems(RewardItem[] rewards) =>
        [.. rewards.GroupBy(reward => reward.ItemId).CreateEach(group => itemFactory.CreateItemData(group.Key, group.Sum(reward => reward.Count)))];

    public Mission? GetNextMission(TimeCycle currentTimeCycle) => factory.GetNextMission(currentTimeCycle);
}
