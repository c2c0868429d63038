using Hidamari.Client.Domain.Decorating;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Gachas;

/// <summary>How the player leaves a dialog that offers a draw.</summary>
public enum GachaSelectResult { PullNormally = 1, PullSubscription, PullAdvertisement, PullAdvertisementSkip, GemShortage, Cancel }

/// <summary>What a draw has brought.</summary>
public sealed record GachaResultInfo
{
    /// <summary>In the order of the draw.</summary>
    public required IReadOnlyList<DropDecoration> DropDecorationData { get; init; }
    public required int BeforeGachaPoint { get; init; }
    public required int AfterGachaPoint { get; init; }
    public required int BeforeDecorationEffect { get; init; }
    public required int AfterDecorationEffect { get; init; }
    public required int ExecuteGachaId { get; init; }
    public required int ExecutePullCount { get; init; }

    /// <summary>The group as it stands now, for drawing again.</summary>
    public required Gacha ExecuteGachaInfo { get; init; }
}

/// <summary>The film that reveals a decoration of one rarity.</summary>
public sealed record GachaMovie(string AssetPath, TimeSpan PrologueDuration);

/// <summary>Chances as fractions of 1.</summary>
public sealed record GachaProvisionRate(RarityProbability[] RarityProbabilities, ItemProbability[] ItemProbabilities);

public readonly record struct RarityProbability(Rarity Rarity, double Rate);
public readonly record struct ItemProbability(Rarity Rarity, string ItemName, double Rate);
