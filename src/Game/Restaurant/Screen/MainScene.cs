using Hidamari.Game.Decorating.Editing;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Game.Restaurant.Screen;

public sealed partial class MainScene : SceneBase
{
    Input input = null!;
    MainView view = null!;
    MainMapAreaGenerator generator = null!;
    CameraController cameraController = null!;
    IFooterController footer = null!;
    IMainAreaManagerRoot? area;

    void Constructor(Input input, MainView view, MainMapAreaGenerator mainMapAreaGenerator, CameraController cameraController, IFooterController footerController) =>
        (this.input, this.view, generator, this.cameraController, footer) = (input, view, mainMapAreaGenerator, cameraController, footerController);

    public override async Task PrepareFromPreviousAsync()
    {
        cameraController.CameraPosition = input.CameraPosition;
        cameraController.CameraSize = input.CameraSize;
        await base.PrepareFromPreviousAsync();
        KeepViewWhileDecorating();
        await view.PrepareAsync();
        area = generator.MainAreaManager;
    }

    public override async Task FromPreviousAsync()
    {
        World.Input.MultiTouch = true;
        await base.FromPreviousAsync();
        await view.BeforeRunAsync();
        await view.RunAsync();
        await view.AfterRunAsync();
    }

    public override async Task FromNextAsync()
    {
        World.Input.MultiTouch = true;
        await base.FromNextAsync();
        KeepViewWhileDecorating();
        await view.ReturnAsync();
    }

    /// <summary>The screen on which the restaurant is furnished opens with what the player looks at.</summary>
    void KeepViewWhileDecorating() => footer.SetTransitionCallBack(scene =>
        scene == SceneName.DecoEdit ? new DecoEditScene.Input(cameraController.CameraPosition, cameraController.CameraSize) : null);

    public override async Task FadeOutAsync(string nextSceneName)
    {
        World.Input.MultiTouch = false;
        await view.FadeOutAsync();
        await base.FadeOutAsync(nextSceneName);
    }

    protected override void OnBackKey() => view.OnClickAndroidBackKey();

    protected override void OnUpdate() => area?.OnUpdate();
    protected override void OnLateUpdate() => area?.OnLateUpdate();
}
