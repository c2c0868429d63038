namespace Hidamari.Game.Events.Passes;

/// <summary>The levels of an event's pass and the missions that fill them.</summary>
public sealed partial class EventMissionPassScene
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.EventMissionPass;

        public int EventId { get; set; }
    }
}
