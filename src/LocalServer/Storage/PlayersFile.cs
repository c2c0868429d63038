using Microsoft.Data.Sqlite;

namespace Hidamari.LocalServer.Storage;

/// <summary>
/// The players' file on the disk, with a copy beside it and a journal of what has happened since that copy was made. The journal fits both:
/// when one of the three is damaged, old or gone, the others still hold the newest state, or one from some minutes before.
/// </summary>
sealed class PlayersFile(string path) : IDisposable
{
    /// <summary>A second server would take the first one's files for those of a killed one.</summary>
    readonly FileStream alone = new(path + ".lock", FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);

    string Copy => path + ".copy";
    string Journal => path + "-wal";

    /// <summary>Before the database opens: puts the newest sound state in place and sets aside what is damaged.</summary>
    /// <returns>Whether something was damaged, so that the player's last steps may be missing.</returns>
    public bool Mend()
    {
        PlayersState?[] states = [PlayersState.Look(path, Journal), PlayersState.Look(path), PlayersState.Look(Copy, Journal, leastAhead: 1), PlayersState.Look(Copy)];
        // Of several equally new ones the first has the least to mend.
        var newest = states.OfType<PlayersState>().MaxBy(state => state.Round);
        if (newest is { IsCutShort: true }) File.Copy(Journal, Aside(Journal));
        if (newest is not { HasJournal: true }) SetAside(Journal);
        if (newest?.Path != path)
        {
            // Whenever this stops short, the next start finds the copy again.
            SetAside(path);
            if (newest != null) File.Copy(Copy, path);
        }
        PrivateFile.Keep(path);
        // A journal begins as soon as a copy is made. When the copy is as new as the file, it is gone.
        return newest != null && (newest.IsCutShort || newest.Path == Copy || newest.Round == states[^1]?.Round);
    }

    /// <summary>Empties the journal into the file, copies it and begins a new journal.</summary>
    public void Renew(SqliteConnection database)
    {
        BeginRound(database);
        Run(database, "PRAGMA wal_checkpoint(TRUNCATE)");
        var unfinished = Copy + ".new";
        File.Delete(unfinished);
        PrivateFile.Keep(unfinished);
        using (var copy = Open(unfinished)) database.BackupDatabase(copy);
        File.Move(unfinished, Copy, overwrite: true);
        BeginRound(database);
    }

    public void Dispose() => alone.Dispose();

    static void BeginRound(SqliteConnection database) => Run(database, $"{PlayersState.RoundPragma} = {Run(database, PlayersState.RoundPragma) + 1}");

    public static SqliteConnection Open(string file)
    {
        var database = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false, ForeignKeys = true }.ToString());
        database.Open();
        return database;
    }

    /// <returns>A number of the first row.</returns>
    public static long Run(SqliteConnection database, string sql, int column = 0)
    {
        using var command = database.CreateCommand();
        command.CommandText = sql;
        using var reader = command.ExecuteReader();
        return reader.Read() ? reader.GetInt64(column) : 0;
    }

    static void SetAside(string file)
    {
        if (File.Exists(file)) File.Move(file, Aside(file));
    }

    static string Aside(string file) => $"{file}.damaged-{DateTime.Now:yyyyMMdd-HHmmss-fff}";
}
