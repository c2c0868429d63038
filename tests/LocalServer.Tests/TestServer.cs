using Microsoft.Data.Sqlite;

namespace Hidamari.LocalServer.Tests;

/// <summary>The real server on this machine, with a folder and a clock of its own.</summary>
sealed class TestServer : IAsyncDisposable
{
    /// <summary>Noon in Japan.</summary>
    static readonly DateTimeOffset Start = new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero);

    readonly string folder = Directory.CreateTempSubdirectory("hidamari-server").FullName;
    readonly StandingClock clock = new(Start);
    readonly Random random = new(12);
    LocalServerHost host = null!;
    Action<string, string> publish = SmallContent.Publish;

    /// <summary>Those of the players, without the one that keeps a second server away.</summary>
    IEnumerable<string> FileNames => Directory.GetFiles(Path.Combine(folder, "players")).Where(file => !file.EndsWith(".lock", StringComparison.Ordinal));

    public static long Noon => Start.ToUnixTimeSeconds();

    public LocalServerHost Host => host;

    public List<string> Log { get; } = [];

    /// <param name="publish">Writes a version of the content into a folder; the small one if left out.</param>
    public static async Task<TestServer> StartAsync(bool afterTutorial = true, Action<string, string>? publish = null)
    {
        var server = new TestServer { publish = publish ?? SmallContent.Publish };
        server.Publish("v1");
        await server.OpenAsync(afterTutorial);
        return server;
    }

    public DateTimeOffset Now => clock.Now;

    public void Publish(string version) => publish(Path.Combine(folder, "content"), version);

    public void Wait(int seconds) => clock.Now += TimeSpan.FromSeconds(seconds);

    /// <summary>The players' files as this server would leave them behind if it were killed now.</summary>
    public Dictionary<string, byte[]> Files() => FileNames.ToDictionary(file => Path.GetFileName(file), File.ReadAllBytes);

    public async Task<Dictionary<string, byte[]>> CloseAsync()
    {
        await host.DisposeAsync();
        return Files();
    }

    /// <param name="changes">Makes them those of an older server.</param>
    public Task RestartAfterKillAsync(string changes = "") => RestartWithAsync(Files(), changes);

    /// <summary>Starts another server on these files.</summary>
    public async Task RestartWithAsync(Dictionary<string, byte[]> files, string changes = "")
    {
        await host.DisposeAsync();
        foreach (var file in FileNames) File.Delete(file);
        foreach (var (name, bytes) in files) File.WriteAllBytes(Path.Combine(folder, "players", name), bytes);
        if (changes != "") Change(Path.Combine(folder, "players", "players.db"), changes);
        await OpenAsync(afterTutorial: true);
    }

    /// <summary>Whether somebody who gets hold of the players' files can read this in them.</summary>
    public bool Keeps(string text) => Files().Values
        .Any(bytes => bytes.AsSpan().IndexOf(System.Text.Encoding.UTF8.GetBytes(text)) >= 0);

    public async Task LosePlayersAsync()
    {
        await host.DisposeAsync();
        Directory.Delete(Path.Combine(folder, "players"), recursive: true);
        await OpenAsync(afterTutorial: true);
    }

    public async ValueTask DisposeAsync()
    {
        await host.DisposeAsync();
        Directory.Delete(folder, recursive: true);
    }

    async Task OpenAsync(bool afterTutorial) => host = await LocalServerHost.StartAsync(new LocalServerOptions
    {
        DataFolder = Path.Combine(folder, "players"),
        ContentFolder = Path.Combine(folder, "content"),
        Clock = clock,
        Random = random,
        StartAfterTutorial = afterTutorial,
        HasSignInPage = true,
        Log = Log.Add,
    });

    static void Change(string file, string sql)
    {
        using var database = new SqliteConnection($"Data Source={file};Pooling=False");
        database.Open();
        using var command = database.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    sealed class StandingClock(DateTimeOffset now) : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = now;

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
