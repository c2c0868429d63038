namespace Hidamari.LocalServer.Storage;

/// <summary>Things that count once a day, and those of them that have counted on the last day on which there were any.</summary>
sealed record OnceADay(string Id, int Date, int[] Done) : IUserRecord
{
    public static OnceADay Today(Player player, string id, long now)
    {
        var date = JapanTime.Date(now);
        return player.OnceADay.Find(id) is { } known && known.Date == date ? known : new(id, date, []);
    }
}
