using Hidamari.Engine.Hosting;
using Hidamari.Game.Assets;

namespace Hidamari.Game.Core.Platforms;

public static class DeviceInfoProvider
{
    /// <summary>The language until the player chooses one.</summary>
    public static AssetLanguage GetDefaultLanguage() => AppFacts.IsJapanese ? AssetLanguage.Ja : AssetLanguage.En;
}
