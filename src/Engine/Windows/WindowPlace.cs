namespace Hidamari.Engine.Windows;

/// <summary>Where a window stands and how large it is without its frame, in units of the desktop.</summary>
public sealed record WindowPlace(int X, int Y, int Width, int Height, bool IsMaximised = false, int TitleBar = WindowPlace.UsualTitleBar)
{
    /// <summary>Where the desktop does not tell.</summary>
    public const int UsualTitleBar = 40;
}
