using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Missions;

namespace Hidamari.Client.Domain.Events;

public enum MissionPassRewardType { Normal = 1, Premium }

/// <summary>The gauge of an event's pass.</summary>
/// <param name="CurrentLevel">0 before the first.</param>
/// <param name="CurrentPoint">Gathered since the current level began.</param>
/// <param name="NeedLevelUpPoint">What the current level takes.</param>
/// <param name="CumulativePoint">All points of the event.</param>
/// <param name="PassLevelPointTable">From how many points on each level is reached.</param>
public sealed record MissionPassLevelInfo(
    int CurrentLevel, int MaxLevel, int CurrentPoint, int NeedLevelUpPoint, int CumulativePoint, int PointItemId, IReadOnlyDictionary<int, int> PassLevelPointTable)
{
    public bool IsMaxLevel => CurrentLevel == MaxLevel;
}

/// <param name="IsLock">The player lacks the premium pass.</param>
/// <param name="IsUnreleased">The level is still to be reached.</param>
public sealed record EventMissionPassReward(MissionPassRewardType RewardType, List<IItem> Rewards, bool IsReceived, bool IsLock, bool IsUnreleased)
{
    /// <summary>Both tracks are open to everybody, whatever the lock says.</summary>
    public bool CanReceive => !IsReceived && !IsUnreleased;
}

public sealed record EventMissionPassLevelReward(int Level, bool IsUnreleased, EventMissionPassReward NormalReward, EventMissionPassReward PremiumReward)
{
    public bool CanReceive => NormalReward.CanReceive || PremiumReward.CanReceive;
}

/// <param name="RewardsItems">Just received, one for each kind of item.</param>
public sealed record ReceivedMissionPassRewardInfo(EventMissionPassLevelReward[] MissionPassLevelRewards, IItem[] RewardsItems, bool ExistsSentPresentBoxItem);

public sealed record EventMissionPassInfo(
    Event Event, MissionPassLevelInfo MissionPassLevelInfo, Mission[] EventMissions,
    ReceivedMissionPassRewardInfo ReceivedMissionPassRewardInfo, bool IsMissionPassLevelUp);

public sealed record PremiumPassInfo(bool IsPurchased);
