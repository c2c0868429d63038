/*
 * Talks to the server about an event's mission pass and has the factory turn the answers into what
 * the model keeps. Reading the pass and collecting missions both yield the full state, while
 * collecting the pass rewards yields only the rewards. Both ways of collecting show the connection
 * overlay; plain reading does not.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Events.Passes;

public interface IEventMissionPassRepository
{
    Task<EventMissionPassInfo> GetMissionPassInfo(int eventId);
    Task<EventMissionPassInfo> ReceiveMissionReward(int eventId, int[] missionIds);

    /// <summary>Everything that waits on both tracks.</summary>
    Task<ReceivedMissionPassRewardInfo> ReceiveMissionPassReward(int eventId);
}

public sealed class EventMissionPassRepository(IRequestRunnerManager requestRunnerManager, EventMissionPassFactory factory, ILoader loader, AppDateTime dateTime) : IEventMissionPassRepository
{
    public async Task<EventMissionPassInfo> GetMissionPassInfo(int eventId)
    {
        var answer = await requestRunnerManager.GetAsync<EventMissionResponse>(Endpoints.EventMissions.For(eventId));
        // Nothing is collected by reading, so there are no rewards, nothing in the present box and
        // no rise in level.
        return factory.CreateMissionPassInfo(eventId, answer.Missions ?? [], dateTime.Now, null, existsSentPresentBoxItem: false, isLevelUp: false);
    }

    public async Task<EventMissionPassInfo> ReceiveMissionReward(int eventId, int[] missionIds)
    {
        // Disposed when the method is left, so the overlay also goes away if the request throws.
        using var overlay = loader.ShowConnection();
        var answer = await requestRunnerManager.PostAsync<ReceiveMissionRewardRequest, ReceiveMissionRewardResponse>(Endpoints.ReceiveEventMissions.For(eventId), new() { MissionIds = missionIds });
        // The server sends the level only when it has risen.
        var isLevelUp = answer.Shared?.ApiUserData?.UserEventMissionPassLevel != null;
        // Present rewards count as sent as soon as the list is there, even an empty one. The
        // rewards may go on as null here, unlike the missions. If any link on the way to the level
        // is null, it counts as not risen.
        return factory.CreateMissionPassInfo(eventId, answer.Missions ?? [], dateTime.Now, answer.Rewards, answer.PresentRewards != null, isLevelUp);
    }

    public async Task<ReceivedMissionPassRewardInfo> ReceiveMissionPassReward(int eventId)
    {
        using var overlay = loader.ShowConnection();
        var answer = await requestRunnerManager.PostAsync<EventMissionPassRewardReceiveResponse>(Endpoints.ReceiveEventMissionPass.For(eventId));
        // The answer brings no missions and no level, so just the reward part is built.
        return factory.CreateReceivedMissionPassRewardInfo(eventId, answer.Rewards ?? [], answer.PresentRewards != null);
    }
}
