/*
 * Starts the game against content that was declined, damaged, half loaded or made for another
 * language, and checks that the restaurant can still be reached. The tests change or compare the
 * files in the device's content folder between two starts of one TestGame. The dialogs recorded on
 * the way show what the player was told.
 */
using Autofac;
using Hidamari.Client.Assets;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Engine.Graphics;

namespace Hidamari.Game.Tests.Startup;

/// <summary>Whatever happens to the downloaded content, the way into the restaurant stays open.</summary>
public sealed class ContentWalks
{
    /// <param name="part">Of their paths.</param>
    static string[] StoredFiles(TestGame game, string part = "") =>
        [.. Directory.GetFiles(game.Device + "/_Sevrane", "*", SearchOption.AllDirectories).Where(file => file.Contains(part)).Order(StringComparer.Ordinal)];

    [Fact]
    public void Declining_the_download_leads_back_to_the_title_and_it_is_offered_again()
    {
        using var game = new TestGame();
        game.Answer<DownloadSizeDialog>(new DownloadSizeDialog.Output(IsAgreed: false, ShouldConfirm: false));
        game.WaitForTitle();
        var before = StoredFiles(game);
        game.Player.Click("Start");
        // The title is still the current scene right after the tap, so waiting for the title alone
        // would end at once.
        game.Until(() => game.CurrentScene != SceneName.Title, "on the way back");
        game.WaitForTitle();
        Assert.Equal(before, StoredFiles(game));

        game.Answer<DownloadSizeDialog>(new DownloadSizeDialog.Output(IsAgreed: true, ShouldConfirm: false));
        game.TakeDialogs();
        game.Enter();
        // Language and terms were settled before the first refusal, so the size of the download is
        // the one question left.
        Assert.Equal(["DownloadSizeDialog"], game.TakeDialogs());
        Assert.True(StoredFiles(game).Length > before.Length);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData("version.txt", false)]
    [InlineData("_catalog.asset", false)]
    [InlineData("/Assets/", true)]
    public void Damaged_files_are_fetched_again(string part, bool isToldToThePlayer)
    {
        using var game = new TestGame { ExpectsErrors = true };
        game.Enter();
        foreach (var file in StoredFiles(game, part))
        {
            var bytes = File.ReadAllBytes(file);
            // Flipping one bit keeps the length, so a comparison of sizes would not notice the
            // damage.
            bytes[^1] ^= 1;
            File.WriteAllBytes(file, bytes);
        }
        game.TakeDialogs();
        game.Restart();
        // Each screen finds its own damage, tells of it and comes back to the title.
        for (var tries = 0; tries < 5 && game.CurrentScene != SceneName.MainFieldScene; tries++)
        {
            game.WaitForTitle();
            game.Player.Click("Start");
            game.Player.Pass(5);
        }
        var told = BuiltinSettings.Load().GetBuiltinText(AssetLanguage.En).AssetLoadErrorDialogBody;
        // This also passes when nothing was told; the next check tells the two cases apart.
        Assert.All(game.Dialogs, dialog => Assert.Equal(told, dialog));
        Assert.Equal(isToldToThePlayer, game.TakeDialogs().Length > 0);

        // A second start without any dialog shows that the repaired files were stored.
        game.Restart();
        game.Enter();
        Assert.Empty(game.Dialogs);
    }

    [Fact]
    public void A_download_that_was_killed_goes_on_with_the_next_start()
    {
        using var game = new TestGame();
        game.Enter();
        var whole = StoredFiles(game);
        foreach (var file in StoredFiles(game, "/Assets/"))
        {
            // Leaves what a killed download leaves: a temporary file one byte short, and no
            // finished one.
            File.WriteAllBytes(file + ".temp", File.ReadAllBytes(file)[..^1]);
            File.Delete(file);
        }
        game.Restart();
        game.Enter();
        // The lists hold paths, so a forgotten .temp file would fail here just as a missing file
        // would.
        Assert.Equal(whole, StoredFiles(game));
        Assert.Empty(game.Errors);
    }

    /// <summary>
    /// The widths are those of the blank pictures in SharedContent: 4 for the plain path, 6 for the
    /// one ending in __en.
    /// </summary>
    [Theory]
    [InlineData(AssetLanguage.Ja, 4)]
    [InlineData(AssetLanguage.En, 6)]
    public void Pictures_with_words_come_in_the_players_language(AssetLanguage language, float width)
    {
        using var game = new TestGame();
        game.Answer<LanguageSelectionDialog>(new LanguageSelectionDialog.Output(false, language));
        game.Until(() => game.Dialogs.Contains("UserAgreementDialog"), "asked for the terms");
        game.Enter();
        var content = game.Find<SystemSceneLifetimeScope>()!.Container.Resolve<AppAssetManager>();
        var word = game.World.RunUntil(content.LoadImmediatelyAsync<Sprite>("Images/word"))!;
        Assert.Equal(width, word.Source.Width);
        Assert.Same(word, game.World.Content.Sprite("Images/word"));
    }
}
