namespace Hidamari.LocalServer.Events;

/// <summary>What a player has reached in one run of an event. It is kept for the history, and until the reward is sent.</summary>
sealed record EventScore(EventRun Run, int Points, bool IsRewarded = false) : IUserRecord
{
    public string Id => Run.Id;
}
