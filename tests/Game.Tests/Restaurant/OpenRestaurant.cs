using Autofac;
using Hidamari.Client.Core.Settings;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.ContentPack.Building;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Objects;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Startup;
using Hidamari.LocalServer;
using Microsoft.Data.Sqlite;

namespace Hidamari.Game.Tests.Restaurant;

/// <summary>The real restaurant with all its content and the real server, faster than real time. It opened two minutes before the player comes.</summary>
sealed class OpenRestaurant : IDisposable
{
    public static string Pack => pack.Value;

    static readonly Lazy<string> pack = new(() =>
    {
        var root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Hidamari.slnx"))) root = Path.GetDirectoryName(root)!;
        var folder = Path.Combine(root, "artifacts", "pack");
        Task.Run(() => PackBuilder.BuildAsync(folder)).GetAwaiter().GetResult();
        return folder;
    });

    readonly string folder = Directory.CreateTempSubdirectory("restaurant").FullName, oldData = AppFacts.PersistentDataPath, oldShipped = AppFacts.ShippedPath;
    readonly ServerEnvironment[] oldServers = ServerEnvironment.List;
    readonly LocalServerHost server;
    readonly RunClock clock = new(DateTimeOffset.UtcNow);

    public OpenRestaurant()
    {
        AppFacts.PersistentDataPath = folder + "/device";
        AppFacts.ShippedPath = Path.Combine(pack.Value, "shipped").Replace('\\', '/');
        server = Task.Run(() => LocalServerHost.StartAsync(new()
        {
            DataFolder = folder + "/server", ContentFolder = pack.Value, StartAfterTutorial = true, Clock = clock,
        })).Result;
        ServerEnvironment.UseServer(server.Address, server.ContentAddress);
        Log.Written += Keep;
        World = Open();
    }

    public World World { get; private set; }
    public List<string> Errors { get; } = [];

    void Keep(LogEntry entry)
    {
        if (entry.Kind is LogKind.Exception or LogKind.Error) lock (Errors) Errors.Add($"{entry.Message}\n{entry.Trace}");
    }

    World Open()
    {
        var world = new World(clock.GetUtcNow());
        clock.World = world;
        world.RunUntil(GameStart.PrepareAsync(world));
        foreach (var layout in SceneLayouts.Find<ISceneLayout>(typeof(GameStart).Assembly))
            world.Scenes.Register(layout.Name, scene => { scene.Add(new SceneObject("Dialogs") { new NoDialogs() }); layout.Build(scene); });
        world.RunUntil(GameStart.OpenAsync(world, SceneName.MainFieldScene));
        return world;
    }

    /// <summary>As after a restart of the program: only the device and the server remember.</summary>
    public void Reopen(double secondsLater)
    {
        World.Dispose();
        clock.Wait(secondsLater);
        World = Open();
    }

    /// <summary>As if the player had come so far. Shows after <see cref="Reopen"/>, in the next day's guests too.</summary>
    public void RaiseStore(int level)
    {
        using var database = new SqliteConnection($"Data Source={folder}/server/players.db");
        database.Open();
        using var change = database.CreateCommand();
        change.CommandText = $"UPDATE records SET body = json_set(body, '$.level', {level}) WHERE body LIKE '%\"level\"%' AND kind LIKE '%store%'";
        Assert.Equal(1, change.ExecuteNonQuery());
    }

    /// <summary>A part of the living restaurant.</summary>
    public T Get<T>() where T : notnull => Services.Resolve<T>();
    public ILifetimeScope Services => World.Scenes.Find<NormalMainAreaLifeTimeScope>()!.Container;

    public void Dispose()
    {
        World.Dispose();
        Task.Run(() => server.DisposeAsync().AsTask()).Wait();
        Log.Written -= Keep;
        (AppFacts.PersistentDataPath, AppFacts.ShippedPath, ServerEnvironment.List) = (oldData, oldShipped, oldServers);
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Days pass as fast as the run does.</summary>
    sealed class RunClock(DateTimeOffset start) : TimeProvider
    {
        public World? World { get; set; }

        public override DateTimeOffset GetUtcNow() => World?.Clock.Now ?? start;

        public void Wait(double seconds) => (start, World) = (GetUtcNow().AddSeconds(seconds), null);
    }

    sealed class NoDialogs : Component, IDialogManager
    {
        public Task<TOutput> ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton = true) => new TaskCompletionSource<TOutput>().Task;
    }
}
