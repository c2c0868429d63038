/*
 * Holds the state of an event's mission pass and carries out what the player does on it.
 * PrepareAsync has to finish before the level is read. Collecting follows one path: the repository
 * sends the request, a dialog tells what was received, the new state replaces the old, and
 * OnUpdateDisplay makes the view draw again. Which of the two kinds the bulk button collects
 * depends on the active tab.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Events.Main;
using Hidamari.Game.Events.Street;
using Hidamari.Game.Items.Details;

namespace Hidamari.Game.Events.Passes;

public sealed class EventMissionPassModel(
    ShownEvent shown, ISceneController sceneController, IDialogManager dialogManager, IEventMissionPassRepository repository, MissionPassTransitionHandler transitionHandler) : IDisposable
{
    /// <summary>
    /// Also the indices of the view's tab roots and tabs, so the numbers have to run from 0 without
    /// gaps.
    /// </summary>
    public const int RewardTab = 0, MissionTab = 1;

    readonly Subject<bool> onUpdateDisplay = new();

    public TabListModel TabListModel { get; } = new(2);
    /// <summary>
    /// Null until PrepareAsync has taken the first answer.
    /// </summary>
    public MissionPassLevelInfo LevelInfo { get; private set; } = null!;
    public EventMissionPassLevelReward[] LevelRewards { get; private set; } = [];
    public Mission[] Missions { get; private set; } = [];

    /// <summary>After everything that was received; true when it raised the pass.</summary>
    public Observable<bool> OnUpdateDisplay => onUpdateDisplay;

    public async Task PrepareAsync() => Take(await repository.GetMissionPassInfo(shown.EventId));

    /// <summary>
    /// Replaces all three at once, so level, rewards and missions stem from the same answer.
    /// </summary>
    void Take(EventMissionPassInfo info) =>
        (LevelInfo, LevelRewards, Missions) = (info.MissionPassLevelInfo, info.ReceivedMissionPassRewardInfo.MissionPassLevelRewards, info.EventMissions);

    /// <summary>How much waits to be collected on a tab.</summary>
    public int CountReady(int tab) => tab == RewardTab ? LevelRewards.Count(reward => reward.CanReceive) : Missions.Count(IsReady);

    static bool IsReady(Mission mission) => mission.ReceiveState == MissionReceiveState.CanReceive;

    /// <summary>Collects the reward of a mission, or leads to where it can be fulfilled.</summary>
    public Task OnClickReceiveMissionButton(int index)
    {
        // The index counts in the list as last taken. A mission that is not ready leads to another
        // scene and sends no request.
        if (IsReady(Missions[index])) return ReceiveMissionsAsync(Missions[index]);
        transitionHandler.GoNext(Missions[index]);
        return Task.CompletedTask;
    }

    /// <summary>
    /// The view keeps the button disabled while nothing is ready on the active tab.
    /// </summary>
    public Task OnBulkReceiveButton() => TabListModel.ActiveTabIndex.CurrentValue == RewardTab ? ReceiveRewardsAsync() : ReceiveMissionsAsync([.. Missions.Where(IsReady)]);

    async Task ReceiveMissionsAsync(params Mission[] ready)
    {
        var info = await repository.ReceiveMissionReward(shown.EventId, [.. ready.Select(mission => mission.MissionId)]);
        // The old lists stay until the dialog's task has ended, so the rows and the indices they
        // send still fit together. If the request fails, neither the state nor the display
        // changes.
        await ShowReceivedAsync(info.ReceivedMissionPassRewardInfo);
        Take(info);
        onUpdateDisplay.OnNext(info.IsMissionPassLevelUp);
    }

    async Task ReceiveRewardsAsync()
    {
        var received = await repository.ReceiveMissionPassReward(shown.EventId);
        await ShowReceivedAsync(received);
        // This answer holds only rewards: the missions and the level stay as they are, and so the
        // signal is false.
        LevelRewards = received.MissionPassLevelRewards;
        onUpdateDisplay.OnNext(false);
    }

    Task ShowReceivedAsync(ReceivedMissionPassRewardInfo received) => dialogManager.TellReceivedAsync(received.RewardsItems, received.ExistsSentPresentBoxItem);

    /// <summary>
    /// The event page is passed along with the same id, so that the way back leads to this event.
    /// </summary>
    public void OnBackButton() => sceneController.BackOr(new EventMainScene.Input { EventId = shown.EventId });

    public void Dispose() => onUpdateDisplay.Dispose();
}
