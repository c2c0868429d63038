using Hidamari.Client.Domain.Items;

namespace Hidamari.Client.Domain.Brushing;

public enum BrushingResultType { Miss = 1, Success, GreatSuccess }

/// <summary>What a brushing did to the friendship, as the server tells it.</summary>
public sealed class BrushingResultData
{
    public int BeforeLv { get; set; }
    public int AfterLv { get; set; }
    public int MaxLv { get; set; }
    public int BeforePoint { get; set; }
    public int AfterPoint { get; set; }
    public int RequiredPoint { get; set; }
    public int NextRequiredPoint { get; set; }
    public IItem? RewardItem { get; set; }
    public IItem? NextRewardItem { get; set; }

    public bool IsLevelUp => BeforeLv < AfterLv;
    public bool IsReachedLevelMax => IsLevelUp && AfterLv == MaxLv;

    /// <summary>Whether there was nothing left to reach before.</summary>
    public bool IsLevelMax => BeforeLv == MaxLv;

    public float BeforeGaugeAmount => (float)BeforePoint / RequiredPoint;

    /// <summary>Of the old level: a rise fills it.</summary>
    public float AfterGaugeAmount => IsLevelUp ? 1 : (float)AfterPoint / RequiredPoint;
    public float NextAfterGaugeAmount => (float)AfterPoint / NextRequiredPoint;
}
