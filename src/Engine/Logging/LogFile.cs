namespace Hidamari.Engine.Logging;

/// <summary>Keeps the log in a file, for reports of players; each start begins a new one. On a full disk lines are missing, and the game goes on.</summary>
public sealed class LogFile : IDisposable
{
    readonly Lock turn = new();
    TextWriter writer;

    public LogFile(string path)
    {
        Path = path;
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        writer = new StreamWriter(path, append: false) { AutoFlush = true };
        Log.Recorded += Write;
    }

    public string Path { get; }

    void Write(LogEntry entry) => Try(() => writer.Write($"{DateTimeOffset.Now:yyyy-MM-dd HH:mm:ss.fff} {entry.Kind}: {entry.Message}\n{entry.Trace}"));

    public void Dispose()
    {
        Log.Recorded -= Write;
        Try(() =>
        {
            using var closed = writer;
            // Another thread may be about to log, and then still comes here.
            writer = TextWriter.Null;
        });
    }

    void Try(Action step)
    {
        lock (turn)
        {
            try { step(); }
            catch (IOException) { /* Whoever logs must not fail for it. */ }
        }
    }
}
