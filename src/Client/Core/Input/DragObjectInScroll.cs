using System.Numerics;

namespace Hidamari.Client.Core.Input;

/// <summary>Lets an element be picked up out of a list: by a press held still, or by a drag in one of the chosen directions. Any other drag scrolls the list, as long as it has more to show.</summary>
public sealed class DragObjectInScroll : Component, IPointerDown, IPointerUp, IDragBegin, IDrag, IDragEnd
{
    readonly Subject<PointerEvent> onBeginDrag = new(), onEndDrag = new();
    int press;

    /// <summary>The element's place less the finger's, when it was picked up.</summary>
    Vector2 grip;

    /// <summary>Seconds that a press must last; 0 turns this way of picking up off.</summary>
    public float HoldStartTime { get; init; } = .5f;

    public bool IsCheckStartVertical { get; init; }

    /// <summary>Counts only together with the other direction.</summary>
    public bool IsCheckStartHorizontal { get; init; }

    /// <summary>Keeps the element in sight above the finger.</summary>
    public Vector2 DragPositionOffset { get; init; } = new(0, 300);

    /// <summary>The list took the drag.</summary>
    public bool IsScroll { get; private set; }

    public bool IsDragging { get; private set; }
    public Observable<PointerEvent> OnBeginDragObservable => onBeginDrag;
    public Observable<PointerEvent> OnEndDragObservable => onEndDrag;

    Canvas Canvas => Object.GetAbove<Canvas>()!;

    public void OnPointerDown(PointerEvent e)
    {
        var mine = ++press;
        if (HoldStartTime > 0) HoldAsync(mine, e).Forget();
    }

    async Task HoldAsync(int mine, PointerEvent e)
    {
        await Wait.Seconds(HoldStartTime, DestroyToken);
        if (mine != press || IsDragging || IsScroll || !IsRunning) return;
        PickUp(e);
        MoveTo(e);
    }

    public void OnDragBegin(PointerEvent e)
    {
        if (IsDragging) return;
        var (across, up) = (MathF.Abs(e.Delta.X), MathF.Abs(e.Delta.Y));
        var list = Object.GetAbove<ScrollArea>();
        if (list is { CanScrollAcross: false, CanScrollUp: false } || IsCheckStartVertical && (across < up || IsCheckStartHorizontal && across > up))
        {
            PickUp(e);
            return;
        }
        IsScroll = true;
        e.PassDragTo(list?.Object);
    }

    public void OnDrag(PointerEvent e)
    {
        if (IsDragging) MoveTo(e);
    }

    public void OnDragEnd(PointerEvent e) => PutDown(e);

    public void OnPointerUp(PointerEvent e)
    {
        press++;
        IsScroll = false;
        if (!e.IsDragging) PutDown(e);   // a press held still, and let go where it was
    }

    void PickUp(PointerEvent e)
    {
        IsDragging = true;
        // The listener may put the element into another parent: its place on the canvas stays.
        // It lay still until now, however far a quick finger is already.
        grip = Place - Canvas.FromWindow(e.PressPosition);
        onBeginDrag.OnNext(e);
    }

    void MoveTo(PointerEvent e) => Transform.Position = new(Canvas.FromWindow(e.Position) + DragPositionOffset + grip, Transform.Position.Z);

    void PutDown(PointerEvent e)
    {
        if (!IsDragging) return;
        IsDragging = false;
        onEndDrag.OnNext(e);
    }

    Vector2 Place => Transform.Position.AsVector2();

    protected override void OnDisable()
    {
        press++;
        IsScroll = IsDragging = false;
    }

    protected override void OnDestroy()
    {
        onBeginDrag.Dispose();
        onEndDrag.Dispose();
    }
}
