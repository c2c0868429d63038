namespace Hidamari.Engine.Logging;

public enum LogKind { Error, Assert, Warning, Info, Exception }

/// <summary>One line of the log. <see cref="Trace"/> ends with a line end, or is empty.</summary>
public readonly record struct LogEntry(string Message, string Trace, LogKind Kind);

/// <summary>What the program says of itself. Safe to call on every thread; listeners run on the thread that writes.</summary>
public static class Log
{
    public static event Action<LogEntry>? Written;

    /// <summary>Also with what the listeners are spared: files and reports that people send along must tell what happened before.</summary>
    public static event Action<LogEntry>? Recorded;

    /// <summary>When set, only exceptions reach the listeners.</summary>
    public static bool ExceptionsOnly { get; set; }

    public static void Info(string message) => Write(new(message, "", LogKind.Info));
    public static void Warning(string message) => Write(new(message, "", LogKind.Warning));
    public static void Error(string message) => Write(new(message, "", LogKind.Error));

    /// <summary>The message is the type's name, a colon and the exception's text.</summary>
    public static void Exception(Exception exception) =>
        Write(new($"{exception.GetType().Name}: {exception.Message}", $"{exception.StackTrace}{InnerTraces(exception)}\n", LogKind.Exception));

    static string InnerTraces(Exception exception) =>
        exception.InnerException is { } inner ? $"\ncaused by {inner}" : "";

    static void Write(LogEntry entry)
    {
        Recorded?.Invoke(entry);
        if (!ExceptionsOnly || entry.Kind == LogKind.Exception) Written?.Invoke(entry);
    }
}
