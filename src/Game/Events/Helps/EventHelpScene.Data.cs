namespace Hidamari.Game.Events.Helps;

/// <summary>What an event explains of itself.</summary>
public sealed partial class EventHelpScene
{
    /// <param name="FirstViewHelpId">The entry to open at once; 0 for the list.</param>
    public sealed record Input(int EventId = 0, int FirstViewHelpId = 0) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.EventHelp;
    }
}
