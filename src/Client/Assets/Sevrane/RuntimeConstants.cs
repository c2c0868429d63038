using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Assets.Sevrane;

public static class RuntimeConstants
{
    /// <summary>The fixed version of the catalog that is built into the application.</summary>
    public const string EmbedCatalogVersion = "EmbedVersion";
    public const string CatalogFileName = "catalog.asset";
    public const string CatalogVersionFileName = "version.txt";
    public const string AssetsDirectoryName = "Assets";
    public const string SevraneDirectoryName = "_Sevrane";
    public const int FileStreamBufferSize = 16_384;

    /// <summary>Instead of the above for containers: hundreds are open, and each is read in large pieces.</summary>
    public const int Unbuffered = 0;

    /// <summary>The read-only content that comes with the program.</summary>
    public static string EmbedAssetsDirectoryPath => $"{AppFacts.ShippedPath}/{SevraneDirectoryName}";
}
