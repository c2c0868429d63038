using System.Numerics;
using Hidamari.Engine.Input;

namespace Hidamari.Client.Core.Input;

/// <summary>The touches of this frame, for code that asks every frame. The single forms want exactly one finger, the double ones two.</summary>
public static class InputTouch
{
    static IReadOnlyList<Touch> Touches => World.Current.Input.Touches;

    public static bool Began => IsSingle(TouchPhase.Began);
    public static bool Moved => IsSingle(TouchPhase.Moved);
    public static bool Ended => IsSingle(TouchPhase.Ended);
    public static bool DoubleTouchBegan => Touches is [{ Phase: TouchPhase.Began }, { Phase: TouchPhase.Began }];
    public static bool DoubleTouchMoved => Touches is [{ Phase: TouchPhase.Moved }, { Phase: TouchPhase.Moved }];
    public static bool DoubleTouchEnded => Touches is [{ Phase: TouchPhase.Ended }, _] or [_, { Phase: TouchPhase.Ended }];
    public static bool IsTouched => Touches.Count > 0;

    /// <summary>Pixels of the window from its lower left corner.</summary>
    public static Vector2 GetPosition(int index = 0) => Touches[index].Position;

    static bool IsSingle(TouchPhase phase) => Touches is [var touch] && touch.Phase == phase;
}
