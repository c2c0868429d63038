namespace Hidamari.Game.Events.Main;

/// <summary>The page of an event.</summary>
public sealed partial class EventMainScene
{
    public sealed class Input
    {
        public int EventId { get; set; }
    }
}
