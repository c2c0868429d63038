/*
 * Shows the header and footer bars on an empty screen, and the character panel that the footer
 * opens over the restaurant. The bar exhibits share one SceneOption and vary it by copy. The panel
 * exhibits hook into Begin, which can't wait, so they start their tasks there and let them run on.
 */
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.Base;
using Hidamari.Game.Hud.Footer;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Hud.Panel;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>Purse and footer as the restaurant shows them.</summary>
class BarsExhibit : IExhibit
{
    protected static readonly SceneOption Restaurant = new()
    {
        IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true, FooterButtonType = FooterButtonType.Character,
    };

    public virtual string Name => "bars";
    public double Seconds => 3;
    public virtual Task BuildAsync(GameHost host) => EmptyScreen.OpenAsync(host.World, Restaurant);
}

/// <summary>On another screen, with the exact number of coins.</summary>
sealed class BarsElsewhereExhibit : BarsExhibit
{
    public override string Name => "bars-menu";

    public override async Task BuildAsync(GameHost host)
    {
        await EmptyScreen.OpenAsync(host.World, Restaurant with { FooterButtonType = FooterButtonType.Menu });
        // Pressed and not released, so the detail stays as a held finger would leave it. The
        // header must be open already, or Find has nothing to return.
        host.World.Scenes.Find<HeaderCoinDetailView>()!.CoinDetailButton.OnPointerDown(null!);
    }
}

/// <summary>The crew, called by the button in the middle of the restaurant's bar. Momo has dressed up.</summary>
class CharacterPanelExhibit(string name) : RestaurantExhibit(name, 24)
{
    public CharacterPanelExhibit() : this("character-panel") { }

    protected override void Begin(ILifetimeScope services)
    {
        var happi = new UserCostume { Id = "happi", CostumeId = 103010004 };
        // WearCostumeId names the player's own costume row, "happi", and not the master id
        // 103010004. Both rows are therefore given in the same call.
        var momo = services.Resolve<UserData>().UserCharacters.Values.First() with { WearCostumeId = happi.Id };
        RunningGame.Give(World.Current, new() { UserCharacters = [momo], UserCostumes = [happi] });
        services.Resolve<FooterModel>().ShowCharacterInfoPanelAsync().Forget();
    }
}

/// <summary>The last page: guests, who can't be followed.</summary>
sealed class GuestPanelExhibit() : CharacterPanelExhibit("character-panel-guests")
{
    protected override void Begin(ILifetimeScope services)
    {
        base.Begin(services);
        TurnAsync().Forget();
    }

    static async Task TurnAsync()
    {
        // The base has only started to open the panel, so its view may not exist yet when this
        // begins.
        await Wait.Until(() => World.Current.Scenes.Find<CharacterInfoPanelView>() != null);
        var pages = World.Current.Scenes.Find<CharacterInfoPanelView>()!.Scroller;
        // The pages are counted after this pause, once the panel has had time to fill them.
        await Wait.Seconds(1);
        pages.JumpTo(pages.Count - 2);
    }
}
