using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Shops;

public static class ShopConstant
{
    public const int CLOTHING_SHOP = 1, BRUSH_SHOP = 2, ITEM_SHOP = 3, DECO_SHOP = 4, GACHA_POINT_SHOP = 10;
}

/// <summary>One tab of the shops in which goods are exchanged.</summary>
public sealed record Shop
{
    public required int Id { get; init; }

    /// <summary>0 for a shop that belongs to no event.</summary>
    public required int EventId { get; init; }
    public required string Name { get; init; }
    public required string IconImagePath { get; init; }
    public required string BackgroundImagePath { get; init; }
    public required DateTime StartAt { get; init; }
    public required DateTime EndAt { get; init; }
    public required int Priority { get; init; }

    /// <summary>What is on offer now.</summary>
    public required IReadOnlyList<ShopItem> ShopItems { get; init; }
}

/// <summary>An offer: what is paid for what.</summary>
public sealed record ShopItem
{
    public required int Id { get; init; }
    public required int ShopId { get; init; }
    public required string Name { get; init; }
    public required string Description { get; init; }

    /// <summary>How often the player can take it; below 1 without limit.</summary>
    public required int MaxBuyLimit { get; init; }
    public required ShopConsumeType ConsumeType { get; init; }
    public required string ConsumeItemName { get; init; }
    public required int ConsumeGachaGroupId { get; init; }
    public required int ConsumeItemId { get; init; }
    public required int ConsumeValue { get; init; }
    public required string ConsumeItemIconName { get; init; }
    public required DateTime StartAt { get; init; }
    public required DateTime EndAt { get; init; }
    public required bool HideSoldOut { get; init; }

    /// <summary>What one exchange gives.</summary>
    public required IReadOnlyList<IItem> InnerItems { get; init; }

    /// <summary>The gacha group whose points pay, or the item that does; 0 for gems.</summary>
    public int ConsumeTargetId => ConsumeType switch
    {
        >= ShopConsumeType.None and <= ShopConsumeType.PaidCurrencyOnly => 0,
        ShopConsumeType.Item => ConsumeItemId,
        ShopConsumeType.GachaPoint => ConsumeGachaGroupId,
        _ => throw new ArgumentOutOfRangeException(nameof(ConsumeType), ConsumeType, null),
    };

    public bool IsItemPack => InnerItems.Count > 1;

    /// <summary>Stands for the whole offer.</summary>
    public IItem DefaultItem => InnerItems[0];
}

public sealed record ShopBadge(bool IsShow);
