/*
 * Runs the restaurant's screen in stages: PrepareAsync creates the area and subscribes, then
 * BeforeRunAsync, RunAsync and AfterRunAsync follow, and FadeOutAsync ends it. In between, the
 * subscriptions drive it: the countdown starts the animation of the turn, which leads through
 * OnEndInAsync to the day's revenue. Two flags steer the payments: the static hasLeavingRevenue
 * outlives the screen and tells that the absence was already asked about, while
 * isSkipReceiveRevenueAPI holds back the day's revenue until that is settled.
 */
using Hidamari.Engine.Frames;
using Hidamari.Game.Account.Notifications;
using Hidamari.Game.Core.LocalSaveData;
using Hidamari.Game.Core.Times;
using Hidamari.Game.Domain.Users;
using Hidamari.Game.Presentation.Sounds;
using Hidamari.Game.Restaurant.Area;
using Hidamari.Game.Restaurant.Clock;
using Hidamari.Game.Restaurant.Decorating;
using Hidamari.Game.Restaurant.Field;
using Hidamari.Game.Restaurant.Map;
using Hidamari.Game.RestaurantScreen.Facilities;
using Hidamari.Game.RestaurantScreen.Revenue;
using Hidamari.Game.RestaurantScreen.TableLocks;
using Hidamari.Game.RestaurantScreen.TurnChange;
using Hidamari.Game.Shop.Adverts;
using Hidamari.Game.Startup.Lifecycle;
using Hidamari.Game.Startup.Loading;
using Hidamari.Game.Startup.Navigation;
using Hidamari.Game.Tutorial;
using Hidamari.Game.Ui.Balloons;
using Hidamari.Game.Ui.Banners;
using Hidamari.Game.Ui.Dialogs;
using Hidamari.Game.Ui.Footer;
using Hidamari.Game.Ui.Header;
using R3;

namespace Hidamari.Game.RestaurantScreen;

