/*
 * Shows the missions of three categories as tabs over one list and passes clicks on to the model.
 * PrepareAsync wires the subscriptions, and RunAsync then loads the missions and starts the watch
 * for a new day. Each change of the model's missions goes through Reload, which rebuilds the rows,
 * badges and button state together.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Missions;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Items.Missions;

namespace Hidamari.Game.Missions;

public sealed class MissionView : Component, ISceneView
{
    public required TabListView TabListView { get; init; }
    public required MissionListScrollView ScrollView { get; init; }
    public required TextButton ReceiveAllButton { get; init; }

    /// <summary>Looks over the button while there is something to collect.</summary>
    public required SceneObject Cat { get; init; }

    /// <summary>They lie on the button, and go down with it.</summary>
    public required SceneObject Paws { get; init; }

    MissionModel model = null!;
    IDialogManager dialogManager = null!;
    IAssetManager assetManager = null!;
    /// <summary>
    /// One list per tab, in the order of MissionModel.Categories. It starts with three empty lists
    /// so that a tab can be looked up before any missions arrive.
    /// </summary>
    MissionListScrollCellPresenter[][] rows = [[], [], []];

    void Constructor(MissionModel model, IDialogManager dialogManager, IAssetManager assetManager) => (this.model, this.dialogManager, this.assetManager) = (model, dialogManager, assetManager);

    public Task PrepareAsync()
    {
        TabListView.Prepare(model.TabListModel);
        ScrollView.OnClickReceiveButton.Subscribe(index => model.OnClickReceiveButton(Tab, index).Forget()).AddTo(this);
        ReceiveAllButton.OnClickAsObservable.Subscribe(_ => model.OnClickAllReceiveButton().Forget()).AddTo(this);
        model.Missions.Subscribe(_ => Reload()).AddTo(this);
        // The first value is the tab already active on subscribing, whose rows Reload has just
        // shown; only later switches need to swap the list.
        model.TabListModel.ActiveTabIndex.Skip(1).Subscribe(_ => ScrollView.UpdateContentsData(rows[Tab])).AddTo(this);
        return assetManager.WaitAsync();
    }

    int Tab => model.TabListModel.ActiveTabIndex.CurrentValue;

    public async Task RunAsync()
    {
        await model.RunAsync();
        // Started after the first load and not awaited, since it loops until the view is
        // destroyed.
        model.FollowDaysAsync(DestroyToken).Forget();
    }

    public void OnAndroidBackKey() => model.OnAndroidBackKey();

    void Reload()
    {
        rows = [.. MissionModel.Categories.Select(category => model.In(category).Select(mission => new MissionListScrollCellPresenter(mission, dialogManager, assetManager)).ToArray())];
        foreach (var row in rows.SelectMany(list => list)) row.Prepare();
        assetManager.WaitAsync().Forget();
        ScrollView.UpdateContentsData(rows[Tab]);
        // Relies on tabs and rows having the same order. Each badge counts the collectable
        // missions of its own tab, while the button below looks at all three.
        for (var i = 0; i < rows.Length; i++) TabListView.Tabs[i].Badge.Count = rows[i].Count(row => row.Mission.ReceiveState == MissionReceiveState.CanReceive);
        ReceiveAllButton.IsEnable = Cat.Active = Paws.Active = model.CanReceiveReward;
    }
}
