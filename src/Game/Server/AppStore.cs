using Hidamari.Engine.Hosting;
using Hidamari.Game.Core.Platforms;
using Hidamari.Game.Startup;

namespace Hidamari.Game.Server;

/// <summary>Where new versions of the program are found. The addresses are settings of the build.</summary>
public static class AppStore
{
    public static void Open(PlatformType platform)
    {
        if (platform == PlatformType.Android) WebBrowser.Open(BuildSettings.Get("AndroidStorePage"));
        else if (platform == PlatformType.Ios) WebBrowser.Open(BuildSettings.Get("IosStorePage"));
    }
}
