/*
 * Builds the screen of item icons: two single ones, and a card with a grid that starts empty. The
 * view is made first because its parts are also placed in the scene; it fills the grid later by
 * calling ItemIconTemplate, which makes a new icon at each call.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Samples.ItemIcons;

sealed class ItemIconSampleLayout : ISceneLayout
{
    public string Name => "ItemIconSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // The grid is 984 wide; two paddings and three gaps of 20 leave 884, or 221 for each of
        // its four columns.
        var view = new ItemIconSampleView
        {
            DecorationItemIconView = new(Place.Top(-150, 290, 260, 260), new(new())), CompositeItemView = new(Place.Top(150, 290, 260, 260), new(new())),
            ItemIconTemplate = () => new(),
            ItemIconRoot = new("Kinds", Place.Top(0, 990, 984, 980)) { new Cells { CellSize = new(ItemIconView.Side), Gap = new(20), Columns = 4, Padding = new(20) } },
        };
        scene.Add(new SceneObject("ItemIconSample", new RectTransform())
        {
            new ItemIconSampleLifetimeScope(), new ItemIconSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.ItemIcons),
            view.DecorationItemIconView, view.CompositeItemView, new SceneObject("Card", Place.Top(0, 990, 1008, 1000)) { new Skin(Sprites.Card) }, view.ItemIconRoot,
        });
    }
}
