using Hidamari.Client.Assets;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Core.Platforms;

public static class DeviceInfoProvider
{
    /// <summary>The language until the player chooses one.</summary>
    public static AssetLanguage GetDefaultLanguage() => AppFacts.IsJapanese ? AssetLanguage.Ja : AssetLanguage.En;
}
