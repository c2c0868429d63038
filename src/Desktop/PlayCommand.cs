using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;
using Hidamari.Game.Startup;
using Hidamari.LocalServer;

namespace Hidamari.Desktop;

/// <summary>Starts the game in a window. Progress is kept in the player's own data folder.</summary>
static class PlayCommand
{
    public static int Run(string[] arguments)
    {
        var wanted = Option(arguments, "--scene") ?? SceneName.Boot;
        var scenes = SceneLayouts.Find<ISceneLayout>(typeof(GameStart).Assembly).Select(layout => layout.Name).Where(name => name != SceneName.System).ToArray();
        var scene = scenes.FirstOrDefault(name => name.Equals(wanted, StringComparison.OrdinalIgnoreCase));
        if (scene == null)
        {
            Console.Error.WriteLine($"There is no screen \"{wanted}\". There are: {string.Join(", ", scenes.Order())}.");
            return 2;
        }
        var address = Option(arguments, "--server");
        if (address != null && !(Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https"))
        {
            Console.Error.WriteLine($"{address} is no address of a server, such as http://127.0.0.1:8080.");
            return 2;
        }
        PlatformUtility.ActsAsPhone = arguments.Contains("--phone");
        using var data = TakeData();
        if (data == null)
        {
            Console.Error.WriteLine("The game is open already. For a second one with an account of its own, set XDG_DATA_HOME to another folder.");
            return 1;
        }
        if (!PackCommand.BuildApart(OwnServer.Content)) return 1;
        using var log = new LogFile(AppFacts.PersistentDataPath + "/log.txt");
        var server = address == null ? Task.Run(StartServerAsync).GetAwaiter().GetResult() : null;
        if (address != null) OwnServer.UseOther(address);
        try
        {
            var (width, height) = LastWindow.Size;
            using var host = new GameHost(Window.Open(new("ひだまり食堂", width, height)));
            GameStart.RunAsync(host.World, scene).Forget();
            host.Run();
            LastWindow.Size = host.Window!.DesktopSize;
            return 0;
        }
        catch (NoDisplayException e)
        {
            Console.Error.WriteLine(e.Message);
            return 1;
        }
        finally
        {
            if (server != null) Task.Run(() => server.DisposeAsync().AsTask()).Wait();
        }
    }

    /// <summary>Two games would write over each other's records. The system gives the file back, however the program ends.</summary>
    /// <returns>None while another game has it.</returns>
    static FileStream? TakeData()
    {
        Directory.CreateDirectory(AppFacts.PersistentDataPath);
        var file = AppFacts.PersistentDataPath + "/running";
        try { return new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException) when (File.Exists(file)) { return null; }
    }

    /// <summary>Until the first steps can be played, new players begin with their own restaurant.</summary>
    static Task<LocalServerHost> StartServerAsync() => OwnServer.StartAsync(AppFacts.PersistentDataPath + "/Server", Log.Info, startAfterTutorial: true);

    static string? Option(string[] arguments, string name) =>
        Array.IndexOf(arguments, name) is >= 0 and var at && at + 1 < arguments.Length ? arguments[at + 1] : null;
}
