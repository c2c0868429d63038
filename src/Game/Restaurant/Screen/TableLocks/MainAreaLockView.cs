/*
 * Draws a lock on the screen for each locked table that has a place for one. Prepare subscribes to
 * the model's lists and to the camera's areas. A new list makes Show remove all the old icons and
 * build new ones, and a change of areas only switches the existing ones on or off. An icon
 * consists of an anchor in the world and a view under this element, whose tracker is given the
 * anchor as its target.
 */
using System.Numerics;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Overlays;

namespace Hidamari.Game.Restaurant.Screen.TableLocks;

/// <summary>A lock over each table that is not open yet. Its element holds the icons.</summary>
public sealed class MainAreaLockView : Component
{
    /// <summary>In the world, over the tables.</summary>
    public required SceneObject Anchors { get; init; }
    public required Camera FieldCamera { get; init; }

    /// <summary>
    /// Holds the anchors as well as the views, so that one loop in Show destroys both.
    /// </summary>
    readonly List<SceneObject> lockIconViews = [];
    readonly List<(SceneObject View, int AreaId)> locks = [];
    MainAreaLockModel model = null!;
    CameraController cameraController = null!;
    CameraAreaObserver cameraAreaObserver = null!;
    MainMapAreaAllocator areas = null!;
    FieldObjectModel field = null!;

    void Constructor(
        MainAreaLockModel model, CameraController cameraController, CameraAreaObserver cameraAreaObserver, MainMapAreaAllocator mainMapAreaAllocator, FieldObjectModel fieldObjectModel)
    {
        (this.model, this.cameraController, this.cameraAreaObserver) = (model, cameraController, cameraAreaObserver);
        (areas, field) = (mainMapAreaAllocator, fieldObjectModel);
    }

    public void Prepare()
    {
        // Both subscriptions are tied to this component and end with it.
        model.OnUpdateTableLockState.Subscribe(Show).AddTo(this);
        cameraAreaObserver.OnContainsChanged.Subscribe(_ => ShowLookedAt()).AddTo(this);
    }

    /// <summary>The others would hang on the walls between.</summary>
    void ShowLookedAt()
    {
        foreach (var (view, areaId) in locks) view.Active = cameraAreaObserver.IsInArea(areaId);
    }

    /// <summary>
    /// The first area that contains the place wins. A place outside all of them counts as the
    /// default area, so a lock still belongs somewhere and can be shown.
    /// </summary>
    int AreaOf(Vector2 place)
    {
        foreach (var area in areas.GetAllMainMapArea())
            if (area.MapMeshArea.ContainsTerritory(place)) return area.AreaId;
        return MainAreaConstant.DEFAULT_AREA_ID;
    }

    void Show(IReadOnlyList<MainAreaLockIconModel> icons)
    {
        foreach (var old in lockIconViews) old.Destroy();
        lockIconViews.Clear();
        // Has to be emptied together with the list above, or ShowLookedAt would go on switching
        // views that are already destroyed.
        locks.Clear();
        foreach (var icon in icons)
            if (icon.MainAreaTable.LockIconPosition is { } place) Add(icon, new(place.Place, 0));
        // New views start out active whatever the camera sees, so they are sorted out here instead
        // of at its next change.
        ShowLookedAt();
    }

    void Add(MainAreaLockIconModel icon, Vector3 place)
    {
        var anchor = new SceneObject($"Table {icon.MainAreaTable.TableId}").Place(Anchors);
        // Set before the area is looked up, from the same place, so that the lock's position and
        // its area agree.
        anchor.Transform.LocalPosition = place;
        FieldObjectTracker tracker = new();
        MainAreaIconScaleController scale = new();
        AppButton button = new();
        CanvasGroup group = new();
        var pale = new PaleBeforeFaces { Group = group };
        var view = new SceneObject($"Lock {icon.MainAreaTable.TableId}", Place.BottomLeft(0, 0, 84, 84))
        {
            tracker, scale, pale, button, new TouchArea(), new Animator { Plan = ButtonMotion.Plan },
            new SceneObject("Look", Place.Fill())
            {
                new SceneObject("Lock", Place.Fill()) { group, new Skin(Sprites.RoundPaper) { TakesTouches = false }, Standing.At(Sprites.Locked, 0, 0, .72f) },
            },
        };
        view.Place(Object);
        tracker.SetCamera(FieldCamera);
        tracker.SetTarget(anchor.Transform);
        scale.Initialize(cameraController);
        pale.Initialize(field, anchor.Transform, Vector2.Zero);
        // Tied to the button and not to this component, so the subscription goes away with its
        // icon when a new list replaces it.
        button.OnClickAsObservable.Subscribe(_ => icon.OnClick()).AddTo(button);
        lockIconViews.Add(view);
        // The area is worked out once for each icon, so a camera change only has to compare ids.
        locks.Add((view, AreaOf(place.AsVector2())));
        lockIconViews.Add(anchor);
    }
}
