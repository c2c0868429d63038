using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;
using Hidamari.Game.Startup;
using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Desktop;

/// <summary>Starts the game in a window. Progress is kept in the player's own data folder.</summary>
static class PlayCommand
{
    public static int Run(string[] arguments)
    {
        var scene = Array.IndexOf(arguments, "--scene") is >= 0 and var at && at + 1 < arguments.Length ? arguments[at + 1] : SceneName.Boot;
        PackCommand.Build(OwnServer.Content);
        using var log = new LogFile(AppFacts.PersistentDataPath + "/log.txt");
        // Until the first steps can be played, new players begin with their own restaurant.
        var server = Task.Run(() => OwnServer.StartAsync(AppFacts.PersistentDataPath + "/Server", Log.Info, startAfterTutorial: true)).GetAwaiter().GetResult();
        try
        {
            using var host = new GameHost(Window.Open(new("ひだまり食堂")));
            GameStart.RunAsync(host.World, scene).Forget();
            host.Run();
            return 0;
        }
        catch (NoDisplayException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
        finally { Task.Run(() => server.DisposeAsync().AsTask()).Wait(); }
    }
}
