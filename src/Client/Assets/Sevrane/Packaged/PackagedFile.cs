using Hidamari.Client.Assets.Sevrane.Downloads;

namespace Hidamari.Client.Assets.Sevrane.Packaged;

/// <summary>Reads a file of the application's package. On phones that is a web address; elsewhere the package is a folder.</summary>
static class PackagedFile
{
    public static Task<byte[]> ReadAsync(string path) =>
        path.Contains("://") ? WebFile.PlainClient.GetByteArrayAsync(path) : File.ReadAllBytesAsync(path);
}
