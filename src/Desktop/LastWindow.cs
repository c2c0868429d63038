namespace Hidamari.Desktop;

/// <summary>The game comes back in the window that the player left.</summary>
static class LastWindow
{
    static string Note => AppFacts.PersistentDataPath + "/window";

    /// <summary>0 before the first time: then the window takes the largest size that fits.</summary>
    public static (int Width, int Height) Size
    {
        get => File.Exists(Note) && File.ReadAllText(Note).Split('x') is [var x, var y] && int.TryParse(x, out var width) && int.TryParse(y, out var height) && Math.Min(width, height) > 0
            ? (width, height) : default;
        set => File.WriteAllText(Note, $"{value.Width}x{value.Height}");
    }
}
