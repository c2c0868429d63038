/*
 * Shows one decoration in a list cell that can be handed another presenter at any time.
 * UpdateContent takes the new presenter, fills the inner icon and follows the state and both locks
 * of the model. The marks for placed and new depend on state and lock together, so a change of
 * either works them out again through ShowPlaced.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>The icon of a decoration with its selection and its lock by day or night.</summary>
public sealed class DecoEditItemIconView : Component, IListCell<DecoEditItemIconPresenter>
{
    public required DecorationItemIconView DecorationItemIconView { get; init; }

    /// <summary>Says over the lock that the decoration stands in the restaurant.</summary>
    public required SceneObject PlacedObject { get; init; }
    public required SceneObject IconDayObject { get; init; }
    public required SceneObject IconNightObject { get; init; }

    readonly SerialDisposable following = new();
    DecoEditItemIconPresenter presenter = null!;

    DecoEditItemIconModel Model => presenter.Model;
    public bool IsLocked => Model.IsLocked;
    public DecoEditItemState State => Model.State.CurrentValue;

    public void UpdateContent(DecoEditItemIconPresenter item, int index)
    {
        // Has to come first: Model, State and IsLocked all read through this field, and the
        // subscriptions below call back while they are being made.
        presenter = item;
        Object.Name = $"decoration_{Model.Decoration.DecorationId}";
        DecorationItemIconView.Initialize(presenter.DecorationItemIconPresenter);
        CompositeDisposable subscriptions = [];
        // Assigning here disposes the subscriptions to the former item; without it a reused cell
        // would go on showing changes of a decoration it no longer holds.
        following.Disposable = subscriptions;
        Model.State.Subscribe(ChangeSelectStateView).AddTo(subscriptions);
        ChangeSortView();
        Model.IsDay.Subscribe(isLocked => ShowLock(IconDayObject, isLocked)).AddTo(subscriptions);
        Model.IsNight.Subscribe(isLocked => ShowLock(IconNightObject, isLocked)).AddTo(subscriptions);
    }

    protected override void OnDestroy() => following.Dispose();

    /// <summary>Each of them hides the others, so only the wanted one is asked for.</summary>
    void ChangeSortView()
    {
        if (Model.IsLimitBreakCount) DecorationItemIconView.EnableBreakLimitCountText(true);
        if (Model.IsShowEffectValue) DecorationItemIconView.EnableEffectValueText(true);
        if (Model.IsShowCreateAt) DecorationItemIconView.ShowDate(Model.SortedDate);
    }

    void ChangeSelectStateView(DecoEditItemState state)
    {
        var isPlaced = state is DecoEditItemState.Placed or DecoEditItemState.PlacedSelect;
        if (isPlaced) DecorationItemIconView.DisableAllText();
        ShowPlaced();
        DecorationItemIconView.EnableSelect(state is DecoEditItemState.Selected or DecoEditItemState.PlacedSelect);
    }

    void ShowLock(SceneObject mark, bool isLocked)
    {
        mark.Active = isLocked;
        // Asks for both locks together, not for the one that changed: a day lock that ends must
        // not open an icon that is locked by night.
        DecorationItemIconView.SetLocked(IsLocked);
        ShowPlaced();
    }

    /// <summary>
    /// A placed piece has one of two marks: the icon's own while it is free, PlacedObject while it
    /// is locked. The model clears IsNewDecoration before it sets the selected state, so the mark
    /// for new goes out with that same change.
    /// </summary>
    void ShowPlaced()
    {
        var isPlaced = State is DecoEditItemState.Placed or DecoEditItemState.PlacedSelect;
        DecorationItemIconView.EnablePlacedIcon(isPlaced && !IsLocked);
        PlacedObject.Active = isPlaced && IsLocked;
        // What has found its place no longer calls.
        DecorationItemIconView.EnableNewIcon(!isPlaced && !IsLocked && Model.Decoration.IsNewDecoration);
    }
}
