using Hidamari.Client.Core.Settings;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.ContentPack.Building;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Objects;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Startup;
using Hidamari.LocalServer;

namespace Hidamari.Game.Tests.Startup;

/// <summary>The real game without a window, in simulated time, with the real server on this machine and a fresh player's device.</summary>
sealed class TestGame : IDisposable
{
    /// <summary>Master data of the game and the stand-in screens; built once for all tests.</summary>
    static readonly Lazy<string> pack = new(() =>
    {
        var folder = Directory.CreateTempSubdirectory("test-pack").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        Publish(folder, new(2026, 3, 30));
        return folder;
    });

    static void Publish(string folder, DateOnly week) => new PackBuilder(folder) { Assemblies = [typeof(TestGame).Assembly], Week = week }.RunAsync().GetAwaiter().GetResult();

    readonly string folder = Directory.CreateTempSubdirectory("game").FullName;
    readonly string oldData = AppFacts.PersistentDataPath;
    readonly ServerEnvironment[] oldServers = ServerEnvironment.List;
    readonly int port;
    GameHost host;

    /// <param name="answersDialogs">Otherwise real dialogs open, and <see cref="Player"/> must use them.</param>
    /// <param name="hasOwnContent">For walks that publish more of it.</param>
    public TestGame(bool afterTutorial = true, bool answersDialogs = true, bool hasOwnContent = false)
    {
        this.answersDialogs = answersDialogs;
        content = pack.Value;
        if (hasOwnContent) Publish(content = folder + "/content", new(2026, 3, 30));
        AppFacts.PersistentDataPath = folder + "/device";
        this.afterTutorial = afterTutorial;
        OpenServer();
        port = new Uri(Server.Address).Port;
        ServerEnvironment.UseServer(Server.Address, Server.ContentAddress);
        Log.Written += Keep;
        StandInScreen.Calls.Clear();
        StandInScreen.Preparing.Clear();
        PlayersAnswers.Dialogs.Clear();
        PlayersAnswers.Answers.Clear();
        Answer<CommonButtonDialog>(new CommonButtonDialog.Output(DialogButtonType.Close));
        PlayersAnswers.Answers[typeof(LanguageSelectionDialog)] = input => new LanguageSelectionDialog.Output(false, ((LanguageSelectionDialog.Input)input!).Language);
        Answer<DownloadSizeDialog>(new DownloadSizeDialog.Output(IsAgreed: true, ShouldConfirm: false));
        Answer<UserAgreementDialog>(new UserAgreementDialog.Output(UserAgreementDialog.Result.Next, true));
        host = Start();
    }

    readonly bool afterTutorial, answersDialogs;
    readonly string content;

    /// <summary>The next event, while players are in the game.</summary>
    public void PublishNextEvent() => Publish(content, new(2026, 4, 13));

    public LocalServerHost Server { get; private set; } = null!;
    public World World => host.World;
    public Driver Player => new(host);

    /// <summary>Calls as "GET /login", in order.</summary>
    public List<string> Calls { get; } = [];
    public List<string> Errors { get; } = [];

    /// <summary>Otherwise the first logged error ends the walk.</summary>
    public bool ExpectsErrors { get; set; }
    public List<string> Dialogs => PlayersAnswers.Dialogs;
    public string Device => folder + "/device";
    public string CurrentScene => SceneManager.Instance.CurrentSceneName;

    public void Answer<TDialog>(object output) => PlayersAnswers.Answers[typeof(TDialog)] = _ => output;

    void Keep(LogEntry entry)
    {
        if (entry.Kind is LogKind.Exception or LogKind.Error) lock (Errors) Errors.Add($"{entry.Message}\n{entry.Trace}");
    }

    /// <summary>As after a restart of the program: only the device's folder remains.</summary>
    GameHost Start(string firstScene = SceneName.Boot)
    {
        var host = new GameHost(start: new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero));
        host.World.RunUntil(GameStart.PrepareAsync(host.World));
        foreach (var layout in SceneLayouts.Find<ISceneLayout>(typeof(GameStart).Assembly).Concat(SceneLayouts.Find<ISceneLayout>(typeof(TestGame).Assembly)))
            host.World.Scenes.Register(layout.Name, scene => Build(scene, layout));
        host.World.RunUntil(GameStart.OpenAsync(host.World, firstScene));
        return host;
    }

    /// <summary>Dialogs are tried out elsewhere; here a player answers them at once.</summary>
    void Build(Scene scene, ISceneLayout layout)
    {
        if (answersDialogs) scene.Add(new SceneObject("answers") { new PlayersAnswers() });
        layout.Build(scene);
    }

    public void Restart(string firstScene = SceneName.Boot)
    {
        host.Dispose();
        host = Start(firstScene);
    }

    // On workers: the frame loop of this thread stands still meanwhile.
    public void OpenServer() => Server = Task.Run(() => LocalServerHost.StartAsync(new LocalServerOptions
    {
        DataFolder = folder + "/server", ContentFolder = content, Port = port, StartAfterTutorial = afterTutorial, Log = line => { lock (Calls) Calls.Add(line); },
    })).Result;

    public void CloseServer() => Task.Run(() => Server.DisposeAsync().AsTask()).Wait();

    public void Until(Func<bool> condition, string what, double seconds = 60)
    {
        var end = World.Clock.RealTime + seconds;
        while (!condition())
        {
            if (!ExpectsErrors && Errors.Count > 0 || World.Clock.RealTime > end)
                Assert.Fail($"Not {what} after {seconds} s. Scene {CurrentScene}; dialogs: {string.Join(" | ", Dialogs.Take(5))}; errors: {string.Join("\n", Errors.Take(2))}");
            Frames();
        }
    }

    public void Wait(double seconds)
    {
        for (var end = World.Clock.RealTime + seconds; World.Clock.RealTime < end;) Frames();
    }

    /// <summary>Until the title can be tapped: after its splash and first questions.</summary>
    public void WaitForTitle()
    {
        Until(() => CurrentScene == SceneName.Title, "at the title");
        Wait(10);
    }

    public void Enter()
    {
        WaitForTitle();
        Tap("Start");
        Until(() => CurrentScene == SceneName.MainFieldScene, "in the restaurant");
        Wait(2);
    }

    public StandInScreen Screen => World.Scenes.Find(CurrentScene)!.Find<StandInScreen>()!;

    public T? Find<T>() where T : class => World.Scenes.Find<T>(includeInactive: true);

    /// <summary>What the player did not see yet.</summary>
    public string[] TakeDialogs()
    {
        string[] taken = [.. Dialogs];
        Dialogs.Clear();
        return taken;
    }

    public string[] TakeCalls()
    {
        lock (Calls)
        {
            string[] taken = [.. Calls];
            Calls.Clear();
            return taken;
        }
    }

    /// <summary>Two frames, of which the first waits for files and answers.</summary>
    void Frames() => host.Skip(1 / 30.0);

    /// <summary>Presses an element as a finger would.</summary>
    public void Tap(string name) => Player.Click(name);

    public void PressBackKey()
    {
        host.Input.Add(new InputEvent.Key(KeyCode.Escape, Down: true));
        Frames();
        host.Input.Add(new InputEvent.Key(KeyCode.Escape, Down: false));
        Frames();
    }

    public void Dispose()
    {
        host.Dispose();
        CloseServer();
        Log.Written -= Keep;
        Log.ExceptionsOnly = false;
        AppFacts.PersistentDataPath = oldData;
        ServerEnvironment.List = oldServers;
        Directory.Delete(folder, recursive: true);
    }
}
