/*
 * Builds the object tree of the exchange shop's scene. The drop performance is made first, because
 * its view is handed to both ShopView and the lifetime scope. Then ShopView gets its parts as
 * properties, and last those parts are hung into the tree among the plain pictures. Setting a part
 * on the view doesn't place it in the scene, so a new part has to be named in both spots.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Reveals.Drops;

namespace Hidamari.Game.Shops.Exchange;

sealed class ShopLayout : ISceneLayout
{
    /// <summary>
    /// Lower inset of the item list, which keeps it clear of the footer that the scene's options
    /// switch on.
    /// </summary>
    const float FooterHeight = 200;

    public string Name => SceneName.Shop;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var (performance, performanceView) = DropPerformanceLayout.Build();
        var view = new ShopView
        {
            Tabs = new(Place.Top(0, 640, 1032, 0)), Purse = new(Place.Top(0, 738, 1008, 58)), Front = new() { TakesTouches = false, HidesWithoutSprite = true },
            List = new(Place.Fill(20, 782, 20, FooterHeight), new(ShopItemView.Width, ShopItemView.Height), () => new ShopItemView().Object, gap: new(12)),
            EmptyRoot = new("Empty", Place.Top(0, 1440, 900, 90))
            {
                DinerCat.Build("Comforter", DinerCat.Hai, Place.Top(0, -60, 0, 0), 1.7f, "modest"),
                new SceneObject("Text", Place.Fill()) { new Label(SceneText.Shop.ItemIsEmpty.ToText(), TextLook.Text(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) },
            },
            Greeting = new(SceneText.Shop.Greeting, Place.Top(300, 274, 312, 68), SpeechTail.Left, 40),
            BackButton = new BackArrow(), DecorationPerformanceView = performanceView,
        };
        // Order matters where children overlap: the keeper comes before the sheet and the paws
        // after it, at the sheet's upper edge of 560, so they seem to rest on it.
        scene.Add(new SceneObject("Shop", new RectTransform())
        {
            new ShopLifetimeScope { DecorationPerformanceView = performanceView },
            new ShopScene { Option = new() { IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true, FooterButtonType = FooterButtonType.Menu } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.RoomWithCounter) },
            new SceneObject("Front", Place.Top(0, 320, 1080, 640)) { view.Front },
            DinerCat.Build("Keeper", DinerCat.Latte, Place.Top(0, 652, 0, 0), 1.24f),
            view.Greeting,
            view.BackButton, Tag.TitleOf(SceneText.Menu.Shop),
            new SceneObject("Sheet", Place.Fill(0, 560, 0, -100)) { new Skin(Sprites.Sheet) },
            new SceneObject("Paws", Place.Top(0, 560, 0, 0)) { Standing.At(PropSprites.Paw(DinerCat.Latte), -88, 0), Standing.At(PropSprites.Paw(DinerCat.Latte), 88, 0) },
            view.Tabs, view.Purse, view.List, view.EmptyRoot,
        });
        // A root beside "Shop", not a child of it.
        scene.Add(performance);
    }
}
