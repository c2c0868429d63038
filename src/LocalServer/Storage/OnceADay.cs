namespace Hidamari.LocalServer.Storage;

/// <summary>Things that count once a day, and those of them that have counted on this one.</summary>
sealed record OnceADay(string Kind, int Date, int[] Done) : IUserRecord
{
    public string Id => IdOf(Kind, Date);

    public static OnceADay Today(Player player, string kind, long now)
    {
        var date = JapanTime.Date(now);
        player.OnceADay.Turn(day => day.Date != date);
        return player.OnceADay.Find(IdOf(kind, date)) ?? new(kind, date, []);
    }

    static string IdOf(string kind, int date) => $"{kind}/{date}";
}
