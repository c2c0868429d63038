using System.Numerics;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Input;

/// <summary>
/// What the player does, frame by frame: the window or a test hands events in, polling code reads the touches of the frame. A press
/// and release within one frame show as two frames, so that polling code never loses a tap.
/// </summary>
public sealed class PlayerInput
{
    readonly Queue<InputEvent> waiting = new();
    readonly List<InputEvent> frame = [];
    readonly List<Touch> touches = [];

    /// <summary>The events of this frame, in order.</summary>
    public IReadOnlyList<InputEvent> Events => frame;

    /// <summary>Each finger that is down, and for one frame those that just ended.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse is, pressed or not.</summary>
    public Vector2 PointerPosition { get; private set; }

    /// <summary>Notches of the wheel in this frame, positive away from the player.</summary>
    public float Wheel { get; private set; }

    public bool MultiTouch { get; set; } = true;

    public void Add(InputEvent input) => waiting.Enqueue(input);

    /// <summary>Takes over what came since the last frame.</summary>
    public void BeginFrame()
    {
        frame.Clear();
        Wheel = 0;
        for (var i = touches.Count - 1; i >= 0; i--)
        {
            if (touches[i].Phase is TouchPhase.Ended or TouchPhase.Canceled) touches.RemoveAt(i);
            else touches[i] = touches[i] with { Phase = TouchPhase.Stationary, Delta = Vector2.Zero };
        }
        while (waiting.TryPeek(out var next))
        {
            if (next is InputEvent.Pointer pointer && ChangedInThisFrame(pointer)) break;
            waiting.Dequeue();
            Take(next);
            frame.Add(next);
        }
    }

    /// <summary>Whatever follows a down or an up belongs to the next frame, so that nobody sees a press elsewhere than it was.</summary>
    bool ChangedInThisFrame(InputEvent.Pointer pointer)
    {
        foreach (var touch in touches)
            if (touch.Finger == pointer.Finger) return touch.Phase is not (TouchPhase.Moved or TouchPhase.Stationary);
        return false;
    }

    void Take(InputEvent input)
    {
        switch (input)
        {
            case InputEvent.Wheel wheel:
                Wheel += wheel.Notches;
                PointerPosition = wheel.Position;
                break;
            case InputEvent.Pointer pointer:
                if (pointer.Finger == 0) PointerPosition = pointer.Position;
                Follow(pointer);
                break;
        }
    }

    void Follow(InputEvent.Pointer pointer)
    {
        var index = touches.FindIndex(t => t.Finger == pointer.Finger);
        if (pointer.Action == PointerAction.Down)
        {
            if (index < 0 && (MultiTouch || touches.Count == 0)) touches.Add(new(pointer.Finger, pointer.Position, Vector2.Zero, TouchPhase.Began));
            return;
        }
        if (index < 0) return;
        var old = touches[index];
        var phase = pointer.Action switch
        {
            PointerAction.Up => TouchPhase.Ended,
            PointerAction.Cancel => TouchPhase.Canceled,
            _ => TouchPhase.Moved,
        };
        touches[index] = new(old.Finger, pointer.Position, old.Delta + pointer.Position - old.Position, phase);
    }
}
