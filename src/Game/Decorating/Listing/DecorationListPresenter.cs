/*
 * Stands between the catalogue's model and its view and pairs each cell model with a presenter
 * that can load its icon. The presenters are made once in PrepareAsync, and a change of tabs only
 * looks them up again.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Listing;

public sealed class DecorationListPresenter(DecorationListModel model, IAssetManager assetManager)
{
    /// <summary>
    /// Empty until PrepareAsync. Each cell the model shows must be a key here, or the lookup
    /// throws.
    /// </summary>
    Dictionary<DecorationListCellModel, DecorationListCellPresenter> cells = [];

    public DecorationListModel Model => model;
    public Observable<DecorationListCellPresenter[]> CurrentDisplayDecorations =>
        model.CurrentDisplayDecorations.Select(shown => shown.Select(cell => cells[cell]).ToArray());

    /// <summary>Loads the pictures of the whole catalogue, so that tabs change at once.</summary>
    public async Task PrepareAsync()
    {
        // The model first, since the cells are made from its full list and not from what the tabs
        // show.
        await model.PrepareAsync();
        cells = model.DecorationIconModelsAll.ToDictionary(cell => cell, cell => new DecorationListCellPresenter(cell, assetManager));
        foreach (var cell in cells.Values) cell.DecorationIconPresenter.Prepare();
        // All icons are requested before this one wait, so they load together.
        await assetManager.WaitAsync();
    }
}

/// <summary>
/// Gives a list cell its icon and the few values it shows, all read from the model.
/// </summary>
public sealed class DecorationListCellPresenter(DecorationListCellModel model, IAssetManager assetManager)
{
    public DecorationItemIconPresenter DecorationIconPresenter { get; } = new(model.DecorationItemIconModel, assetManager);
    public bool IsOwned => model.IsOwned;
    public int EffectValue => model.Decoration.EffectValue;
    public bool IsDecoDeck => model.IsDecoDeck;
}
