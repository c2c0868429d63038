using Hidamari.Engine.Hosting;
using Hidamari.Game.Assets.Sevrane;

namespace Hidamari.Game.Assets;

public static class BundleConstant
{
    /// <summary>The project's folder of raw files.</summary>
    public const string RawAssetDirectoryPath = "RawAssets";

    /// <summary>Load path of the raw file with the master data.</summary>
    public const string MasterDataLoadPath = "MasterData";

    /// <summary>The local store: version file, catalogs, downloaded files.</summary>
    public static string SevraneDirectoryPath => $"{AppFacts.PersistentDataPath}/{RuntimeConstants.SevraneDirectoryName}";
}
