/*
 * Shows items and brushes in one grid and switches between them by tab. PrepareAsync has the model
 * collect both lists, queues all icons, waits for them, and then subscribes to the active tab;
 * each change swaps the rows, returns to the top and sets the empty text. WithPockets pads the
 * rows with nulls, which ItemBelongingsCellView draws as empty pockets.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Menus.Belongings;

public sealed class ItemBelongingsView : Component, ISceneView
{
    public required TabListView TabListView { get; init; }
    public required ListBox<ItemBelongingsCellPresenter?> Grid { get; init; }
    public required Label EmptyText { get; init; }

    IAssetManager assetManager = null!;

    public ItemBelongingsModel Model { get; private set; } = null!;

    /// <summary>
    /// Has to run before PrepareAsync, which needs both the model and the asset manager.
    /// </summary>
    void Constructor(ItemBelongingsModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        Model.Prepare();
        // Both tabs are prepared before the wait, so a change of tab needs no loading.
        var (items, brushes) = (Present(Model.ItemList), Present(Model.BrushList));
        await assetManager.WaitAsync();
        TabListView.Prepare(Model.TabListModel);
        Model.TabListModel.ActiveTabIndex.Subscribe(tab =>
        {
            var shown = tab == 0 ? items : brushes;
            Grid.Items = WithPockets(shown);
            // The other list may be shorter, so the old scroll position means nothing for it.
            Grid.JumpTo(0);
            EmptyText.Text = (tab == 0 ? SceneText.ItemList.ItemListEmpty : SceneText.ItemList.BrushListEmpty).ToText();
            // Judged by the list before padding, since pockets do not count as things.
            EmptyText.Object.Active = shown.Length == 0;
        }).AddTo(this);
    }

    /// <summary>A single thing would look lost: the rows are filled up with empty pockets.</summary>
    static ItemBelongingsCellPresenter?[] WithPockets(ItemBelongingsCellPresenter[] items)
    {
        // Columns must equal the grid's column count in ItemBelongingsLayout, or the last row ends
        // ragged.
        const int Columns = 4, LeastRows = 2;
        // Three items need one row but get two, so five pockets follow; nine need three rows and
        // get three pockets. With none there are no rows, and the empty text stands alone.
        var rows = items.Length == 0 ? 0 : Math.Max(LeastRows, (items.Length + Columns - 1) / Columns);
        return [.. items, .. new ItemBelongingsCellPresenter?[rows * Columns - items.Length]];
    }

    /// <summary>
    /// Spread into an array at once, so each icon is queued exactly one time and before the wait in
    /// PrepareAsync.
    /// </summary>
    ItemBelongingsCellPresenter[] Present(IEnumerable<ItemBelongingsCellModel> cells) => [.. cells.Select(cell =>
    {
        var icon = new ItemIconPresenter(cell.ItemIconModel, assetManager);
        icon.Prepare();
        return new ItemBelongingsCellPresenter(cell, icon);
    })];
}

public sealed record ItemBelongingsCellPresenter(ItemBelongingsCellModel Model, ItemIconPresenter Icon);

/// <summary>An item and, if it does not last, for how long; or an empty pocket.</summary>
public sealed class ItemBelongingsCellView : Component, ICompound, IListCell<ItemBelongingsCellPresenter?>
{
    public const float Width = 213, Height = 272;

    /// <summary>
    /// Also handed to FitInto, so the icon is fitted to the same square that holds it.
    /// </summary>
    readonly RectTransform frame = Place.Top(0, Width / 2, Width, Width);
    readonly ItemIconView icon = new(Place.Center(0, 0, 0, 0));
    readonly Tag timeLimit = new("", Sprites.TagRule, Place.Bottom(0, 26, 210, 42));

    readonly SceneObject pocket = new("Pocket", Place.Top(0, Width / 2, Width, Width))
    {
        Pictures.Of(Sprites.Frame(0), Color.White.WithAlpha(.38f)), new SceneObject("Paw", Place.Center(0, 0, 84, 84)) { Pictures.Of(Sprites.Paw, TextLook.SoftInk.WithAlpha(.13f)) },
    };

    public ItemBelongingsCellView() => _ = new SceneObject("Item", Place.Sized(Width, Height)) { this, pocket, new SceneObject("Icon", frame) { icon }, timeLimit };

    /// <summary>
    /// Sets all three parts before anything else, so nothing of a previous item remains when the
    /// cell is given another or null.
    /// </summary>
    public void UpdateContent(ItemBelongingsCellPresenter? item, int index)
    {
        (pocket.Active, icon.Object.Active, timeLimit.Object.Active) = (item == null, item != null, false);
        if (item == null) return;
        icon.Initialize(item.Icon);
        icon.FitInto(frame, ItemIconSize.Free);
        timeLimit.Text = item.Model.ExpirationText;
        // An item without an expiration text shows no tag.
        timeLimit.Object.Active = timeLimit.Text.Length > 0;
    }
}
