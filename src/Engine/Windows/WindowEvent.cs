namespace Hidamari.Engine.Windows;

/// <summary>What happened to the window itself; what the player does in it are input events.</summary>
public abstract record WindowEvent
{
    /// <summary>In pixels.</summary>
    public sealed record Resized(int Width, int Height) : WindowEvent;
    public sealed record FocusGained : WindowEvent;
    public sealed record FocusLost : WindowEvent;
    public sealed record Minimised : WindowEvent;
    public sealed record Restored : WindowEvent;
    /// <summary>The player or the system wants the game to end; the window stays until it is disposed.</summary>
    public sealed record CloseRequested : WindowEvent;
}
