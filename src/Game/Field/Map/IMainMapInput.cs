using System.Numerics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Overlays;

namespace Hidamari.Game.Field.Map;

/// <summary>What the player does on the map in this frame. Points are pixels of the window from its lower left corner.</summary>
public interface IMainMapInput
{
    /// <summary>The first press began, or ended, in this frame.</summary>
    bool MainClick { get; }
    bool MainClickRemove { get; }

    /// <summary>None while nothing is pressed.</summary>
    Vector2? MainClickPosition { get; }

    /// <summary>How far a single finger moved.</summary>
    Vector2 GetDelta();

    /// <summary>Two fingers; ask only while they are there.</summary>
    Vector2 PrimaryClickPosition { get; }
    Vector2 SecondaryClickPosition { get; }

    /// <summary>In pixels of a pinch; positive shows more of the map.</summary>
    float ScrollAmount { get; }
    int ClickCount { get; }

    /// <summary>The first finger is on a part of the interface.</summary>
    bool IsPointerOverSceneObject { get; }

    /// <summary>That part belongs to the screen, not to the map.</summary>
    bool IsPointerBesideMap { get; }
}

/// <summary>Fingers, or the mouse, which is a finger with a wheel.</summary>
public sealed class MobileMainMapInput : IMainMapInput
{
    /// <summary>A notch of the wheel does as much as a pinch over so many pixels.</summary>
    const float PixelsOfNotch = 50;

    static PlayerInput Input => World.Current.Input;
    static IReadOnlyList<Touch> Touches => Input.Touches;

    public bool MainClick => Touches is [{ Phase: TouchPhase.Began }, ..];
    public bool MainClickRemove => Touches is [{ Phase: TouchPhase.Ended }, ..];
    public Vector2? MainClickPosition => Touches is [var first, ..] ? first.Position : null;
    public Vector2 GetDelta() => Touches is [{ Phase: TouchPhase.Moved } only] ? only.Delta : Vector2.Zero;
    public Vector2 PrimaryClickPosition => Touches[0].Position;
    public Vector2 SecondaryClickPosition => Touches[1].Position;
    public float ScrollAmount => Input.Wheel == 0 || IsBesideMap(Input.PointerPosition) ? 0 : -Input.Wheel * PixelsOfNotch;
    public int ClickCount => Touches.Count;
    public bool IsPointerOverSceneObject => Touches is [var first, ..] && Picked(first.Position) != null;
    public bool IsPointerBesideMap => Touches is [var first, ..] && IsBesideMap(first.Position);

    static SceneObject? Picked(Vector2 pixel) => Stage.Of(World.Current).Pick(pixel);

    /// <summary>Signs, levels and locks belong to the map: they are tapped, but have no use for a wheel or a drag.</summary>
    static bool IsBesideMap(Vector2 pixel) => Picked(pixel) is { } over && over.GetAbove<PaleBeforeFaces>() == null;
}
