/*
 * Shows the archive as two shelves, one for comics and one for illustrations, with the active tab
 * deciding which is seen. PrepareAsync lets both shelves build their cells and ask for thumbnails,
 * waits once for the asset manager, and then fills the grids, so Load has to come before Fill. A
 * cell view shows the cell it was given last, and a tap on it runs through that cell and the
 * view's Open to the model.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Archives;
using Hidamari.Client.Ui.Tabs;

namespace Hidamari.Game.Archives;

public sealed class ArchiveView : Component, ISceneView
{
    public required TabListView TabListView { get; init; }
    public required ArchiveShelf Comics { get; init; }
    public required ArchiveShelf Illustrations { get; init; }

    public ArchiveModel Model { get; private set; } = null!;
    IAssetManager assetManager = null!;

    void Constructor(ArchiveModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        Comics.Load(Model.GetComics(), assetManager, Open);
        Illustrations.Load(Model.GetIllustrations(), assetManager, Open);
        // One wait covers the thumbnails of both shelves. It must come before Fill, because a cell
        // view copies the thumbnail when it gets its cell and does not notice one that arrives
        // later.
        await assetManager.WaitAsync();
        Comics.Fill();
        Illustrations.Fill();
        TabListView.Prepare(Model.Tabs);
        // Both shelves are set on each change, so one goes as the other comes.
        Model.Tabs.ActiveTabIndex.Subscribe(tab => (Comics.Object.Active, Illustrations.Object.Active) =
            (tab == ArchiveTabType.Comic.ToTabIndex(), tab == ArchiveTabType.Illustration.ToTabIndex())).AddTo(this);
    }

    void Open(ArchiveItem item) => Model.ShowAsync(item).Forget();
}

/// <summary>One tab: a grid of small pictures, or a few words while there is nothing.</summary>
public sealed class ArchiveShelf : Component
{
    public required ListBox<ArchiveCell> Grid { get; init; }
    public required SceneObject Empty { get; init; }

    /// <summary>Keeps the player company while there is room.</summary>
    public required Onlooker Onlooker { get; init; }

    ArchiveCell[] cells = [];

    public void Load(ArchiveItem[] items, IAssetManager assetManager, Action<ArchiveItem> open)
    {
        cells = [.. items.Select(item => new ArchiveCell(item, () => open(item)))];
        // The callback writes into the cell, not into a view, as the grid has no cells yet.
        foreach (var cell in cells) assetManager.LoadPicture(cell.Item.Thumbnail, picture => cell.Thumbnail = picture);
    }

    /// <summary>Once the pictures are there.</summary>
    public void Fill()
    {
        Grid.Items = cells;
        Empty.Active = cells.Length == 0;
        // With 3 columns the onlooker is there for 1 to 6 cells, which is two rows at most, and
        // gone for none or for 7.
        Onlooker.Object.Active = cells.Length > 0 && cells.Length <= 2 * Grid.Columns;
    }
}

public sealed class ArchiveCell(ArchiveItem item, Action open)
{
    public ArchiveItem Item => item;
    public Sprite? Thumbnail { get; set; }
    public void Open() => open();
}

public sealed class ArchiveCellView : Component, IListCell<ArchiveCell>
{
    readonly Label name = new("", TextLook.Title(35) with { SmallestSize = 24 });
    readonly Image picture = new() { TakesTouches = false, KeepsShape = true, HidesWithoutSprite = true };
    readonly SceneObject newMark = NewMark.Build(Place.TopLeft(66, 20, 124, 62));
    ArchiveCell? cell;

    /// <param name="height">Of the picture; below it stands the name, if it has one.</param>
    public ArchiveCellView(float width, float height, bool hasName)
    {
        const float Rim = 12;
        // A height of 300 gives 324 with the rim above and below, and 396 when there is a name.
        var whole = height + 2 * Rim + (hasName ? 72 : 0);
        // The button looks up the cell at the moment of the tap, so it opens the right item after
        // the view has been given another one. Before the first content a tap does nothing.
        var card = new SurfaceButton(Sprites.Card, Place.Fill(), () => cell?.Open())
        {
            Pictures.Rounded(Place.Top(0, Rim + height / 2, width - 2 * Rim, height), picture),
            new SceneObject("Name", Place.Bottom(0, 40, width - 40, 56)) { name },
        };
        _ = new SceneObject("Memory", Place.Sized(width, whole)) { this, card.Object, newMark };
    }

    public void UpdateContent(ArchiveCell item, int index)
    {
        cell = item;
        (name.Text, picture.Sprite, newMark.Active) = (item.Item.Name, item.Thumbnail, item.Item.IsNew);
    }
}
