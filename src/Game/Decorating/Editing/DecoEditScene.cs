/*
 * Drives the furnishing screen from loading to leaving. The lifetime scope puts the field, the
 * presenter, the repository, the view and the starting camera into the container, and the scene
 * receives its parts from there. PrepareFromPreviousAsync readies field, camera and view in that
 * order, and FromPreviousAsync then starts field and view and sets isRunning. From then on
 * OnUpdate moves the camera and tells the area observer what lies in the free part above the menu.
 * The tester opens the same scene alone with a camera of its own.
 */
using System.Numerics;
using Hidamari.Client.Screens.Testers;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>The screen on which the player furnishes the restaurant.</summary>
public sealed class DecoEditScene : SceneBase
{
    /// <summary>Where the camera starts, so that the view stays as it was in the restaurant.</summary>
    public sealed record Input(Vector3 CameraPosition, float CameraSize) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.DecoEdit;

        /// <summary>
        /// Used when the screen is opened without an input of this type, as Configure below does.
        /// </summary>
        public Input() : this(DEFAULT_CAMERA_POSITION, DEFAULT_CAMERA_SIZE) { }
    }

    DecoEditView view = null!;
    FieldManager fieldManager = null!;
    CameraController cameraController = null!;
    CameraAreaObserver cameraAreaObserver = null!;
    MainMapWallController walls = null!;
    MainAreaFactory mainAreaFactory = null!;
    Input input = null!;
    /// <summary>
    /// False until FromPreviousAsync has started everything; OnUpdate does nothing before that.
    /// </summary>
    bool isRunning;

    void Constructor(
        DecoEditView view, FieldManager fieldManager, CameraController cameraController, CameraAreaObserver cameraAreaObserver, MainMapWallController mainMapWallController,
        MainAreaFactory mainAreaFactory, Input input)
    {
        (this.view, this.fieldManager, this.cameraController, this.input) = (view, fieldManager, cameraController, input);
        (this.cameraAreaObserver, walls, this.mainAreaFactory) = (cameraAreaObserver, mainMapWallController, mainAreaFactory);
    }

    /// <summary>
    /// The order matters: the camera's limits are asked of a field that is already prepared, the
    /// starting view is set after the camera's own preparation, and the menu comes last because it
    /// works with the pieces on the field.
    /// </summary>
    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await fieldManager.PrepareFromPreviousAsync(SceneType.DecoEdit, groupId: 0);
        // Both limits take the menu's height, since the menu covers the lower part of the field.
        cameraController.UpdateMaxSize(fieldManager.GetCameraMaxSize(view.GetUiHeight()));
        cameraController.UpdateMinSize(fieldManager.GetCameraMinSize(view.GetUiHeight()));
        cameraAreaObserver.Prepare();
        walls.Prepare(mainAreaFactory.GetAllMainMapWall());
        await cameraController.PrepareFromPreviousAsync();
        // The size first: it decides how far the camera may stand from the map.
        cameraController.CameraSize = input.CameraSize;
        cameraController.CameraPosition = input.CameraPosition;
        await view.PrepareAsync();
    }

    public override async Task FromPreviousAsync()
    {
        // Moving the view with two fingers needs this; FadeOutAsync takes it back.
        World.Input.MultiTouch = true;
        await base.FromPreviousAsync();
        fieldManager.Run(isCharacterInstantiate: true);
        view.Run();
        // Set last, so that no update touches the camera while the field and the menu are still
        // starting.
        isRunning = true;
    }

    /// <summary>
    /// Coming back from a later screen only restores the touch setting. Field and view were started
    /// by FromPreviousAsync and are not started again.
    /// </summary>
    public override Task FromNextAsync()
    {
        World.Input.MultiTouch = true;
        return base.FromNextAsync();
    }

    public override Task FadeOutAsync(string nextSceneName)
    {
        // The setting belongs to the shared World.Input, so it would otherwise stay on in the next
        // screen.
        World.Input.MultiTouch = false;
        return base.FadeOutAsync(nextSceneName);
    }

    protected override void OnUpdate()
    {
        if (!isRunning) return;
        cameraController.UpdateView();
        // Comes after UpdateView, so that the free middle is worked out from the camera as it
        // stands in this frame.
        cameraAreaObserver.OnUpdate(fieldManager.GetFreeMiddle(view.GetUiHeight(), cameraController.Camera));
    }

    protected override Task OnClickAndroidBackKeyAsync() => view.OnAndroidBackKey();
}

public sealed class DecoEditLifetimeScope : LifetimeScopeBase<DecoEditModel>
{
    public required DecoEditView View { get; init; }
    public required FieldStage Field { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        Field.Register(builder);
        builder.RegisterType<DecoEditPresenter>().InstancePerLifetimeScope();
        builder.RegisterType<DecoEditRepository>().As<IDecoEditRepository>().InstancePerLifetimeScope();
        // No input, or one of another type, gives null in the cast and so the default camera.
        builder.RegisterExisting(Input as DecoEditScene.Input ?? new());
        builder.RegisterExisting(View);
    }
}

/// <summary>Opens the screen alone with a view of one's choice.</summary>
sealed class DecoEditSceneTester : AppSceneTester
{
    public override string SceneName => Client.Screens.Navigation.SceneName.DecoEdit;
    public Vector3 CameraPosition { get; init; } = DEFAULT_CAMERA_POSITION;
    public float CameraSize { get; init; } = DEFAULT_CAMERA_SIZE;

    /// <summary>
    /// Packs the two properties into the input that Configure looks for.
    /// </summary>
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new DecoEditScene.Input(CameraPosition, CameraSize));
}
