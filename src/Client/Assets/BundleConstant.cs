using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Assets;

public static class BundleConstant
{
    /// <summary>The project's folder of raw files.</summary>
    public const string RawAssetDirectoryPath = "RawAssets";

    /// <summary>Load path of the raw file with the master data.</summary>
    public const string MasterDataLoadPath = "MasterData";

    /// <summary>The local store: version file, catalogs, downloaded files.</summary>
    public static string SevraneDirectoryPath => $"{AppFacts.PersistentDataPath}/{RuntimeConstants.SevraneDirectoryName}";
}
