using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Gachas;

/// <summary>Draws as a player makes them, from the restaurant to the result and back.</summary>
[Trait("speed", "slow")]
public sealed class PlayedDrawTests : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    int Draws => game.Calls.Count(call => call.StartsWith("POST /gacha-groups/gachas/", StringComparison.Ordinal) && call.EndsWith(" 0", StringComparison.Ordinal));

    void UntilOn(string scene) => game.Until(() => SceneManager.Instance.CurrentSceneName == scene, $"at {scene}");

    [Fact]
    public void Again_after_ten_means_ten()
    {
        using var host = new GameHost(start: SimulatedMachine.Noon);
        host.World.RunUntil(new GachaResultExhibit().BuildAsync(host));
        var player = new Driver(host);
        player.Pass(3);
        player.Click("gacha_result@pull_again_button");
        player.WaitFor("GachaDrawDialog");
        player.Pass(1);
        // Of 3,350 gems.
        Assert.Contains("350", player.Texts);
    }

    [Fact]
    public void A_draw_is_paid_once_and_kept_even_when_the_film_is_never_seen()
    {
        game.Enter();
        game.Click("Gacha");
        game.Until(() => game.Player.Sees("Draw1"), "at the machines");
        // The day's first draw is free, and its button says so.
        Assert.Contains(SceneText.Common.Free.ToText(), game.Player.Texts);
        game.Click("Draw10");
        game.Click("PullNormally");
        UntilOn(SceneName.GachaPerformance);
        game.Player.Pass(1);
        game.ComeBackAfter(TimeSpan.FromSeconds(5));
        game.Enter();
        Assert.Equal(1, Draws);

        // Ten more are too dear. Nothing is sent, and all buttons work again.
        game.Click("Gacha");
        game.Click("Draw10");
        game.Click("GemShortage");
        Assert.Equal(1, Draws);

        // The hundred sparkling gems pay for one draw. All of its film, card and result.
        game.Click("NextPage");
        game.Player.Pass(1);
        game.Click("Draw1");
        // The question says of which machine.
        game.Until(() => game.Player.Sees("Machine"), "asked");
        game.Click("PullNormally");
        UntilOn(SceneName.GachaPerformance);
        game.Player.Pass(1);
        game.Click("TapPrompt");
        for (var tap = 0; tap < 2; tap++)
        {
            game.Player.WaitFor(SceneText.Common.TapToNext.ToText());
            game.Click("TapPrompt");
            game.Player.Pass(2);
        }
        UntilOn(SceneName.GachaResult);
        Assert.Equal(2, Draws);
        // The first result explains what decorations are good for, once.
        game.Click("common@close_button");
        game.Click("common@close_button");
        game.Click("Close");
        game.Until(() => game.Calls.Any(call => call.StartsWith("POST /movie/3 ", StringComparison.Ordinal)), "told");
        // Only one such draw a day.
        Assert.False(game.Player.Sees("gacha_result@pull_again_button"));
        game.Click("gacha_result@gacha_top_button");
        UntilOn(SceneName.GachaSelect);
        game.Click("Close");
        game.Until(() => game.Player.Sees("Indicator"), "in the restaurant");
        Assert.Empty(game.Errors);
    }
}
