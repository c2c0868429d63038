using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Overlays;

namespace Hidamari.Game.Restaurant.Screen.TableLocks;

/// <summary>A lock over each table that is not open yet. Its element holds the icons.</summary>
public sealed class MainAreaLockView : Component
{
    /// <summary>In the world, over the tables.</summary>
    public required SceneObject Anchors { get; init; }
    public required Camera FieldCamera { get; init; }

    readonly List<SceneObject> lockIconViews = [];
    MainAreaLockModel model = null!;
    CameraController cameraController = null!;

    void Constructor(MainAreaLockModel model, CameraController cameraController) => (this.model, this.cameraController) = (model, cameraController);

    public void Prepare() => model.OnUpdateTableLockState.Subscribe(Show).AddTo(this);

    void Show(IReadOnlyList<MainAreaLockIconModel> icons)
    {
        foreach (var old in lockIconViews) old.Destroy();
        lockIconViews.Clear();
        foreach (var icon in icons)
            if (icon.MainAreaTable.LockIconPosition is { } place) Add(icon, new(place.Place, 0));
    }

    void Add(MainAreaLockIconModel icon, System.Numerics.Vector3 place)
    {
        var anchor = new SceneObject($"Table {icon.MainAreaTable.TableId}").Place(Anchors);
        anchor.Transform.LocalPosition = place;
        FieldObjectTracker tracker = new();
        MainAreaIconScaleController scale = new();
        AppButton button = new();
        var view = new SceneObject($"Lock {icon.MainAreaTable.TableId}", Place.BottomLeft(0, 0, 84, 84))
        {
            tracker, scale, button, new TouchArea(), new Animator { Plan = ButtonMotion.Plan },
            new SceneObject("Look", Place.Fill()) { new Skin(Sprites.RoundPaper) { TakesTouches = false }, Standing.At(Sprites.Locked, 0, 0, .72f) },
        };
        view.Place(Object);
        tracker.SetCamera(FieldCamera);
        tracker.SetTarget(anchor.Transform);
        scale.Initialize(cameraController);
        button.OnClickAsObservable.Subscribe(_ => icon.OnClick()).AddTo(button);
        lockIconViews.Add(view);
        lockIconViews.Add(anchor);
    }
}
