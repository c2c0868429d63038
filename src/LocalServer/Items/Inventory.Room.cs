using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Items;

sealed partial class Inventory
{
    /// <summary>How many more of an item the player can carry.</summary>
    public decimal Room(int itemId) => KindOf(itemId) == ItemType.Currency
        ? masters.CurrencyMasterTable.FindById(PurseOf(itemId))!.PossessionLimit - Held(PurseOf(itemId))
        : PileOf(itemId) is { } pile ? pile.Limit - pile.Held : decimal.MaxValue;

    /// <summary>How many more are of use: nobody needs a costume twice, or more copies of a decoration than make it stronger.</summary>
    public decimal Use(int itemId) => KindOf(itemId) switch
    {
        ItemType.Costume => player.Costumes.Find(CostumeRecord(masters.CostumeMasterTable.FindByItemId(itemId)!.Id)) is null ? 1 : 0,
        ItemType.Brush => player.Brushes.Find(BrushRecord(masters.BrushMasterTable.FindByItemId(itemId)!.Id)) is null ? 1 : 0,
        ItemType.Decoration when masters.DecorationMasterTable.FindByItemId(itemId)! is var row =>
            row.BreakLimit - (player.Decorations.Find(DecorationRecord(row.Id))?.Value ?? 0),
        _ => Room(itemId),
    };
}
