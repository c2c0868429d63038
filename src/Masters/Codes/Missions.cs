/*
 * Gives the number codes for the mission lists and for what a mission counts; both enums start at
 * 1, so their default value 0 matches no member.
 */
namespace Hidamari.Masters.Codes;

/// <summary>The mission lists.</summary>
public enum MissionCategory
{
    Daily = 1,
    Weekly = 2,
    Cumulative = 3,
    Event = 4,
}

/// <summary>What a mission counts.</summary>
public enum MissionAchieveType
{
    Login = 1,
    Gacha = 2,
    Brushing = 3,
    BrushingSuccess = 4,
    MiniGame = 5,
    MiniGameGold = 6,
    MiniGameSilver = 7,
    MiniGameBronze = 8,
    Noodle = 9,
    Coin = 10,
    EventGood = 11,
    Ad = 12,
    Daily = 13,
    Facility = 14,
    Shop = 15,
    Sns = 16,
    CoinGacha = 17,
    GetDecoType = 18,
    DecoDeck = 19,
}
