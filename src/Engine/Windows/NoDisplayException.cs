namespace Hidamari.Engine.Windows;

public sealed class NoDisplayException(string? reason) : Exception(
    $"No window can be opened: {reason}. " + (OperatingSystem.IsLinux()
        ? "Start the game in a desktop session (DISPLAY or WAYLAND_DISPLAY is set there), on a virtual screen (xvfb-run -a -s \"-screen 0 1080x1920x24\" ...), or without any screen by SDL_VIDEO_DRIVER=offscreen."
        : "The game needs a screen and a graphics driver with OpenGL 3.3."));
