/*
 * Makes the models for the item icon screen out of one list of items. Until Prepare has run, the
 * two single models are null and the array is empty.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Samples.ItemIcons;

public sealed class ItemIconSampleModel(IDialogManager dialogManager, IItemIconSampleRepository repository)
{
    public DecorationItemIconModel DecorationItemIconModel { get; private set; } = null!;
    public CompositeItemModel CompositeItemModel { get; private set; } = null!;
    public CompositeItemModel[] CompositeItemModels { get; private set; } = [];

    public void Prepare()
    {
        var items = repository.GetItems().ToArray();
        // First throws when no item is a decoration, so the list must hold at least one.
        DecorationItemIconModel = new(items.OfType<Decoration>().First(), dialogManager);
        CompositeItemModel = new(items.First(), dialogManager);
        CompositeItemModels = [.. items.Select(item => new CompositeItemModel(item, dialogManager))];
    }
}
