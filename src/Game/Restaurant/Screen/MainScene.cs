/*
 * Leads the restaurant's screen through its life: it places the camera, lets the view prepare, run
 * and fade out, and passes the updates on to the area manager. On the way in from the previous
 * scene, PrepareFromPreviousAsync sets up camera, view and area, and FromPreviousAsync then runs
 * the view's steps in their order. On the way back from a next scene only the touch setting and
 * the footer's callback are renewed.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Decorating.Editing;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Game.Restaurant.Screen;

public sealed partial class MainScene : SceneBase
{
    /// <summary>Seconds for which a player who comes from another room still sees it, and of the way to the guests.</summary>
    const float LastLook = 2.5f, WayToGuests = 1.4f;

    Input input = null!;
    MainView view = null!;
    MainMapAreaGenerator generator = null!;
    CameraController cameraController = null!;
    CameraAreaObserver cameraAreaObserver = null!;
    IReadonlyTimeCycle timeCycle = null!;
    IFooterController footer = null!;
    /// <summary>
    /// Null until PrepareFromPreviousAsync has taken it from the generator; OnUpdate and
    /// OnLateUpdate do nothing until then.
    /// </summary>
    IMainAreaManagerRoot? area;

    void Constructor(
        Input input, MainView view, MainMapAreaGenerator mainMapAreaGenerator, CameraController cameraController, CameraAreaObserver cameraAreaObserver,
        IReadonlyTimeCycle timeCycle, IFooterController footerController)
    {
        (this.input, this.view, generator, footer) = (input, view, mainMapAreaGenerator, footerController);
        (this.cameraController, this.cameraAreaObserver, this.timeCycle) = (cameraController, cameraAreaObserver, timeCycle);
    }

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
        // Awaited like the steps before, so this task ends no sooner than the pause of 2.5 seconds
        // in ShowGuestsAsync.
        await ShowGuestsAsync();
    }

    /// <summary>Whoever furnished another room sees it once more, and then where life is, unless he has moved the view himself.</summary>
    async Task ShowGuestsAsync()
    {
        // Kept for comparison after the pause: any other position by then cancels the glide, as
        // does night or a camera that is already in the default area.
        var at = cameraController.CameraPosition;
        await Wait.Seconds(LastLook, DestroyToken);
        if (cameraController.CameraPosition != at || !timeCycle.IsDayTime || cameraAreaObserver.IsInArea(MainAreaConstant.DEFAULT_AREA_ID)) return;
        cameraController.MoveToPosition(FieldConstant.DEFAULT_CAMERA_POSITION, FieldConstant.DEFAULT_CAMERA_SIZE, WayToGuests);
    }

    public override async Task FromNextAsync()
    {
        World.Input.MultiTouch = true;
        await base.FromNextAsync();
        // The callback reads the camera when the footer calls it, not now, so the editor gets the
        // latest position and size. For other scenes it answers null.
        KeepViewWhileDecorating();
    }

    /// <summary>The screen on which the restaurant is furnished opens with what the player looks at.</summary>
    void KeepViewWhileDecorating() => footer.SetTransitionCallBack(scene =>
        scene == SceneName.DecoEdit ? new DecoEditScene.Input(cameraController.CameraPosition, cameraController.CameraSize) : null);

    public override async Task FadeOutAsync(string nextSceneName)
    {
        // Both ways into this scene switch it on again.
        World.Input.MultiTouch = false;
        await view.FadeOutAsync();
        await base.FadeOutAsync(nextSceneName);
    }

    protected override void OnBackKey() => view.OnClickAndroidBackKey();

    protected override void OnUpdate() => area?.OnUpdate();
    protected override void OnLateUpdate() => area?.OnLateUpdate();
}
