/*
 * Shows the mission pass and passes the player's taps to the model. PrepareAsync loads the state,
 * draws it once and then subscribes; from there on each signal of the model runs
 * UpdateDisplayAsync. Both draw the lists through ShowListsAsync, which builds new presenters and
 * waits for their pictures. ShowTab then settles what depends on the active tab: the visible root,
 * the badge and whether the button can be pressed.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Events.Street;
using Hidamari.Game.Items.Missions;

namespace Hidamari.Game.Events.Passes;

public sealed class EventMissionPassView : Component, ISceneView
{
    public required Image Banner { get; init; }
    public required MissionPassLevelView Level { get; init; }
    public required TabListView TabListView { get; init; }

    /// <summary>What lies under each tab.</summary>
    public required SceneObject[] TabRoots { get; init; }
    public required ListBox<MissionPassLevelRewardPresenter> Rewards { get; init; }
    public required MissionListScrollView Missions { get; init; }
    public required SceneObject NoMission { get; init; }
    public required TextButton BulkReceiveButton { get; init; }
    public required Badge Badge { get; init; }

    ShownEvent shown = null!;
    IDialogManager dialogManager = null!;
    IAssetManager assets = null!;
    ISoundPlayer soundPlayer = null!;

    public EventMissionPassModel Model { get; private set; } = null!;

    void Constructor(EventMissionPassModel model, ShownEvent shown, IDialogManager dialogManager, IAssetManager assetManager, ISoundPlayer soundPlayer) =>
        (Model, this.shown, this.dialogManager, assets, this.soundPlayer) = (model, shown, dialogManager, assetManager, soundPlayer);

    public async Task PrepareAsync()
    {
        // Comes first because LevelInfo is null until then.
        await Model.PrepareAsync();
        // Only asked for here, like the level's picture and sound; the wait inside ShowListsAsync
        // covers them too.
        assets.LoadPicture(AssetPath.Event.GetMissionPassBannerPath(shown.EventId), sprite => Banner.Sprite = sprite);
        Level.Load(assets, Model.LevelInfo.PointItemId);
        await ShowListsAsync();
        Level.UpdateUi(Model.LevelInfo);
        TabListView.Prepare(Model.TabListModel);
        // Subscribing delivers the current tab at once, which is what shows the first tab. The
        // lists are ready by then.
        Model.TabListModel.ActiveTabIndex.Subscribe(ShowTab).AddTo(this);
        Model.OnUpdateDisplay.Subscribe(isLevelUp => UpdateDisplayAsync(isLevelUp).Forget()).AddTo(this);
        Missions.OnClickReceiveButton.Subscribe(index => Model.OnClickReceiveMissionButton(index).Forget()).AddTo(this);
        BulkReceiveButton.OnClickAsObservable.Subscribe(_ => Model.OnBulkReceiveButton().Forget()).AddTo(this);
    }

    async Task UpdateDisplayAsync(bool isLevelUp)
    {
        await ShowListsAsync();
        // The tab has not changed but its count has, so the badge and the button need setting
        // again.
        ShowTab(Model.TabListModel.ActiveTabIndex.CurrentValue);
        // The animation writes the new level itself, midway. Calling UpdateUi before it would give
        // the result away.
        if (isLevelUp) await Level.PlayLevelUpAnim(Model.LevelInfo, soundPlayer);
        else Level.UpdateUi(Model.LevelInfo);
    }

    async Task ShowListsAsync()
    {
        // Reward presenters ask for their pictures on creation, mission presenters only in
        // Prepare.
        MissionPassLevelRewardPresenter[] rewards = [.. Model.LevelRewards.Select(reward => new MissionPassLevelRewardPresenter(reward, dialogManager, assets))];
        MissionListScrollCellPresenter[] missions = [.. Model.Missions.Select(mission => new MissionListScrollCellPresenter(mission, dialogManager, assets))];
        foreach (var mission in missions) mission.Prepare();
        // Until the pictures are there the former rows stay in place, so no half-loaded cells are
        // shown.
        await assets.WaitAsync();
        Rewards.Items = rewards;
        // Brings the current level into view: level 5 jumps to index 4, and level 0 is held at 0
        // instead of -1.
        Rewards.JumpTo(Math.Max(0, Model.LevelInfo.CurrentLevel - 1));
        Missions.UpdateContentsData(missions);
        Missions.ResetScrollPosition();
        NoMission.Active = missions.Length == 0;
        // Both tabs are counted, since collecting missions may also release rewards on the other
        // one.
        TabListView.Tabs[EventMissionPassModel.MissionTab].Badge.Count = Model.CountReady(EventMissionPassModel.MissionTab);
        TabListView.Tabs[EventMissionPassModel.RewardTab].Badge.Count = Model.CountReady(EventMissionPassModel.RewardTab);
    }

    void ShowTab(int tab)
    {
        for (var i = 0; i < TabRoots.Length; i++) TabRoots[i].Active = i == tab;
        Badge.Count = Model.CountReady(tab);
        BulkReceiveButton.IsEnable = Model.CountReady(tab) > 0;
    }
}