/// <summary>Leads the restaurant's screen: what is prepared when, and what happens at the turn of day and night.</summary>
public sealed partial class MainModel(
    MainScene.Input input, ISceneController sceneController, IDialogManager dialogManager, IMainRepository repository, IMainTutorialRepository tutorialRepository, ILoader loader,
    CameraController cameraController, DayNightScheduler dayNightScheduler, FieldManager fieldManager, ApplicationLifecycle applicationLifecycle, AppDateTime dateTime,
    IPushNotification pushNotification, MainMapAreaGenerator areaGenerator, TurnChangeAnimator turnChangeAnimator, IHeaderController header, HeaderAnimator headerAnimator,
    FooterModel footer, IAdvertisingRepository advertisingRepository, IFieldRepository fieldRepository, FacilityLevelManager facilityLevelManager, UserData userData,
    MainAreaLockModel locks, INextMissionBalloonController nextMissionBalloon, IPromotionRepository promotionRepository, PromotionLocalSaveData promotionSaveData,
    DecorationPlacement decorationPlacement) : IDisposable
{
    /// <summary>Once for each start of the program; whoever opens the screen may ask for it again.</summary>
    static bool hasLeavingRevenue;

    readonly CompositeDisposable disposables = [];
    /// <summary>
    /// Ends the waits for the clock in OnEndInAsync when the screen is disposed before the turn has
    /// come.
    /// </summary>
    readonly CancellationTokenSource cancellationTokenSource = new();
    /// <summary>
    /// Null until PrepareAsync has created it; the later stages and the saving on pause use it
    /// without a check.
    /// </summary>
    IMainAreaManagerRoot area = null!;

    /// <summary>Set until it is clear what the absence earned: a day that ends meanwhile is paid with it.</summary>
    bool isSkipReceiveRevenueAPI;

    public bool IsTutorial => tutorialRepository.IsTutorial;
    public string DayBgmCueSheetName { get; private set; } = "";
    public string DayBgmCueName { get; private set; } = "";
    public TimeCycle CurrentTimeCycle => dayNightScheduler.CurrentTimeCycle;
    public Observable<TimeCycle> OnTimeCycleChanged => dayNightScheduler.OnTimeCycleChanged;

    public async Task PrepareAsync()
    {
        // Outside the tutorial the day's revenue is held back from here until RunAsync or the
        // revenue of the absence clears the flag.
        isSkipReceiveRevenueAPI = !IsTutorial;
        // The flag is static and survives the last visit, so it has to be reset before it is read
        // below.
        if (input.IsCheckLeavingRevenue) hasLeavingRevenue = false;
        if (input.IsDisplayPromotionDialog) hasPromotion = false;
        area = areaGenerator.GenerateMainMapAreaRootObject(IsTutorial);
        // The floor asks for its day next, which takes account of the likes, and shows what is placed.
        if (!hasLeavingRevenue && !IsTutorial)
        {
            using var cover = loader.ShowConnection();
            await repository.RequestSaveSuddenGoodSignAsync();
            await decorationPlacement.SaveKeptAsync();
        }
        await area.PrepareFromPreviousAsync();
        facilityLevelManager.Initialize((int)fieldRepository.GetFieldId(), cameraController.Camera, IsTutorial);
        locks.Initialize(area);
        locks.UpdateTableLockState();
        // Comes after the area, the facilities and the locks are set up, because the handlers use
        // them and a source may report its present value at once.
        Subscribe();
        var openEvent = repository.GetOpenEvent();
        // Sheet and cue fall back separately, so an event that names only one of them keeps the
        // usual other.
        DayBgmCueSheetName = openEvent?.BgmCueSheetName ?? Bgm.Main.CueSheetName;
        DayBgmCueName = openEvent?.BgmCueName ?? Bgm.Main.DayBgmCueName;
    }

    void Subscribe()
    {
        facilityLevelManager.OnCharacterChanged.Subscribe(_ => OnCharacterChanged().Forget()).AddTo(disposables);
        userData.Coin.Subscribe(_ => UpdateFacilities()).AddTo(disposables);
        footer.OnSelectFollowCharacter.Subscribe(SetCameraFollowCharacter).AddTo(disposables);
        dayNightScheduler.SecondsUntilNextCycle.Subscribe(AnimateTurnChange).AddTo(disposables);
        applicationLifecycle.OnResume.Subscribe(OnResume).AddTo(disposables);
        applicationLifecycle.OnPause.Merge(applicationLifecycle.OnQuit).Subscribe(_ => area.SaveRestaurantSnapshot()).AddTo(disposables);
    }

    /// <summary>
    /// The list holds the facility whose popup is open, or nothing if none is.
    /// </summary>
    void UpdateFacilities() => facilityLevelManager.ChekcCloseMarker(
        dayNightScheduler.CurrentTimeCycle, facilityLevelManager.OpenedPopup is { } popup ? [popup.Model.FacilityId] : []);

    void OnResume(DateTime suspendTime)
    {
        nextMissionBalloon.UpdateMission();
        // While the absence is still being settled, the scheduler is not told of the return.
        if (!IsTutorial && !isSkipReceiveRevenueAPI) dayNightScheduler.OnResume(suspendTime).Forget();
    }

    void AnimateTurnChange(int seconds)
    {
        // Only the last seconds before the turn pass: with a TimeOffset of 5, the values 5 to 0 go
        // on, while 6 and -1 return.
        if (seconds < 0 || seconds > turnChangeAnimator.TimeOffset) return;
        // OnEndInAsync is not awaited here; it lets the animation go on itself, through
        // ContinueCurrentAnimation.
        turnChangeAnimator.WillChangeCycle(new(dayNightScheduler.CurrentTimeCycleData, IsBlur: true, IsLoopWait: true, OnEndIn: ending => OnEndInAsync(ending).Forget()));
    }

    public Task BeforeRunAsync() => area.BeforeRunAsync();

    public async Task RunAsync()
    {
        await area.RunAsync();
        if (hasLeavingRevenue || IsTutorial)
        {
            // No absence is left to settle, so a day that ends from now on is paid on its own.
            isSkipReceiveRevenueAPI = false;
            OpenPromoteDialog().Forget();
        }
        else
        {
            // Set before the request starts, so that a screen opened meanwhile does not ask a
            // second time.
            hasLeavingRevenue = true;
            ReceiveLeavingRevenueAsync().Forget();
        }
        // The dialogs above are not awaited, so the panel may open while they are still under way.
        if (input.IsOpenCharacterPanel) await footer.ShowCharacterInfoPanelAsync();
    }

    public Task AfterRunAsync() => area.AfterRunAsync();

    /// <summary>
    /// The likes are saved only after the area has finished fading, and the cover stays up until
    /// the request is done.
    /// </summary>
    public async Task FadeOutAsync()
    {
        await area.FadeOutAsync();
        using (loader.ShowConnection()) await repository.RequestSaveSuddenGoodSignAsync();
    }

    /// <summary>Back to the title, which tears the floor down without fading it out.</summary>
    public void OnAndroidBackKey()
    {
        area.SaveRestaurantSnapshot();
        sceneController.GoFirst();
    }

    public void SetCameraFollowCharacter(int playableCharacterId) => cameraController.SetTarget(fieldManager.GetPlayableCharacterTransform(playableCharacterId));

    /// <summary>Enters the restaurant anew, with a cat that has just joined.</summary>
    public Task OnCharacterChanged() => sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);

    /// <summary>
    /// Called after the revenue requests, so that the notification is planned from the time the
    /// repository gives then.
    /// </summary>
    void UpdatePushNotifications() =>
        PushNotificationUtility.UpdateLeaveMaxPushNotification(dateTime.Now, pushNotification, repository.GetNextPushNotificationTime());

    /// <summary>
    /// The subscriptions end first, so that no handler starts a new wait on a cancelled token.
    /// Cancel has to precede the source's own Dispose, after which it would throw.
    /// </summary>
    public void Dispose()
    {
        disposables.Dispose();
        cancellationTokenSource.Cancel();
        cancellationTokenSource.Dispose();
    }
}
