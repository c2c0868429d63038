/*
 * Turns the models of the item icon screen into presenters. The model has to prepare first, since
 * its own properties are null or empty until then. The view reads the presenters only after
 * PrepareAsync has completed.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Samples.ItemIcons;

public sealed class ItemIconSamplePresenter(ItemIconSampleModel model, IAssetManager assetManager)
{
    public DecorationItemIconPresenter DecorationItemIconPresenter { get; private set; } = null!;
    public CompositeItemPresenter CompositeItemPresenter { get; private set; } = null!;
    public CompositeItemPresenter[] CompositeItemPresenters { get; private set; } = [];

    /// <summary>Queues every picture, then waits for all together.</summary>
    public async Task PrepareAsync()
    {
        model.Prepare();
        DecorationItemIconPresenter = new(model.DecorationItemIconModel, assetManager);
        DecorationItemIconPresenter.Prepare();
        CompositeItemPresenter = new(model.CompositeItemModel, assetManager);
        CompositeItemPresenter.Prepare();
        // The spread makes the array at once, so the loop below prepares the same presenters that
        // the view later reads.
        CompositeItemPresenters = [.. model.CompositeItemModels.Select(item => new CompositeItemPresenter(item, assetManager))];
        foreach (var item in CompositeItemPresenters) item.Prepare();
        await assetManager.WaitAsync();
    }
}
