/*
 * Walks through the shop on a simulated game and compares three views of one purchase: the
 * dialog's numbers, the gem header and the server's records. The player's gems decide how many are
 * bought, so the expected values are computed from the balance read at the start. The same game
 * then goes on to a second visit with too few gems and to the festival's stall, so the steps
 * depend on their order.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Ui.Kit;
using Hidamari.Desktop.Bench.Days;
using Hidamari.Desktop;
using Hidamari.Engine.Input;
using Hidamari.Engine.Ui;
using Hidamari.Game.Shops.Exchange;
using Hidamari.Masters;

namespace Hidamari.Game.Tests.Shops;

[Trait("speed", "slow")]
public sealed class ShopWalks : IClassFixture<ProjectFolder>, IDisposable
{
    const int FreeGem = 101000002, PaidGem = 101000004, Price = 50;

    readonly SimulatedGame game = new(ProjectFolder.Pack);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Dialog_header_and_server_agree_on_what_a_purchase_costs()
    {
        var books = new ServerBooks(game.Records);
        game.Enter();
        game.Click("fotter@menu_button");
        game.Click("menu@shop");
        game.Arrive(SceneName.Shop);
        var (free, paid) = (books.Held(FreeGem), books.Held(PaidGem));

        // The first offer takes gems of both kinds, the free ones first.
        OpenFirstOffer("Items");
        game.Click("shop_exchange_dialog@max");
        game.Player.Pass(.5);
        var count = int.Parse(game.Player.Read("Number"));
        // Integer division drops the rest: 30 free and 95 paid gems buy 125 / 50 = 2 and leave 25.
        Assert.Equal((int)(free + paid) / Price, count);
        var left = free + paid - count * Price;
        // What the free gems do not cover comes off the paid ones: 95 - (100 - 30) = 25, the same
        // as left.
        Assert.Contains(game.Player.Texts, text => text == $"{paid - (count * Price - free):0}");
        game.Click("Exchange");
        game.Until(() => game.Player.Sees($"{count}"), "told what was bought");
        game.Click(SceneText.Common.CloseButton.ToText());
        game.Player.Pass(2);
        Assert.Equal((0, left), (books.Held(FreeGem), books.Held(PaidGem)));
        Assert.Equal($"{left:0}", game.Player.Read("Gems"));

        // At the next visit it is too dear.
        game.Click("Diner");
        game.Arrive(SceneName.MainFieldScene);
        game.Click("fotter@menu_button");
        game.Click("menu@shop");
        game.Arrive(SceneName.Shop);
        OpenFirstOffer("Items");
        game.Until(() => game.Player.Sees("ShopExchangeDialog"), "asked");
        // What is left is a remainder of the division by the price, so it cannot pay for even one.
        Assert.False(game.Player.Find("Exchange")!.Get<TextButton>()!.IsEnable);
        game.Player.Press(KeyCode.Escape);

        // A pop-up of the festival leads to its stall.
        books.RaiseStore(3);
        game.EnterFestival();
        game.Until(() => game.Player.Sees("PromotionDialog"), "invited");
        game.Click("PromotionDialog/Window/Transition");
        game.Arrive(SceneName.EventMain);
        game.Click("event_common@event_shop");
        game.Arrive(SceneName.Shop);
        game.Player.Press(KeyCode.Escape);
        game.Arrive(SceneName.EventMain);
        Assert.Empty(game.Errors);
    }

    void OpenFirstOffer(string tab)
    {
        game.Click(tab);
        game.Player.Pass(1);
        // Chosen by place and not by order in the tree: the offer whose centre has the largest Y.
        var button = game.Player.Host.World.Scenes.Find<ShopView>()!.Object.AllBelow<ShopItemView>()
            .MaxBy(offer => ((RectTransform)offer.Transform).WorldRect.Center.Y)!.Object.GetBelow<TextButton>()!.Object;
        game.Player.ClickAt(button.GetAbove<Canvas>()!.ToWindow(((RectTransform)button.Transform).WorldRect.Center));
        game.Until(() => game.Player.Sees("ShopExchangeDialog"), "asked how many");
        game.Player.Pass(1);
    }
}
