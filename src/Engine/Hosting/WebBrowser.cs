using System.Diagnostics;
using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Hosting;

/// <summary>Shows web pages outside the program.</summary>
public static class WebBrowser
{
    /// <summary>How the machine opens an address.</summary>
    public static Action<Uri> Opener { get; set; } = Start;

    /// <summary>
    /// Opens only absolute http and https addresses: the texts come from elsewhere, and the same request would run a program that a
    /// file path names.
    /// </summary>
    public static void Open(string? address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps)) Opener(uri);
        else Log.Warning($"Not a web address: {address}");
    }

    static void Start(Uri uri)
    {
        try { Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose(); }
        catch (Exception e) when (e is System.ComponentModel.Win32Exception or PlatformNotSupportedException) { Log.Warning($"No browser opened {uri}: {e.Message}"); }
    }
}
