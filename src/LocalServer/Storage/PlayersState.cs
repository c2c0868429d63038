using System.Buffers.Binary;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Hidamari.LocalServer.Storage;

/// <summary>What the database would find if it opened a players' file.</summary>
/// <param name="Round">Of two states the one with the higher round is newer.</param>
/// <param name="IsCutShort">The journal holds finished changes that can no longer be read.</param>
sealed record PlayersState(string Path, bool HasJournal, long Round, bool IsCutShort)
{
    /// <summary>A number that programs may keep in the file's header. It rises before and after each copy, and so tells which files belong together.</summary>
    public const string RoundPragma = "PRAGMA application_id";
    const int RoundPlace = 68;

    /// <summary>A journal begins one round after the file that it goes on from, and ends with the next when that file takes it in.</summary>
    const int MostAhead = 2;

    /// <param name="leastAhead">0 for a file that may have taken in a part of the journal already.</param>
    /// <returns>None when the file is damaged, or the journal belongs to another one.</returns>
    public static PlayersState? Look(string path, string? journal = null, int leastAhead = 0)
    {
        if (!File.Exists(path) || (journal != null && !File.Exists(journal))) return null;
        // Opening a database changes its files.
        var glimpse = path + ".look";
        try
        {
            File.Copy(path, glimpse, overwrite: true);
            if (journal != null) File.Copy(journal, glimpse + "-wal", overwrite: true);
            var ownRound = ReadRound(glimpse);
            using var database = PlayersFile.Open(glimpse);
            var round = PlayersFile.Run(database, RoundPragma);
            if ((journal != null && (round - ownRound < leastAhead || round - ownRound > MostAhead)) || !IsSound(database)) return null;
            return new(path, journal != null, round, journal != null && IsCut(database, journal));
        }
        catch (SqliteException damage) when (damage.SqliteErrorCode is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB) { return null; }
        finally
        {
            foreach (var part in (string[])["", "-wal", "-shm"]) File.Delete(glimpse + part);
        }
    }

    static long ReadRound(string path)
    {
        Span<byte> number = stackalloc byte[4];
        using var file = File.OpenRead(path);
        file.Position = RoundPlace;
        return file.ReadAtLeast(number, number.Length, throwOnEndOfStream: false) < number.Length ? 0 : BinaryPrimitives.ReadInt32BigEndian(number);
    }

    /// <summary>The database checks how its pages hang together; a page that was overwritten inside shows in the records.</summary>
    static bool IsSound(SqliteConnection database) =>
        PlayersFile.Run(database, "SELECT quick_check = 'ok' FROM pragma_quick_check") == 1
        && PlayersFile.Run(database, "PRAGMA user_version") > 0
        && PlayersFile.Run(database, "SELECT EXISTS (SELECT 1 FROM records WHERE NOT json_valid(body))") == 0;

    /// <summary>Reading ends at the first damaged page. A change that was under way there is no loss; one that was finished behind it is.</summary>
    static bool IsCut(SqliteConnection database, string journal)
    {
        const int header = 32, pageHeader = 24, finished = 4, generation = 8;
        var size = pageHeader + (int)PlayersFile.Run(database, "PRAGMA page_size");
        var readable = (int)PlayersFile.Run(database, "PRAGMA wal_checkpoint", column: 1);
        var bytes = File.ReadAllBytes(journal).AsSpan();
        if (bytes.Length < header + size) return false;
        var current = bytes.Slice(header + generation, 8);
        for (var at = header + readable * size; at + size <= bytes.Length; at += size)
            if (bytes.Slice(at + finished, 4).ContainsAnyExcept((byte)0) && bytes.Slice(at + generation, 8).SequenceEqual(current)) return true;
        return false;
    }
}
