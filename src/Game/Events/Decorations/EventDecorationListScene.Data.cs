using Hidamari.Client.Domain.Events;

namespace Hidamari.Game.Events.Decorations;

/// <summary>The decorations that bring more points in an event.</summary>
public sealed partial class EventDecorationListScene
{
    /// <param name="EventDecorationInfo">What the caller knows already; the screen asks for it otherwise.</param>
    public sealed record Input(int EventId = 0, EventDecorationInfo? EventDecorationInfo = null) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.EventDecorationList;
    }
}
