using Hidamari.LocalServer.Account;
using Hidamari.LocalServer.Content;
using Hidamari.LocalServer.Pages;
using Hidamari.LocalServer.Account.Transfers;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Microsoft.Extensions.Logging;

namespace Hidamari.LocalServer;

/// <summary>The game server and the content server for the players of this machine.</summary>
public sealed class LocalServerHost : IAsyncDisposable
{
    /// <summary>The largest request of a client, a long list of presents, has a tenth of this.</summary>
    const int LargestBody = 64 * 1024;

    readonly WebApplication app;
    readonly Database database;
    readonly ServerClock clock;
    readonly GameApi api;

    LocalServerHost(WebApplication app, Database database, ServerClock clock, GameApi api)
    {
        (this.app, this.database, this.clock, this.api) = (app, database, clock, api);
        Address = app.Urls.Single();
    }

    /// <summary>The root of the game's calls, without a slash at its end.</summary>
    public string Address { get; }

    /// <summary>Answers name their server in this header. It keeps the name wherever it listens.</summary>
    public const string NameHeader = "server-name";

    /// <summary>Below the address of every such server lie the files of its content.</summary>
    public const string ContentPath = ContentRoute.Root;

    /// <summary>The root of the content's files, without a slash at its end.</summary>
    public string ContentAddress => Address + ContentPath;

    /// <summary>How far the server's clock runs ahead of the given one. Turn it at any time.</summary>
    public TimeSpan ClockShift
    {
        get => clock.Shift;
        set => clock.Shift = value;
    }

    /// <summary>While set, players see the maintenance notice.</summary>
    public bool IsInMaintenance
    {
        get => api.IsInMaintenance;
        set => api.IsInMaintenance = value;
    }

    /// <summary>A damaged file was replaced when the server started: the last steps of the players may be missing.</summary>
    public bool WasDamaged => database.WasDamaged;

    /// <summary>The way in for whoever keeps this server's files in a folder of his own.</summary>
    /// <param name="playerId">None for the player who was here last.</param>
    /// <param name="token">What the player has; he gets it back if it is still good.</param>
    /// <returns>None when the server knows no such player.</returns>
    public (string PlayerId, string Token)? LetIn(string? playerId, string? token) => api.Do(now => api.Credentials.LetIn(playerId, token, now));

    public static async Task<LocalServerHost> StartAsync(LocalServerOptions options)
    {
        var content = new ContentFolder(Path.GetFullPath(options.ContentFolder));
        // Better no server than one that fails each call.
        _ = content.Current;
        Directory.CreateDirectory(options.DataFolder);
        var database = new Database(Path.Combine(options.DataFolder, "players.db"), options.Log);
        try
        {
            var clock = new ServerClock(options.Clock);
            var seal = new Seal(Path.Combine(options.DataFolder, "seal"));
            var credentials = new Credentials(database, seal);
            var api = new GameApi(database, credentials, content, clock, options.Random, options.Log);
            AddAnswers(api, database, seal, options);

            var app = Build(options.Port);
            app.Use((context, next) => Guard(context, next, seal.Name, clock, options.Log));
            app.UseRouting();
            api.Map(app);
            ContentRoute.Map(app, content);
            MaintenanceNotice.Map(app);
            ContactPage.Map(app);
            if (options.HasSignInPage) SignInPage.Map(app, new Proofs(seal), clock);
            await app.StartAsync();
            return new LocalServerHost(app, database, clock, api);
        }
        catch
        {
            database.Dispose();
            throw;
        }
    }

    public async ValueTask DisposeAsync()
    {
        // Requests that run come to their end before the database closes.
        await app.StopAsync();
        await app.DisposeAsync();
        database.Dispose();
    }

    static void AddAnswers(GameApi api, Database database, Seal seal, LocalServerOptions options)
    {
        using var services = new ServiceCollection().AddSingleton(database).AddSingleton(api.Credentials).AddSingleton(seal).AddSingleton(options).BuildServiceProvider();
        foreach (var type in typeof(IAnswers).Assembly.GetTypes().Where(type => type.IsClass && type.IsAssignableTo(typeof(IAnswers))))
            ((IAnswers)ActivatorUtilities.CreateInstance(services, type)).AddTo(api);
    }

    static WebApplication Build(int port)
    {
        var builder = WebApplication.CreateSlimBuilder(new WebApplicationOptions());
        builder.Logging.ClearProviders();
        builder.Services.AddSingleton<IHostLifetime, OwnersLifetime>();
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LargestBody;
            kestrel.Listen(System.Net.IPAddress.Loopback, port);
        });
        return builder.Build();
    }

    static async Task Guard(HttpContext context, RequestDelegate next, string name, ServerClock clock, Action<string>? log)
    {
        context.Response.Headers[NameHeader] = name;
        // Clients take their clock from this header, from the very first answer on.
        context.Response.Headers["server-time"] = clock.Now.ToString(System.Globalization.CultureInfo.InvariantCulture);
        if (!Visitors.IsWelcome(context.Request))
        {
            log?.Invoke($"{context.Request.Method} {context.Request.Path} came from a web page");
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return;
        }
        try
        {
            await next(context);
        }
        catch (Exception fault) when (!context.Response.HasStarted && !context.RequestAborted.IsCancellationRequested)
        {
            log?.Invoke($"{context.Request.Method} {context.Request.Path} refused: {(fault is BadRequest or BadHttpRequestException ? fault.Message : fault)}");
            context.Response.StatusCode = fault switch
            {
                BadRequest => StatusCodes.Status400BadRequest,
                BadHttpRequestException refused => refused.StatusCode,
                _ => StatusCodes.Status500InternalServerError,
            };
        }
    }

    /// <summary>The usual lifetime would take Ctrl+C away from the program around the server.</summary>
    sealed class OwnersLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
