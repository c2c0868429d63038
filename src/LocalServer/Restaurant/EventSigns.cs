namespace Hidamari.LocalServer.Restaurant;

/// <summary>The good signs of an event on one calendar day, by the time at which each appears.</summary>
sealed record EventSigns(int EventId, int Date) : IUserRecord
{
    public string Id => IdOf(EventId, Date);

    public long[] Waiting { get; init; } = [];

    public long[] Tapped { get; init; } = [];

    public static string IdOf(int eventId, int date) => $"{eventId}/{date}";
}
