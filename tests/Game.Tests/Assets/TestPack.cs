/*
 * Builds small asset files and their catalog in memory and serves them through a ContentHost.
 * Picture and Raw make the plain bytes, and Add keeps them scrambled, together with their catalog
 * entry, under the load path. Nothing reaches the host before Publish, which writes the catalog
 * and the files under the addresses of one version.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Client.Assets.Sevrane.Streams;
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Tests.Assets;

/// <summary>A few files with their catalog, laid out on a host like a published pack.</summary>
sealed class TestPack(ContentHost host)
{
    readonly AssetEncodeStreamFactory scrambling = new();
    readonly Dictionary<string, (CatalogItem Item, byte[] Served)> files = [];

    public CatalogItem this[string loadPath] => files[loadPath].Item;

    /// <summary>A picture of one colour.</summary>
    public TestPack Picture(string loadPath, byte shade, params string[] dependencies)
    {
        var pixels = new byte[32 * 32 * 4];
        Random.Shared.NextBytes(pixels);
        // Only the first byte carries the shade. The rest is random, so a picture made again with
        // the same arguments still gets another hash.
        pixels[0] = shade;
        var assetPath = $"Assets/{loadPath}.png";
        var bytes = new ContainerWriter().AddPicture(assetPath, loadPath, 32, 32, pixels, new(new(0, 0, 32, 32), new(.5f, .5f), default, 1)).ToArray();
        return Add(loadPath, assetPath, bytes, dependencies, isBundle: true);
    }

    public TestPack Raw(string loadPath, byte[] bytes) => Add(loadPath, $"RawAssets/{loadPath}.bin", bytes, [], isBundle: false);

    TestPack Add(string loadPath, string assetPath, byte[] bytes, string[] dependencies, bool isBundle)
    {
        // The name depends on the load path alone and stays when the content changes;
        // VersionedFileName adds the content's hash and changes with it.
        var name = RuntimeUtility.TextToMd5(loadPath);
        var hash = RuntimeUtility.GetXxHash64(bytes);
        var item = new CatalogItem
        {
            LoadPath = loadPath, AssetPath = assetPath, FileName = name + ".asset", VersionedFileName = $"{name}{hash.Y:x8}{hash.X:x8}", IsBundle = isBundle,
            Size = bytes.Length, OriginalSize = bytes.Length, Hash = hash, Crc = ContainerWriter.Crc(bytes), Dependencies = [.. dependencies],
        };
        // Size, hash and checksum above describe the plain bytes; only the served copy is
        // scrambled, with a key taken from the finished item. Adding a load path again replaces
        // its entry.
        files[loadPath] = (item, Scramble(bytes, to => scrambling.CreateAssetStream(to, EncryptionInfo.Of(item))));
        return this;
    }

    static byte[] Scramble(byte[] plain, Func<Stream, Stream> wrap)
    {
        var served = new MemoryStream();
        // The wrapper is disposed before the result is read, so that what it still buffers is
        // written out; ToArray works on a closed MemoryStream. It is given a copy, which keeps
        // plain intact even if the buffer is changed in place.
        using (var to = wrap(served)) to.Write([.. plain], 0, plain.Length);
        return served.ToArray();
    }

    public static string UrlPath(CatalogItem item, string version) => $"/iOS/Assets/{(item.IsBundle ? "AssetBundles" : "RawAssets")}/{item.FileName}?v={version}";

    public TestPack Publish(string version)
    {
        var catalog = new Catalog { Items = [.. files.Values.Select(file => file.Item)] };
        host.Files[$"/iOS/Assets/catalog.asset?v={version}"] = Scramble(catalog.ToJson(), scrambling.CreateCatalogStream);
        // The version is part of the key, so files published earlier stay available under theirs.
        foreach (var (item, served) in files.Values) host.Files[UrlPath(item, version)] = served;
        return this;
    }
}
