/*
 * Translates SDL's key codes and modifier bits into the engine's own enums; EventReader calls both
 * methods for each key event. Neither keeps any state.
 */
using Hidamari.Engine.Input;
using SDL;

namespace Hidamari.Engine.Windows;

static class Keys
{
    /// <summary>
    /// Several keys may share one code: the system's back key counts as Escape and so also leaves a
    /// text field. A key without an entry becomes Other, which TextField ignores, so a new shortcut
    /// needs its key listed here first. Typed letters do not depend on this table, as they come as
    /// text events.
    /// </summary>
    public static KeyCode Code(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => KeyCode.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => KeyCode.Enter,
        SDL_Keycode.SDLK_BACKSPACE => KeyCode.Backspace,
        SDL_Keycode.SDLK_DELETE => KeyCode.Delete,
        SDL_Keycode.SDLK_TAB => KeyCode.Tab,
        SDL_Keycode.SDLK_SPACE => KeyCode.Space,
        SDL_Keycode.SDLK_LEFT => KeyCode.Left,
        SDL_Keycode.SDLK_RIGHT => KeyCode.Right,
        SDL_Keycode.SDLK_UP => KeyCode.Up,
        SDL_Keycode.SDLK_DOWN => KeyCode.Down,
        SDL_Keycode.SDLK_HOME => KeyCode.Home,
        SDL_Keycode.SDLK_END => KeyCode.End,
        SDL_Keycode.SDLK_PAGEUP => KeyCode.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => KeyCode.PageDown,
        SDL_Keycode.SDLK_A => KeyCode.A,
        SDL_Keycode.SDLK_C => KeyCode.C,
        SDL_Keycode.SDLK_V => KeyCode.V,
        SDL_Keycode.SDLK_X => KeyCode.X,
        SDL_Keycode.SDLK_Z => KeyCode.Z,
        SDL_Keycode.SDLK_1 => KeyCode.One,
        SDL_Keycode.SDLK_F1 => KeyCode.F1,
        SDL_Keycode.SDLK_F2 => KeyCode.F2,
        SDL_Keycode.SDLK_F5 => KeyCode.F5,
        SDL_Keycode.SDLK_F11 => KeyCode.F11,
        SDL_Keycode.SDLK_F12 => KeyCode.F12,
        _ => KeyCode.Other,
    };

    /// <summary>The command key of a Mac counts as Control, so that shortcuts are what its users expect.</summary>
    public static KeyModifiers Modifiers(SDL_Keymod keys)
    {
        // Elsewhere the added mask is 0, so the GUI key sets no modifier there.
        var control = SDL_Keymod.SDL_KMOD_CTRL | (OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : 0);
        // Each mask covers the left and the right key, hence the test for any common bit instead
        // of equality. Left Shift with right Control gives Shift and Control; locks such as Caps
        // Lock are left out.
        return ((keys & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? KeyModifiers.Shift : 0)
            | ((keys & control) != 0 ? KeyModifiers.Control : 0)
            | ((keys & SDL_Keymod.SDL_KMOD_ALT) != 0 ? KeyModifiers.Alt : 0);
    }
}
