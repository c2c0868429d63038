namespace Hidamari.Game.Events.Rankings.Top;

/// <summary>Where the player stands among the others of an event.</summary>
public sealed partial class EventRankingTopScene
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.EventRankingTop;

        public int EventId { get; set; }
    }
}
