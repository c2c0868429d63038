/*
 * Prepares the tutorial scene, then works through a queue of steps until TutorialEnd takes over.
 * PrepareFromPreviousAsync sets up clock, field, camera, sounds and people and sorts the steps
 * into done and open. RunAsync hides the usual screen parts, shows finished display steps again
 * and sets isInitialized, which lets OnUpdate begin. OnUpdate starts the first open step; from
 * then on the end of a step starts the next through OnTutorialStepCompleteAsync. The injected
 * fields are null until Constructor and Construct have run, so both must come before the rest.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Screen.Balloons;
using Hidamari.Game.Restaurant.Screen.Banners;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Tutorial.Guides;
using Hidamari.Game.Tutorial.Steps;

namespace Hidamari.Game.Tutorial.Area;

/// <summary>
/// Leads through the first evening, one step after the other. Only steps that are saved move the player's progress: after a restart
/// everything since the last of them runs again, on a scene that looks as it did.
/// </summary>
public sealed class TutorialMainAreaManager : Component, IMainAreaManagerRoot
{
    readonly Queue<IMainTutorialStep> tutorialSteps = [], completedStepsAtStart = [];
    FieldManager field = null!;
    FloorPlan plan = null!;
    TutorialCustomerAreaManager customers = null!;
    TutorialKitchenAreaManager kitchen = null!;
    MainMapMeshPhysics physics = null!;
    MainMapSpeedController speed = null!;
    CameraController camera = null!;
    DayNightScheduler clock = null!;
    IMainTutorialRepository repository = null!;
    TutorialStepFactory stepFactory = null!;
    TutorialEnd end = null!;
    ITutorialHeaderController header = null!;
    TutorialHeaderAnimator headerAnimator = null!;
    IHeaderController usualHeader = null!;
    IFooterController footer = null!;
    INextMissionBalloonController missions = null!;
    IMainBannerController banners = null!;
    IAssetManager assets = null!;
    ISoundPlayer sounds = null!;
    ILifetimeScope services = null!;
    CueSoundData? street, streetStop;
    /// <summary>
    /// Null until the first step starts, and not set back afterwards: once a step has ended, it
    /// still names that one until the next begins.
    /// </summary>
    IMainTutorialStep? current;
    bool isInitialized, isTutorialCompleted;

    void Constructor(
        FieldManager fieldManager, FloorPlan floorPlan, TutorialCustomerAreaManager customerArea, TutorialKitchenAreaManager kitchenArea, MainMapMeshPhysics mainMapMeshPhysics,
        MainMapSpeedController speedController, CameraController cameraController, DayNightScheduler dayNightScheduler, ILifetimeScope container)
    {
        (field, plan, customers, kitchen, physics) = (fieldManager, floorPlan, customerArea, kitchenArea, mainMapMeshPhysics);
        (speed, camera, clock, services) = (speedController, cameraController, dayNightScheduler, container);
    }

    void Construct(
        IMainTutorialRepository mainTutorialRepository, TutorialStepFactory tutorialStepFactory, TutorialEnd tutorialEnd, ITutorialHeaderController tutorialHeader,
        TutorialHeaderAnimator tutorialHeaderAnimator, IHeaderController headerController, IFooterController footerController, INextMissionBalloonController nextMission,
        IMainBannerController mainBanner, IAssetManager assetManager, ISoundPlayer soundPlayer)
    {
        (repository, stepFactory, end, header, headerAnimator) = (mainTutorialRepository, tutorialStepFactory, tutorialEnd, tutorialHeader, tutorialHeaderAnimator);
        (usualHeader, footer, missions, banners, assets, sounds) = (headerController, footerController, nextMission, mainBanner, assetManager, soundPlayer);
    }

    public async Task PrepareFromPreviousAsync()
    {
        // Time stands still until the story turns it.
        clock.SetCurrentCycleTime(plan.Street == null ? TimeCycleData.DayDefault : TimeCycleData.NightDefault);
        clock.Pause(true);
        await field.PrepareFromPreviousAsync(FieldConstant.SceneType.Main, 0);
        speed.Prepare();
        customers.Prepare(Object);
        kitchen.Prepare();
        if (plan.Street is { } view)
        {
            camera.CameraSize = view.ViewSize;
            // Moves the view onto the street but keeps the camera's own Z.
            camera.CameraPosition = new(view.View.Place, camera.CameraPosition.Z);
        }
        await camera.PrepareFromPreviousAsync();
        camera.SetTutorialField(true);
        // The cues arrive through callbacks; one that hasn't come by the time it is needed is not
        // played, as RunAsync and FadeOutAsync check for null.
        assets.LoadEnv(Env.Tutorial.StreetCrowdCueSheetName, Env.Tutorial.KitchenLoopCueName, sound => street = sound);
        assets.LoadEnv(Env.Tutorial.StreetCrowdCueSheetName, Env.Tutorial.KitchenStopCueName, sound => streetStop = sound);
        await headerAnimator.PrepareAsync();
        await PrepareStepsAsync();
    }

    async Task PrepareStepsAsync()
    {
        // Has to come before TutorialStep is read, as the steps are sorted by that value.
        repository.UpdateLocalStep();
        var reached = repository.TutorialStep;
        // Steps keep the factory's order in both queues. The reached step itself counts as done:
        // with 3 reached, steps 1 to 3 go to completedStepsAtStart and 4 is the first to run. Done
        // ones are prepared as well, because RunAsync may show them again.
        foreach (var step in stepFactory.GetAllTutorialSteps())
        {
            await step.PrepareAsync(services);
            (step.MainTutorialStepData.Step <= reached ? completedStepsAtStart : tutorialSteps).Enqueue(step);
        }
    }

    public Task BeforeRunAsync() => Task.CompletedTask;

    public async Task RunAsync()
    {
        field.Run(isCharacterInstantiate: false);
        usualHeader.Hide();
        header.Hide();
        footer.Hide();
        missions.Hide();
        banners.Hide();
        kitchen.Run(Object);
        if (plan.Street != null && street != null) sounds.Play(street);
        // Their completion is not subscribed to here, so a repeated display step neither saves
        // progress through this class nor starts the next one.
        foreach (var step in completedStepsAtStart)
            if (step.MainTutorialStepData.IsDisplayStep) step.RunAsync().Forget();
        // Comes last, so that OnUpdate touches field, customers and kitchen only after they were
        // set up.
        isInitialized = true;
    }

    public Task AfterRunAsync() => Task.CompletedTask;

    void IMainAreaManagerRoot.OnUpdate()
    {
        if (!isInitialized) return;
        physics.OnUpdate();
        camera.UpdateView();
        customers.UpdateArea();
        kitchen.UpdateArea();
        // Starts just the first step, since current stays set afterwards. With no open step it
        // stays null and this call comes every frame; isTutorialCompleted then keeps the end from
        // running again.
        if (current == null) RunNextTutorialStep();
    }

    void IMainAreaManagerRoot.OnLateUpdate() { }

    void RunNextTutorialStep()
    {
        if (isTutorialCompleted) return;
        if (!tutorialSteps.TryDequeue(out var next))
        {
            isTutorialCompleted = true;
            end.RunAsync().Forget();
            return;
        }
        current = next;
        // Before it runs: some are over at once.
        next.OnCompleteStep.Subscribe(_ => OnTutorialStepCompleteAsync(next).Forget()).AddTo(this);
        next.RunAsync().Forget();
    }

    /// <summary>A step whose progress could not be saved starts nothing more.</summary>
    async Task OnTutorialStepCompleteAsync(IMainTutorialStep step)
    {
        if (step.MainTutorialStepData.IsServerSaveStep) await repository.TutorialStepUpdateAsync(step.MainTutorialStepData);
        step.Dispose();
        // The save may outlast the scene, so a destroyed manager starts no further step.
        if (this.Exists()) RunNextTutorialStep();
    }

    public Task FadeOutAsync()
    {
        if (streetStop != null) sounds.Play(streetStop);
        return Task.CompletedTask;
    }

    public List<MainAreaTable> GetLockedTables() => [];
    public void SaveRestaurantSnapshot() { }

    protected override void OnDestroy()
    {
        // The last step to end is still in current, so its Dispose can come a second time here,
        // and the steps must bear that.
        current?.Dispose();
        foreach (var step in tutorialSteps) step.Dispose();
    }
}
