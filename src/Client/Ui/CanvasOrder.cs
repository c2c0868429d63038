namespace Hidamari.Client.Ui;

/// <summary>What lies above what. A canvas between two of these takes a number between them.</summary>
public static class CanvasOrder
{
    public const int Screen = 0;

    /// <summary>Header and footer.</summary>
    public const int Bars = 100;

    /// <summary>What lies below is softened behind dialogs.</summary>
    public const int Blur = 150;

    /// <summary>Large presentations, which blur the screen below them.</summary>
    public const int Animation = 200;
    public const int Dialogs = 300;

    /// <summary>Fades between scenes.</summary>
    public const int Transition = 400;
    public const int Loader = 500;

    /// <summary>Errors show while the loader is up, and must be touchable all the same.</summary>
    public const int SystemDialogs = 600;
    public const int TapEffect = 700;
}
