/*
 * Starts, updates and saves the running restaurant by handing each step to the managers it is
 * given. PrepareFromPreviousAsync comes first, then BeforeRunAsync, which opens the gate for the
 * frame updates, then RunAsync, which starts the sounds. FadeOutAsync stores a snapshot put
 * together from the business day and the good signs.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Ambience;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.GoodSigns;
using Hidamari.Game.Restaurant.Night;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Game.Shops.Adverts;

namespace Hidamari.Game.Restaurant.Service.Area;

/// <summary>Prepares the parts of the living restaurant and takes them through every frame.</summary>
public sealed class MainAreaManager : Component, IMainAreaManagerRoot
{
    FieldManager fieldManager = null!;
    MainMapMeshPhysics mainMapMeshPhysics = null!;
    CameraController cameraController = null!;
    CameraAreaObserver cameraAreaObserver = null!;
    MainMapWallController mainMapWallController = null!;
    MainMapSpeedController mainMapSpeedController = null!;
    IMainSceneRepository mainSceneRepository = null!;
    BusinessDay businessDay = null!;
    GoodSignsOfTheDay goodSigns = null!;
    NightTimeMainCharacterManager nightCats = null!;
    OpenRestaurantSounds sounds = null!;
    IReadonlyTimeCycle timeCycle = null!;
    IAssetManager assetManager = null!;
    IAdvertisingMoviePlayer advertisingMoviePlayer = null!;
    /// <summary>
    /// Set at the end of BeforeRunAsync and not taken back in this class. Until then OnUpdate
    /// returns at once, so no part is updated half prepared.
    /// </summary>
    bool isInitialized;

    /// <summary>
    /// An ordinary method in spite of its name: the scope makes this object with new(), and the
    /// fields stay null until this has been called.
    /// </summary>
    void Constructor(
        FieldManager fieldManager, MainMapMeshPhysics mainMapMeshPhysics, CameraController cameraController, CameraAreaObserver cameraAreaObserver, MainMapWallController mainMapWallController,
        MainMapSpeedController mainMapSpeedController, IMainSceneRepository mainSceneRepository, BusinessDay businessDay,
        GoodSignsOfTheDay goodSigns, NightTimeMainCharacterManager nightCats, OpenRestaurantSounds sounds, IReadonlyTimeCycle timeCycle, IAssetManager assetManager,
        IAdvertisingMoviePlayer advertisingMoviePlayer)
    {
        (this.goodSigns, this.nightCats, this.sounds, this.timeCycle, this.assetManager) = (goodSigns, nightCats, sounds, timeCycle, assetManager);
        (this.mainMapSpeedController, this.mainSceneRepository, this.businessDay) = (mainMapSpeedController, mainSceneRepository, businessDay);
        (this.fieldManager, this.mainMapMeshPhysics, this.cameraController) = (fieldManager, mainMapMeshPhysics, cameraController);
        (this.cameraAreaObserver, this.mainMapWallController, this.advertisingMoviePlayer) = (cameraAreaObserver, mainMapWallController, advertisingMoviePlayer);
    }

    /// <summary>
    /// The steps run strictly one after the other, and an exception in one leaves those behind it
    /// undone.
    /// </summary>
    public async Task PrepareFromPreviousAsync()
    {
        businessDay.SetClock();
        await fieldManager.PrepareFromPreviousAsync(FieldConstant.SceneType.Main, 0);
        cameraAreaObserver.Prepare();
        mainMapWallController.Prepare(mainSceneRepository.GetAllWallData());
        mainMapSpeedController.Prepare();
        nightCats.Prepare(assetManager);
        sounds.Prepare();
        goodSigns.Prepare(Object);
        await businessDay.PrepareAsync(Object);
        await cameraController.PrepareFromPreviousAsync();
        advertisingMoviePlayer.Initialize();
        // Subscribed after the speed controller has been prepared, and tied to the life of this
        // component. A second call of this method would add a second subscription.
        mainSceneRepository.StoreLevel.Subscribe(_ => mainMapSpeedController.UpdateCurrentSpeed()).AddTo(this);
    }

    /// <summary>
    /// If one of the three calls throws, the flag stays false and the frames go on doing nothing.
    /// </summary>
    public Task BeforeRunAsync()
    {
        fieldManager.Run(isCharacterInstantiate: true);
        businessDay.BeforeRun(Object);
        nightCats.BeforeRun(Object);
        isInitialized = true;
        return Task.CompletedTask;
    }

    public Task AfterRunAsync() => Task.CompletedTask;

    /// <summary>
    /// Frames are let through from BeforeRunAsync on, so sounds.OnUpdate may be called before this
    /// has run.
    /// </summary>
    public Task RunAsync()
    {
        sounds.Run();
        return Task.CompletedTask;
    }

    /// <summary>
    /// The snapshot is handed over before the finished task is returned, so there is nothing left
    /// to wait for. Updates are not stopped here.
    /// </summary>
    public Task FadeOutAsync()
    {
        SaveRestaurantSnapshot();
        return Task.CompletedTask;
    }

    public List<MainAreaTable> GetLockedTables() => businessDay.GetLockedTables();

    public void SaveRestaurantSnapshot() => mainSceneRepository.SaveRestaurantSnapshot(CreateRestaurantSnapShot());

    /// <summary>
    /// The business day creates the snapshot and the good signs write into that same object, so the
    /// order cannot be turned round.
    /// </summary>
    public RestaurantSnapshot CreateRestaurantSnapShot()
    {
        var snapshot = businessDay.CreateRestaurantSnapShot();
        goodSigns.SetDataToRestaurantSnapShot(snapshot);
        return snapshot;
    }

    /// <summary>
    /// Reached only through the interface. The camera moves before its area observer is updated, so
    /// the observer runs after this frame's view is set.
    /// </summary>
    void IMainAreaManagerRoot.OnUpdate()
    {
        if (!isInitialized) return;
        mainMapMeshPhysics.OnUpdate();
        cameraController.UpdateView();
        goodSigns.OnUpdate();
        sounds.OnUpdate();
        cameraAreaObserver.OnUpdate();
        businessDay.OnUpdate();
        // The night cats are prepared and started by day too, so they are ready when night falls
        // while the screen is open.
        if (timeCycle.IsNightTime) nightCats.OnUpdate();
    }

    void IMainAreaManagerRoot.OnLateUpdate() { }
}
