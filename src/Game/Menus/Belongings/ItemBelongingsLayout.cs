/*
 * Builds the screen of the player's belongings: a cat in a pouch above a sheet with tabs and a
 * grid of items. The view is created first with its tab list, grid and empty text, and those same
 * objects are then placed in the tree, so the view can fill them later without searching for them.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Menus.Belongings;

sealed class ItemBelongingsLayout : ISceneLayout
{
    public string Name => SceneName.ItemBelongings;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // The grid's four columns must match the constant in ItemBelongingsView.WithPockets, which
        // pads rows to that number. Four cells and their gaps take 4 * 213 + 3 * 36 = 960 across.
        var view = new ItemBelongingsView
        {
            TabListView = new(Place.Top(0, 862, 1008, 84), SceneText.ItemList.TabItem, SceneText.ItemList.TabBrush),
            Grid = new(Place.Fill(20, 922, 20, 200), new(ItemBelongingsCellView.Width, ItemBelongingsCellView.Height), () => new ItemBelongingsCellView().Object, columns: 4, gap: new(36, 14)) { Margin = 30 },
            EmptyText = new("", TextLook.Text(35, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }),
        };
        // The order of the children is the order of drawing. The back of the pouch comes before
        // the cat and its front after, so the cat seems to sit inside; the paws follow to lie over
        // the rim, and the sheet covers what reaches below.
        scene.Add(new SceneObject("Belongings", new RectTransform())
        {
            new ItemBelongingsLifetimeScope(), new ItemBelongingsScene { Option = new() { IsShowFooter = true, FooterButtonType = FooterButtonType.Menu } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            // Higher than elsewhere, so that the bag stands on the floor.
            new SceneObject("Room", Place.Fill(0, -230, 0, 230)) { new Backdrop(Backgrounds.RoomWithCounter) },
            new SceneObject("Behind", Place.Top(0, 756, 0, 0)) { Standing.At(PropSprites.PouchBack, 0, 0, 1.04f) }, DinerCat.Build("Finder", DinerCat.Hai, Place.Top(0, 640, 0, 0), 1.68f), new SceneObject("Lights", Place.Top(0, 300, 0, 0)) { FestiveLight.Sparkles((-290, 34, 1.1f), (300, 10, .9f), (340, 110, .6f), (-345, 130, .55f)) },
            new SceneObject("Pouch", Place.Top(0, 756, 0, 0)) { Standing.At(PropSprites.PouchFront, 0, 0, 1.04f), Standing.At(PropSprites.Paw(DinerCat.Hai), -92, -258), Standing.At(PropSprites.Paw(DinerCat.Hai), 92, -258) },
            new SceneObject("Coins", Place.Top(0, 750, 0, 0)) { Standing.At(PropSprites.CoinTower(2), -330, 0, .42f), Standing.At(PropSprites.CoinTower(3), -396, -8, .42f), Standing.At(PropSprites.CapsuleCoral, 330, -30, .4f) },
            new BackArrow(), Tag.TitleOf(SceneText.ItemList.Title),
            new SceneObject("Sheet", Place.Fill(0, 780, 0, -100)) { new Skin(Sprites.Sheet) }, view.TabListView, view.Grid,
            new SceneObject("Empty", Place.Top(0, 1180, 900, 90)) { view.EmptyText },
        });
    }
}
