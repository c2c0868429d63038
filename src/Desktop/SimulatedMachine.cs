using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Core.Settings;
using Hidamari.ContentPack.Masters;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;
using Hidamari.Game.Startup;
using Hidamari.LocalServer;

namespace Hidamari.Desktop;

/// <summary>
/// The game, faster than real time, on a device and with a server of its own. When the program ends, only these two
/// remember. Whoever derives from it calls <see cref="Start"/> once it is ready.
/// </summary>
abstract class SimulatedMachine : IDisposable
{
    /// <summary>In Japan, on the day on which all simulated runs begin.</summary>
    public static readonly DateTimeOffset Noon = new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero);

    /// <summary>The third afternoon of the festival that today's content has open: neither it nor the day ends during a run.</summary>
    public static DateTimeOffset Festival => new(EventCalendar.Now.Opening.AddDays(2), new(15, 0), TimeSpan.FromHours(9));

    readonly string folder = Directory.CreateTempSubdirectory("played").FullName, oldData = AppFacts.PersistentDataPath, oldShipped = AppFacts.ShippedPath;
    readonly ServerEnvironment[] oldServers = ServerEnvironment.List;
    readonly GameClock clock = new();
    readonly bool beginsAtStall, isPainted;
    readonly Random luck;
    readonly int port;

    /// <param name="way">Gives the address at which the game finds the server of the given one, for a line that lies between them.</param>
    /// <param name="beginsAtStall">The player's first evening is still to come.</param>
    /// <param name="isPainted">It has a window, which nobody sees.</param>
    /// <param name="seed">The same one has the same luck; who comes hangs on it.</param>
    /// <param name="day">Otherwise the same one each time, on which no festival of today's content is open.</param>
    protected SimulatedMachine(string content, Func<string, string>? way = null, bool beginsAtStall = false, bool isPainted = false, int seed = 1, DateTimeOffset? day = null)
    {
        clock.Now = day ?? Noon;
        (Content, this.beginsAtStall, this.isPainted) = (content, beginsAtStall, isPainted);
        luck = new(seed);
        UseDevice("device");
        AppFacts.ShippedPath = Path.Combine(content, "shipped").Replace('\\', '/');
        OpenServer();
        port = new Uri(Server.Address).Port;
        ServerEnvironment.UseServer(way?.Invoke(Server.Address) ?? Server.Address, Server.ContentAddress);
        Log.Recorded += Keep;
    }

    public GameHost Host { get; private set; } = null!;
    public World World => Host.World;
    public Driver Player => new(Host);
    public LocalServerHost Server { get; private set; } = null!;

    /// <summary>Calls as "POST /login 0", in order.</summary>
    public List<string> Calls { get; } = [];
    public List<string> Errors { get; } = [];

    /// <summary>What each call meets on its way to the server and on its way back, by its path: it may take a while or, by an exception, be lost.</summary>
    public Func<string, Task>? Delivery { get; set; }

    /// <summary>Otherwise the first logged error ends the run.</summary>
    public bool ExpectsErrors { get; set; }

    protected string Content { get; }

    /// <summary>The folder that the game takes for its device.</summary>
    public string Device => AppFacts.PersistentDataPath;

    /// <summary>Where the server keeps what the players own.</summary>
    public string Records => folder + "/server/players.db";

    /// <summary>Bytes that server and device keep of this player.</summary>
    public long SizeOfSaves => SizeOf(folder + "/server") + SizeOf(GlobalConstants.LocalSaveDataRootDirectory);

    static long SizeOf(string folder) => new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length);

    public DateTimeOffset Now => clock.GetUtcNow();

    void Keep(LogEntry entry)
    {
        if (entry.Kind is LogKind.Exception or LogKind.Error) lock (Errors) Errors.Add($"{entry.Message}\n{entry.Trace}");
    }

    /// <summary>What was called since the last time.</summary>
    public string[] TakeCalls()
    {
        lock (Calls)
        {
            string[] taken = [.. Calls];
            Calls.Clear();
            return taken;
        }
    }

    /// <summary>Has only what it wrote down. The frame loop of this thread stands still until it is there.</summary>
    public void OpenServer() => Server = Task.Run(() => LocalServerHost.StartAsync(new()
    {
        DataFolder = folder + "/server", ContentFolder = Content, Port = port, StartAfterTutorial = !beginsAtStall, Clock = clock, Random = luck, HasSignInPage = PlatformUtility.ActsAsPhone, Log = line => { lock (Calls) Calls.Add(line); },
    })).Result;

    public void CloseServer() => Task.Run(() => Server.DisposeAsync().AsTask()).Wait();

    protected void UseDevice(string name) => AppFacts.PersistentDataPath = $"{folder}/{name}";

    protected void Start(string firstScene = SceneName.Boot)
    {
        clock.Host = Host = new(isPainted ? Window.Open(new("played", 540, 960, IsHidden: true)) : null, clock.Now);
        World.Tasks.Line = call => Delivery?.Invoke(((HttpRequestMessage)call).RequestUri!.AbsolutePath) ?? Task.CompletedTask;
        World.RunUntil(GameStart.PrepareAsync(World));
        Prepare();
        World.RunUntil(GameStart.OpenAsync(World, firstScene));
    }

    /// <summary>Scenes that are registered here take the place of the game's own.</summary>
    protected virtual void Prepare() { }

    /// <summary>Ends the program without a word and comes back later.</summary>
    public void ComeBackAfter(TimeSpan absence, string firstScene = SceneName.Boot)
    {
        (clock.Now, clock.Host) = (clock.GetUtcNow() + absence, null);
        Host.Dispose();
        Start(firstScene);
    }

    public void Restart(string firstScene = SceneName.Boot) => ComeBackAfter(TimeSpan.Zero, firstScene);

    /// <summary>In steps of two frames, of which the first waits for files and answers.</summary>
    public void Until(Func<bool> condition, string what, double longest = 60)
    {
        for (var end = World.Clock.RealTime + longest; !condition(); Player.Pass(1 / 30.0))
            if (Errors.Count > 0 && !ExpectsErrors || World.Clock.RealTime > end)
                throw new TimeoutException($"Not {what} after {longest} s. On the stage: {string.Join(" | ", Player.Texts)}. {string.Join("\n", Errors.Take(2))}");
    }

    public virtual void Dispose()
    {
        Host.Dispose();
        CloseServer();
        Log.Recorded -= Keep;
        (AppFacts.PersistentDataPath, AppFacts.ShippedPath, ServerEnvironment.List) = (oldData, oldShipped, oldServers);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The server's days pass as fast as the run does.</summary>
    sealed class GameClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; }
        public GameHost? Host { get; set; }
        public override DateTimeOffset GetUtcNow() => Host?.World.Clock.Now ?? Now;
    }
}
