using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Game.Tests.Startup;

[Collection("records")]
public sealed class StartWalks
{
    [Fact]
    public void A_new_player_comes_from_the_first_frame_into_the_restaurant()
    {
        using var game = new TestGame();
        game.WaitForTitle();
        game.Wait(20);
        Assert.Equal(["LanguageSelectionDialog", "UserAgreementDialog"], game.Dialogs);
        game.Tap("Start");
        game.Until(() => game.CurrentScene == SceneName.MainFieldScene, "in the restaurant");
        Assert.Equal([], game.Errors);
        Assert.Equal(["GET /submission-redirect 0", "GET /version 0", "POST /users 0", "POST /day-break 0"], game.Calls);
    }
}
