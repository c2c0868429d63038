/*
 * Answers the two mission calls by handing each to a MissionBook made for that call alone, so no
 * state is kept here between requests.
 */
namespace Hidamari.LocalServer.Missions;

sealed class MissionEndpoints : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.On(Endpoints.Missions, call => new MissionListResponse { Missions = new MissionBook(call).List() });
        api.On(Endpoints.ReceiveMissions, ReceiveMissions);
    }

    static ReceiveMissionRewardResponse ReceiveMissions(Call call)
    {
        var book = new MissionBook(call);
        var (rewards, inPresentBox) = book.Receive(call.Read<ReceiveMissionRewardRequest>().MissionIds ?? []);
        // List runs after Receive, so the missions sent back are read once the claim is done.
        return new ReceiveMissionRewardResponse { Missions = book.List(), Rewards = rewards, PresentRewards = inPresentBox };
    }
}
