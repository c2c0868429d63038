using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Samples.ItemIcons;

public interface IItemIconSampleRepository
{
    /// <summary>The first item of each kind, by its id.</summary>
    IEnumerable<IItem> GetItems();
}

public sealed class ItemIconSampleRepository(ItemFactory itemFactory) : IItemIconSampleRepository
{
    public IEnumerable<IItem> GetItems() => itemFactory.CreateItemDataAll(quantity: 1).GroupBy(item => item.ItemType).Select(kind => kind.First());
}
