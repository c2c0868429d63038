using Hidamari.Engine.Animation;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui.Pointers;
using R3;
using System.Numerics;

namespace Hidamari.Engine.Ui.Scrolling;

/// <summary>
/// Moves a content larger than its own box: by drag with a swing at the end, by wheel, by code. Put the content below it, tied to
/// the upper left corner, and a <see cref="ClipBox"/> beside it.
/// </summary>
public sealed class ScrollArea : Component, IDragBegin, IDrag, IDragEnd, IWheel, IPressedWithin
{
    /// <summary>How much of its speed a swing keeps within a second.</summary>
    const float Glide = .12f;

    /// <summary>Units a second from which on a press only catches the content.</summary>
    const float CatchSpeed = 200;
    const float StillSpeed = 12, GlideSeconds = .3f, WheelSeconds = .12f;

    readonly Subject<Vector2> moved = new();
    Vector2 speed, offset, pulled, goal;
    DragSpeed finger;
    bool dragging;
    Tween? glide;

    public RectTransform? Content { get; set; }
    public bool Across { get; set; }
    public bool Up { get; set; } = true;

    /// <summary>Lets a content that can scroll be pulled beyond its ends, from where it springs back; else it stops there.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>How far a notch of the wheel leads.</summary>
    public float WheelStep { get; init; } = 160;

    bool Swings => IsElastic && CanScroll;

    public RectTransform View => (RectTransform)Transform;

    /// <summary>How far the content has moved to the left and upwards.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            value = new(Across ? value.X : 0, Up ? value.Y : 0);
            if (value == offset) return;
            offset = value;
            Apply();
            moved.OnNext(offset);
        }
    }

    /// <summary>The new offset after each move.</summary>
    public Observable<Vector2> Moved => moved;

    /// <summary>How far the content can move.</summary>
    public Vector2 Room => Content == null ? Vector2.Zero : Vector2.Max(Vector2.Zero, Content.Size - View.Size);

    /// <summary>1 at the top, 0 at the bottom, as scroll bars count.</summary>
    public float VerticalPosition
    {
        get => Room.Y <= 0 ? 1 : 1 - offset.Y / Room.Y;
        set => Offset = offset with { Y = (1 - value) * Room.Y };
    }

    public float HorizontalPosition
    {
        get => Room.X <= 0 ? 0 : offset.X / Room.X;
        set => Offset = offset with { X = value * Room.X };
    }

    public bool CanScrollAcross => Across && Room.X > 0;
    public bool CanScrollUp => Up && Room.Y > 0;
    public bool CanScroll => CanScrollAcross || CanScrollUp;

    /// <summary>Ends every movement at once.</summary>
    public void Stop()
    {
        speed = Vector2.Zero;
        finger = default;
        glide?.Kill();
    }

    /// <summary>Moves there by itself, as far as there is room.</summary>
    public void GlideTo(Vector2 wanted) => GlideTo(wanted, GlideSeconds);

    void GlideTo(Vector2 wanted, float seconds)
    {
        Stop();
        var (from, to) = (offset, Clamped(wanted));
        goal = to;
        glide = Tween.Run(this, seconds, t => Offset = Clamped(Vector2.Lerp(from, to, t)), Ease.OutCubic);
    }

    /// <summary>Brings a part of the content into sight, given by where it begins and ends from the left.</summary>
    public void ShowAcross(float from, float to)
    {
        var wanted = Math.Min(Math.Max(offset.X, to - View.Size.X), from);
        if (wanted != offset.X) GlideTo(offset with { X = wanted });
    }

    void Apply()
    {
        if (Content == null) return;
        Content.AnchorMin = Content.AnchorMax = new(0, 1);
        var size = Content.Size;
        Content.AnchoredPosition = new(-offset.X + size.X * Content.Pivot.X, offset.Y - size.Y * (1 - Content.Pivot.Y));
    }

    protected override void OnEnable() => Apply();

    protected override void OnDisable()
    {
        dragging = false;
        Stop();
        Offset = Clamped(offset);
    }

    public void OnPressedWithin(PointerEvent e)
    {
        e.OnlyCatches |= speed.Length() > CatchSpeed;
        Stop();
    }

    public void OnDragBegin(PointerEvent e)
    {
        dragging = true;
        pulled = offset;
    }

    public void OnDrag(PointerEvent e)
    {
        var step = new Vector2(-e.Delta.X, e.Delta.Y);
        pulled += step;
        Offset = Swings ? Soften(pulled) : Clamped(pulled);
        finger.Add(step, World.Clock);
    }

    public void OnDragEnd(PointerEvent e) => (dragging, speed) = (false, finger.Now(World.Clock));

    /// <summary>Notches add up: each leads on from where the last one leads, not from where the content is on its way there.</summary>
    public void OnWheel(PointerEvent e)
    {
        if (!CanScroll) return;
        var step = -e.Wheel * WheelStep;
        GlideTo((glide is { IsOver: false } ? goal : offset) + (Up ? new Vector2(0, step) : new Vector2(step, 0)), WheelSeconds);
    }

    Vector2 Clamped(Vector2 wanted) => Vector2.Clamp(wanted, Vector2.Zero, Room);

    /// <summary>The further beyond the end, the harder it pulls.</summary>
    Vector2 Soften(Vector2 wanted)
    {
        var inside = Clamped(wanted);
        var (beyond, view) = (wanted - inside, View.Size);
        return inside + new Vector2(Ease(beyond.X, view.X), Ease(beyond.Y, view.Y));

        static float Ease(float distance, float size) => size <= 0 ? 0 : distance / (1 + MathF.Abs(distance) * 2 / size);
    }

    protected override void OnLateUpdate()
    {
        if (dragging) return;
        var seconds = World.Clock.Delta;
        var (inside, before, next) = (Clamped(offset), offset, offset);
        for (var axis = 0; axis < 2; axis++)
        {
            if (offset[axis] != inside[axis])
            {
                speed[axis] = 0;
                next[axis] = float.Lerp(offset[axis], inside[axis], 1 - MathF.Exp(-12 * seconds));
                if (MathF.Abs(next[axis] - inside[axis]) < .5f) next[axis] = inside[axis];
            }
            else if (speed[axis] != 0)
            {
                next[axis] += speed[axis] * seconds;
                speed[axis] *= MathF.Pow(Glide, seconds);
                if (MathF.Abs(speed[axis]) < StillSpeed) speed[axis] = 0;
            }
        }
        Offset = Swings ? next : Clamped(next);
        // At an end, across its direction or with too little to scroll nothing flies.
        for (var axis = 0; axis < 2; axis++)
            if (offset[axis] == before[axis]) speed[axis] = 0;
    }
}
