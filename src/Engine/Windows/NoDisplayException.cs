/*
 * Builds the errors that Window.Open throws when the video subsystem will not start, or when no
 * window or OpenGL context can be made. The constructor is private, so callers go through the two
 * factories, which wrap SDL's reason in advice chosen by operating system.
 */
namespace Hidamari.Engine.Windows;

/// <summary>No window can be opened; the message tells a player what to do.</summary>
public sealed class NoDisplayException : Exception
{
    NoDisplayException(string message) : base(message) { }

    public static NoDisplayException NoScreen(string? reason) => new($"No window can be opened: {reason}. " + (OperatingSystem.IsLinux()
        ? "Start the game in a desktop session (DISPLAY or WAYLAND_DISPLAY is set there), on a virtual screen (xvfb-run -a -s \"-screen 0 1080x1920x24\" ...), or without any screen by SDL_VIDEO_DRIVER=offscreen."
        : "The game needs a screen."));

    public static NoDisplayException NoOpenGl(string? reason) => new($"The game needs a graphics driver with OpenGL 3.3: {reason}. "
        + (OperatingSystem.IsLinux() ? "Where the card is too old, the processor can draw instead: LIBGL_ALWAYS_SOFTWARE=1 ./play" : "A newer driver may help."));
}
