using Hidamari.Engine.Objects;
using Hidamari.Game.Restaurant.Field;
using Hidamari.Game.Restaurant.Map;

namespace Hidamari.Game.Restaurant.Area;

/// <summary>Prepares the parts of the living restaurant and takes them through every frame.</summary>
public sealed class MainAreaManager : Component, IMainAreaManagerRoot
{
    FieldManager fieldManager = null!;
    CameraController cameraController = null!;
    CameraAreaObserver cameraAreaObserver = null!;
    MainMapWallController mainMapWallController = null!;
    bool isInitialized;

    void Constructor(FieldManager fieldManager, CameraController cameraController, CameraAreaObserver cameraAreaObserver, MainMapWallController mainMapWallController)
    {
        (this.fieldManager, this.cameraController) = (fieldManager, cameraController);
        (this.cameraAreaObserver, this.mainMapWallController) = (cameraAreaObserver, mainMapWallController);
    }

    public async Task PrepareFromPreviousAsync()
    {
        await fieldManager.PrepareFromPreviousAsync(FieldConstant.SceneType.Main, 0);
        cameraAreaObserver.Prepare();
        mainMapWallController.Prepare();
        await cameraController.PrepareFromPreviousAsync();
    }

    public Task BeforeRunAsync()
    {
        fieldManager.Run(isCharacterInstantiate: true);
        isInitialized = true;
        return Task.CompletedTask;
    }

    public Task AfterRunAsync() => Task.CompletedTask;
    public Task RunAsync() => Task.CompletedTask;
    public Task FadeOutAsync() => Task.CompletedTask;
    public void SaveRestaurantSnapshot() { }

    void IMainAreaManagerRoot.OnUpdate()
    {
        if (!isInitialized) return;
        cameraController.UpdateView();
        cameraAreaObserver.OnUpdate();
    }

    void IMainAreaManagerRoot.OnLateUpdate() { }
}
