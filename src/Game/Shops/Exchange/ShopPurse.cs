/*
 * Shows how much the player holds of the things that the listed items cost. The pills are built
 * once with the component and hung into its row by the constructor; Show only fills them and
 * switches them on or off, so it can run again for each new list.
 */
using Hidamari.Engine.Text;
using System.Globalization;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>What the player can pay with in the open shop, besides the gems that the header shows anyway.</summary>
public sealed class ShopPurse : Component, ICompound
{
    const int Most = 4;

    readonly (SceneObject Pill, Image Currency, Label Amount)[] pills = [.. Enumerable.Range(0, Most).Select(_ => Pill())];

    public ShopPurse(RectTransform place)
    {
        // Adding this to the new object gives the component its Object, which the loop below
        // needs.
        _ = new SceneObject("Purse", place) { this, new Row { Gap = 12, KeepSizes = true, Align = new(1, .5f) } };
        foreach (var (pill, _, _) in pills) Object.Add(pill);
    }

    static (SceneObject, Image, Label) Pill()
    {
        Image currency = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
        Label amount = new("", TextLook.Title(32) with { Horizontal = HorizontalAlignment.Right });
        return (new("Held", Place.Sized(200, 58)) { new Skin(Sprites.TagRule), new SceneObject("Currency", Place.Left(34, 0, 48, 48)) { currency }, new SceneObject("Amount", Place.Fill(64, 0, 24)) { amount } }, currency, amount);
    }

    public void Show(IEnumerable<ShopItemPresenter> items)
    {
        // One pill for each kind of price and target, in the order of the items: Item 5, Item 8,
        // Item 5 gives two. Kinds beyond the fourth are dropped.
        var prices = items.Where(item => item.Model.ShopItem.ConsumeType is ShopConsumeType.PaidCurrencyOnly or ShopConsumeType.Item or ShopConsumeType.GachaPoint)
            .DistinctBy(item => (item.Model.ShopItem.ConsumeType, item.Model.ShopItem.ConsumeTargetId)).Take(Most).ToList();
        for (var i = 0; i < Most; i++)
        {
            pills[i].Pill.Active = i < prices.Count;
            if (i >= prices.Count) continue;
            pills[i].Currency.Sprite = prices[i].ConsumeItemSprite;
            pills[i].Amount.Text = prices[i].Model.UserConsumeQuantity.ToString("#,0", CultureInfo.InvariantCulture);
        }
    }
}
