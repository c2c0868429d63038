/*
 * Draws and checks the ids under which players are stored; Draw turns down an id that a living or
 * a deleted player holds.
 */
using System.Globalization;

namespace Hidamari.LocalServer.Account;

/// <summary>Ten digits: short enough to be read out to somebody who helps.</summary>
static class PlayerIds
{
    const int Length = 10;

    public static string Draw(Database database, Random random)
    {
        string id;
        // Padding with zeros makes 42 into 0000000042, which IsValid accepts.
        do id = random.Next(1, int.MaxValue).ToString($"D{Length}", CultureInfo.InvariantCulture);
        while (Exists(database, id) || DeletedPlayers.Has(database, id));
        return id;
    }

    public static bool IsValid(string id) => id.Length == Length && id.All(char.IsAsciiDigit);

    public static bool Exists(Database database, string id) => database.Read("SELECT 1 FROM players WHERE id = $1", _ => true, id).Count > 0;
}
