namespace Hidamari.Client.Ui.Paging;

/// <summary>
/// A position among pages that lie side by side, moved by a finger or a wheel and settling on the nearest page, or by code. It places nothing
/// itself: whoever shows the pages listens.
/// </summary>
public sealed class PageScroller : Component, IDragBegin, IDrag, IDragEnd, IWheel
{
    /// <summary>Seconds that the finger's speed counts ahead, and pages a second below which a page counts as reached.</summary>
    const float Foresight = .18f, Still = .002f;

    readonly Subject<float> moved = new();
    readonly ReactiveProperty<bool> isDragging = new();
    float position, start;
    DragSpeed finger;
    float? target;

    public int Count { get; set; }

    /// <summary>After the last page comes the first one again.</summary>
    public bool Loops { get; init; }
    public bool IsDraggable { get; set; } = true;
    public float PageWidth { get; init; } = 1080;

    /// <summary>Counted in pages; grows without end where they loop.</summary>
    public float Position
    {
        get => position;
        set
        {
            if (value == position) return;
            position = value;
            moved.OnNext(value);
        }
    }

    public Observable<float> Moved => moved;
    public ReadOnlyReactiveProperty<bool> IsDragging => isDragging;

    /// <summary>Stands on a page at once.</summary>
    public void JumpTo(int page) => (target, finger, Position) = (null, default, page);

    public void OnDragBegin(PointerEvent e)
    {
        if (!IsDraggable) return;
        (target, finger, start) = (null, default, position);
        isDragging.Value = true;
    }

    public void OnDrag(PointerEvent e)
    {
        if (!isDragging.Value) return;
        var step = -e.Delta.X / PageWidth;
        if (!Loops && (position + step < 0 || position + step > Count - 1)) step *= .35f;
        finger.Add(new(step, 0), World.Clock);
        Position += step;
    }

    public void OnDragEnd(PointerEvent e)
    {
        if (!isDragging.Value) return;
        isDragging.Value = false;
        // One swipe turns one page, however fast it was.
        TurnTo(Math.Clamp(MathF.Round(position + finger.Now(World.Clock).X * Foresight), MathF.Round(start) - 1, MathF.Round(start) + 1));
    }

    /// <summary>One page at a time: a touchpad sends a notch in every frame.</summary>
    public void OnWheel(PointerEvent e)
    {
        if (IsDraggable && !isDragging.Value && target == null) TurnTo(MathF.Round(position) - MathF.Sign(e.Wheel));
    }

    void TurnTo(float page) => target = Loops ? page : Math.Clamp(page, 0, Math.Max(0, Count - 1));

    protected override void OnUpdate()
    {
        if (target is not { } page) return;
        Position = float.Lerp(position, page, 1 - MathF.Exp(-14 * World.Clock.Delta));
        if (MathF.Abs(position - page) > Still) return;
        target = null;
        Position = page;
    }

    protected override void OnDisable()
    {
        isDragging.Value = false;
        if (target is { } page) JumpTo((int)page);
        else if (!Loops) JumpTo(Math.Clamp((int)MathF.Round(position), 0, Math.Max(0, Count - 1)));
    }
}
