namespace Hidamari.Game.Events.Rankings.Rewards;

/// <summary>What each rank of an event receives.</summary>
public sealed partial class EventRankingRewardListScene
{
    public sealed record Input(int EventId = 0) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.EventRankingRewardList;
    }
}
