using System.Numerics;

namespace Hidamari.Engine.Input;

public enum PointerAction { Down, Move, Up, Cancel }

/// <summary>One thing that the player did, in the order of the doing. Positions are pixels from the lower left corner of the window.</summary>
public abstract record InputEvent
{
    public sealed record Pointer(int Finger, PointerAction Action, Vector2 Position) : InputEvent;
    /// <summary>Notches, positive away from the player.</summary>
    public sealed record Wheel(Vector2 Position, float Notches) : InputEvent;
    public sealed record Key(KeyCode Code, bool Down, bool Repeat = false, KeyModifiers Modifiers = KeyModifiers.None) : InputEvent;
    public sealed record Text(string Value) : InputEvent;
    /// <summary>What an input method is still putting together; empty when it ends.</summary>
    public sealed record Composition(string Value, int Caret) : InputEvent;
}

[Flags]
public enum KeyModifiers { None = 0, Shift = 1, Control = 2, Alt = 4 }

/// <summary>The keys that the engine or the game ask for.</summary>
public enum KeyCode
{
    Other, Escape, Enter, Backspace, Delete, Tab, Space, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    A, C, V, X, Z, One, F1, F2, F5, F11, F12,
}
