using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Game.Decorating;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Restaurant.Screen.Balloons;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.Promotions;
using Hidamari.Game.Restaurant.Screen.Revenue;
using Hidamari.Game.Restaurant.Screen.TableLocks;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Game.Restaurant.Screen;

/// <summary>Leads the restaurant's screen: what is prepared when, and what happens at the turn of day and night.</summary>
public sealed class MainModel(
    MainScene.Input input, ISceneController sceneController, IMainRepository repository, IMainTutorialRepository tutorialRepository, IFieldRepository fieldRepository, UserData userData,
    MainMapAreaGenerator areaGenerator, FieldManager fieldManager, CameraController cameraController, DecorationPlacement decorationPlacement, MainAreaLockModel locks,
    FacilityLevelManager facilityLevelManager, FooterModel footer, INextMissionBalloonController nextMissionBalloon, ApplicationLifecycle applicationLifecycle,
    DayNightScheduler dayNightScheduler, DayPay pay, TurnOfDay turnOfDay, RevenueCollection revenue, CurrentPromotions promotions) : IDisposable
{
    /// <summary>Seconds until the player sees the room again.</summary>
    const float CurtainOpens = 1.2f;

    readonly CompositeDisposable disposables = [];
    IMainAreaManagerRoot area = null!;

    /// <summary>The program was put away while the report of an absence was open.</summary>
    bool wasAwayAgain;

    public bool IsTutorial => tutorialRepository.IsTutorial;
    public string DayBgmCueSheetName { get; private set; } = "";
    public string DayBgmCueName { get; private set; } = "";
    public TimeCycle CurrentTimeCycle => dayNightScheduler.CurrentTimeCycle;
    public Observable<TimeCycle> OnTimeCycleChanged => dayNightScheduler.OnTimeCycleChanged;

    public async Task PrepareAsync()
    {
        if (input.IsCheckLeavingRevenue) pay.IsAbsenceOpen = true;
        if (input.IsDisplayPromotionDialog) promotions.ShowAgain();
        area = areaGenerator.GenerateMainMapAreaRootObject(IsTutorial);
        // The floor asks for its day next, which takes account of the likes, and shows what is placed.
        if (pay.IsAbsenceOpen && !IsTutorial)
        {
            await revenue.SendLikesAsync();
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
        turnOfDay.Start();
        applicationLifecycle.OnResume.Subscribe(OnResume).AddTo(disposables);
        applicationLifecycle.OnPause.Merge(applicationLifecycle.OnQuit).Subscribe(_ => area.SaveRestaurantSnapshot()).AddTo(disposables);
    }

    void UpdateFacilities() => facilityLevelManager.ChekcCloseMarker(
        dayNightScheduler.CurrentTimeCycle, facilityLevelManager.OpenedPopup is { } popup ? [popup.Model.FacilityId] : []);

    void OnResume(DateTime suspendTime)
    {
        nextMissionBalloon.UpdateMission();
        if (pay.IsAbsenceOpen) wasAwayAgain = true;
        else dayNightScheduler.OnResume(suspendTime).Forget();
    }

    public Task BeforeRunAsync() => area.BeforeRunAsync();

    public async Task RunAsync()
    {
        await area.RunAsync();
        GreetAsync().Forget();
        if (input.IsOpenCharacterPanel) await footer.ShowCharacterInfoPanelAsync();
    }

    /// <summary>First what an absence earned, then what a day did that ended elsewhere, then what is on.</summary>
    async Task GreetAsync()
    {
        if (IsTutorial) return;
        // A day may have ended on the way here.
        await Wait.Until(() => pay.Fetching.IsCompleted);
        // Whoever has left by then is greeted when he comes back.
        if (disposables.IsDisposed) return;
        revenue.Start();
        if (await dayNightScheduler.BeginNewDayAsync()) return;
        if (pay.IsAbsenceOpen)
        {
            await revenue.ReceiveLeavingRevenueAsync();
            if (wasAwayAgain && await dayNightScheduler.BeginNewDayAsync()) return;
        }
        if (pay.Untold != null)
        {
            await Wait.Seconds(CurtainOpens);
            if (sceneController.CurrentSceneName != SceneName.MainFieldScene) return;
            await revenue.TellOfDayAsync();
        }
        await promotions.OpenPromoteDialog();
    }

    public Task AfterRunAsync() => area.AfterRunAsync();

    public async Task FadeOutAsync()
    {
        await area.FadeOutAsync();
        if (!IsTutorial) await revenue.SendLikesAsync();
    }

    /// <returns>False when nothing was open.</returns>
    public bool TryCloseTop()
    {
        if (facilityLevelManager.IsOpenedPopup) facilityLevelManager.ClosePopup();
        else if (footer.IsVisibleCharacterPanel.CurrentValue) footer.OnValueChange(FooterButtonType.Character, isOn: false).Forget();
        else return false;
        return true;
    }

    /// <summary>From the bare floor back to the title, which tears the floor down without fading it out.</summary>
    public void Leave()
    {
        area.SaveRestaurantSnapshot();
        sceneController.GoFirst();
    }

    public void SetCameraFollowCharacter(int playableCharacterId) => cameraController.SetTarget(fieldManager.GetPlayableCharacterTransform(playableCharacterId));

    /// <summary>Enters the restaurant anew, with a cat that has just joined.</summary>
    public Task OnCharacterChanged() => sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);

    public void Dispose() => disposables.Dispose();
}
