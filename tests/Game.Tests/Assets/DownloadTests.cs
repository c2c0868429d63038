/*
 * Runs downloads from a real local server through faults, restarts, damage and version changes,
 * and compares what the host was asked for with what the store holds. xUnit creates the class anew
 * for every test, so host, pack and client are not shared between tests. A test publishes first,
 * then lets the client update to that version, and only then sets faults or delays, so that the
 * catalog itself arrives undisturbed. Request counts rely on TakeRequests, which also empties the
 * host's queue and with it the number of earlier requests that a fault rule sees.
 */
using Hidamari.Client.Screens.Dialogs;
using Fault = Hidamari.Game.Tests.Assets.ContentHost.Fault;

namespace Hidamari.Game.Tests.Assets;

public sealed class DownloadTests : IDisposable
{
    readonly ContentHost host = new();
    readonly TestPack pack;
    readonly TestClient client;

    public DownloadTests()
    {
        // The song is long and its bytes change along the way, so half of it is a real fragment
        // and a wrongly joined file would differ. "room" needs "cat", so loading it fetches two
        // files.
        pack = new TestPack(host).Picture("cat", 1).Picture("room", 2, "cat").Raw("Sounds/song", [.. Enumerable.Range(0, 200_000).Select(i => (byte)(i / 7))]).Raw("Rows", [5, 6, 7]);
        pack.Publish("1");
        client = new TestClient(host);
    }

    public void Dispose()
    {
        client.Dispose();
        host.Dispose();
    }

    string Url(string loadPath, string version = "1") => TestPack.UrlPath(pack[loadPath], version);

    [Fact]
    public void Content_comes_once_and_then_from_the_store()
    {
        Assert.False(client.Manager.HasVersion());
        Assert.True(client.Manager.ShouldUpdate("1"));
        client.Update("1");
        Assert.Equal("1", File.ReadAllText(client.Store + "/version.txt"));

        Assert.Equal("room", client.Load("room").Name);
        Assert.Equal([5, 6, 7], client.Run(client.Manager.LoadRawImmediatelyAsync("Rows", withData: true)).Data!);
        // "cat" is fetched although nobody loaded it by name, because "room" depends on it.
        // Requests overlap, so both sides are sorted before comparing.
        Assert.Equal(new[] { Url("cat"), Url("room"), Url("Rows") }.Order(StringComparer.Ordinal), host.TakeRequests());
        // The count is 1 and not 3: progress belongs to the last download, which was "Rows" alone.
        Assert.Equal((1, 1f), (client.Progress[^1].DownloadedCount, client.Progress[^1].Progress));

        client.Start();
        Assert.False(client.Manager.ShouldUpdate("1"));
        Assert.True(client.Manager.HasDownloaded("room"));
        Assert.False(client.Manager.HasDownloaded("Sounds/song"));
        client.Load("room");
        // After the restart the stored files must do, including the dependency; a single request
        // here would mean that the store was not believed.
        Assert.Empty(host.TakeRequests());
    }

    [Theory]
    [InlineData(Fault.NotFound)]
    [InlineData(Fault.ServerError)]
    [InlineData(Fault.CutShort)]
    [InlineData(Fault.Killed)]
    [InlineData(Fault.Mute)]
    [InlineData(Fault.Stalled)]
    public void A_failed_transfer_is_tried_again_and_never_leaves_a_broken_file(Fault fault)
    {
        client.Update("1");
        // Mute and Stalled never end by themselves, so only this limit turns them into failures.
        // One second keeps the test short.
        client.Settings.LongestSilence = TimeSpan.FromSeconds(1);
        // The first two requests fail and the third gets through, which stays within the three
        // tries that pass without a question.
        host.Faults = (path, before) => path == Url("Sounds/song") && before < 2 ? fault : Fault.None;
        client.Run(client.Manager.DownloadImmediatelyAsync("Sounds/song"));
        Assert.Equal(3, host.TakeRequests().Length);
        // Comparing the whole list also rules out a temporary file left by the two failed tries.
        Assert.Equal([pack["Sounds/song"].VersionedFileName], client.StoredFiles);
        var path = client.Run(client.Manager.LoadRawImmediatelyAsync("Sounds/song", withData: false)).FilePath;
        Assert.Equal(host.Files[Url("Sounds/song")], File.ReadAllBytes(path));
    }

