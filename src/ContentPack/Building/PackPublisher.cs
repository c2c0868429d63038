using System.IO.Hashing;
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.ContentPack.Building;

/// <summary>Lays a version out as the server hands it out. Clients with the version before it find their files unchanged in their own folder.</summary>
sealed class PackPublisher(PackFolder folder, StoredFiles stored)
{
    /// <summary>The platform folder that desktop clients ask for.</summary>
    static readonly string assets = Path.Combine(AssetPlatform.Ios.AsString(), "Assets");

    public PackResult Publish(Catalog catalog, GameContent game, IReadOnlyList<PlainFile> news)
    {
        byte[] json = catalog.ToJson(), rules = GameContent.RulesBytes();
        var hash = new XxHash3();
        hash.Append(json);
        hash.Append(rules);
        foreach (var file in news) hash.Append(file.Bytes);
        var version = hash.GetCurrentHashAsUInt64().ToString("x16");

        var final = folder.Version(version);
        if (!Directory.Exists(final))
        {
            var unfinished = final + ".temp";
            if (Directory.Exists(unfinished)) Directory.Delete(unfinished, recursive: true);
            foreach (var name in (string[])["AssetBundles", "RawAssets"]) Directory.CreateDirectory(Path.Combine(unfinished, assets, name));
            Parallel.Invoke(
                () => File.WriteAllLines(Path.Combine(unfinished, GameContent.GapsFile), game.FindGaps(new PackIndex(catalog, stored.Used))),
                () => PackFolder.WriteWhole(Path.Combine(unfinished, GameContent.MasterDataFile), game.MasterDataBytes()),
                () => Parallel.ForEach(catalog.Items, item =>
                    SharedFile.Create(stored.PathOf(item.VersionedFileName), Path.Combine(unfinished, assets, item.IsBundle ? "AssetBundles" : "RawAssets", item.FileName))));
            PackFolder.WriteWhole(Path.Combine(unfinished, GameContent.RulesFile), rules);
            foreach (var file in news) PackFolder.WriteWhole(Path.Combine(unfinished, file.Path), file.Bytes);
            PackFolder.WriteWhole(Path.Combine(unfinished, assets, RuntimeConstants.CatalogFileName), Scrambled(json));
            Directory.Move(unfinished, final);
        }
        PackFolder.WriteWhole(folder.Current, System.Text.Encoding.ASCII.GetBytes(version));
        return new(version, File.ReadAllLines(Path.Combine(final, GameContent.GapsFile)));
    }

    static byte[] Scrambled(byte[] json)
    {
        var bytes = new MemoryStream(json.Length);
        using (var to = new AssetEncodeStreamFactory().CreateCatalogStream(bytes)) to.Write(json, 0, json.Length);
        return bytes.ToArray();
    }
}
