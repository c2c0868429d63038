namespace Hidamari.Game.Events.Street;

/// <summary>The event that a screen is about. The screen's scope registers it, so that street and cats know how to dress.</summary>
public sealed record ShownEvent(int EventId);
