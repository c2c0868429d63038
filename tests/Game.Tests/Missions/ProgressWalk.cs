using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Game.Tests.RestaurantScreen;

namespace Hidamari.Game.Tests.Missions;

/// <summary>What brings a player back: the day's gifts and its missions.</summary>
[Collection("records"), Trait("speed", "slow")]
public sealed class ProgressWalk : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_day_begins_with_a_stamp_and_its_missions_can_be_collected()
    {
        game.Enter();
        // Everyday gifts and those of the first week.
        Assert.Equal(["/login-bonus", "/day-break", "/generate-game"], game.TakeCalls().Where(call => call is "/login-bonus" or "/day-break" or "/generate-game").SkipWhile(call => call != "/login-bonus"));
        var user = game.Get<UserData>();
        var gems = user.FreeGem.CurrentValue;
        Assert.Equal(1, user.MissionBadgeCount.CurrentValue);

        game.Click("fotter@mission_button");
        game.Click("mission@all_receive_button");
        game.Click("common@close_button");
        game.Player.Pass(1);
        Assert.Equal((0, gems + 20), (user.MissionBadgeCount.CurrentValue, user.FreeGem.CurrentValue));
        Assert.True(game.Player.Sees("mission@received_button"));

        // An unfinished mission leads to its place.
        game.Click("mission@progress_button");
        game.Until(() => SceneManager.Instance.CurrentSceneName != SceneName.Mission || game.Player.Sees("CommonButtonDialog"), "on the way to a mission");
        Assert.Empty(game.Errors);

        game.ComeBackAfter(TimeSpan.FromDays(1));
        game.Enter();
        Assert.Contains("/login-bonus", game.TakeCalls());
        // That of the new day, and two days in all.
        Assert.Equal(2, game.Get<UserData>().MissionBadgeCount.CurrentValue);
        Assert.Empty(game.Errors);
    }
}
