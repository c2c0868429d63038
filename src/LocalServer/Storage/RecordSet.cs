using System.Collections;
using System.Text.Json;

namespace Hidamari.LocalServer.Storage;

/// <summary>
/// One kind of record of one player, read when first asked for and written at once. Remembers what the request changed, so that the
/// answer can tell it to the client. Never change a record in place: put a changed copy.
/// </summary>
sealed class RecordSet<T>(Database database, string playerId) : IReadOnlyCollection<T>
    where T : class, IUserRecord
{
    static readonly string Kind = typeof(T).Name;

    /// <summary>Some weeks of daily missions. By number, since a wrong clock would take them for old.</summary>
    const int PastKept = 300;

    readonly Dictionary<string, T> changes = [];
    Dictionary<string, T>? rows, past;

    public int Count => Rows.Count;

    /// <summary>The record of a kind of which a player has just one.</summary>
    public T? Only => Rows.Values.SingleOrDefault();

    Dictionary<string, T> Rows => rows ??= Load("records");

    public T? Find(string id) => Rows.GetValueOrDefault(id);

    /// <summary>Adds or replaces.</summary>
    public void Put(T record)
    {
        Rows[record.Id] = changes[record.Id] = record;
        database.Run("INSERT OR REPLACE INTO records (player_id, kind, id, body) VALUES ($1, $2, $3, $4)",
            playerId, Kind, record.Id, JsonSerializer.Serialize(record, StorageJson.Options));
    }

    /// <summary>A client that has the record is told that it is gone.</summary>
    public void Remove(T record)
    {
        Rows.Remove(record.Id);
        database.Run("DELETE FROM records WHERE player_id = $1 AND kind = $2 AND id = $3", playerId, Kind, record.Id);
        changes[record.Id] = record;
    }

    public void RemoveAll(Func<T, bool> isPast)
    {
        foreach (var record in Rows.Values.Where(isPast).ToList()) Remove(record);
    }

    /// <summary>
    /// Sets aside what belongs to another day or run, and takes back what belongs to this one: a clock that was wrong for a while costs the player nothing.
    /// The client is told that the first is gone and the second there.
    /// </summary>
    public void Turn(Func<T, bool> isPast)
    {
        past ??= Load("past_records");
        foreach (var record in past.Values.Where(record => !isPast(record)).ToList())
        {
            past.Remove(record.Id);
            database.Run("DELETE FROM past_records WHERE player_id = $1 AND kind = $2 AND id = $3", playerId, Kind, record.Id);
            if (!Rows.ContainsKey(record.Id)) Put(record);
        }
        foreach (var record in Rows.Values.Where(isPast).ToList()) SetAside(record);
    }

    void SetAside(T record)
    {
        Remove(record);
        past![record.Id] = record;
        database.Run("INSERT OR REPLACE INTO past_records (player_id, kind, id, body) VALUES ($1, $2, $3, $4)",
            playerId, Kind, record.Id, JsonSerializer.Serialize(record, StorageJson.Options));
        database.Run(
            """
            DELETE FROM past_records WHERE player_id = $1 AND kind = $2 AND number <=
                (SELECT number FROM past_records WHERE player_id = $1 AND kind = $2 ORDER BY number DESC LIMIT 1 OFFSET $3)
            """, playerId, Kind, PastKept);
    }

    /// <summary>Has the client told a record again that did not change.</summary>
    public void Resend(T record) => changes[record.Id] = record;

    /// <summary>What the answer carries: the changes, or everything and what has just gone. Null when there is nothing to tell.</summary>
    public T[]? Collect(bool everything)
    {
        T[] gone = [.. changes.Where(change => !Rows.ContainsKey(change.Key)).Select(change => change.Value)];
        // Only now, when nobody can put a copy of them any more.
        foreach (var record in gone.Cast<IUserRecordDeletable>()) record.IsDeleted = true;
        return (everything ? [.. Rows.Values, .. gone] : changes.Values.ToArray()) is { Length: > 0 } told ? told : null;
    }

    public IEnumerator<T> GetEnumerator() => Rows.Values.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    Dictionary<string, T> Load(string table) => database
        .Read($"SELECT body FROM {table} WHERE player_id = $1 AND kind = $2", row => row.GetString(0), playerId, Kind)
        .Select(body => JsonSerializer.Deserialize<T>(body, StorageJson.Options)!)
        .ToDictionary(record => record.Id);
}