    [Fact]
    public void After_three_failures_the_player_decides_and_only_the_failed_files_are_fetched_again()
    {
        client.Update("1");
        host.Faults = (path, before) => path != Url("cat") && before < 3 ? Fault.Killed : Fault.None;
        client.Answers.Enqueue(DialogButtonType.Positive);
        client.Manager.Download("cat");
        client.Manager.Download("Rows");
        client.Manager.Download("Sounds/song");
        client.Run(client.Manager.WaitAsync());
        // "cat" takes one request. The others take three failed ones, then the player's answer,
        // then a fourth that succeeds: 1 + 4 + 4 = 9.
        Assert.Equal(1 + 4 + 4, host.TakeRequests().Length);
        Assert.Equal(["error", "complete"], client.Ends[^2..]);

        host.Faults = (_, _) => Fault.ServerError;
        client.Answers.Enqueue(DialogButtonType.Close);
        Assert.Throws<OperationCanceledException>(() => client.Run(client.Manager.DownloadImmediatelyAsync("room")));
        Assert.Equal(1, client.Returns);
        // "room" failed, and its dependency "cat" was there already, so the three files from
        // before remain the only ones.
        Assert.Equal(3, client.StoredFiles.Length);
    }

    [Fact]
    public void A_silent_server_is_given_up_for_all_files_at_once_and_then_asked_for_all_of_them()
    {
        // Publishing version 1 again before the update puts the new files into the catalog that
        // the client is about to fetch.
        for (var i = 0; i < 20; i++) pack.Raw($"Many/{i}", [(byte)i]);
        pack.Publish("1");
        client.Update("1");
        client.Settings.LongestSilence = TimeSpan.FromSeconds(.5);
        // The host answers again once a dialog has appeared, so files that were never tried before
        // the question succeed at their first request.
        host.Faults = (_, before) => before < 3 && client.Dialogs.Count == 0 ? Fault.Mute : Fault.None;
        client.Answers.Enqueue(DialogButtonType.Positive);
        for (var i = 0; i < 20; i++) client.Manager.Download($"Many/{i}");
        client.Run(client.Manager.WaitAsync());
        // Six files travel at a time and each is tried three times, which makes 18 requests. The
        // other 14 are not tried before the question; afterwards all 20 are fetched once, 38 in
        // total.
        Assert.Equal(6 * 3 + 20, host.TakeRequests().Length);
        Assert.Equal(20, client.StoredFiles.Length);
    }

    [Fact]
    public void Six_files_travel_at_once()
    {
        for (var i = 0; i < 20; i++) pack.Raw($"Many/{i}", [(byte)i]);
        pack.Publish("1");
        client.Update("1");
        // Without the delay such tiny files could be finished before the sixth request arrives,
        // and the host would count fewer at once.
        host.Delay = TimeSpan.FromMilliseconds(20);
        for (var i = 0; i < 20; i++) client.Manager.Download($"Many/{i}");
        client.Run(client.Manager.WaitAsync());
        Assert.Equal(6, host.MostAtOnce);
        Assert.Equal(20, client.StoredFiles.Length);
    }

