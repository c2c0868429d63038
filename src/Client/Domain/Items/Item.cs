using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Items;

/// <summary>An item without facts of its own, such as coins, and what all other kinds have in common with it.</summary>
public class Item(ItemType itemType = ItemType.None, decimal possessionLimit = 0) : IItem
{
    public int ItemId { get; set; }
    public ItemType ItemType { get; set; } = itemType;
    public decimal Qty { get; set; }
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";
    public decimal PossessionLimit { get; set; } = possessionLimit;
    public bool IsConsumable { get; set; }
    public DateTime? EndAt { get; set; }

    public override string ToString() =>
        $"ItemId: {ItemId}, ItemType: {ItemType}, Qty: {Qty}, Name: {Name}, Description: {Description}, IsConsumable: {IsConsumable}";
}

static class ItemRows
{
    /// <summary>Completes an item with its name and the other facts that the item master holds for every kind, and with its kind where it has none yet.</summary>
    public static T Describe<T>(this MemoryDatabase masters, int itemId, decimal quantity, T item) where T : Item
    {
        var row = masters.ItemMasterTable.FindById(itemId).Found(itemId);
        (item.ItemId, item.Qty, item.Name, item.Description, item.IsConsumable) = (row.Id, quantity, row.Name, row.Description, row.IsConsumable);
        if (item.ItemType == ItemType.None) item.ItemType = (ItemType)row.Type;
        return item;
    }
}
