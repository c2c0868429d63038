namespace Hidamari.LocalServer.Restaurant;

/// <summary>The good signs of an event on one calendar day, by the time at which each appears.</summary>
internal sealed record EventSigns(int EventId, int Date)
{
    public string Id => IdOf(EventId, Date);

    public long[] Waiting { get; init; } = [];

    /// <summary>Signs that were given a later time. One of them may still stand on the floor of a player who comes back.</summary>
    public long[] Moved { get; init; } = [];

    public long[] Tapped { get; init; } = [];

    public static string IdOf(int eventId, int date) => $"{eventId}/{date}";
}
