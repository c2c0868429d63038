using System.Data;
using Microsoft.Data.Sqlite;

namespace Hidamari.LocalServer.Storage;

/// <summary>The one database file. Used by one request at a time.</summary>
sealed class Database : IDisposable
{
    /// <summary>Step n leads from version n to the next one. Published steps never change; new ones are added at the end.</summary>
    static readonly string[] Steps =
    [
        """
        CREATE TABLE players (id TEXT PRIMARY KEY, created_at INTEGER NOT NULL) WITHOUT ROWID;
        CREATE TABLE tokens (
            hash BLOB PRIMARY KEY,
            player_id TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
            expires_at INTEGER NOT NULL,
            replaces BLOB,
            retires_at INTEGER) WITHOUT ROWID;
        CREATE TABLE records (
            player_id TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
            kind TEXT NOT NULL,
            id TEXT NOT NULL,
            body TEXT NOT NULL,
            PRIMARY KEY (player_id, kind, id)) WITHOUT ROWID;
        """,
        // A cat's everyday clothes were kept as a costume that it wore, and nobody could change it.
        """
        DELETE FROM records WHERE kind = 'UserCostume' AND EXISTS (
            SELECT 1 FROM records cat WHERE cat.player_id = records.player_id AND cat.kind = 'UserCharacter' AND cat.body ->> 'wear_costume_id' = records.id);
        UPDATE records SET body = json_set(body, '$.wear_costume_id', '') WHERE kind = 'UserCharacter';
        """,
        // Of a password only its hash is kept. The ids of deleted players are remembered, so that none of them comes back.
        """
        CREATE TABLE IF NOT EXISTS transfers (id TEXT PRIMARY KEY, password BLOB NOT NULL, player_id TEXT NOT NULL REFERENCES players ON DELETE CASCADE) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS deleted_players (id TEXT PRIMARY KEY, deleted_at INTEGER NOT NULL) WITHOUT ROWID;
        """,
        // What a player has earned since the opening was known to a mission alone.
        """
        INSERT OR IGNORE INTO records (player_id, kind, id, body)
            SELECT player_id, 'CoinsEarned', 'coins', json_object('Total', CAST(body ->> 'score' AS INTEGER))
            FROM records WHERE kind = 'UserMission' AND id = 'mission-303/0';
        """,
        """
        CREATE TABLE IF NOT EXISTS links (
            provider TEXT NOT NULL,
            account TEXT NOT NULL,
            player_id TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
            PRIMARY KEY (provider, account)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS nonces (id TEXT PRIMARY KEY, hash BLOB NOT NULL, expires_at INTEGER NOT NULL) WITHOUT ROWID;
        """,
        // Records of other days and runs are set aside, no longer deleted. So those of one day need an id for each, and best scores one for each week.
        """
        CREATE TABLE IF NOT EXISTS past_records (
            number INTEGER PRIMARY KEY,
            player_id TEXT NOT NULL REFERENCES players ON DELETE CASCADE,
            kind TEXT NOT NULL,
            id TEXT NOT NULL,
            body TEXT NOT NULL,
            UNIQUE (player_id, kind, id));
        UPDATE records SET id = id || '/' || (body ->> 'Date'), body = json_object('Kind', id, 'Date', body -> 'Date', 'Done', body -> 'Done')
            WHERE kind = 'OnceADay' AND id NOT LIKE '%/%';
        WITH games AS (
            SELECT player_id, body ->> 'mini_game_id' AS game, ((body ->> 'high_score_update_at') + 32400) / 86400 + 719162 AS day,
                body ->> 'high_score' AS score, body ->> 'permanent_high_score' AS best
            FROM records WHERE kind = 'UserMiniGame')
        INSERT OR IGNORE INTO records (player_id, kind, id, body)
            SELECT player_id, 'WeekBest', game || '/' || (day / 7), json_object('GameId', game, 'Week', day / 7, 'Score', score) FROM games WHERE score > 0
            UNION ALL
            SELECT player_id, 'WeekBest', game || '/' || (day / 7 - 1), json_object('GameId', game, 'Week', day / 7 - 1, 'Score', best) FROM games WHERE best > score;
        """,
    ];