    [Theory]
    [InlineData("cat")]
    [InlineData("Rows")]
    public void A_damaged_file_is_reported_once_and_fetched_anew(string loadPath)
    {
        client.Update("1");
        client.Run(client.Manager.DownloadImmediatelyAsync(loadPath));
        var file = Directory.GetFiles(client.Store + "/Assets", pack[loadPath].VersionedFileName, SearchOption.AllDirectories).Single();
        var bytes = File.ReadAllBytes(file);
        // One flipped bit leaves the length as it was, so only a check of the content can notice
        // it.
        bytes[^1] ^= 1;
        File.WriteAllBytes(file, bytes);
        // Damage seldom comes alone.
        client.Run(client.Manager.DownloadImmediatelyAsync("Sounds/song"));
        var other = Directory.GetFiles(client.Store + "/Assets", pack["Sounds/song"].VersionedFileName, SearchOption.AllDirectories).Single();
        File.WriteAllBytes(other, []);

        // Bundles and raw files are loaded by different methods; both have to find the damage and
        // report it in the same way.
        Task Load() => pack[loadPath].IsBundle ? client.Manager.LoadImmediatelyAsync<Engine.Graphics.Sprite>(loadPath) : client.Manager.LoadRawImmediatelyAsync(loadPath, withData: true);
        client.Answers.Enqueue(DialogButtonType.Close);
        Assert.Throws<OperationCanceledException>(() => client.Run(Load()));
        // Two files are broken, yet there is one dialog and one return to the title.
        Assert.Equal((1, 1), (client.Returns, client.Dialogs.Count));
        // The song was not part of the load. Its removal shows that finding one broken file leads
        // to a check of the others.
        Assert.False(File.Exists(file) || File.Exists(other));
        client.Run(Load());
    }

    [Fact]
    public void A_running_client_keeps_its_version_while_a_new_one_is_published()
    {
        client.Update("1");
        client.Load("cat");
        var old = pack["room"].VersionedFileName;
        // The new picture gets another versioned file name, while the unchanged "cat" keeps its
        // own.
        pack.Picture("room", 3, "cat").Publish("2");
        client.Load("room");
        // The running client still reads the catalog of version 1, so it fetches the old file
        // although version 2 is out.
        Assert.Contains(old, client.StoredFiles);

        client.Start();
        Assert.True(client.Manager.ShouldUpdate("2"));
        client.Update("2");
        client.Load("room");
        // "cat" is the same file in both versions and comes from the store; only "room" is asked
        // for again.
        Assert.Equal([Url("room", "2")], host.TakeRequests());
        // The old "room" is no longer named by the catalog in use, which makes it the one file to
        // collect.
        Assert.Equal(old, Assert.Single(client.Run(client.Manager.CollectUnusableAssetFilesAsync(default))).FileName);
        Assert.Equal(["2_catalog.asset"], Directory.GetFiles(client.Store, "*_catalog.asset").Select(Path.GetFileName));
    }

    [Fact]
    public void A_full_disk_keeps_nothing_half_written()
    {
        // Writing to this Linux device fails as on a full disk. Systems without it leave the test
        // here, and it counts as passed.
        if (!File.Exists("/dev/full")) return;
        client.Update("1");
        var name = pack["Sounds/song"].VersionedFileName;
        Directory.CreateDirectory($"{client.Store}/Assets/{name[..2]}");
        // Stored files lie in a folder named after the first two characters of their name. A link
        // under the temporary name sends the first try's writes to the full device.
        File.CreateSymbolicLink($"{client.Store}/Assets/{name[..2]}/{name}.temp", "/dev/full");
        client.Run(client.Manager.DownloadImmediatelyAsync("Sounds/song"));
        // The first try fails while writing. The second succeeds, and the list of stored files
        // shows that the link has gone.
        Assert.Equal(2, host.TakeRequests().Length);
        Assert.Equal([name], client.StoredFiles);
    }

