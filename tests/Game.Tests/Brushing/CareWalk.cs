/*
 * Clicks through the running game as a player would, from the restaurant to the brushing and back.
 * Open leads from the restaurant to a screen, and Stroke expects to begin on the selection screen
 * and ends in the restaurant again, so the two are called in turn. Success is read from the
 * friendship in the user data.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;

namespace Hidamari.Game.Tests.Brushing;

/// <summary>A player who cares for Momo, from the restaurant and back.</summary>
[Trait("speed", "slow")]
public sealed class CareWalk : IDisposable
{
    readonly PlayedGame game = new();

    public CareWalk() => game.Enter();

    public void Dispose() => game.Dispose();

    /// <summary>Points of all cats; a level has twenty.</summary>
    int Friendship => game.Get<UserData>().UserCharacters.Values.Sum(cat => 20 * cat.FriendshipLv + cat.FriendshipPoint);

    static string Screen => SceneManager.Instance.CurrentSceneName;

    void Open(string button, string screen)
    {
        game.Click("Character");
        game.Click(button);
        // An empty name waits for no screen, for a click that brings up a dialog instead.
        game.Until(() => Screen == screen || screen == "", $"at {screen}");
    }

    /// <summary>
    /// Stroking stops when the result shows, or after 40 strokes, so a game that never ends cannot
    /// hold the loop forever.
    /// </summary>
    void Stroke()
    {
        game.Click("brushing@start");
        game.Until(() => Screen == SceneName.BrushingScene, "at the cat");
        game.Player.Pass(3);
        // The head of a sitting cat.
        for (var stroke = 0; stroke < 40 && !game.Player.Sees("Result"); stroke++) game.Player.Drag(new(200, 640), new(340, 650), .8);
        game.Until(() => game.Player.Sees("Prompt"), "told the result", longest: 60);
        game.Player.Pass(1);
        game.Player.ClickAt(new(270, 300));
        game.Until(() => Screen == SceneName.MainFieldScene, "back in the restaurant");
        game.Player.Pass(3);
    }

    [Fact]
    public void Strokes_bring_friendship_and_the_second_brushing_of_a_day_takes_a_ticket()
    {
        var before = Friendship;
        Open("fotter@brushing_button", SceneName.BrushingSelectScene);
        Stroke();
        Assert.InRange(Friendship - before, 2, 3);

        Open("fotter@brushing_button", "");
        game.Click("brushing_limit_confirm@use_brushing_ticket");
        game.Until(() => Screen == SceneName.BrushingSelectScene, "choosing again");
        Stroke();
        // Counted from before the first brushing: two of them at 2 to 3 points each.
        Assert.InRange(Friendship - before, 4, 6);
        Assert.Empty(game.Errors);
    }
}
