using System.Buffers.Text;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Hidamari.LocalServer.Account;

/// <summary>Tokens and sessions. Only their hashes are kept, so that the database gives nobody a way in.</summary>
sealed class Credentials(Database database, Seal seal)
{
    const long Lifetime = 24 * 60 * 60;

    /// <summary>How long a replaced token can still be renewed: calls that ran side by side all find it expired.</summary>
    const long RenewalGrace = 600;

    const int SessionsKept = 8;

    /// <summary>The player id stands in front, so that a player whose records are lost comes back under the same id. Each token has a higher number than the last.</summary>
    public string IssueToken(Player player, long now, byte[]? replaces = null)
    {
        var access = player.Access.Only ?? AccessRecord.None;
        var number = Math.Max(access.LastToken + 1, now);
        player.Access.Put(access with { LastToken = number });
        var token = seal.Put($"{player.Id}.{number}");
        Adopt(token, player.Id, now, replaces);
        return token;
    }

    /// <summary>Replaces the token of a request by a new one.</summary>
    public string Renew(Call call) => IssueToken(call.Player, call.Now, Hash(Bearer(call)));

    /// <summary>For whoever may read the players' files anyway, when his own record was damaged or is older than they are.</summary>
    /// <param name="playerId">None for the one who was here last.</param>
    /// <returns>The token again if it is still good, else a new one; none when there is no such player.</returns>
    public (string PlayerId, string Token)? LetIn(string? playerId, string? token, long now)
    {
        playerId ??= LastPlayer();
        if (playerId == null || !PlayerIds.Exists(database, playerId)) return null;
        var isKnown = token != null && database.Read("SELECT 1 FROM tokens WHERE hash = $1 AND player_id = $2 AND retires_at IS NULL", _ => true, Hash(token), playerId).Count > 0;
        return (playerId, isKnown ? token! : IssueToken(new Player(database, playerId), now));
    }

    /// <summary>None when somebody has deleted his account since: he wants to begin anew, not in a restaurant from before.</summary>
    string? LastPlayer() => database.Read(
        """
        SELECT player_id FROM records WHERE kind = 'User' AND body ->> 'last_login_at' > (SELECT coalesce(max(deleted_at), 0) FROM deleted_players)
        ORDER BY body ->> 'last_login_at' DESC LIMIT 1
        """, row => row.GetString(0)).SingleOrDefault();

    public void StartSession(Player player, long now)
    {
        var session = Secret();
        var access = player.Access.Only ?? AccessRecord.None;
        player.Access.Put(access with { Sessions = [.. access.Sessions.TakeLast(SessionsKept - 1), TextHash(session)] });
        player.User.Put(player.User.Only! with { SessionId = "", LastLoginAt = now });
        player.Session = session;
    }

    /// <summary>The player goes to another device. Those that he had still let him in, but tell him first what has happened.</summary>
    public void LeaveDevices(Player player)
    {
        if (player.Access.Only is { } access) player.Access.Put(access with { LeftBehind = access.Sessions });
    }

    /// <summary>Whether the player has moved away from the device that asks. It is told so once.</summary>
    public bool TellsOfMove(Call call)
    {
        var (player, session) = (call.Player, TextHash(call.Headers["X-SessionID"].ToString()));
        if (player.Access.Only is not { } access || !access.LeftBehind.Contains(session)) return false;
        player.Access.Put(access with { LeftBehind = [.. access.LeftBehind.Where(left => left != session)] });
        return true;
    }

    /// <summary>The player whose token the request carries.</summary>
    public Player Check(Call call, Access access)
    {
        var token = Bearer(call);
        var hash = Hash(token);
        var found = database.Read("SELECT player_id, expires_at, replaces FROM tokens WHERE hash = $1 AND (retires_at IS NULL OR retires_at >= $2)",
            row => (PlayerId: row.GetString(0), ExpiresAt: row.GetInt64(1), Replaces: row.IsDBNull(2) ? null : row.GetFieldValue<byte[]>(2)), hash, call.Now);
        if (found is not [var known])
        {
            if (Recall(token)) return Check(call, access);
            return access == Access.Login ? Restore(token, call) : throw new Refusal(StatusCode.API_UNAUTHORIZED);
        }

        if (access != Access.Renewal && known.ExpiresAt <= call.Now) throw new Refusal(StatusCode.API_TOKEN_EXPIRED);
        if (known.Replaces is { } old) Retire(old, hash, call.Now);
        var player = new Player(database, known.PlayerId) { Session = call.Headers["X-SessionID"].ToString() };
        if (access == Access.Player && player.Access.Only?.Sessions.Contains(TextHash(player.Session)) != true) throw new Refusal(StatusCode.API_UNAUTHORIZED);
        return player;
    }

    void Adopt(string token, string playerId, long now, byte[]? replaces) => database.Run(
        "INSERT INTO tokens (hash, player_id, expires_at, replaces) VALUES ($1, $2, $3, $4)", Hash(token), playerId, now + Lifetime, replaces);

    /// <summary>A database that was put back from a copy has forgotten its last tokens. One of them bears its seal and a higher number than any that it knows.</summary>
    bool Recall(string token)
    {
        if (seal.Read(token)?.Split('.') is not [var id, var text] || !PlayerIds.Exists(database, id)) return false;
        var access = new Player(database, id).Access;
        var number = long.Parse(text, CultureInfo.InvariantCulture);
        if (number <= access.Only?.LastToken) return false;
        access.Put((access.Only ?? AccessRecord.None) with { LastToken = number });
        Adopt(token, id, number, replaces: null);
        return true;
    }

    /// <summary>
    /// What the player came in with, a token or a written pair, goes only when the new token has arrived: a client that never stored that must still get in.
    /// </summary>
    void Retire(byte[] old, byte[] current, long now)
    {
        database.Run("UPDATE tokens SET replaces = NULL WHERE hash = $1", current);
        database.Run("UPDATE tokens SET retires_at = $2 WHERE hash = $1 AND retires_at IS NULL", old, now + RenewalGrace);
        database.Run("DELETE FROM tokens WHERE retires_at < $1", now);
        database.Run("DELETE FROM transfers WHERE password = $1", old);
    }

    /// <summary>
    /// A client keeps its account when this server's database is gone, and knows no way to make a new one. It gets a fresh start under its old id.
    /// </summary>
    Player Restore(string token, Call call)
    {
        var id = token.Split('.')[0];
        if (!PlayerIds.IsValid(id) || PlayerIds.Exists(database, id)) throw new Refusal(StatusCode.API_UNAUTHORIZED);
        if (DeletedPlayers.Has(database, id)) throw new Refusal(StatusCode.USER_INVALID_ACCOUNT);
        var player = NewPlayers.Create(database, id, call, afterTutorial: true);
        Adopt(token, id, call.Now, replaces: null);
        return player;
    }

    static string Bearer(Call call) => call.Headers.Authorization.ToString() is var text && text.StartsWith("Bearer ", StringComparison.Ordinal)
        ? text["Bearer ".Length..]
        : throw new Refusal(StatusCode.API_UNAUTHORIZED);

    static string Secret() => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(32));

    static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));

    static string TextHash(string secret) => Convert.ToHexString(Hash(secret));
}
