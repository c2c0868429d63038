using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Items.Missions;

namespace Hidamari.Game.Missions;

using MissionLists = IReadOnlyDictionary<MissionCategory, Mission[]>;

public sealed class MissionModel(
    ISceneController sceneController, IDialogManager dialogManager, IMissionRepository repository, IMissionTransitionHandler transitionHandler,
    AppDateTime dateTime) : IDisposable
{
    /// <summary>In the order of the tabs.</summary>
    public static readonly IReadOnlyList<MissionCategory> Categories = [MissionCategory.Daily, MissionCategory.Weekly, MissionCategory.Cumulative];

    readonly ReactiveProperty<MissionLists> missions = new(new Dictionary<MissionCategory, Mission[]>());

    public TabListModel TabListModel { get; } = new(Categories.Count);

    /// <summary>Empty until the server has answered.</summary>
    public ReadOnlyReactiveProperty<MissionLists> Missions => missions;

    public bool CanReceiveReward => Ready.Any();

    IEnumerable<Mission> Ready => Categories.SelectMany(In).Where(mission => mission.ReceiveState == MissionReceiveState.CanReceive);

    public Mission[] In(MissionCategory category) => missions.Value.GetValueOrDefault(category) ?? [];

    public async Task RunAsync() => missions.Value = await repository.GetMissionLists();

    /// <summary>A list of yesterday would promise rewards that have moved to the presents.</summary>
    public async Task FollowDaysAsync(CancellationToken token)
    {
        while (true)
        {
            var today = dateTime.Now.Date;
            await Wait.Until(() => dateTime.Now.Date > today, token);
            var hadRewards = In(MissionCategory.Daily).Any(mission => mission.ReceiveState == MissionReceiveState.CanReceive);
            await RunAsync();
            if (hadRewards) await dialogManager.TellAsync(SceneText.Mission.NewDayTitle, SceneText.Mission.NewDayBody);
        }
    }

    /// <summary>Collects the reward of a mission, or leads to where it can be fulfilled.</summary>
    public Task OnClickReceiveButton(int tab, int index)
    {
        var mission = In(Categories[tab])[index];
        if (mission.ReceiveState == MissionReceiveState.CanReceive) return ReceiveAsync(mission);
        transitionHandler.GoNext(mission);
        return Task.CompletedTask;
    }

    /// <summary>Of all three lists, whichever is shown.</summary>
    public Task OnClickAllReceiveButton() => CanReceiveReward ? ReceiveAsync([.. Ready]) : Task.CompletedTask;

    async Task ReceiveAsync(params Mission[] ready)
    {
        var result = await repository.RequestReceiveRewardApiAsync([.. ready.Select(mission => mission.MissionId)]);
        await dialogManager.TellReceivedAsync(result.RewardItems, result.ExistsSentPresentBoxItem);
        missions.Value = result.MissionDataList;
    }

    public void OnAndroidBackKey() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);

    /// <summary>Lists may still be on their way; nobody looks at them then.</summary>
    public void Dispose() => missions.OnCompleted();
}
