using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Missions;

public enum MissionReceiveState { Ongoing = 1, CanReceive, Received }

/// <summary>A mission at its current step, which is the last one once all rewards are received.</summary>
/// <param name="Progress">The player's score; it counts on from step to step.</param>
/// <param name="MaxProgress">The score that the step asks for.</param>
public sealed record Mission(
    int MissionId, IItem RewardItem, int RewardItemQuantity, string Description, decimal Progress, int MaxProgress, MissionAchieveType AchieveType,
    MissionReceiveState ReceiveState)
{
    public int RewardItemId => RewardItem.ItemId;
}

/// <param name="ExistsSentPresentBoxItem">Some rewards went to the present box.</param>
public sealed record ReceiveMissionResult(IReadOnlyDictionary<MissionCategory, Mission[]> MissionDataList, IItem[] RewardItems, bool ExistsSentPresentBoxItem);
