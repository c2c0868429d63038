using Hidamari.Game.Restaurant.Area;
using Hidamari.Game.Restaurant.Map;
using Hidamari.Game.Startup.Screens;

namespace Hidamari.Game.RestaurantScreen;

public sealed partial class MainScene : SceneBase
{
    Input input = null!;
    MainMapAreaGenerator generator = null!;
    CameraController cameraController = null!;
    IMainAreaManagerRoot? area;

    void Constructor(Input input, MainMapAreaGenerator mainMapAreaGenerator, CameraController cameraController) =>
        (this.input, generator, this.cameraController) = (input, mainMapAreaGenerator, cameraController);

    public override async Task PrepareFromPreviousAsync()
    {
        cameraController.CameraPosition = input.CameraPosition;
        cameraController.CameraSize = input.CameraSize;
        await base.PrepareFromPreviousAsync();
        area = generator.GenerateMainMapAreaRootObject(isTutorial: false);
        await area.PrepareFromPreviousAsync();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await area!.BeforeRunAsync();
        await area.RunAsync();
        await area.AfterRunAsync();
    }

    protected override void OnUpdate() => area?.OnUpdate();
    protected override void OnLateUpdate() => area?.OnLateUpdate();
}
