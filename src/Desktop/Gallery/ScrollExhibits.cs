/*
 * Scrolls long lists from end to end for as long as the exhibit runs, so that their drawing can be
 * measured. Each exhibit finds the view of its open screen and hands the scroll area to
 * Wheel.TurnAsync, which never returns; that works because ScreenExhibit starts UseAsync without
 * awaiting it.
 */
using Hidamari.Client.Domain.Shops;
using Hidamari.Engine.Input;
using Hidamari.Engine.Ui.Scrolling;
using Hidamari.Game.Menus.Presents;
using Hidamari.Game.Shops.Exchange;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.Desktop.Gallery;

/// <summary>For measuring long lists: the wheel turns through the whole of them, down and up again.</summary>
static class Wheel
{
    public static async Task TurnAsync(GameHost host, ScrollArea list)
    {
        var at = list.Object.GetAbove<Canvas>()!.ToWindow(list.View.WorldRect.Center);
        for (var notches = -1; ; await Wait.Frames(4))
        {
            // Turns only at an end: position 1 gives -1, position 0 gives 1, and between them, say
            // at .4, the last direction holds.
            if (list.VerticalPosition is <= 0 or >= 1) notches = list.VerticalPosition <= 0 ? 1 : -1;
            host.Input.Add(new InputEvent.Wheel(at, notches));
        }
    }
}

sealed class ShopScrollExhibit() : ShopExhibit("shop-scroll", ShopConstant.DECO_SHOP)
{
    protected override Task UseAsync(GameHost host) => Wheel.TurnAsync(host, host.World.Scenes.Find<ShopView>()!.List.Area);
}

/// <summary>Of somebody who never opened one.</summary>
sealed class PresentScrollExhibit() : ScreenExhibit("presents-scroll", SceneName.Present)
{
    const int Presents = 200;

    protected override async Task UseAsync(GameHost host)
    {
        // OpenAsync has already shown this scene, so it is entered again once the presents are
        // sent.
        OwnPlayer.Books.Send([.. MasterContainer.Instance.Loaded.ItemMasterTable.All.Where(item => item.Type != (int)ItemType.EventMissionPass).Select(item => item.Id).Take(Presents)]);
        await RunningGame.GoAsync(host.World, SceneName.Present);
        await Wheel.TurnAsync(host, host.World.Scenes.Find<PresentView>()!.PresentList.Area);
    }
}
