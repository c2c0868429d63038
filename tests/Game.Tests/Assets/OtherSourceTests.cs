/*
 * Brings the content in by other downloaders and by packs that ship with the program, and expects
 * the same results as from the usual way. The first test fills the store over HTTP/2 or from a
 * folder that SaveRepository writes; the second downloads everything once and then uses that store
 * as the shipped pack. Both go through DownloadAll, which needs a client that has already updated
 * to a version.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Managers;
using Hidamari.Client.Assets.Sevrane.Packaged;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Graphics;

namespace Hidamari.Game.Tests.Assets;

/// <summary>The same content by other ways than the one that the game takes.</summary>
public sealed class OtherSourceTests : IDisposable
{
    readonly ContentHost host = new();
    readonly TestPack pack;
    readonly TestClient client;
    readonly string folder = Directory.CreateTempSubdirectory("repository").FullName;

    public OtherSourceTests()
    {
        pack = new TestPack(host).Picture("cat", 1).Picture("room", 2, "cat").Raw("Sounds/song", new byte[100_000]).Raw("Rows", [5, 6, 7]).Publish("1");
        client = new TestClient(host);
    }

    public void Dispose()
    {
        client.Dispose();
        host.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Writes what the host serves of a version into the folder.</summary>
    void SaveRepository()
    {
        foreach (var (address, bytes) in host.Files)
        {
            // Cuts off the version: "/iOS/Assets/catalog.asset?v=1" becomes
            // "/iOS/Assets/catalog.asset" below the folder. An address without a question mark
            // would throw here.
            var file = folder + address[..address.IndexOf('?')];
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, bytes);
        }
    }

    /// <summary>
    /// The inner run lists only the files that the store lacks, so a second call fetches just what
    /// failed before.
    /// </summary>
    void DownloadAll() =>
        client.Run(client.Manager.DownloadCatalogItemsAsync(client.Run(client.Manager.GetAllCatalogItemsAsync(includeDownloadedFile: false, default))));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Other_downloaders_fill_the_store_alike_and_keep_no_half_file(bool isWeb)
    {
        client.Downloader = files => isWeb
            ? new Http2AssetDownloader(new(host.Root + "/iOS/Assets"), files, client)
            : new LocalRepositoryDownloader(new(folder, "iOS"), files, client);
        client.Start();
        var song = TestPack.UrlPath(pack["Sounds/song"], "1");
        var whole = host.Files[song];
        // The host announces the shortened length honestly, so only the size or hash in the
        // catalog can show that half is missing.
        host.Files[song] = whole[..50_000];
        // The folder is a copy, so it has to be written again after every change to the host's
        // files.
        SaveRepository();
        client.Update("1");
        client.Answers.Enqueue(DialogButtonType.Close);
        Assert.ThrowsAny<Exception>(DownloadAll);
        Assert.Equal("error", client.Ends[^1]);
        // Comparing the beginning also catches a temporary file, whose name has an ending added.
        Assert.DoesNotContain(client.StoredFiles, file => file.StartsWith(pack["Sounds/song"].VersionedFileName));

        host.Files[song] = whole;
        SaveRepository();
        DownloadAll();
        Assert.Equal((1f, "complete"), (client.Progress[^1].Progress, client.Ends[^1]));
        Assert.Equal(4, client.StoredFiles.Length);
        Assert.Equal("room", client.Load("room").Name);
    }

    public enum Place { Folder, Package, PackageAtAnAddress }

    /// <summary>A pack that ships with the program is laid out like the store of a client that has downloaded everything.</summary>
    [Theory]
    [InlineData(Place.Folder)]
    [InlineData(Place.Package)]
    [InlineData(Place.PackageAtAnAddress)]
    public void A_shipped_pack_needs_no_server(Place place)
    {
        client.Update("1");
        DownloadAll();
        // Removes the store's path from the front, which leaves addresses such as
        // "/package/version.txt" without a version.
        foreach (var file in Directory.GetFiles(client.Store, "*", SearchOption.AllDirectories)) host.Files["/package" + file[client.Store.Length..]] = File.ReadAllBytes(file);
        var addresses = new FileAddressProvider(place == Place.PackageAtAnAddress ? host.Root + "/package" : client.Store);
        var scrambling = new AssetEncodeStreamFactory();
        // A folder is read with a downloader that has nothing to offer; a package has a storage of
        // its own, which gets none.
        IBundleManagerAssetOperator storage = place == Place.Folder
            ? new BundleManagerAssetOperator(addresses, new NullDownloader(), scrambling)
            : new AndroidBundleManagerAssetOperator(addresses, scrambling);
        using var manager = client.Run(BundleAssetManager.CreateAsync(storage, new AssetReferenceCounter(), isCatalogEmbed: true));

        // With the catalog embedded, the manager has a version from the start and wants no update,
        // whatever version it is asked about.
        Assert.Equal((true, false), (manager.HasVersion(), manager.ShouldUpdate("2")));
        Assert.Empty(client.Run(manager.GetAllCatalogItemsAsync(includeDownloadedFile: false, default)));
        Assert.Equal("room", client.Run(manager.LoadImmediatelyAsync<Sprite>("room"))!.Name);
        Assert.Equal([5, 6, 7], client.Run(manager.LoadRawImmediatelyAsync("Rows", withData: true)).Data!);
        manager.Unload("room");
        // "cat" was closed together with "room", so the load further down has to read its file
        // again and cannot be served from memory.
        Assert.Empty(client.World.Content.Open);
        if (place == Place.Folder) return;

        // Nobody can bring back what is missing in a package.
        host.Files.Clear();
        // Host and folder are both emptied, so that either kind of package finds its file missing.
        Directory.Delete(client.Store + "/Assets", recursive: true);
        var failure = Assert.Throws<AggregateException>(() => client.Run(manager.LoadImmediatelyAsync<Sprite>("cat"))).InnerExceptions.Single();
        Assert.StartsWith("StreamingAssetsから", Assert.IsType<BundleBrokenException>(failure).Message);
    }
}
