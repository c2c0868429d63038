using System.Numerics;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Skeletons;
using TouchArea = Hidamari.Engine.Skeletons.TouchArea;

namespace Hidamari.Client.Presentation.Rigs.Brushing;

/// <summary>
/// Tells which part of the cat the first finger touches, strokes, rests on and leaves. A finger that has left its part starts nothing
/// until it comes down anew, so that a stroke from the head over the face counts for the head alone.
/// </summary>
public sealed class BrushingSkeletonAnimation : RigSkeletonAnimationBase
{
    const double SecondsUntilRest = .25;

    readonly Subject<Vector2> onTap = new(), onDrag = new(), onRelease = new();
    readonly Subject<BrushingAreaPosition> onHitArea = new(), onHitDragArea = new(), onHitDragStationaryArea = new(), onHitEndArea = new();

    TouchResponse? response;
    TouchArea? touched;
    Vector2 lastPosition;
    double movedAt;

    /// <summary>Looks at the cat. Without one, touches are not seen.</summary>
    public Camera? Camera { get; set; }

    public Observable<Vector2> OnTap => onTap;
    public Observable<Vector2> OnDrag => onDrag;
    public Observable<Vector2> OnRelease => onRelease;
    public Observable<BrushingAreaPosition> OnHitArea => onHitArea;
    public Observable<BrushingAreaPosition> OnHitDragArea => onHitDragArea;

    /// <summary>In every frame in which the finger has not moved for a while.</summary>
    public Observable<BrushingAreaPosition> OnHitDragStationaryArea => onHitDragStationaryArea;
    public Observable<BrushingAreaPosition> OnHitEndArea => onHitEndArea;

    /// <summary>The cat trembles with joy.</summary>
    public bool IsPurring { set => response!.IsPurring = value; }

    public override void Initialize(SkeletonData data)
    {
        base.Initialize(data);
        response = Object.Add(new TouchResponse(Player));
        Object.Add(new TouchAreaOutlines(Player, Scale));
        IDisposable[] all = [onTap, onDrag, onRelease, onHitArea, onHitDragArea, onHitDragStationaryArea, onHitEndArea];
        foreach (var subject in all) Own(subject);
    }

    protected override void OnUpdate()
    {
        if (Camera == null) return;
        if (World.Input.Touches is [var touch, ..])
            switch (touch.Phase)
            {
                case TouchPhase.Began: Begin(touch.Position); break;
                case TouchPhase.Moved or TouchPhase.Stationary: Follow(touch.Position); break;
                default: End(touch.Position); break;
            }
        response!.Feel(ToSkeleton(World.Input.PointerPosition), touched);
    }

    void Begin(Vector2 position)
    {
        touched = Player.AreaAt(ToSkeleton(position));
        (lastPosition, movedAt) = (position, World.Clock.RealTime);
        onTap.OnNext(position);
        if (touched != null) onHitArea.OnNext(PartOf(touched));
    }

    void Follow(Vector2 position)
    {
        LeaveIfOutside(ToSkeleton(position));
        if (Vector2.DistanceSquared(position, lastPosition) < 1e-10f)
        {
            if (touched != null && World.Clock.RealTime - movedAt > SecondsUntilRest) onHitDragStationaryArea.OnNext(PartOf(touched));
            return;
        }
        (lastPosition, movedAt) = (position, World.Clock.RealTime);
        if (touched != null) onHitDragArea.OnNext(PartOf(touched));
        onDrag.OnNext(position);
    }

    /// <summary>Several outlines may make one part of the body.</summary>
    void LeaveIfOutside(Vector2 point)
    {
        if (touched == null || Player.IsIn(touched, point)) return;
        var (left, next) = (PartOf(touched), Player.AreaAt(point));
        touched = next != null && PartOf(next) == left ? next : null;
        if (touched == null) onHitEndArea.OnNext(left);
    }

    void End(Vector2 position)
    {
        var left = touched;
        touched = null;
        if (left != null) onHitEndArea.OnNext(PartOf(left));
        onRelease.OnNext(position);
    }

    /// <summary>What a touch would find there.</summary>
    public BrushingAreaPosition PartAt(Vector2 pixel) => Player.AreaAt(ToSkeleton(pixel)) is { } area ? PartOf(area) : BrushingAreaPosition.Out;

    Vector2 ToSkeleton(Vector2 pixel)
    {
        var point = Transform.ToLocal(new(Camera!.WindowToWorld(pixel), 0)) / Scale;
        return point.AsVector2();
    }

    static BrushingAreaPosition PartOf(TouchArea area) => BrushingConstant.ToAreaParts(area.Name.GetTargetString('_'));
}
