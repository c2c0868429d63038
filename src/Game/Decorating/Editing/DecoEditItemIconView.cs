using Hidamari.Client.Domain.Decorations;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>The icon of a decoration with its selection, its lock by day or night, and the sounds of putting and taking away.</summary>
public sealed class DecoEditItemIconView : Component
{
    public required DecorationItemIconView DecorationItemIconView { get; init; }

    /// <summary>Says over the lock that the decoration stands in the restaurant.</summary>
    public required SceneObject PlacedObject { get; init; }
    public required SceneObject IconDayObject { get; init; }
    public required SceneObject IconNightObject { get; init; }

    DecoEditItemIconPresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;

    /// <summary>Decides which sound a selection has.</summary>
    DecoEditItemState previousState;

    DecoEditItemIconModel Model => presenter.Model;
    public bool IsLocked => Model.IsDay.CurrentValue || Model.IsNight.CurrentValue;
    public DecoEditItemState State => Model.State.CurrentValue;

    public void Initialize(DecoEditItemIconPresenter presenter, ISoundPlayer soundPlayer)
    {
        (this.presenter, this.soundPlayer) = (presenter, soundPlayer);
        DecorationItemIconView.Initialize(presenter.DecorationItemIconPresenter);
        Model.State.Subscribe(ChangeSelectStateView).AddTo(this);
        ChangeSortView();
        Model.IsDay.Subscribe(isLocked => ShowLock(IconDayObject, isLocked)).AddTo(this);
        Model.IsNight.Subscribe(isLocked => ShowLock(IconNightObject, isLocked)).AddTo(this);
        Model.OnState.Subscribe(PlaySound).AddTo(this);
        Model.OnLongTapAsObservable.Subscribe(_ => PlayButtonSe()).AddTo(this);
    }

    /// <summary>Each of them hides the others, so only the wanted one is asked for.</summary>
    void ChangeSortView()
    {
        if (Model.IsLimitBreakCount) DecorationItemIconView.EnableBreakLimitCountText(true);
        if (Model.IsShowEffectValue) DecorationItemIconView.EnableEffectValueText(true);
        if (Model.IsShowCreateAt) DecorationItemIconView.EnableCreateAtText(true);
    }

    void ChangeSelectStateView(DecoEditItemState state)
    {
        var isPlaced = state is DecoEditItemState.Placed or DecoEditItemState.PlacedSelect;
        if (isPlaced)
        {
            previousState = DecoEditItemState.Placed;
            DecorationItemIconView.DisableAllText();
        }
        ShowPlaced();
        DecorationItemIconView.EnableSelect(state is DecoEditItemState.Selected or DecoEditItemState.PlacedSelect);
    }

    void ShowLock(SceneObject mark, bool isLocked)
    {
        mark.Active = isLocked;
        DecorationItemIconView.EnableNewIcon(!IsLocked && Model.Decoration.IsNewDecoration);
        ShowPlaced();
    }

    void ShowPlaced()
    {
        var isPlaced = State is DecoEditItemState.Placed or DecoEditItemState.PlacedSelect;
        DecorationItemIconView.EnablePlacedIcon(isPlaced && !IsLocked);
        PlacedObject.Active = isPlaced && IsLocked;
    }

    void PlaySound(DecoEditItemState happening)
    {
        if (happening == DecoEditItemState.Remove) Play(presenter.RemovalSe);
        else if (previousState == DecoEditItemState.Default) Play(presenter.InstallationSe?.SetUniqueKeyId());
        else PlayButtonSe();
        previousState = happening == DecoEditItemState.Remove ? DecoEditItemState.Default : DecoEditItemState.Selected;
    }

    void PlayButtonSe() => Play(Se.Common.BuiltinOkButton.SetUniqueKeyId());

    void Play(CueSoundData? sound)
    {
        if (sound != null) soundPlayer.Play(sound);
    }
}
