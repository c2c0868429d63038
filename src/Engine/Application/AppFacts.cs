using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;

namespace Hidamari.Engine.Application;

/// <summary>What a program knows of itself and of the machine it runs on.</summary>
public static class AppFacts
{
    public static string Version { get; } =
        (Assembly.GetEntryAssembly() ?? typeof(AppFacts).Assembly).GetName().Version?.ToString(3) ?? "0.0.0";

    public static bool IsJapanese => CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ja";

    public static string OperatingSystem => RuntimeInformation.OSDescription;
}
