using System.Numerics;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field.Map;

/// <summary>The view of the map: dragged with one finger, on which it glides, and zoomed with two. Its owner calls it every frame.</summary>
public sealed partial class CameraController : Component
{
    /// <summary>Seconds that a way to a place usually takes.</summary>
    public const float DEFAULT_TWEEN_DURATION = .5f;

    /// <summary>Share of the way to whom it follows, in each frame.</summary>
    const float FollowRatio = .5f;

    public required Camera Camera { get; init; }

    IMainMapInput input = null!;
    IMainMapCameraDataRepository data = null!;
    IDecoEditCameraDataRepository decoEditData = null!;
    MapMeshPolygon outline = new([]);
    Transform? followTarget;
    Tween? tween;
    float currentSize, zoomMin, zoomMax;

    /// <summary>How far beyond its limit a way to a place has led the view. It isn't pulled back from there, but may only come nearer.</summary>
    float ledBeyond;
    bool isTutorial;

    void Constructor(IMainMapInput mainMapInput, IMainMapCameraDataRepository mainMapCameraDataRepository, IDecoEditCameraDataRepository decoEditCameraDataRepository)
    {
        (input, data, decoEditData) = (mainMapInput, mainMapCameraDataRepository, decoEditCameraDataRepository);
        (zoomMin, zoomMax) = (data.ZoomMin, data.ZoomMax);
    }

    /// <summary>Half the height of the view when the screen opened.</summary>
    public float DefaultOrthographicSize { get; private set; }

    /// <summary>The player, a tween or a followed cat moved the view in this frame; a glide does not count.</summary>
    public bool IsCameraMoved { get; private set; }

    /// <summary>Half the height of the closest and of the widest view.</summary>
    public float ZoomMin => zoomMin;
    public float ZoomMax => zoomMax;

    public float CameraSize { get => Camera.Size; set => SetOrthographicSize(value); }
    public Vector3 CameraPosition { get => Camera.Transform.Position; set => SetCameraPosition(value); }

    /// <summary>0 for the closest view, 1 for the widest.</summary>
    public float SizeRatio => (currentSize - zoomMin) / (zoomMax - zoomMin);
    public float ZoomInRatioFromDefault => (DefaultOrthographicSize - currentSize) / (DefaultOrthographicSize - zoomMin);
    public float ZoomOutRatioFromDefault => (currentSize - DefaultOrthographicSize) / (zoomMax - DefaultOrthographicSize);

    public Task PrepareFromPreviousAsync()
    {
        currentSize = DefaultOrthographicSize = Camera.Size;
        IsCameraMoved = false;
        return Task.CompletedTask;
    }

    public void SetTutorialField(bool isTutorial)
    {
        this.isTutorial = isTutorial;
        if (isTutorial) zoomMax = data.TutorialZoomMax;
    }

    public void SetMapMeshPolygon(MapMeshPolygon mapMeshPolygon) => outline = mapMeshPolygon;

    /// <summary>Limits of the decoration screen, which follow from the height of its menu.</summary>
    public void UpdateMaxSize(float zoomMax) => this.zoomMax = decoEditData.ZoomMaxOffSet + zoomMax;
    public void UpdateMinSize(float zoomMin) => this.zoomMin = decoEditData.ZoomMinOffSet + zoomMin;

    public void SetOrthographicSize(float size)
    {
        wheelSize = null;
        Camera.Size = currentSize = Math.Clamp(size, zoomMin, zoomMax);
    }

    public void SetCameraPosition(Vector3 position)
    {
        Camera.Transform.Position = position;
        IsCameraMoved = true;
        ClampPosition();
    }

    public void MoveToPosition(Vector3 worldPosition, float size, float duration = DEFAULT_TWEEN_DURATION)
    {
        var (from, fromSize, toSize) = (CameraPosition, Camera.Size, Math.Clamp(size, zoomMin, zoomMax));
        var to = worldPosition with { Z = from.Z };
        IsCameraMoved = true;
        wheelSize = null;
        // A finger that was down before drags from where it is when the view has arrived.
        previousPoint = null;
        tween?.Kill();
        tween = Tween.Run(this, duration, t =>
        {
            Camera.Transform.Position = Vector3.Lerp(from, to, t);
            Camera.Size = currentSize = float.Lerp(fromSize, toSize, t);
            ledBeyond = float.PositiveInfinity;
            ClampPosition();
        }, Ease.OutQuint);
    }

    /// <summary>Stays with a cat until the player drags the map, or the cat goes where nobody sees it.</summary>
    public void SetTarget(Transform? target) => followTarget = target;

    public void UpdateView()
    {
        IsCameraMoved = false;
        // Whoever pulls at a card of the screen doesn't mean the map that comes after its edge. A finger may come down while the view is on its way.
        if (input.MainClick) beganBeside = input.IsPointerBesideMap;
        if (tween is { IsOver: false }) IsCameraMoved = true;
        else
        {
            HandleMove();
            HandleZoom();
        }
        if (followTarget is { Object.IsActiveInTree: false }) followTarget = null;
        if (followTarget == null) return;
        var (at, target) = (CameraPosition, followTarget.Position);
        SetCameraPosition(Vector3.Lerp(at, target with { Z = at.Z }, FollowRatio));
    }

    /// <summary>Keeps the middle of the view near the map; the closer the view, the farther it may go.</summary>
    void ClampPosition()
    {
        var at = CameraPosition;
        var point = at.AsVector2();
        var nearest = outline.GetClosestPointInPolygon(point);
        var distance = Vector2.Distance(point, nearest);
        ledBeyond = Math.Clamp(distance - Radius, 0, ledBeyond);
        var most = Radius + ledBeyond;
        if (distance <= most) return;
        Camera.Transform.Position = new(nearest + (point - nearest) / distance * most, at.Z);
    }

    /// <summary>How far from the map the player may go.</summary>
    float Radius
    {
        get
        {
            var range = data.ZoomMax - data.ZoomMin;
            var ratio = range == 0 ? 0 : Math.Clamp((currentSize - data.ZoomMin) / range, 0, 1);
            return (1 - ratio) * Camera.Aspect * data.GetOutOfBoundsTolerance(isTutorial);
        }
    }
}
