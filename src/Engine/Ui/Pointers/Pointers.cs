using System.Numerics;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Pointers;

/// <summary>Turns the player's fingers into events of the elements under them: down, drag, up, click, in this order.</summary>
public sealed class Pointers(PlayerInput input, Func<Vector2, SceneObject?> pick, Func<float> pixelsPerUnit)
{
    /// <summary>In stage units: less is a trembling finger.</summary>
    const float DragThreshold = 14;

    readonly Dictionary<int, PointerEvent> fingers = [];
    readonly PointerEvent mouse = new() { Finger = 0 };

    public void Run()
    {
        foreach (var touch in input.Touches)
        {
            switch (touch.Phase)
            {
                case TouchPhase.Began: Press(touch); break;
                case TouchPhase.Moved: Move(touch); break;
                case TouchPhase.Ended: Move(touch); Release(touch, click: true); break;
                case TouchPhase.Canceled: Release(touch, click: false); break;
            }
        }
        if (input.Wheel != 0 && pick(input.PointerPosition) is { } under)
        {
            (mouse.Position, mouse.Wheel, mouse.Over) = (input.PointerPosition, input.Wheel, under);
            if (HandlerOf<IWheel>(under) is { } target) Send<IWheel>(target, mouse, static (h, e) => h.OnWheel(e));
        }
    }

    void Press(Touch touch)
    {
        var over = pick(touch.Position);
        var e = new PointerEvent { Finger = touch.Finger, Position = touch.Position, PressPosition = touch.Position, Over = over };
        fingers[touch.Finger] = e;
        Enter(over, e);
        if (over == null) return;
        e.Pressed = Taker(over) ?? over;
        e.Dragged = HandlerOf<IDrag>(over);
        for (var at = over; at != null; at = at.Parent) Send<IPressedWithin>(at, e, static (h, e) => h.OnPressedWithin(e));
        Send<IPointerDown>(e.Pressed, e, static (h, e) => h.OnPointerDown(e));
    }

    void Move(Touch touch)
    {
        if (!fingers.TryGetValue(touch.Finger, out var e)) return;
        e.Position = touch.Position;
        e.Delta = touch.Delta / pixelsPerUnit();
        var over = pick(touch.Position);
        if (over != e.Over)
        {
            Exit(e.Over, over, e);
            var before = e.Over;
            e.Over = over;
            Enter(over, e, before);
        }
        if (touch.Delta == Vector2.Zero || !e.Dragged.Exists()) return;
        if (!e.IsDragging)
        {
            if (Vector2.Distance(e.Position, e.PressPosition) / pixelsPerUnit() < DragThreshold) return;
            e.IsDragging = true;
            Send<IDragBegin>(e.Dragged, e, static (h, e) => h.OnDragBegin(e));
            // A list that moves with the finger takes its buttons along: it would never leave the one that it pressed.
            if (e.Dragged != e.Pressed) Send<IPointerExit>(e.Pressed, e, static (h, e) => h.OnPointerExit(e));
        }
        Send<IDrag>(e.Dragged, e, static (h, e) => h.OnDrag(e));
    }

    void Release(Touch touch, bool click)
    {
        if (!fingers.Remove(touch.Finger, out var e)) return;
        e.Position = touch.Position;
        var pressed = e.Pressed;
        Send<IPointerUp>(pressed, e, static (h, e) => h.OnPointerUp(e));
        // A drag that another element took over (a list below a button) is no click.
        var dragged = e.IsDragging && e.Dragged != pressed;
        if (click && !dragged && !e.OnlyCatches && pressed.Exists() && e.Over != null && HandlerOf<IPointerClick>(e.Over) == pressed)
            Send<IPointerClick>(pressed, e, static (h, e) => h.OnPointerClick(e));
        if (e.IsDragging) Send<IDragEnd>(e.Dragged, e, static (h, e) => h.OnDragEnd(e));
        // Leaving is no part of the drag: who locks itself when a drag leaves it would never hear of another end.
        e.IsDragging = false;
        Exit(e.Over, null, e);
    }

    /// <summary>The nearest one that cares for a press, be it for its beginning or for the click.</summary>
    static SceneObject? Taker(SceneObject over)
    {
        for (SceneObject? at = over; at != null; at = at.Parent)
            foreach (var component in at.Components)
                if (component is IPointerDown or IPointerClick && component.IsRunning) return at;
        return null;
    }

    /// <summary>The element itself or the nearest one around it that listens.</summary>
    static SceneObject? HandlerOf<T>(SceneObject? element) where T : class
    {
        for (var at = element; at != null; at = at.Parent)
            foreach (var component in at.Components)
                if (component is T && component.IsRunning) return at;
        return null;
    }

    static void Enter(SceneObject? over, PointerEvent e, SceneObject? before = null)
    {
        for (var at = over; at != null; at = at.Parent)
            if (before?.IsWithin(at) != true) Send<IPointerEnter>(at, e, static (h, e) => h.OnPointerEnter(e));
    }

    static void Exit(SceneObject? over, SceneObject? next, PointerEvent e)
    {
        for (var at = over; at != null; at = at.Parent)
            if (next?.IsWithin(at) != true) Send<IPointerExit>(at, e, static (h, e) => h.OnPointerExit(e));
    }

    static void Send<T>(SceneObject? element, PointerEvent e, Action<T, PointerEvent> call) where T : class
    {
        if (!element.Exists()) return;
        for (var i = 0; i < element.Components.Count; i++)
        {
            if (element.Components[i] is not T handler || !element.Components[i].IsRunning) continue;
            try { call(handler, e); }
            catch (Exception failure) { Unobserved.Report(failure); }
        }
    }
}
