/*
 * Drives the restaurant through its life on the screen. PrepareFromPreviousAsync builds the field,
 * the camera's helpers and the business day in turn, BeforeRunAsync puts the figures on the field
 * and opens the gate for updates, and FadeOutAsync keeps a snapshot for the next visit. The frame
 * loop enters through IMainAreaManagerRoot.
 */
using Hidamari.Engine.Objects;
using Hidamari.Engine.Streams;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Field;
using Hidamari.Game.Restaurant.Map;
using R3;

namespace Hidamari.Game.Restaurant.Area;

/// <summary>Prepares the parts of the living restaurant and takes them through every frame.</summary>
public sealed class MainAreaManager : Component, IMainAreaManagerRoot
{
    FieldManager fieldManager = null!;
    CameraController cameraController = null!;
    CameraAreaObserver cameraAreaObserver = null!;
    MainMapWallController mainMapWallController = null!;
    MainMapSpeedController mainMapSpeedController = null!;
    MainSceneRepository mainSceneRepository = null!;
    BusinessDay businessDay = null!;
    bool isInitialized;

    void Constructor(
        FieldManager fieldManager, CameraController cameraController, CameraAreaObserver cameraAreaObserver, MainMapWallController mainMapWallController,
        MainMapSpeedController mainMapSpeedController, MainSceneRepository mainSceneRepository, BusinessDay businessDay)
    {
        (this.mainMapSpeedController, this.mainSceneRepository, this.businessDay) = (mainMapSpeedController, mainSceneRepository, businessDay);
        (this.fieldManager, this.cameraController) = (fieldManager, cameraController);
        (this.cameraAreaObserver, this.mainMapWallController) = (cameraAreaObserver, mainMapWallController);
    }

    public async Task PrepareFromPreviousAsync()
    {
        await fieldManager.PrepareFromPreviousAsync(FieldConstant.SceneType.Main, 0);
        cameraAreaObserver.Prepare();
        mainMapWallController.Prepare();
        mainMapSpeedController.Prepare();
        await businessDay.PrepareAsync(Object);
        await cameraController.PrepareFromPreviousAsync();
        // Subscribed only after the speed controller is prepared, since the current level is
        // delivered at once. AddTo ends it with this component.
        mainSceneRepository.StoreLevel.Subscribe(_ => mainMapSpeedController.UpdateCurrentSpeed()).AddTo(this);
    }

    public Task BeforeRunAsync()
    {
        fieldManager.Run(isCharacterInstantiate: true);
        // Follows the field's Run, because the staff need the cats that it places.
        businessDay.BeforeRun(Object);
        // Frames may arrive while the preparation is still awaited; OnUpdate skips them until this
        // is set.
        isInitialized = true;
        return Task.CompletedTask;
    }

    public Task AfterRunAsync() => Task.CompletedTask;
    public Task RunAsync() => Task.CompletedTask;

    public Task FadeOutAsync()
    {
        SaveRestaurantSnapshot();
        return Task.CompletedTask;
    }

    public void SaveRestaurantSnapshot() => mainSceneRepository.SaveRestaurantSnapshot(businessDay.CreateRestaurantSnapShot());

    void IMainAreaManagerRoot.OnUpdate()
    {
        if (!isInitialized) return;
        // The camera moves first, so that the observer, and then the day with its guests, work
        // with the view of this frame.
        cameraController.UpdateView();
        cameraAreaObserver.OnUpdate();
        businessDay.OnUpdate();
    }

    void IMainAreaManagerRoot.OnLateUpdate() { }
}
