/*
 * Checks when a download asks the player first, and when it is refused for lack of space. xUnit
 * builds the class anew for every test, so each one starts with its own host, pack and client,
 * with version 1 published and taken over. A test queues the player's answers before it calls
 * Download, then reads the dialogs, returns and stored files that the client recorded.
 */
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Game.Startup.Content;

namespace Hidamari.Game.Tests.Assets;

/// <summary>What the player is asked before a download.</summary>
public sealed class DownloadQuestionTests : IDisposable
{
    const string SizeDialog = nameof(DownloadSizeDialog);
    readonly ContentHost host = new();
    readonly TestPack pack;
    readonly TestClient client;

    public DownloadQuestionTests()
    {
        pack = new TestPack(host).Raw("a", [1]).Raw("b", [2, 2]).Publish("1");
        client = new TestClient(host).Update("1");
        client.Switches.AllowDownloadConfirmation();
    }

    public void Dispose()
    {
        client.Dispose();
        host.Dispose();
    }

    void Download(string loadPath) => client.Run(client.Manager.DownloadImmediatelyAsync(loadPath));

    [Fact]
    public void The_size_is_asked_until_the_player_says_otherwise()
    {
        // A refusal must not count as "do not ask again", although its box says so: nothing is
        // stored and the setting stays unset.
        client.Answers.Enqueue(new DownloadSizeDialog.Output(IsAgreed: false, ShouldConfirm: false));
        Assert.Throws<OperationCanceledException>(() => Download("a"));
        Assert.Equal((1, 0, false), (client.Returns, client.StoredFiles.Length, new BundleLocalSaveData().HasSetShouldConfirmDownload()));

        client.Answers.Enqueue(new DownloadSizeDialog.Output(IsAgreed: true, ShouldConfirm: false));
        Download("a");
        Download("b");
        // Two questions for three downloads: the agreed answer was remembered, so "b" came without
        // one.
        Assert.Equal([SizeDialog, SizeDialog], client.Dialogs);
    }

    /// <summary>
    /// The limit is 50 &lt;&lt; 20 = 52,428,800 bytes. Exactly that much passes without a question,
    /// one byte more asks even though the player has turned questions off.
    /// </summary>
    [Theory]
    [InlineData(50 << 20, true, false)]
    [InlineData((50 << 20) + 1, true, true)]
    [InlineData(1 << 30, false, false)]
    public void Large_downloads_always_ask_where_questions_are_allowed(int size, bool isAllowed, bool isAsked)
    {
        new BundleLocalSaveData().SetShouldConfirmDownload(false);
        pack["a"].Size = size;
        pack.Publish("2");
        client.Update("2");
        client.Switches.IsDownloadConfirmationAllowed = isAllowed;
        // The file is shorter than its catalog says, so the download itself ends with the question for another try.
        client.Answers.Enqueue(isAsked ? new DownloadSizeDialog.Output(IsAgreed: false, ShouldConfirm: false) : DialogButtonType.Close);
        Assert.Throws<OperationCanceledException>(() => Download("a"));
        Assert.Equal(isAsked, client.Dialogs.Single() == SizeDialog);
    }

    [Fact]
    public void A_quarter_of_a_gigabyte_stays_free()
    {
        client.Switches.DenyDownloadConfirmation();
        // The reserve must be exceeded after the download: two bytes above it, "b" with its 2
        // bytes would leave exactly the reserve and is refused, while "a" with 1 byte passes. One
        // more free byte lets "b" through.
        client.FreeSpace = KivoBundleManagerAssetOperator.MinDeviceFreeSpaceSize + 2;
        client.Answers.Enqueue(DialogButtonType.Close);
        Assert.Throws<OperationCanceledException>(() => Download("b"));
        Assert.Contains("1 MB", client.Dialogs.Single());
        Download("a");
        client.FreeSpace++;
        Download("b");

        client.FreeSpace = KivoBundleManagerAssetOperator.MinDeviceFreeSpaceSize;
        client.Answers.Enqueue(DialogButtonType.Close);
        Assert.Equal("Cancel catalog download.", Assert.Throws<OperationCanceledException>(() => client.Update("1")).Message);
    }
}
