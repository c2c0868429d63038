namespace Hidamari.Engine.Application;

/// <summary>The two folders that the program knows. Paths below them are joined with "/" on every system.</summary>
public static class AppFolders
{
    /// <summary>What the player's copy of the game keeps. A start option or a test may choose another place before anything is read.</summary>
    public static string Persistent { get; set; } =
        Plain(Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "HidamariDiner"));

    /// <summary>Files that come with the program; nothing writes there.</summary>
    public static string Shipped { get; set; } = Plain(Path.Combine(AppContext.BaseDirectory, "Shipped"));

    static string Plain(string path) => path.Replace('\\', '/');
}