    /// <summary>Some minutes of play.</summary>
    const int RequestsBetweenCopies = 32;

    readonly PlayersFile file;
    readonly SqliteConnection connection;
    readonly Action<string>? log;
    readonly Dictionary<string, SqliteCommand> commands = [];
    int requests;

    public Database(string path, Action<string>? log = null)
    {
        this.log = log;
        file = new(path);
        try
        {
            WasDamaged = file.Mend();
            connection = PlayersFile.Open(path);
            // What was answered must outlast a power cut too: the client may have kept a new token by then.
            Run("PRAGMA journal_mode = WAL");
            Run("PRAGMA synchronous = FULL");
            // The journal is emptied when a copy is made, never between.
            Run("PRAGMA wal_autocheckpoint = 0");
            Upgrade(path);
            KeepCopy();
        }
        catch (Exception fault)
        {
            connection?.Dispose();
            file.Dispose();
            if (fault is SqliteException) throw new IOException($"{path}: {fault.Message}", fault);
            throw;
        }
    }

    /// <summary>A damaged file was replaced when this server started, and the last steps of its players may be missing.</summary>
    public bool WasDamaged { get; }

    /// <summary>All of the work takes effect, or, when it throws, none of it.</summary>
    public T InTransaction<T>(Func<T> work)
    {
        Run("BEGIN IMMEDIATE");
        try
        {
            var result = work();
            Run("COMMIT");
            if (++requests % RequestsBetweenCopies == 0) KeepCopy();
            return result;
        }
        catch
        {
            // A full disk has already rolled back.
            if (SQLitePCL.raw.sqlite3_get_autocommit(connection.Handle) == 0) Run("ROLLBACK");
            throw;
        }
    }

    /// <summary>Without room for a copy the journal grows on until there is some.</summary>
    void KeepCopy()
    {
        try { file.Renew(connection); }
        catch (Exception fault) when (fault is SqliteException or IOException or UnauthorizedAccessException) { log?.Invoke($"No copy of the players' file: {fault.Message}"); }
    }

    /// <summary>Values stand for $1, $2 and so on.</summary>
    public int Run(string sql, params ReadOnlySpan<object?> values) => Prepare(sql, values).ExecuteNonQuery();

    public List<T> Read<T>(string sql, Func<SqliteDataReader, T> row, params ReadOnlySpan<object?> values)
    {
        using var reader = Prepare(sql, values).ExecuteReader();
        var rows = new List<T>();
        while (reader.Read()) rows.Add(row(reader));
        return rows;
    }

    public void Dispose()
    {
        if (connection.State == ConnectionState.Open) KeepCopy();
        foreach (var command in commands.Values) command.Dispose();
        connection.Dispose();
        file.Dispose();
    }

    SqliteCommand Prepare(string sql, ReadOnlySpan<object?> values)
    {
        if (!commands.TryGetValue(sql, out var command))
        {
            command = connection.CreateCommand();
            command.CommandText = sql;
            commands.Add(sql, command);
        }
        command.Parameters.Clear();
        for (var i = 0; i < values.Length; i++) command.Parameters.AddWithValue($"${i + 1}", values[i] ?? DBNull.Value);
        return command;
    }

    void Upgrade(string file)
    {
        var version = Read("PRAGMA user_version", row => row.GetInt32(0))[0];
        if (version > Steps.Length) throw new InvalidDataException($"{file} was written by a newer version of the game.");
        for (; version < Steps.Length; version++)
        {
            var step = version;
            InTransaction(() => Run(Steps[step]) + Run($"PRAGMA user_version = {step + 1}"));
        }
    }
}
