namespace Hidamari.Engine.Windows;

/// <param name="Width">In units of the desktop; 0 = as it was left, or as large a portrait window as fits the screen.</param>
/// <param name="IsHidden">Draws pictures only and needs no screen.</param>
/// <param name="Left">Where the player left the window, if he ever did.</param>
public sealed record WindowOptions(string Title, int Width = 0, int Height = 0, bool IsHidden = false, WindowPlace? Left = null);
