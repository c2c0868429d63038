namespace Hidamari.Game.Events.Rankings.Board;

/// <summary>All who take part in an event, by their points.</summary>
public sealed partial class EventRankingScene
{
    /// <param name="IsHistory">Opened from the list of past events.</param>
    public sealed record Input(int EventId = 0, bool IsHistory = false) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.EventRanking;
    }
}
