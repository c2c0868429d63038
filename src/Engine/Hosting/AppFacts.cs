using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Hosting;

/// <summary>What a program knows of itself and of the machine it runs on.</summary>
public static class AppFacts
{
    /// <summary>Where the program keeps what it must remember; paths are joined by "/".</summary>
    public static string PersistentDataPath { get; set; } = DefaultDataPath();

    /// <summary>The files that come with the program.</summary>
    public static string ShippedPath { get; set; } = Path.Combine(AppContext.BaseDirectory, "Shipped").Replace('\\', '/');

    public static string Version { get; } =
        (Assembly.GetEntryAssembly() ?? typeof(AppFacts).Assembly).GetName().Version?.ToString(3) ?? "0.0.0";

    public static bool IsJapanese => CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja";

    public static string OperatingSystem => RuntimeInformation.OSDescription;

    static string DefaultDataPath()
    {
        var root = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        if (root.Length == 0) root = Path.GetTempPath();   // accounts without a home folder
        return Path.Combine(root, "HidamariDiner").Replace('\\', '/');
    }
}
