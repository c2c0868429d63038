/*
 * Sorts an item by its ItemType into one of three icon models, from which CompositeItemPresenter
 * makes the matching presenter. The choice is made once, in the constructor.
 */
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Voice = Hidamari.Client.Domain.Items.Voice;

namespace Hidamari.Game.Items.Icons;

/// <summary>Any item, with the kind of icon that suits it: exactly one of the three models is there.</summary>
public sealed class CompositeItemModel
{
    readonly IItem item;

    public CompositeItemModel(IItem item, IDialogManager dialogManager)
    {
        this.item = item;
        switch (item.ItemType)
        {
            // Type and class must agree: an item that calls itself a decoration but is of another
            // class throws here.
            case ItemType.Decoration: Decoration = new(item as Decoration ?? throw new ArgumentNullException("decoration"), dialogManager); break;
            case ItemType.Costume: Costume = new(item as Costume ?? throw new ArgumentNullException("costume"), dialogManager); break;
            // The range follows the numeric order of the enum, so a member placed after OvalCoin
            // ends in the exception below until it gets a case.
            case > ItemType.None and <= ItemType.OvalCoin and not ItemType.EventMissionPass: Item = new(item, dialogManager); break;
            default: throw new ArgumentOutOfRangeException(nameof(ItemType), item.ItemType, $"未実装のItemType {(int)item.ItemType} が指定されました {item.ItemId}");
        }
    }

    public ItemType ItemType => item.ItemType;
    public ItemIconModel? Item { get; }
    public DecorationItemIconModel? Decoration { get; }
    public CostumeItemIconModel? Costume { get; }
    public Voice? Voice => item as Voice;
}
