using System.Numerics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Pointers;

/// <summary>What one finger does. The same object serves a whole press: copy what must be kept.</summary>
public sealed class PointerEvent
{
    public int Finger { get; internal init; }

    /// <summary>Pixels from the lower left corner of the window.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The way since the last frame, in units of a stage 1080 wide.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>The topmost element under the finger now.</summary>
    public SceneObject? Over { get; internal set; }

    /// <summary>The element that took the press, or none.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>The element that takes the drag; hand it on by <see cref="PassDragTo"/>.</summary>
    public SceneObject? Dragged { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>The finger came down to hold something that flew past: no click follows.</summary>
    public bool OnlyCatches { get; set; }

    /// <summary>Notches, for wheel events.</summary>
    public float Wheel { get; internal set; }

    /// <summary>Gives the rest of the drag to another element, which hears its beginning at once.</summary>
    public void PassDragTo(SceneObject? other)
    {
        Dragged = other;
        other?.Get<IDragBegin>()?.OnDragBegin(this);
    }
}

public interface IPointerDown { void OnPointerDown(PointerEvent e); }
/// <summary>Comes to the element that took the press, wherever the finger is lifted.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
/// <summary>Only when the finger is lifted over the element that took the press.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent e); }
public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }
/// <summary>The finger left the element, or began to drag another one instead of pressing it.</summary>
public interface IPointerExit { void OnPointerExit(PointerEvent e); }
public interface IDragBegin { void OnDragBegin(PointerEvent e); }
/// <summary>Once a frame while the finger moves.</summary>
public interface IDrag { void OnDrag(PointerEvent e); }
public interface IDragEnd { void OnDragEnd(PointerEvent e); }
/// <summary>A finger came down on the element or anywhere below it, whoever takes the press.</summary>
public interface IPressedWithin { void OnPressedWithin(PointerEvent e); }
public interface IWheel { void OnWheel(PointerEvent e); }

/// <summary>A component that draws and, on wish, catches touches with its box.</summary>
public interface ITouchTarget
{
    bool TakesTouches { get; }
    bool Hits(Vector2 canvasPoint);
}

/// <summary>Narrows what below an element is seen and touched.</summary>
public interface ITouchFilter
{
    bool LetsThrough(Vector2 canvasPoint);
}
