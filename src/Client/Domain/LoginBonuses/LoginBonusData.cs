using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.LoginBonuses;

/// <summary>A login bonus with all its days.</summary>
public sealed record LoginBonusData
{
    public required int LoginBonusId { get; init; }
    public required string LoginBonusName { get; init; }
    public required LoginBonusCharacterPositionType CharacterPositionType { get; init; }
    public required int LogoId { get; init; }
    public required bool IsDisplayableDate { get; init; }
    public required DateTime StartAt { get; init; }
    public required DateTime EndAt { get; init; }

    /// <summary>The day that the player has reached.</summary>
    public required int ElapsedDay { get; init; }

    /// <summary>By the number of the day, in order.</summary>
    public required IReadOnlyDictionary<int, LoginBonusSheet> SheetsAll { get; init; }

    public LoginBonusSheet TodaySheet => SheetsAll[ElapsedDay];
}

/// <summary>One day: who greets the player, with which words, and what there is.</summary>
public sealed record LoginBonusSheet
{
    public required int Id { get; init; }
    public required int LoginBonusId { get; init; }
    public required int Day { get; init; }
    public required int BackgroundId { get; init; }
    public required int RigResourceId { get; init; }
    public required string Text { get; init; }
    public required string VoiceCueSheetName { get; init; }
    public required string VoiceCueName { get; init; }
    public required IReadOnlyList<LoginBonusReward> Rewards { get; init; }

    /// <summary>How often the mouth opens for the line.</summary>
    public required int LipSyncCount { get; init; }
}

public sealed record LoginBonusReward(int Id, int LoginBonusId, IItem Item, Rarity Rarity);
