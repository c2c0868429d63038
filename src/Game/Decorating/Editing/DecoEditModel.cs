using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Screen;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>
/// Furnishing the restaurant. The field shows the choices as they are made; "OK" makes them fast, and what is fast is saved when the
/// player leaves.
/// </summary>
public sealed partial class DecoEditModel(
    ISceneController sceneController, IDialogManager dialogManager, IDecoEditRepository repository, IFieldRepository fieldRepository, ILoader loader,
    FieldManager fieldManager, CameraController cameraController, IFooterController footerController, FurnitureCreator furnitureCreator, IAssetManager assetManager,
    IReadonlyTimeCycle dayNightScheduler) : IDisposable
{
    readonly CompositeDisposable disposable = [];
    readonly Subject<(Vector3 Position, float Size)> onSelect = new();
    readonly Subject<Unit> onLocked = new();
    readonly ReactiveProperty<bool> canRemove = new(), canDecide = new();
    readonly ReactiveProperty<DecoEditItemIconModel?> selected = new();
    readonly ReactiveProperty<TimeCycle> timeCycle = new();

    /// <summary>What the field shows, and what the last "OK" made fast.</summary>
    List<Decoration> pending = [], decided = [];

    /// <summary>Where the camera went for the choice made last.</summary>
    Vector3? lookedAt;

    /// <summary>Places to which the camera is to go.</summary>
    public Observable<(Vector3 Position, float Size)> OnSelect => onSelect;
    public ReadOnlyReactiveProperty<bool> CanRemove => canRemove;


    /// <summary>Something was chosen or taken away since the last "OK".</summary>
    public ReadOnlyReactiveProperty<bool> CanDecide => canDecide;

    /// <summary>The player wants something that has to wait.</summary>
    public Observable<Unit> OnLocked => onLocked;

    /// <summary>The icon tapped last, or none.</summary>
    public ReadOnlyReactiveProperty<DecoEditItemIconModel?> Selected => selected;

    /// <summary>Decides which rooms can be furnished.</summary>
    public ReadOnlyReactiveProperty<TimeCycle> TimeCycle => timeCycle;

    /// <summary>Until the other rooms can be furnished.</summary>
    public Observable<int> MinutesLeft => dayNightScheduler.SecondsUntilNextCycle.Select(seconds => Math.Max(1, (seconds + 59) / 60)).DistinctUntilChanged();

    /// <summary>In the order of the list.</summary>
    public DecoEditItemIconModel[] DecoEditItemIconModels { get; private set; } = [];

    /// <summary>Of the menu that covers the lower part of the field, in units of the interface.</summary>
    public float MenuUiHeight { get; set; }

    public Task PrepareAsync()
    {
        footerController.SetButtonCallBack(_ => ConfirmEdit());
        footerController.SetTransitionCallBack(scene => scene == SceneName.MainFieldScene ? ViewOfRestaurant() : null);
        Order = new(repository.GetDecorationEditSortType(), repository.GetDecorationEditSortOrderType());
        var owned = repository.GetDecorations();
        pending = [.. owned.Where(decoration => decoration.IsPlace)];
        decided = [.. pending];
        DecoEditItemIconModels = [.. owned.Select(decoration => new DecoEditItemIconModel(decoration, dialogManager))];
        foreach (var icon in DecoEditItemIconModels)
        {
            icon.OnClickAsObservable.Subscribe(OnClickDecoItemIconButton).AddTo(disposable);
            icon.OnLockedClick.Subscribe(_ => onLocked.OnNext(Unit.Default)).AddTo(disposable);
        }
        SortDecoEditItemIconModels();
        DownloadFurniture(owned);
        dayNightScheduler.OnTimeCycleChanged.Subscribe(SetTimeCycle).AddTo(disposable);
        return Task.CompletedTask;
    }

    /// <summary>So that no later choice has to wait for its pictures.</summary>
    void DownloadFurniture(Decoration[] owned)
    {
        var usual = fieldRepository.GetDefaultDecorationList(fieldRepository.GetFieldId()).Select(decoration => decoration.DecorationId);
        foreach (var id in owned.Select(decoration => decoration.DecorationId).Concat(usual))
            foreach (var furniture in fieldRepository.GetFurnitureDataFromDecorationId(id))
                furnitureCreator.CreateModel(furniture, assetManager).Download();
    }

    public void Run() => SetTimeCycle(dayNightScheduler.CurrentTimeCycle);

    void SetTimeCycle(TimeCycle now)
    {
        timeCycle.Value = now;
        foreach (var icon in DecoEditItemIconModels) icon.SetTimeCycle(now);
    }

    void OnClickDecoItemIconButton(DecoEditItemIconModel icon)
    {
        selected.Value?.ChangeState(DecoEditItemState.Default);
        selected.Value = icon;
        icon.ChangeState(DecoEditItemState.Selected);
        var decoration = icon.Decoration;
        fieldManager.ChangeDeco(decoration.DecorationId);
        LookAt(decoration);

        var rivals = repository.GetDecorationDataArrayFromPlaceId(decoration.PlaceId).Select(rival => rival.DecorationId).ToHashSet();
        pending.RemoveAll(other => rivals.Contains(other.DecorationId));
        pending.Add(decoration);
        canRemove.Value = canDecide.Value = true;
    }

    void LookAt(Decoration decoration)
    {
        var view = fieldManager.GetCameraData(decoration.PlaceId, cameraController.Camera, MenuUiHeight, cameraController.ZoomMin);
        lookedAt = view.Position;
        onSelect.OnNext(view);
    }

    /// <summary>
    /// The view stays as it is. Only a place that was furnished last, and lies above the menu here, comes to the middle there: otherwise the
    /// walls of the room in front of it would hide it.
    /// </summary>
    MainScene.Input ViewOfRestaurant()
    {
        var at = cameraController.CameraPosition;
        if (lookedAt is { } place && Vector3.Distance(at, place) < 1) at.Y += fieldManager.GetFreeMiddle(MenuUiHeight, cameraController.Camera);
        return new(at, cameraController.CameraSize);
    }

    /// <summary>Gives the place of the selected decoration back to the usual one.</summary>
    public void OnClickRemoveButton()
    {
        if (selected.Value is not { Decoration: var decoration } icon) return;
        icon.ChangeState(DecoEditItemState.Remove);
        fieldManager.ChangeDefaultDeco(decoration.DecorationId);
        LookAt(decoration);
        pending.RemoveAll(other => other.DecorationId == decoration.DecorationId);
        canDecide.Value = true;
        Deselect();
    }

    public void OnClickOkButton()
    {
        decided = [.. pending];
        var placed = Decided;
        repository.KeepPlacement(placed);
        foreach (var icon in DecoEditItemIconModels)
            icon.ChangeState(placed.Contains(icon.Decoration.DecorationId) ? DecoEditItemState.Placed : DecoEditItemState.Remove);
        canDecide.Value = false;
        Deselect();
    }

    /// <summary>A tap on a piece that stands already chooses it anew and changes nothing.</summary>
    bool HasChanged => !pending.Select(decoration => decoration.DecorationId).ToHashSet().SetEquals(Decided);

    int[] Decided => [.. decided.Select(decoration => decoration.DecorationId)];

    void Deselect() => (selected.Value, canRemove.Value) = (null, false);

    /// <summary>Saves what is fast. False when the player stays for the sake of what is not.</summary>
    public async Task<bool> ConfirmEdit()
    {
        if (HasChanged && !await dialogManager.AskAsync(SceneText.DecorationConfirmDialog.Title, SceneText.DecorationConfirmDialog.Body,
            SceneText.Common.LeaveButton, PositiveButtonType.Transition, SceneText.Common.StayButton)) return false;
        using (loader.ShowConnection()) await repository.RequestDecoEditAsync(Decided);
        return true;
    }

    public async Task OnAndroidBackKey()
    {
        if (await ConfirmEdit()) sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
    }

    public void Dispose() => disposable.Dispose();
}
