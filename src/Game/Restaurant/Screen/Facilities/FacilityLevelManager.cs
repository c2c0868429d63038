/*
 * Places a pill over each facility of a field, opens a level-up pop-up when one is tapped, and
 * decides which pills are visible. Initialize needs the services from Constructor and creates the
 * pills; their taps lead to Open, which swaps the pill for the pop-up and shifts the camera if the
 * card would not fit. ClosePopup undoes the swap and has ChekcCloseMarker work out every pill anew
 * from the time of day and the repository. ShowMarker overrides that choice until HideMarker.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Header;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

/// <summary>The pills over the facilities, and the one pop-up that can be open.</summary>
public sealed class FacilityLevelManager : Component
{
    /// <summary>In the world, at the facilities.</summary>
    public required SceneObject FacilityLevelMarkerParent { get; init; }
    public required SceneObject FacilityButtonParent { get; init; }
    public required SceneObject PopupParent { get; init; }

    /// <summary>Covers the screen behind the pop-up.</summary>
    public required AppButton BackgroundButton { get; init; }

    /// <summary>What the card of a facility needs above the tip, below the restaurant's card and the purse; in units of the interface.</summary>
    const float RoomAbove = 640;

    readonly List<FacilityButton> facilityButtons = [];
    readonly Subject<FacilityLevelUpContext> onAnyFacilityLevelUpped = new();
    readonly Subject<FacilityLevelPopup> onOpenPopUp = new();
    IFacilityRepository repository = null!;
    FacilityLevelUp levelUp = null!;
    DayNightScheduler dayNightScheduler = null!;
    HeaderModel header = null!;
    CameraController cameraController = null!;
    ISoundPlayer soundPlayer = null!;
    IAssetManager assetManager = null!;
    FieldObjectModel field = null!;
    Camera camera = null!;
    CueSoundData? levelUpMe;
    /// <summary>
    /// The pill hidden behind the open pop-up. Set and cleared together with OpenedPopup, so both
    /// are null or neither is.
    /// </summary>
    FacilityButton? closedButton;
    bool isTutorial, isShowingAll;

    void Constructor(
        IFacilityRepository facilityRepository, FacilityLevelUp facilityLevelUp, DayNightScheduler dayNightScheduler, HeaderModel headerModel, CameraController cameraController,
        ISoundPlayer soundPlayer, IAssetManager assetManager, FieldObjectModel fieldObjectModel)
    {
        (repository, levelUp, this.dayNightScheduler) = (facilityRepository, facilityLevelUp, dayNightScheduler);
        (header, this.cameraController, this.soundPlayer, this.assetManager, field) = (headerModel, cameraController, soundPlayer, assetManager, fieldObjectModel);
    }

    public Observable<FacilityLevelUpContext> OnAnyFacilityLevelUpped => onAnyFacilityLevelUpped;
    public Observable<FacilityLevelPopup> OnOpenPopUp => onOpenPopUp;

    /// <summary>A new cat has joined.</summary>
    public Observable<Unit> OnCharacterChanged => levelUp.OnCharacterChanged;
    public FacilityLevelPopup? OpenedPopup { get; private set; }
    public bool IsOpenedPopup => OpenedPopup != null;

    /// <summary>
    /// Call it once, after Constructor: each call adds another set of pills and subscriptions. The
    /// pills carry no level text until ChekcCloseMarker or ShowMarker fills them.
    /// </summary>
    public void Initialize(int fieldId, Camera fieldCamera, bool isTutorial)
    {
        (camera, this.isTutorial) = (fieldCamera, isTutorial);
        // The sound comes through a callback. A pop-up takes the value at the moment it opens, so
        // one opened earlier celebrates silently.
        assetManager.LoadMe(Me.Main.CueSheetName, Me.Main.FacilityLevelUpCueName, sound => levelUpMe = sound);
        foreach (var facility in repository.CreateFieldFacilities(fieldId))
        {
            var marker = new SceneObject($"Facility {facility.FacilityId}").Place(FacilityLevelMarkerParent);
            marker.Transform.LocalPosition = facility.Position;
            var button = FacilityLayout.Button();
            button.Name = marker.Name;
            button.Object.Place(FacilityButtonParent);
            button.Initialize(facility.FacilityId, marker.Transform, fieldCamera, field);
            button.OnClick.Subscribe(_ => Open(button)).AddTo(this);
            facilityButtons.Add(button);
        }
        // A tap within 0.35 seconds of opening is ignored here, as it may be the second half of a
        // double tap on the pill.
        BackgroundButton.OnClickAsObservable.Where(_ => OpenedPopup is not { IsFresh: true }).Subscribe(_ => ClosePopup()).AddTo(this);
        dayNightScheduler.OnTimeCycleChanged.Subscribe(_ => ClosePopup()).AddTo(this);
        repository.StoreLevel.Subscribe(_ => ClosePopup()).AddTo(this);
    }

    void Open(FacilityButton button)
    {
        // With nothing open the left side is null, which equals no id, so the method goes on.
        if (OpenedPopup?.Model.FacilityId == button.FacilityId) return;
        // Must come before the fields are overwritten, or the earlier pill would stay hidden with
        // its effects paused.
        if (IsOpenedPopup) ClosePopup();
        var popup = FacilityLayout.Popup(isAside: !isTutorial);
        popup.Object.Place(PopupParent);
        popup.Initialize(new(button.FacilityId, repository, levelUp, header, isTutorial), button.PopupTarget, camera, soundPlayer, levelUpMe);
        popup.Model.OnLevelUpped.Subscribe(level =>
        {
            // Outside the tutorial the model updates itself before it announces a level, so the
            // flag already speaks of the new level and its cost.
            button.Show(level, canRaise: !popup.Model.IsDisableButton.CurrentValue);
            onAnyFacilityLevelUpped.OnNext(new(button.FacilityId, level));
        }).AddTo(popup);
        (OpenedPopup, closedButton) = (popup, button);
        BackgroundButton.Object.Active = true;
        // The card stands in the pill's place.
        button.Object.Active = false;
        MakeRoom(button.PopupTarget.Position);
        onOpenPopUp.OnNext(popup);
    }

    /// <summary>Moves the view as far as the card needs it.</summary>
    void MakeRoom(Vector3 tip)
    {
        var view = camera.View;
        // World units per unit of the interface. With a view 10 high and a parent 1600 high it is
        // 0.00625, so RoomAbove takes 4 world units; a tip at 3 under a top edge at 5 then gives
        // an "above" of 2.
        var unit = view.Height / ((RectTransform)PopupParent.Transform).Height;
        var above = Math.Max(0, tip.Y + RoomAbove * unit - view.Top);
        // Negative moves the view left, positive right, zero when the card fits. The tutorial card
        // stands straight over its tail and asks for no sideways move.
        var aside = isTutorial ? 0 : Math.Min(0, tip.X - FacilityLayout.RoomLeft * unit - view.X) + Math.Max(0, tip.X + FacilityLayout.RoomRight * unit - view.Right);
        if (above > 0 || aside != 0) cameraController.MoveToPosition(cameraController.CameraPosition + new Vector3(aside, above, 0), cameraController.CameraSize);
    }

    public void ClosePopup()
    {
        // The pop-up sends levels raised by holding, then fades and destroys itself a moment
        // later; OpenedPopup is already null by then.
        OpenedPopup?.Close();
        closedButton?.ResumeEffects();
        (OpenedPopup, closedButton) = (null, null);
        BackgroundButton.Object.Active = false;
        // Brings the hidden pill back only if it still qualifies. This also runs with nothing
        // open, and then merely refreshes the pills.
        ChekcCloseMarker(dayNightScheduler.CurrentTimeCycle, []);
    }

    /// <summary>Of everything, also of what the player does not own yet, until <see cref="HideMarker"/>: somebody is being shown how it works.</summary>
    public void ShowMarker()
    {
        // Keeps a later ChekcCloseMarker, such as the one in ClosePopup, from hiding pills again
        // or replacing the level 1 shown here.
        isShowingAll = true;
        foreach (var button in facilityButtons)
        {
            button.Pale.IsAlwaysClear = true;
            button.Show(1, canRaise: true);
            button.SetActive(true);
        }
    }

    /// <summary>
    /// Hides owned facilities too; the next ChekcCloseMarker brings back those that qualify.
    /// </summary>
    public void HideMarker()
    {
        isShowingAll = false;
        foreach (var button in facilityButtons)
        {
            button.Pale.IsAlwaysClear = false;
            button.SetActive(false);
        }
    }

    /// <summary>By day only what can be raised now calls the player; by night everything that he has.</summary>
    /// <param name="ignoredFacilityIds">Stay as they are.</param>
    public void ChekcCloseMarker(TimeCycle timeCycle, IReadOnlyCollection<int> ignoredFacilityIds)
    {
        foreach (var button in facilityButtons)
        {
            if (ignoredFacilityIds.Contains(button.FacilityId)) continue;
            if (isShowingAll)
            {
                button.SetActive(true);
                continue;
            }
            var canRaise = repository.CanLevelupUserFacility(button.FacilityId);
            // Only an owned facility has a level to read; another pill keeps the look it had.
            if (repository.HasFacility(button.FacilityId))
            {
                var facility = repository.GetUserFacility(button.FacilityId);
                button.Show(facility.Level, canRaise, isMax: facility.Level >= facility.LevelLimit);
            }
            // An owned facility that cannot be raised now is thus hidden by day and visible at
            // night.
            button.SetActive(timeCycle == TimeCycle.Night ? repository.HasFacility(button.FacilityId) : canRaise);
        }
    }
}
