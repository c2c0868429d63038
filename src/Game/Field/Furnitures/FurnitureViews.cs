using Hidamari.Game.Field.Figures;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>One picture.</summary>
public sealed class FurnitureDefaultView : FurnitureViewBase
{
    public override int DrawOrderRange => 1;

    public override void SetDrawOrder(int baseOrder) => SetOrder(baseOrder);
}

/// <summary>Two pictures, between which others fit.</summary>
public abstract class FurnitureTwoSpriteView : FurnitureViewBase
{
    protected void SetOrders(int back, int front)
    {
        (Renderers[0].Order, Renderers[1].Order) = (back, front);
        OrderCarried();
    }

    /// <summary>The back and the front from a booth that mixes them with its guests; only for a piece that holds nobody itself.</summary>
    public override void SetDrawOrder(ReadOnlySpan<int> orders)
    {
        if (orders.Length >= DrawOrderRange) SetOrders(orders[0], orders[1]);
    }
}

public sealed class FurnitureTableView : FurnitureTwoSpriteView
{
    public override void SetDrawOrder(int baseOrder) => SetOrders(baseOrder, baseOrder + 1);
}

/// <summary>A stool with its guest.</summary>
public sealed class FurnitureChairView : FurnitureTwoSpriteView
{
    public override void SetDrawOrder(int baseOrder)
    {
        var (b, a, characters) = (baseOrder, InclusionContentList.Count, Characters);
        if (characters.Count == 0)
        {
            SetOrders(b, b + 1);
            return;
        }
        SetOrders(b + 2 * a, b + DrawOrderRange - 1);
        for (var i = 0; i < characters.Count; i++) characters[i].SetDrawOrder(b + i, b + 2 * a + 1 + i, b + 3 * a + 1 + i, b + a + i);
    }
}

/// <summary>A bench that stands free, with the piece behind it. One of the player's cats sits at its front.</summary>
public sealed class FurnitureLongChairView : FurnitureTwoSpriteView
{
    readonly List<CharacterView> guests = [];

    public override void SetDrawOrder(int baseOrder)
    {
        var b = baseOrder;
        if (FirstIncluded<FurnitureDefaultView>() is not { } behind)
        {
            SetOrders(b, b + 1);
            return;
        }
        if (Characters.Count == 0)
        {
            behind.SetDrawOrder(b);
            SetOrders(b + behind.DrawOrderRange, b + behind.DrawOrderRange + 1);
            return;
        }
        guests.Clear();
        PlayableCharacterView? cat = null;
        foreach (var character in Characters)
        {
            if (character is PlayableCharacterView playable) cat ??= playable;
            else guests.Add(character);
        }
        SortByHeight(guests);
        var a = guests.Count;
        for (var i = 0; i < a; i++) guests[i].SetDrawOrder(b + i, b + 2 * a + 1 + i, b + 3 * a + 2 + i, b + a + i);
        behind.SetDrawOrder(b + 3 * a + 1);
        SetOrders(b + 2 * a, cat == null ? b + DrawOrderRange - 1 : b + 4 * a + 2);
        cat?.SetDrawOrder(b + 4 * a + 3, b + 4 * a + 4, b + 4 * a + 6, b + 4 * a + 5);
    }
}

/// <summary>Something to cook with: it holds another piece, and cooks stand at it.</summary>
public sealed class FurnitureKitchenwareView : FurnitureTwoSpriteView
{
    public override void SetDrawOrder(int baseOrder)
    {
        var b = baseOrder;
        if (FirstIncluded<FurnitureViewBase>() is not { } held)
        {
            SetOrders(b, b + 1);
            return;
        }
        var cooks = Characters;
        var k = cooks.Count;
        SetOrders(b, b + 1 + 2 * k);
        held.SetDrawOrder(b + 2 * k + 2);
        for (var i = 0; i < k; i++) cooks[i].SetDrawOrder(b + 1 + i, b + 2 * k + 3 + i, b + 3 * k + 3 + i, b + 1 + k + i);
    }
}

/// <summary>The counter where dishes are handed over, with the bowls on it and the cooks behind it.</summary>
public sealed class FurnitureKitchenView : FurnitureViewBase
{
    public override void SetDrawOrder(int baseOrder)
    {
        var (b, cooks) = (baseOrder, Characters);
        var n = cooks.Count;
        Renderers[0].Order = b + n;
        for (var i = 0; i < n; i++) cooks[i].SetDrawOrder(b + i, b + n + 1 + i, b + 3 * n + 1 + i, b + 2 * n + 1 + i);
        var (bowl, first) = (0, n == 0 ? b + 1 : b + DrawOrderRange);
        foreach (var content in InclusionContentList)
            if (content is not CharacterView) content.SetDrawOrder(first + bowl++);
    }
}
