/*
 * Plays the game through a simulated host to check both sides of the debug menu: it stays out of
 * sight in ordinary play, and its settings page can change the language and delete the player. The
 * second test opens that page directly through OpenSettings and needs it twice, because a change
 * of language leads back to the title.
 */
using System.Globalization;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Game.Debugging.Pages;
using Hidamari.Game.Debugging.Reports;
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Desktop.Tests;

[Collection("records")]
public sealed class DebugMenuTests : IClassFixture<ProjectFolder>
{
    [Fact]
    public void Nobody_who_plays_ever_sees_anything_of_it()
    {
        using var game = new SimulatedGame(OwnServer.Content);
        var world = game.Player.Host.World;
        var seen = 0;
        // Looks at the end of each frame, so a sheet that shows up for a single frame is counted
        // too. Find leaves out inactive objects here, unlike the check at the end of the test.
        world.Every(FramePhase.End, () => { if (world.Scenes.Find<DebugSheet>() != null) seen++; });
        game.Enter();
        foreach (var key in Enum.GetValues<KeyCode>().Except([KeyCode.Escape])) game.Player.Press(key);
        game.Player.Pass(300);
        game.Click("Menu");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Menu, "in the menu");

        Assert.Equal(0, seen);
        // The sheet itself does exist in the scene, but inactive, and it must have got no
        // children.
        Assert.Empty(world.Scenes.Find<DebugSheet>(includeInactive: true)!.Object.Children);
        Assert.Null(SlackReportManager.Instance);
        Assert.False(BrushingDebugSettings.Instance.IsVisibleBoundingBox);
    }

    [Fact]
    public void Another_language_and_a_deleted_player_begin_at_the_title_and_a_slow_tap_deletes_nothing()
    {
        CultureInfo.CurrentUICulture = new("ja");
        using var host = new GameHost(start: new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero));
        var player = OpenSettings(host);
        player.Click("Ja");
        player.Pass(.5);
        player.Click("En");
        // The scene alone would not show that the language changed, so the wait also asks for a
        // text with "Start" in it.
        player.WaitUntil(() => SceneManager.Instance.CurrentSceneName == SceneName.Title && player.Texts.Any(text => text.Contains("Start", StringComparison.OrdinalIgnoreCase)), "for the English title");

        // Tap uses the variable and not the driver it held at first, so it works with the one
        // assigned here.
        player = OpenSettings(host);
        // Two clicks .3 seconds apart must leave the saved data in place, and two clicks .05
        // seconds apart must remove its folder. The limit for a double tap therefore has to lie
        // between the two.
        Tap(pause: .3);
        Assert.True(Directory.Exists(GlobalConstants.LocalSaveDataRootDirectory));
        Tap(pause: .05);
        Assert.False(Directory.Exists(GlobalConstants.LocalSaveDataRootDirectory));
        player.WaitUntil(() => SceneManager.Instance.CurrentSceneName == SceneName.Title, "for a new beginning");

        void Tap(double pause)
        {
            player.Click("全環境のユーザー削除（クライアントのみ）");
            player.Pass(pause);
            player.Click("全環境のユーザー削除（クライアントのみ）");
        }
    }

    /// <summary>
    /// Runs the world until the page is open and lets one more second pass. Each call returns a new
    /// driver for the same host, so the state of the game carries over.
    /// </summary>
    static Driver OpenSettings(GameHost host)
    {
        host.World.RunUntil(DebugExhibit.OpenAsync(host, new("", "", ""), GlobalSettingsDebugPage.PageName));
        host.Skip(1);
        return new(host);
    }
}
