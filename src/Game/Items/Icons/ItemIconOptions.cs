namespace Hidamari.Game.Items.Icons;

/// <summary>Small, medium and large have fixed sizes; a free icon fills the place that it is given.</summary>
public enum ItemIconSize { S, M, L, Free }

/// <summary>What an item's icon shows, and which taps it takes.</summary>
public readonly record struct ItemIconOption()
{
    public ItemIconSize IconSize { get; init; } = ItemIconSize.Free;
    public bool EnableQuantity { get; init; } = true;
    public bool EnableButtonTap { get; init; } = true;
    public bool EnableButtonLongTap { get; init; } = true;

    /// <summary>On the upper edge of the frame, where something else lies on the lower one.</summary>
    public bool AreStarsAbove { get; init; }

    /// <summary>Only the picture in its frame.</summary>
    public static readonly ItemIconOption Plain = new() { EnableQuantity = false, EnableButtonTap = false, EnableButtonLongTap = false };
}

/// <param name="ItemIconOption">Quantity and limit breaks hide each other; the latter win.</param>
public readonly record struct DecorationItemIconOption(ItemIconOption ItemIconOption, bool EnableNewIcon = true, bool EnableBreakLimitCount = true);