    /// <summary>
    /// The second name begins like an ordinary two-letter folder before it climbs, and the third
    /// uses the separator of Windows.
    /// </summary>
    [Theory]
    [InlineData("../../stolen")]
    [InlineData("ab/../../../stolen")]
    [InlineData("..\\stolen")]
    public void Names_of_the_server_cannot_leave_the_store(string name)
    {
        pack["Rows"].VersionedFileName = name;
        pack.Publish("1");
        client.Update("1");
        // The name is refused with an exception of its own kind, without tries or a question. The
        // version below goes into file names too, but there the failure ends in a dialog.
        Assert.Throws<ArgumentException>(() => client.Run(client.Manager.DownloadImmediatelyAsync("Rows")));
        client.Answers.Enqueue(DialogButtonType.Close);
        Assert.Throws<OperationCanceledException>(() => client.Run(client.Manager.UpdateVersionAsync(name)));
        Assert.Empty(Directory.GetFiles(Path.GetTempPath(), "*stolen*", SearchOption.TopDirectoryOnly));
    }

    [Fact]
    public void A_restart_ends_what_is_under_way_without_an_error()
    {
        client.Update("1");
        // The delay keeps the transfer under way until the restart below.
        host.Delay = TimeSpan.FromMilliseconds(50);
        var screen = client.Screen();
        screen.Load<Engine.Graphics.Sprite>("room", _ => Assert.Fail("Its screen is gone."));
        var first = screen.WaitAsync();
        var second = client.Manager.WaitAsync();
        client.Start();
        // ThrowsAny also accepts derived types such as TaskCanceledException, which Throws would
        // reject.
        Assert.ThrowsAny<OperationCanceledException>(() => client.Run(first));
        Assert.ThrowsAny<OperationCanceledException>(() => client.Run(second));
        // A restart is no failure that the player has to hear of, so there is neither a dialog nor
        // a return.
        Assert.Equal((0, 0), (client.Returns, client.Dialogs.Count));
    }

    [Fact]
    public void Downloads_end_with_their_start_up_and_leave_the_files_to_the_next()
    {
        for (var i = 0; i < 20; i++) pack.Raw($"Many/{i}", [(byte)i]);
        pack.Publish("1");
        client.Update("1");
        host.Delay = TimeSpan.FromMilliseconds(300);
        for (var i = 0; i < 20; i++) client.Manager.Download($"Many/{i}");
        // The wait has to be taken before the restart, since it is this one that must end.
        var old = client.Manager.WaitAsync();
        // The restart has to come while exactly six transfers are open: the delay of 300 ms holds
        // their answers back, and ten seconds bound the wait.
        Assert.True(SpinWait.SpinUntil(() => host.Requests.Count == 6, TimeSpan.FromSeconds(10)));
        client.Start();
        Assert.ThrowsAny<OperationCanceledException>(() => client.Run(old));
        Assert.Equal("cancel", client.Ends[^1]);
        // Still six: the 14 queued files were not started after the restart, and the answers that
        // arrived late left nothing in the store.
        Assert.Equal(6, host.TakeRequests().Length);
        Assert.Empty(client.StoredFiles);
        client.Run(client.Manager.DownloadImmediatelyAsync("Many/7"));
        Assert.Equal([pack["Many/7"].VersionedFileName], client.StoredFiles);
    }

    [Fact]
    public void What_is_no_catalog_is_thrown_away_and_the_old_one_stays_in_use()
    {
        client.Update("1");
        var address = "/iOS/Assets/catalog.asset?v=2";
        // The page arrives whole and with status 200, as from a network that wants a login, so the
        // failure shows only when it is read as JSON.
        host.Files[address] = "<html>Please log in to this network</html>"u8.ToArray();
        Assert.ThrowsAny<System.Text.Json.JsonException>(() => client.Update("2"));
        // Nothing of version 2 may stay, or the next start could take the page for a catalog.
        Assert.Equal(["1_catalog.asset", "version.txt"], Directory.GetFiles(client.Store).Select(Path.GetFileName).Order());
        client.Load("room");
        // Publishing puts the real catalog where the page was.
        pack.Publish("2");
        client.Start();
        client.Update("2");
        Assert.Equal("room", client.Load("room").Name);
    }
}
