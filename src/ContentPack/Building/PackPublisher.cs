/*
 * Names a version after its content, lays out its folder and then points the current file to it.
 * Publish fills a temporary folder and renames it, so that the final name never stands for a
 * half-filled one. If nothing was newly stored and IsWhole accepts the existing folder, only the
 * gaps are written again.
 */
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
        // Catalog, rules and news decide the version, in this order. The gaps take no part, so
        // they can change while the version stays the same.
        var hash = new XxHash3();
        hash.Append(json);
        hash.Append(rules);
        foreach (var file in news) hash.Append(file.Bytes);
        // Padded to sixteen digits: a hash of 0xab gives fourteen zeros and then ab.
        var version = hash.GetCurrentHashAsUInt64().ToString("x16");

        PlainFile[] plain = [new(GameContent.RulesFile, rules), new(Path.Combine(assets, RuntimeConstants.CatalogFileName), Scrambled(json)), .. news];
        var final = folder.Version(version);
        if (stored.HasWritten || !IsWhole(final, catalog, plain))
        {
            var unfinished = final + ".temp";
            // What an interrupted run left here would otherwise be moved into the version.
            if (Directory.Exists(unfinished)) Directory.Delete(unfinished, recursive: true);
            foreach (var name in (string[])["AssetBundles", "RawAssets"]) Directory.CreateDirectory(Path.Combine(unfinished, assets, name));
            Parallel.Invoke(
                () => WriteGaps(unfinished),
                () => PackFolder.WriteWhole(Path.Combine(unfinished, GameContent.MasterDataFile), game.MasterDataBytes()),
                () => Parallel.ForEach(catalog.Items, item =>
                    SharedFile.Create(stored.PathOf(item.VersionedFileName), PathOf(unfinished, item))));
            foreach (var file in plain) PackFolder.WriteWhole(Path.Combine(unfinished, file.Path), file.Bytes);
            // Directory.Move fails when its target exists, so a folder of the same version has to
            // go first.
            if (Directory.Exists(final)) Directory.Delete(final, recursive: true);
            Directory.Move(unfinished, final);
        }
        // The game may look for the same files elsewhere by now.
        else WriteGaps(final);
        // Comes last: if anything above throws, the current file still names the version it named
        // before.
        PackFolder.WriteWhole(folder.Current, System.Text.Encoding.ASCII.GetBytes(version));
        // Without gaps the file is empty and gives an empty list.
        return new(version, File.ReadAllLines(Path.Combine(final, GameContent.GapsFile)));

        void WriteGaps(string folder) =>
            PackFolder.WriteWhole(Path.Combine(folder, GameContent.GapsFile), System.Text.Encoding.UTF8.GetBytes(string.Join('\n', game.FindGaps(new PackIndex(catalog, stored.Used)))));
    }

    /// <summary>
    /// Publish places the items by this path and IsWhole looks for them there, so both must keep
    /// using it.
    /// </summary>
    static string PathOf(string version, CatalogItem item) => Path.Combine(version, assets, item.IsBundle ? "AssetBundles" : "RawAssets", item.FileName);

    /// <summary>The catalog's items share their bytes with the stored files; the others must be right to the last byte.</summary>
    static bool IsWhole(string version, Catalog catalog, PlainFile[] plain) =>
        plain.All(file => PackFolder.Holds(Path.Combine(version, file.Path), file.Bytes))
        && catalog.Items.All(item => PackFolder.HasSize(PathOf(version, item), item.Size))
        && File.Exists(Path.Combine(version, GameContent.GapsFile))
        && Path.Combine(version, GameContent.MasterDataFile) is var masters && File.Exists(masters)
        && RuntimeUtility.GetXxHash64(File.ReadAllBytes(masters)) == catalog.Items.First(item => item.LoadPath == BundleConstant.MasterDataLoadPath).Hash;

    static byte[] Scrambled(byte[] json)
    {
        var bytes = new MemoryStream(json.Length);
        // Disposed before ToArray, so that bytes the encoding stream may still hold reach the
        // buffer. A closed MemoryStream still allows ToArray.
        using (var to = new AssetEncodeStreamFactory().CreateCatalogStream(bytes)) to.Write(json, 0, json.Length);
        return bytes.ToArray();
    }
}
