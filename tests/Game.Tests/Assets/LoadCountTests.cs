/*
 * Follows who holds loaded pictures: direct loads through the manager, dependencies of other
 * pictures, and screens that give everything back when they end. A test loads and unloads in a
 * chosen order and then looks into the world's content for textures that are still open. Callbacks
 * of ordered loads run during WaitAsync, so the order of the names they collect shows how batches
 * are put in line.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Graphics;

namespace Hidamari.Game.Tests.Assets;

/// <summary>Who holds what: pictures stay as long as somebody shows them, and no longer.</summary>
public sealed class LoadCountTests : IDisposable
{
    readonly ContentHost host = new();
    readonly TestPack pack;
    readonly TestClient client;

    public LoadCountTests()
    {
        // "cat" is needed by "room" directly and again through "floor", and "egg" and "hen" need
        // each other. "sign" is the only picture with a language variant.
        pack = new TestPack(host).Picture("cat", 1).Picture("room", 2, "cat", "floor").Picture("floor", 3, "cat").Picture("egg", 4, "hen").Picture("hen", 5, "egg")
            .Picture("sign", 6).Picture("sign__en", 7).Raw("Rows", [1]).Publish("1");
        client = new TestClient(host).Update("1");
    }

    public void Dispose()
    {
        client.Dispose();
        host.Dispose();
    }

    /// <summary>
    /// True only if all of the names are open. A false result for several names means that at least
    /// one is closed, so tests for closing pass a single name.
    /// </summary>
    bool IsOpen(params string[] names) => names.All(name => client.World.Content.Find<Texture>(name) is { IsDisposed: false });

    [Fact]
    public void Content_stays_until_its_last_load_is_given_back()
    {
        var cat = client.Load("cat").Texture;
        client.Load("room");
        client.Load("room");
        client.Manager.Unload("room");
        // "cat" has given back its own load but is still needed by the second load of "room", so
        // its texture must live on until that goes too.
        client.Manager.Unload("cat");
        Assert.False(cat.IsDisposed);
        client.Manager.Unload("room");
        Assert.True(cat.IsDisposed);
        Assert.False(IsOpen("room"));
        Assert.NotSame(cat, client.Load("cat").Texture);
    }

    [Fact]
    public void Giving_back_too_often_takes_nothing_from_others()
    {
        var cat = client.Load("cat").Texture;
        client.Load("room");
        // One load stands against three returns; the two extra ones must not lower the count of
        // "cat", which has a load of its own.
        for (var i = 0; i < 3; i++) client.Manager.Unload("room");
        // "floor" was only ever loaded as a dependency, so there is no load of it to give back.
        client.Manager.Unload("floor");
        Assert.False(cat.IsDisposed);
        client.Manager.Unload("cat");
        Assert.True(cat.IsDisposed);
    }

    [Fact]
    public void A_circle_of_dependencies_loads_and_goes_like_any_other()
    {
        client.Load("egg");
        Assert.Equal("hen", client.Load("hen").Name);
        // "hen" is still loaded and needs "egg". Once "hen" is given back too, the two must not
        // keep each other open.
        client.Manager.Unload("egg");
        Assert.True(client.Manager.HasDownloaded("egg"));
        client.Manager.Unload("hen");
        Assert.Null(client.World.Content.Find<Texture>("hen"));
    }

    [Fact]
    public void Screens_that_wait_at_the_same_time_each_get_all_of_theirs()
    {
        var (first, second, loaded) = (client.Screen(), client.Screen(), new List<string>());
        void Order(IAssetManager screen, string path) => screen.Load<Sprite>(path, sprite => loaded.Add(sprite!.Name));

        async Task WaitFor(IAssetManager screen, params string[] wanted)
        {
            await screen.WaitAsync();
            // Intersect keeps the order of the wanted names, so this demands that all of them are
            // loaded by now, whatever else is.
            Assert.Equal(wanted, wanted.Intersect(loaded));
        }

        Order(first, "cat");
        Order(second, "room");
        // The third wait orders nothing new but starts after the one for "room", so it may end
        // only when that batch is through.
        Task[] waits = [WaitFor(first, "cat"), WaitFor(second, "room"), WaitFor(first, "cat", "room")];
        // Ordered after the waits began, "floor" belongs to the next batch and needs the wait
        // below.
        Order(second, "floor");
        client.Run(Task.WhenAll([.. waits, WaitFor(second, "floor")]));
        Assert.Equal(["cat", "room", "floor"], loaded);

        // "room" and "floor" go with their screen, but "cat" is also held by the first one, which
        // ends through its object instead of Dispose.
        second.Dispose();
        Assert.True(IsOpen("cat"));
        Assert.Null(client.World.Content.Find<Texture>("floor"));
        first.Object.DestroyNow();
        Assert.False(IsOpen("cat"));
    }

    [Fact]
    public void A_failed_batch_runs_again_with_the_next_wait_before_what_came_meanwhile()
    {
        var loaded = new List<string>();
        void Order(string path) => client.Manager.Load<Sprite>(path, sprite => loaded.Add(sprite!.Name));
        Order("cat");
        host.Faults = (_, _) => ContentHost.Fault.NotFound;
        client.Answers.Enqueue(DialogButtonType.Close);
        var wait = client.Manager.WaitAsync();
        // This arrives while the batch with "cat" is failing. The next wait must run "cat" first,
        // without a second order for it.
        Order("floor");
        Assert.Throws<OperationCanceledException>(() => client.Run(wait));
        host.Faults = (_, _) => ContentHost.Fault.None;
        client.Run(client.Manager.WaitAsync());
        Assert.Equal(["cat", "floor"], loaded);
    }

    [Fact]
    public void A_raw_file_that_fails_leaves_no_container_of_its_batch_open()
    {
        client.Run(client.Manager.DownloadImmediatelyAsync("Rows"));
        // The file keeps its length of one byte but not its content, so the raw load fails while
        // "cat" in the same batch is fine.
        File.WriteAllBytes(Directory.GetFiles(client.Store + "/Assets", pack["Rows"].VersionedFileName, SearchOption.AllDirectories).Single(), [9]);
        client.Manager.Load<Sprite>("cat", _ => { });
        client.Manager.LoadRaw("Rows", withData: true, _ => { });
        client.Answers.Enqueue(DialogButtonType.Close);
        Assert.Throws<OperationCanceledException>(() => client.Run(client.Manager.WaitAsync()));
        Assert.Empty(client.World.Content.Open);
    }

    [Fact]
    public void A_screen_that_ends_owes_exactly_what_it_loaded()
    {
        var held = client.Load("cat").Texture;
        var screen = client.Screen();
        // A load that fails because the catalog lacks the name must not be counted as something to
        // give back.
        Assert.Throws<CatalogItemNotFoundException>(() => screen.Load<Sprite>("nobody", _ => { }));
        Assert.Throws<CatalogItemNotFoundException>(() => client.Run(screen.LoadImmediatelyAsync<Sprite>("nobody")));
        client.Run(screen.LoadImmediatelyAsync<Sprite>("cat"));
        var late = screen.LoadImmediatelyAsync<Sprite>("room");
        // The screen ends while "room" is still loading. The load may finish, but what it brings
        // has to be given back at once.
        screen.Dispose();
        // Ending twice must not return "cat" twice, or the manager's own load of it would be lost.
        screen.Object.DestroyNow();
        client.Run(late);
        Assert.False(IsOpen("room"));
        Assert.False(held.IsDisposed);
        client.Manager.Unload("cat");
        Assert.Empty(client.World.Content.Open);
        Assert.Throws<ObjectDisposedException>(() => screen.Load<Sprite>("cat", _ => { }));
    }

    [Theory]
    [InlineData(AssetLanguage.Ja, "sign")]
    [InlineData(AssetLanguage.En, "sign__en")]
    public void The_language_layer_serves_variants_and_gives_the_same_ones_back(AssetLanguage language, string expected)
    {
        using var manager = new LanguageAssetManager(client.Manager, language);
        // "cat" has no variant and is served as it is in either language.
        Assert.Equal(expected, client.Run(manager.LoadImmediatelyAsync<Sprite>("sign"))!.Name);
        Assert.Equal("cat", client.Run(manager.LoadImmediatelyAsync<Sprite>("cat"))!.Name);
        // The caller gives back the plain name, and the layer has to turn it into the variant it
        // loaded; otherwise "sign__en" would stay open.
        manager.Unload("sign");
        manager.Unload("cat");
        Assert.Empty(client.World.Content.Open);
    }
}
