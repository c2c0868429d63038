namespace Hidamari.Masters.Codes;

/// <summary>Kind of an item.</summary>
public enum ItemType
{
    None = 0,
    Currency = 1,
    Decoration = 2,
    Costume = 3,
    Brush = 4,
    Ticket = 5,
    Character = 6,
    Facility = 7,
    DecoPouch = 8,
    EventPoint = 9,
    EventMissionPass = 10,
    Voice = 11,
    Illustration = 12,
    Comic = 13,
    Subscription = 14,
    OvalCoin = 15,
}

/// <summary>Rarity of decorations and of drawn or rewarded items.</summary>
public enum Rarity : byte
{
    None = 0,
    OneStar = 1,
    TwoStar = 2,
    ThreeStar = 3,
}

/// <summary>Kind of ticket.</summary>
public enum TicketType
{
    Brushing = 1,
    DecorationRare1 = 2,
    DecorationRare2 = 3,
    DecorationRare3 = 4,
    Gacha = 5,
    Costume = 6,
}

/// <summary>What an in-game shop exchange costs.</summary>
public enum ShopConsumeType
{
    None = 0,
    MixedCurrency = 1,
    FreeCurrencyOnly = 2,
    PaidCurrencyOnly = 3,
    Item = 4,
    GachaPoint = 5,
}
