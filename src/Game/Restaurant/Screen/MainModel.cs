using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Account.Notifications;
using Hidamari.Game.Decorating;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Hud.Balloons;
using Hidamari.Game.Hud.Banners;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.Revenue;
using Hidamari.Game.Restaurant.Screen.TableLocks;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Shops.Adverts;

namespace Hidamari.Game.Restaurant.Screen;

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
    readonly CancellationTokenSource cancellationTokenSource = new();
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
        isSkipReceiveRevenueAPI = !IsTutorial;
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
        Subscribe();
        var openEvent = repository.GetOpenEvent();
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

    void UpdateFacilities() => facilityLevelManager.ChekcCloseMarker(
        dayNightScheduler.CurrentTimeCycle, facilityLevelManager.OpenedPopup is { } popup ? [popup.Model.FacilityId] : []);

    void OnResume(DateTime suspendTime)
    {
        nextMissionBalloon.UpdateMission();
        if (!IsTutorial && !isSkipReceiveRevenueAPI) dayNightScheduler.OnResume(suspendTime).Forget();
    }

    void AnimateTurnChange(int seconds)
    {
        if (seconds < 0 || seconds > turnChangeAnimator.TimeOffset) return;
        turnChangeAnimator.WillChangeCycle(new(dayNightScheduler.CurrentTimeCycleData, IsBlur: true, IsLoopWait: true, OnEndIn: ending => OnEndInAsync(ending).Forget()));
    }

    public Task BeforeRunAsync() => area.BeforeRunAsync();

    public async Task RunAsync()
    {
        await area.RunAsync();
        if (hasLeavingRevenue || IsTutorial)
        {
            isSkipReceiveRevenueAPI = false;
            OpenPromoteDialog().Forget();
        }
        else
        {
            hasLeavingRevenue = true;
            ReceiveLeavingRevenueAsync().Forget();
        }
        if (input.IsOpenCharacterPanel) await footer.ShowCharacterInfoPanelAsync();
    }

    public Task AfterRunAsync() => area.AfterRunAsync();

    public async Task FadeOutAsync()
    {
        await area.FadeOutAsync();
        if (IsTutorial) return;
        using (loader.ShowConnection()) await repository.RequestSaveSuddenGoodSignAsync();
    }

    /// <summary>Closes what is open. From the bare floor it leads back to the title, which tears the floor down without fading it out.</summary>
    public void OnAndroidBackKey()
    {
        if (facilityLevelManager.IsOpenedPopup)
        {
            facilityLevelManager.ClosePopup();
            return;
        }
        if (footer.IsVisibleCharacterPanel.CurrentValue)
        {
            footer.OnValueChange(FooterButtonType.Character, isOn: false).Forget();
            return;
        }
        area.SaveRestaurantSnapshot();
        sceneController.GoFirst();
    }

    public void SetCameraFollowCharacter(int playableCharacterId) => cameraController.SetTarget(fieldManager.GetPlayableCharacterTransform(playableCharacterId));

    /// <summary>Enters the restaurant anew, with a cat that has just joined.</summary>
    public Task OnCharacterChanged() => sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);

    void UpdatePushNotifications() =>
        PushNotificationUtility.UpdateLeaveMaxPushNotification(dateTime.Now, pushNotification, repository.GetNextPushNotificationTime());

    public void Dispose()
    {
        disposables.Dispose();
        cancellationTokenSource.Cancel();
        cancellationTokenSource.Dispose();
    }
}
