using Autofac;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Startup;
using Hidamari.LocalServer;

namespace Hidamari.Desktop;

/// <summary>The whole game from its title on, played as a person would, with the real server and faster than real time.</summary>
class SimulatedGame : IDisposable
{
    readonly string pack, folder = Directory.CreateTempSubdirectory("played").FullName, oldData = AppFacts.PersistentDataPath, oldShipped = AppFacts.ShippedPath;
    readonly ServerEnvironment[] oldServers = ServerEnvironment.List;
    readonly GameClock clock = new();
    LocalServerHost server;
    readonly bool beginsAtStall, isPainted;
    readonly Random luck;
    bool isNew = true;

    /// <param name="way">Gives the address at which the game finds the server of the given one, for a line that lies between them.</param>
    /// <param name="beginsAtStall">The player's first evening is still to come.</param>
    /// <param name="isPainted">It has a window, which nobody sees.</param>
    /// <param name="seed">The same one has the same luck; who comes hangs on it.</param>
    public SimulatedGame(string pack, Func<string, string>? way = null, bool beginsAtStall = false, bool isPainted = false, int? seed = null)
    {
        (this.pack, this.beginsAtStall, this.isPainted) = (pack, beginsAtStall, isPainted);
        luck = seed is { } known ? new(known) : Random.Shared;
        AppFacts.PersistentDataPath = folder + "/device";
        AppFacts.ShippedPath = Path.Combine(pack, "shipped").Replace('\\', '/');
        server = StartServer(port: 0);
        ServerEnvironment.UseServer(way?.Invoke(server.Address) ?? server.Address, server.ContentAddress);
        Log.Written += Keep;
        Player = Start();
    }

    public Driver Player { get; private set; }

    /// <summary>Calls as "POST /login 0", in order.</summary>
    public List<string> Calls { get; } = [];
    public List<string> Errors { get; } = [];

    /// <summary>Where the server keeps what the players own.</summary>
    public string Records => folder + "/server/players.db";

    /// <summary>Bytes that server and device keep of this player.</summary>
    public (long Server, long Device) SizeOfSaves => (SizeOf(folder + "/server"), SizeOf(GlobalConstants.LocalSaveDataRootDirectory));

    static long SizeOf(string folder) => new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(file => file.Length);

    public DateTimeOffset Now => clock.GetUtcNow();

    void Keep(LogEntry entry)
    {
        if (entry.Kind is LogKind.Exception or LogKind.Error) lock (Errors) Errors.Add($"{entry.Message}\n{entry.Trace}");
    }

    LocalServerHost StartServer(int port) => Task.Run(() => LocalServerHost.StartAsync(new()
    {
        DataFolder = folder + "/server", ContentFolder = pack, Port = port, StartAfterTutorial = !beginsAtStall, Clock = clock, Random = luck, HasSignInPage = PlatformUtility.ActsAsPhone, Log = line => { lock (Calls) Calls.Add(line); },
    })).Result;

    void StopServer() => Task.Run(() => server.DisposeAsync().AsTask()).Wait();

    /// <summary>It remembers only what it has written down.</summary>
    public void RestartServer()
    {
        var port = new Uri(server.Address).Port;
        StopServer();
        server = StartServer(port);
    }

    Driver Start()
    {
        var host = new GameHost(isPainted ? Window.Open(new("played", 540, 960, IsHidden: true)) : null, clock.Now);
        clock.Host = host;
        host.World.RunUntil(GameStart.RunAsync(host.World));
        return new(host);
    }

    /// <summary>Ends the program without a word and comes back later. Only the device and the server remember.</summary>
    public void ComeBackAfter(TimeSpan absence)
    {
        (clock.Now, clock.Host) = (clock.GetUtcNow() + absence, null);
        Player.Host.Dispose();
        Player = Start();
    }

    /// <summary>Puts this device away and takes up another one, or the first one ("device") again.</summary>
    public void TakeDevice(string name)
    {
        AppFacts.PersistentDataPath = $"{folder}/{name}";
        isNew = !Directory.Exists(AppFacts.PersistentDataPath);
        ComeBackAfter(TimeSpan.Zero);
    }

    /// <summary>From the title into the restaurant.</summary>
    public void Enter()
    {
        if (SceneManager.Instance.CurrentSceneName != SceneName.LoginBonus) LeaveTitle();
        Until(() => Player.Sees("Indicator") || CollectGift(), "in the restaurant");
        Player.Pass(3);
    }

    /// <summary>From the title into the first evening.</summary>
    public void EnterStory()
    {
        LeaveTitle();
        Until(() => SceneManager.Instance.CurrentSceneName == SceneName.MainFieldScene, "in the street");
    }

    void LeaveTitle()
    {
        ReachTitle();
        Click("Start");
        Until(() => SceneManager.Instance.CurrentSceneName is SceneName.MainFieldScene or SceneName.LoginBonus || Player.Sees("DownloadSizeDialog"), "on the way");
        if (Player.Sees("DownloadSizeDialog")) Click("OK");
    }

    /// <summary>Ready to be touched, once a new player has answered what he is asked.</summary>
    public void ReachTitle()
    {
        Until(() => SceneManager.Instance.CurrentSceneName == SceneName.Title, "at the title");
        if (isNew)
        {
            Click("common@ok_button");
            Click("user_ageement_dialog@terms");
            Click("common@close_button");
            Click("user_ageement_dialog@consent_label");
            Click("common@ok_button");
            isNew = false;
        }
        Player.Pass(10);
    }

    /// <summary>Each day begins with them.</summary>
    bool CollectGift()
    {
        const string receive = "mission@receive_button";
        if (SceneManager.Instance.CurrentSceneName == SceneName.LoginBonus && Player.CanClick(receive)) Player.Click(receive);
        return false;
    }

    /// <summary>In steps of two frames, of which the first waits for files and answers.</summary>
    /// <param name="mayFail">Errors are part of what is waited for.</param>
    public void Until(Func<bool> condition, string what, double longest = 60, bool mayFail = false)
    {
        for (var end = Player.Host.World.Clock.RealTime + longest; !condition(); Player.Pass(1 / 30.0))
            if (Errors.Count > 0 && !mayFail || Player.Host.World.Clock.RealTime > end)
                throw new TimeoutException($"Not {what} after {longest} s. On the stage: {string.Join(" | ", Player.Texts)}. {string.Join("\n", Errors.Take(2))}");
    }

    public void Click(string what)
    {
        Until(() => Player.Sees(what), $"shown: {what}");
        Player.Pass(.5);
        Player.Click(what);
    }

    /// <summary>Waits for another screen, and until it lies open.</summary>
    public void Arrive(string scene)
    {
        Until(() => SceneManager.Instance.CurrentSceneName == scene, $"on {scene}");
        Player.Pass(1);
    }

    /// <summary>A service of the restaurant's screen.</summary>
    public T Get<T>() where T : notnull => Player.Host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container.Resolve<T>();

    public virtual void Dispose()
    {
        Player.Host.Dispose();
        StopServer();
        Log.Written -= Keep;
        (AppFacts.PersistentDataPath, AppFacts.ShippedPath, ServerEnvironment.List) = (oldData, oldShipped, oldServers);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The server's days pass as fast as the run does.</summary>
    sealed class GameClock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero);
        public GameHost? Host { get; set; }
        public override DateTimeOffset GetUtcNow() => Host?.World.Clock.Now ?? Now;
    }
}
