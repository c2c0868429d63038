/*
 * Translates each SDL event given to Read into at most one record, appended to the input list or
 * the window list of the caller; types without a case are dropped. Positions come out in window
 * pixels with y growing upwards, so Width, Height and Density must be current before events are
 * read. Finger numbers and the time of the last mouse release are kept between calls, which is why
 * events have to arrive in their order.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Hidamari.Engine.Input;
using SDL;

namespace Hidamari.Engine.Windows;

/// <summary>Turns the system's events into records of the game.</summary>
sealed unsafe class EventReader(List<InputEvent> input, List<WindowEvent> events)
{
    /// <summary>Nanoseconds. Some window managers hand on a very short click twice, and no finger is that quick.</summary>
    const ulong ShortestPause = 25_000_000;

    /// <summary>
    /// The index is the finger's number in the game; null marks a number that is free again.
    /// Entries are not removed, since that would renumber the fingers still down.
    /// </summary>
    readonly List<SDL_FingerID?> fingers = [];
    ulong releasedAt;
    /// <summary>
    /// Set by a press and kept for its release, so that both halves of an echo are dropped and no
    /// Up arrives without its Down.
    /// </summary>
    bool isEcho;

    /// <summary>Height of the window in pixels, since the system counts from the top.</summary>
    public int Height { get; set; }
    public int Width { get; set; }

    /// <summary>Pixels for one unit of the desktop, in which the mouse is reported.</summary>
    public float Density { get; set; } = 1;

    public void Read(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                input.Add(new InputEvent.Pointer(0, PointerAction.Move, Mouse(e.motion.x, e.motion.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                ReadButton(e.button);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                // Flipped wheels report the opposite sign; turning it back gives one direction on
                // every setting.
                var turned = e.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -e.wheel.y : e.wheel.y;
                input.Add(new InputEvent.Wheel(Mouse(e.wheel.mouse_x, e.wheel.mouse_y), turned));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_MOTION or SDL_EventType.SDL_EVENT_FINGER_UP or SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                ReadFinger(e.tfinger);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP:
                input.Add(new InputEvent.Key(Keys.Code(e.key.key), e.key.down, e.key.repeat, Keys.Modifiers(e.key.mod)));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                input.Add(new InputEvent.Text(Text(e.text.text)));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                ReadComposition(e.edit);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_SAFE_AREA_CHANGED: events.Add(new WindowEvent.Resized((int)Width, (int)Height)); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: events.Add(new WindowEvent.FocusGained()); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: events.Add(new WindowEvent.FocusLost()); break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: events.Add(new WindowEvent.Minimised()); break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: events.Add(new WindowEvent.Restored()); break;
            // The first comes for the window's button, the second when the system ends the program.
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED or SDL_EventType.SDL_EVENT_QUIT when events.LastOrDefault() is not WindowEvent.CloseRequested:
                events.Add(new WindowEvent.CloseRequested());
                break;
        }
    }

    void ReadButton(in SDL_MouseButtonEvent button)
    {
        // Released at 100 ms, a press at 110 is an echo and one at 130 is real. An echo's own
        // release still moves releasedAt, so the pause counts from there. Zero means nothing was
        // released yet.
        if (button.down) isEcho = releasedAt > 0 && button.timestamp < releasedAt + ShortestPause;
        else releasedAt = button.timestamp;
        if (!isEcho) input.Add(new InputEvent.Pointer(0, button.down ? PointerAction.Down : PointerAction.Up, Mouse(button.x, button.y)));
    }

    /// <summary>
    /// With a height of 720 and a density of 2, y = 10 becomes 720 - 1 - 20 = 699.
    /// </summary>
    Vector2 Mouse(float x, float y) => new(x * Density, Height - 1 - y * Density);

    /// <summary>Fingers get the lowest free number, as the game counts them from 0.</summary>
    void ReadFinger(in SDL_TouchFingerEvent touch)
    {
        var id = touch.fingerID;
        var finger = fingers.IndexOf(id);
        var action = touch.type switch
        {
            SDL_EventType.SDL_EVENT_FINGER_DOWN => PointerAction.Down,
            SDL_EventType.SDL_EVENT_FINGER_MOTION => PointerAction.Move,
            SDL_EventType.SDL_EVENT_FINGER_UP => PointerAction.Up,
            _ => PointerAction.Cancel,
        };
        if (finger < 0)
        {
            // A finger whose Down was not seen has no number, so its moves and its end are
            // ignored.
            if (action != PointerAction.Down) return;
            // If fingers 0 and 1 are down and 0 lifts, the next one gets 0 while the other keeps
            // 1.
            finger = fingers.IndexOf(null);
            if (finger < 0)
            {
                finger = fingers.Count;
                fingers.Add(null);
            }
            fingers[finger] = id;
        }
        else if (action is PointerAction.Up or PointerAction.Cancel) fingers[finger] = null;
        // SDL gives touches as fractions of the window, so they are scaled by its size in pixels
        // and not by Density.
        input.Add(new InputEvent.Pointer(finger, action, new(touch.x * Width, Height - 1 - touch.y * Height)));
    }

    void ReadComposition(in SDL_TextEditingEvent edit)
    {
        var text = Text(edit.text);
        // The system counts whole characters, a text of ours counts its 16-bit units.
        var caret = 0;
        // For a start of 2 in a text of one letter, an emoji of two units and another letter, the
        // caret goes 0, 1, 3.
        for (var left = edit.start; left > 0 && caret < text.Length; left--) caret += char.IsHighSurrogate(text[caret]) ? 2 : 1;
        // A negative start puts the caret at the end. The minimum matters when the text ends in a
        // lone high surrogate, where a step of 2 would overshoot.
        input.Add(new InputEvent.Composition(text, edit.start < 0 ? text.Length : Math.Min(caret, text.Length)));
    }

    /// <summary>
    /// Makes a managed copy, so records do not depend on SDL's memory; a null pointer gives an
    /// empty text.
    /// </summary>
    static string Text(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";
}
