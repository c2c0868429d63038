using System.Net;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Core.Settings;
using Hidamari.LocalServer;

namespace Hidamari.Desktop;

/// <summary>The server that a game on this machine brings along, with the content that was built for it.</summary>
static class OwnServer
{
    /// <summary>Made by <see cref="PackCommand"/>.</summary>
    public static readonly string Content = ContentFolder.Find();

    /// <summary>Pictures that a program brings along lie beside the content that was built for it.</summary>
    public static void FindShippedFiles() => AppFacts.ShippedPath = Path.Combine(Content, "shipped").Replace('\\', '/');

    /// <summary>The game in this process talks to it from now on.</summary>
    /// <param name="clock">Of a run in simulated time.</param>
    /// <param name="random">Given for runs that repeat themselves.</param>
    public static async Task<LocalServerHost> StartAsync(string dataFolder, Action<string>? log = null, bool startAfterTutorial = false, TimeProvider? clock = null, Random? random = null)
    {
        FindShippedFiles();
        var server = await LocalServerHost.StartAsync(new()
        {
            DataFolder = dataFolder, ContentFolder = Content, Log = log, StartAfterTutorial = startAfterTutorial, Clock = clock ?? TimeProvider.System, Random = random ?? Random.Shared, HasSignInPage = PlatformUtility.ActsAsPhone,
        });
        ServerEnvironment.UseServer(server.Address, server.ContentAddress);
        // A proxy that leads to the rest of the world knows nothing of a server on this machine.
        HttpClient.DefaultProxy = new WebProxy();
        return server;
    }
}
