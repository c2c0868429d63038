using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Gachas;

/// <summary>A group of gachas that share their prizes: the ways to draw once and ten times, with their prices.</summary>
public sealed record Gacha
{
    public required int GachaGroupId { get; init; }
    public required GachaType GachaType { get; init; }

    /// <summary>Points that the player has in this group.</summary>
    public required int GachaPoint { get; init; }
    public required PullInfo[] PullOnceInfos { get; init; }
    public required PullInfo[] PullTenTimesInfos { get; init; }
    public required int SubscriptionPullLimitCount { get; init; }
    public required int AdPullLimitCount { get; init; }
    public required bool IsPickUpGacha { get; init; }
    public required bool ExistsCeilingSetting { get; init; }
    public required DateTime StartTime { get; init; }

    /// <summary>None for one that stays.</summary>
    public required DateTime? EndTime { get; init; }
    public required int DisplayPriority { get; init; }
    public required GachaSelectBackgroundData BackgroundData { get; init; }

    /// <summary>Empty where draws give no points.</summary>
    public required string GachaPointIconPath { get; init; }
}

/// <summary>What the number of draws is counted over.</summary>
public enum PullLimitType { None, Day, GachaPeriod, Coin }

public sealed record PullInfo
{
    public required int GachaId { get; init; }
    public required GachaConsumeType ConsumeType { get; init; }
    public required GachaConsumeItemInfo ConsumeItemInfo { get; init; }
    public required PullLimitType PullLimitType { get; init; }

    /// <summary>0 without a limit.</summary>
    public required int PullLimitCount { get; init; }
    public required int LeftPullCount { get; init; }
    public required int DisplayPriority { get; init; }

    public bool ExistsPullLimit => PullLimitCount > 0;
    public bool HasRemainingPulls => !ExistsPullLimit || LeftPullCount > 0;
    public bool CanPull => HasRemainingPulls && !ConsumeItemInfo.IsItemShortage;
}

/// <param name="ConsumeItems">What pays, each with what the player has of it.</param>
public sealed record GachaConsumeItemInfo(IItem[] ConsumeItems, decimal Price, bool IsItemShortage);

/// <summary>How the group looks where gachas are chosen. All paths are names below the folders of the gachas.</summary>
public sealed record GachaSelectBackgroundData
{
    public required int Id { get; init; }
    public required int GachaGroupId { get; init; }
    public required string BannerLogoPath { get; init; }
    public required string BannerContentPath { get; init; }
    public required GachaSelectBackgroundType BackgroundType { get; init; }
    public required string BackgroundPath { get; init; }
    public required GachaSelectParticleType SelectParticleType { get; init; }
    public required string[] ParticleTextures { get; init; }
}
