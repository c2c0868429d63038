using System.Numerics;

namespace Hidamari.Engine.Input;

public enum TouchPhase { Began, Moved, Stationary, Ended, Canceled }

/// <summary>A finger, or the left mouse button as finger 0, during one frame. Pixels from the lower left corner of the window.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Delta, TouchPhase Phase);
