using Hidamari.Engine.Logging;

namespace Hidamari.Game.Debugging.Reports;

/// <summary>Keeps the newest lines of the log for reports, from the first call of <see cref="Initialize"/> until the program ends. Nobody who only plays has one.</summary>
public sealed class SlackReportManager : Component
{
    static volatile SlackReportManager? instance;

    readonly Lock logLock = new();
    FixedSizeRingBuffer<EngineLog> logs = new(0);
    int mainThreadId;
    volatile int frameCount;

    public static SlackReportManager? Instance => instance;

    public SlackReportSettings Settings { get; private set; } = null!;

    /// <summary>On the thread of the frame loop. Once more takes the new settings and begins with an empty log.</summary>
    public static void Initialize(SlackReportSettings settings)
    {
        Check(settings);
        var manager = instance ?? Create();
        lock (manager.logLock)
            (manager.Settings, manager.logs, manager.mainThreadId) = (settings, new(settings.LogCount), Environment.CurrentManagedThreadId);
    }

    static void Check(SlackReportSettings settings)
    {
        var fault = settings.MaxLogCount < 0 ? "SlackReportSettings.MaxLogCountには0以上の整数を指定してください"
            : settings.LogCount < 0 ? "SlackReportSettings.LogCountには0以上の整数を指定してください"
            : settings.MaxLogCount < settings.LogCount ? "SlackReportSettings.LogCountにはMaxLogCount以下の整数を指定してください" : null;
        if (fault != null) throw new ArgumentOutOfRangeException(nameof(settings), fault);
    }

    static SlackReportManager Create()
    {
        var manager = new SlackReportManager();
        World.Current.Scenes.Kept.Add(new SceneObject(nameof(SlackReportManager)) { manager });
        instance = manager;
        Log.Recorded += Keep;
        return manager;
    }

    protected override void OnUpdate() => frameCount = World.Clock.Frame;

    protected override void OnDestroy()
    {
        Log.Recorded -= Keep;
        instance = null;
    }

    static void Keep(LogEntry entry) => instance?.Add(entry);

    /// <summary>On whatever thread writes.</summary>
    void Add(LogEntry entry)
    {
        lock (logLock)
        {
            var frame = Environment.CurrentManagedThreadId == mainThreadId ? World.Clock.Frame : frameCount;
            logs.Add(new(entry.Message, entry.Trace, entry.Kind, DateTimeOffset.Now, frame));
        }
    }

    /// <summary>Follows a changed number of lines; the newest ones stay.</summary>
    public void UpdateSettings()
    {
        if (Settings.LogCount == logs.Capacity) return;
        var resized = new FixedSizeRingBuffer<EngineLog>(Settings.LogCount);
        lock (logLock)
        {
            for (var i = Math.Max(0, logs.Count - resized.Capacity); i < logs.Count; i++) resized.Add(logs[i]);
            logs = resized;
        }
    }

    /// <summary>The oldest that are held, in their order.</summary>
    public EngineLog[] GetLogEntities(int maxCount)
    {
        lock (logLock) return [.. Enumerable.Range(0, Math.Min(logs.Count, maxCount)).Select(i => logs[i])];
    }
}
