/*
 * Builds the archive scene, with one shelf for comics and one for illustrations under a pair of
 * tabs. Build makes the view first, since its shelves and tabs are then placed in the scene as
 * children. Shelf makes both shelves from the same parts: a grid of cells, an onlooker and a card
 * for when there is nothing to show.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Archives;

sealed class ArchiveLayout : ISceneLayout
{
    public string Name => SceneName.Archive;
    /// <summary>
    /// The paws on the empty cards come from PropSprites, so its atlas is asked for here.
    /// </summary>
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var view = new ArchiveView
        {
            TabListView = new(Place.Top(0, 250, 1008, 84), SceneText.Archive.ComicTab, SceneText.Archive.IllustrationTab),
            Comics = Shelf("Comics", SceneText.Archive.ComicNone, DinerCat.Kuro, width: 492, pictureHeight: 336, columns: 2, hasName: true),
            Illustrations = Shelf("Illustrations", SceneText.Archive.IllustrationNone, DinerCat.Yuzu, width: 324, pictureHeight: 300, columns: 3, hasName: false),
        };
        scene.Add(new SceneObject("Archive", new RectTransform())
        {
            new ArchiveLifetimeScope(), new ArchiveScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Room) },
            new BackArrow(), Tag.TitleOf(SceneText.Archive.Title),
            view.Comics.Object, view.Illustrations.Object, view.TabListView,
        });
    }

    static ArchiveShelf Shelf(string name, Caption empty, int host, float width, float pictureHeight, int columns, bool hasName)
    {
        // A cell is its picture plus 24, and 72 more for a name: 336 + 24 + 72 = 432 for comics,
        // 300 + 24 = 324 for illustrations.
        var height = pictureHeight + 24 + (hasName ? 72 : 0);
        // Widths and gaps are matched so that both grids are as wide as the tabs: 2 × 492 + 24 =
        // 1008 and 3 × 324 + 2 × 18 = 1008. Another width or number of columns needs another gap.
        var shelf = new ArchiveShelf
        {
            Grid = new(Place.Fill(20, 304, 20, 0), new(width, height), () => new ArchiveCellView(width, pictureHeight, hasName).Object, columns, gap: new(columns == 2 ? 24 : 18, 24)) { Margin = 30 },
            Onlooker = new(host),
            Empty = new SceneObject("Empty", Place.Top(0, 960, 840, 220))
            {
                DinerCat.Build("Host", host, Place.Top(0, 116, 0, 0), 1.4f),
                new SceneObject("Card", Place.Fill()) { new Skin(Sprites.Card) },
                new SceneObject("Paws", Place.Top(0, 0, 0, 0)) { Standing.At(PropSprites.Paw(host), -98, 0), Standing.At(PropSprites.Paw(host), 98, 0) },
                new SceneObject("Text", Place.Fill(40, 20, 40, 20)) { new Label(empty.Text, TextLook.Text(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center, Wraps = true, SmallestSize = 28, LineSpacing = 1.3f }) },
            },
        };
        // The object is not kept here, because the shelf becomes part of it and Build reaches it
        // as shelf.Object.
        _ = new SceneObject(name, Place.Fill()) { shelf, shelf.Onlooker, shelf.Grid, shelf.Empty };
        return shelf;
    }
}
