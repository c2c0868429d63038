using SDL;
using static SDL.SDL3;

namespace Hidamari.Engine.Windows;

/// <summary>A word from the system's own window, for a program that has none yet.</summary>
public static class MessageBox
{
    /// <summary>Returns once it is closed, or at once where there is no screen.</summary>
    public static unsafe void Show(string title, string text) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null);
}
