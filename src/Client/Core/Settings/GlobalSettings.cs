using Hidamari.Client.Assets;
using Hidamari.Client.Core.Platforms;

namespace Hidamari.Client.Core.Settings;

/// <summary>Where the running game gets its data from, and in which language. Each start-up fills the one instance anew.</summary>
public sealed class GlobalSettings
{
    public static GlobalSettings Instance { get; } = new();

    public AssetSettings AssetSettings { get; set; } = new() { Language = DeviceInfoProvider.GetDefaultLanguage() };
    public ServerEnvironment ServerEnvironment { get; set; } = ServerEnvironment.GetProductionEnvironment();
    public PlatformType RequestHeaderPlatformType { get; set; } = PlatformType.Android;

    public void OverrideSettings(GlobalSettings other) =>
        (AssetSettings, ServerEnvironment, RequestHeaderPlatformType) = (other.AssetSettings, other.ServerEnvironment, other.RequestHeaderPlatformType);
}
