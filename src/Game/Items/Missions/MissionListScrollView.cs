using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Missions;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Missions;

/// <summary>A list of missions, for the mission screen and for the passes of events. A press of a row's button tells the row's index.</summary>
public sealed class MissionListScrollView : Component, ICompound
{
    readonly ListBox<MissionListScrollCellPresenter> list;
    readonly Subject<int> onClickReceiveButton = new();

    public MissionListScrollView(RectTransform place)
    {
        list = new(Place.Fill(), new(MissionListScrollCellView.Width, MissionListScrollCellView.Height), () => new MissionListScrollCellView(onClickReceiveButton.OnNext).Object, gap: new(12));
        _ = new SceneObject("Missions", place) { this, list };
    }

    public Observable<int> OnClickReceiveButton => onClickReceiveButton;

    /// <summary>The place in the list stays, as far as there is still a row.</summary>
    public void UpdateContentsData(IReadOnlyList<MissionListScrollCellPresenter> rows) => list.Items = rows;

    public void ResetScrollPosition() => list.JumpTo(0);

    protected override void OnDestroy() => onClickReceiveButton.Dispose();
}

/// <summary>One row: a mission with the picture of its reward.</summary>
public sealed class MissionListScrollCellPresenter(Mission mission, IDialogManager dialogManager, IAssetManager assetManager)
{
    public Mission Mission => mission;
    public CompositeItemPresenter ItemIconPresenter { get; } = new(new(mission.RewardItem, dialogManager), assetManager);

    /// <summary>Queues the picture.</summary>
    public void Prepare() => ItemIconPresenter.Prepare();
}
