/*
 * Checks the debug menu from both sides: a normal game must show nothing of it, and on its pages
 * language, deletion and number fields must work. The first test plays a SimulatedGame, while the
 * others open a page directly in a GameHost through Open and steer it with a Driver. Some of the
 * state is global, such as the current culture, the scene manager and the settings instances, so
 * it reaches beyond a single host.
 */
using System.Globalization;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Game.Debugging.Pages;
using Hidamari.Game.Debugging.Reports;
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Tests.Debugging;

public sealed class DebugMenuTests : IClassFixture<ProjectFolder>
{
    [Fact]
    public void Nobody_who_plays_ever_sees_anything_of_it()
    {
        using var game = new SimulatedGame(ProjectFolder.Pack);
        var world = game.Player.Host.World;
        var seen = 0;
        // Looking at the end of each frame also catches a sheet that appears only for a moment
        // between two steps of the test.
        world.Every(FramePhase.End, () => { if (world.Scenes.Find<DebugSheet>() != null) seen++; });
        game.Enter();
        foreach (var key in Enum.GetValues<KeyCode>().Except([KeyCode.Escape])) game.Player.Press(key);
        game.Player.Pass(300);
        game.Click("Menu");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Menu, "in the menu");

        Assert.Equal(0, seen);
        // The sheet does exist as an inactive object, but nothing has been built below it.
        Assert.Empty(world.Scenes.Find<DebugSheet>(includeInactive: true)!.Object.Children);
        Assert.Null(SlackReportManager.Instance);
        Assert.False(BrushingDebugSettings.Instance.IsVisibleBoundingBox);
    }

    [Fact]
    public void Another_language_and_a_deleted_player_begin_at_the_title_and_a_slow_tap_deletes_nothing()
    {
        CultureInfo.CurrentUICulture = new("ja");
        using var host = new GameHost(start: SimulatedMachine.Noon);
        var player = OpenSettings(host);
        player.Click("Ja");
        player.Pass(.5);
        player.Click("En");
        player.WaitUntil(() => SceneManager.Instance.CurrentSceneName == SceneName.Title && player.Texts.Any(text => text.Contains("Start", StringComparison.OrdinalIgnoreCase)), "for the English title");

        // The change of language has led to the title, so the page must be opened anew, with a new
        // Driver.
        player = OpenSettings(host);
        // The new beginning writes records of its own at once.
        var old = GlobalConstants.LocalSaveDataRootDirectory + "/old";
        // This file serves as a mark: it can vanish only through the deletion, whatever else is
        // written to the folder.
        File.WriteAllText(old, "");
        TapTwice(pause: .3);
        // Lets the second slow tap lapse, so that it cannot form a quick pair with the next one.
        player.Pass(1);
        Assert.True(File.Exists(old));
        TapTwice(pause: .02);
        Assert.False(File.Exists(old));
        player.WaitUntil(() => SceneManager.Instance.CurrentSceneName == SceneName.Title, "for a new beginning");

        void TapTwice(double pause)
        {
            player.Click("全環境のユーザー削除（クライアントのみ）");
            player.Pass(pause);
            player.Click("全環境のユーザー削除（クライアントのみ）");
        }
    }

    /// <summary>Where people write 0,5 the value that the page itself shows must not come back as 5.</summary>
    [Fact]
    public void Numbers_are_read_as_they_are_shown_in_every_country()
    {
        // The culture is kept for the finally block, so that it is put back even when a check
        // fails.
        var (settings, before) = (DebugMainGameSettings.Instance, CultureInfo.CurrentCulture);
        CultureInfo.CurrentCulture = new("de-DE");
        try
        {
            using var host = new GameHost(start: SimulatedMachine.Noon);
            var player = Open(host, DebugMainGame.PageName, "カメラ");
            // The number stays hidden until its group is clicked open, so this also shows that the
            // next click is needed.
            Assert.False(player.CanClick("0.2"));
            player.Click("デバッグ機能");
            // Adding 5 to the shown 0.2 makes 0.25. Read by German rules, where the point groups
            // thousands, it would be 25.
            Append("0.2", "5");
            Assert.Equal(.25f, settings.CameraInertiaKeepRatio);
            // The text 0.25x is no number, so the setting must keep its last good value.
            Append("0.25", "x");
            Assert.Equal(.25f, settings.CameraInertiaKeepRatio);
            // The first leaves the number.
            player.Press(KeyCode.Escape);
            player.Press(KeyCode.Escape);
            player.WaitFor("店舗");

            void Append(string shown, string text)
            {
                player.Click(shown);
                // The caret has to be at the end, or the typed text would not follow the shown
                // number.
                player.Press(KeyCode.End);
                player.Type(text);
            }
        }
        finally { CultureInfo.CurrentCulture = before; }
    }

    static Driver OpenSettings(GameHost host) => Open(host, GlobalSettingsDebugPage.PageName);

    static Driver Open(GameHost host, params string[] links)
    {
        // The first link is the page, and further links lead on from there. The world has to run
        // meanwhile, since opening takes frames.
        host.World.RunUntil(DebugExhibit.OpenAsync(host, new("", "", ""), links));
        host.Skip(1);
        return new(host);
    }
}
