using Hidamari.Client.Core.Platforms;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Server;

/// <summary>Where new versions of the program are found. The addresses are settings of the build; one that is sold nowhere has none.</summary>
public static class AppStore
{
    static string PageOf(PlatformType platform) => BuildSettings.Get(platform == PlatformType.Ios ? "IosStorePage" : "AndroidStorePage");

    public static bool HasPage(PlatformType platform) => PageOf(platform).Length > 0;
    public static void Open(PlatformType platform) => WebBrowser.Open(PageOf(platform));
}
