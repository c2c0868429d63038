/*
 * Ties the restaurant's screen to the life of its scene. Preparing sets the camera from the input
 * and then prepares the view; after that the view goes through its three run stages in order, and
 * it fades out on leaving. The frame updates bypass the view and go straight to the area.
 */
using Hidamari.Game.Restaurant.Area;
using Hidamari.Game.Restaurant.Map;
using Hidamari.Game.Startup.Screens;

namespace Hidamari.Game.RestaurantScreen;

public sealed partial class MainScene : SceneBase
{
    Input input = null!;
    MainView view = null!;
    MainMapAreaGenerator generator = null!;
    CameraController cameraController = null!;
    IMainAreaManagerRoot? area;

    /// <summary>
    /// An ordinary method despite its name: the fields stay null until it is called, which must
    /// happen before the scene is prepared.
    /// </summary>
    void Constructor(Input input, MainView view, MainMapAreaGenerator mainMapAreaGenerator, CameraController cameraController) =>
        (this.input, this.view, generator, this.cameraController) = (input, view, mainMapAreaGenerator, cameraController);

    public override async Task PrepareFromPreviousAsync()
    {
        cameraController.CameraPosition = input.CameraPosition;
        cameraController.CameraSize = input.CameraSize;
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
        // Fetched only after the view is prepared; until then area is null and the frame updates
        // do nothing.
        area = generator.MainAreaManager;
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await view.BeforeRunAsync();
        await view.RunAsync();
        await view.AfterRunAsync();
    }

    public override async Task FadeOutAsync(string nextSceneName)
    {
        await view.FadeOutAsync();
        await base.FadeOutAsync(nextSceneName);
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.OnClickAndroidBackKey();
        return Task.CompletedTask;
    }

    protected override void OnUpdate() => area?.OnUpdate();
    protected override void OnLateUpdate() => area?.OnLateUpdate();
}
