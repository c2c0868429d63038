using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Input;
using Hidamari.Game.Menus.NoticeBoard;
using Hidamari.Game.Menus.Profile;
using Hidamari.Game.Shops.Exchange;
using Hidamari.Game.Tests.RestaurantScreen;

namespace Hidamari.Game.Tests.Menus;

/// <summary>From the menu into each of the player's own pages and back.</summary>
[Collection("records"), Trait("speed", "slow")]
public sealed class MenuWalk : IDisposable
{
    readonly PlayedGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Presents_are_paid_out_and_every_page_leads_back()
    {
        game.Enter();
        var user = game.Get<UserData>();
        game.Click("fotter@menu_button");

        game.Click("menu@present");
        game.Click("present@receive_together");
        game.Click("common@close_button");
        game.Player.Pass(1);
        // Those of the daily gift are there already.
        var gems = user.FreeGem.CurrentValue;
        Assert.True(gems > 3000);
        Back(SceneName.Menu);

        game.Click("menu@shop");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Shop, "in the shop");
        Back(SceneName.Menu);

        game.Click("menu@notice");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Notice, "before the notice board");
        var board = game.Player.Host.World.Scenes.Find<NoticeView>()!;
        game.Click("Notice");
        game.Until(() => board.DetailRoot.Active, "for the page of a notice");
        game.Player.Press(KeyCode.Escape);
        game.Until(() => board.BodyGroup.Active, "for the list of notices");
        Back(SceneName.Menu);

        game.Click("menu@profile");
        game.Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Profile, "on the profile");
        Back(SceneName.Menu);

        foreach (var page in (string[])["menu@item_list", "menu@setting"])
        {
            game.Click(page);
            game.Until(() => SceneManager.Instance.CurrentSceneName != SceneName.Menu, page);
            Back(SceneName.Menu);
        }
        Back(SceneName.MainFieldScene);
        Assert.Empty(game.Errors);
    }

    void Back(string scene)
    {
        game.Player.Pass(1);
        game.Player.Press(KeyCode.Escape);
        game.Until(() => SceneManager.Instance.CurrentSceneName == scene, $"for {scene}");
        game.Player.Pass(1);
    }
}
