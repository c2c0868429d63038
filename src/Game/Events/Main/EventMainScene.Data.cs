/*
 * Carries the id of the event to show into the scene; left unset, it is 0.
 */
namespace Hidamari.Game.Events.Main;

/// <summary>The page of an event.</summary>
public sealed partial class EventMainScene
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.EventMain;

        public int EventId { get; set; }
    }
}
