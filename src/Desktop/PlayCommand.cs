using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Core.Settings;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;
using Hidamari.Game.Startup;
using Hidamari.Game.Startup.Boot;
using Hidamari.Game.Startup.Title;
using Hidamari.LocalServer;

namespace Hidamari.Desktop;

/// <summary>Starts the game in a window. Progress is kept in the player's own data folder.</summary>
static class PlayCommand
{
    /// <summary>From now on a failure is one of the game, and its trace tells more than a sentence.</summary>
    static bool isOpen;

    public static int Run(string[] arguments)
    {
        if (arguments.Contains("--help"))
        {
            Console.WriteLine(PlayOptions.Help);
            return 0;
        }
        if (PlayOptions.Read(arguments) is not { } options) return 2;
        PlatformUtility.ActsAs = options.Phone;
        if (options.Server is { } address && OtherServer.Use(address) is { } trouble)
        {
            Console.Error.WriteLine(trouble);
            return 1;
        }
        try { return Play(options.Scene, hasOwnServer: options.Server == null); }
        catch (Exception fault) when (!isOpen && fault is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Console.Error.WriteLine($"The game cannot start. {fault.Message}");
            if (fault is UnauthorizedAccessException) Console.Error.WriteLine($"After a start with sudo this gives the files back: sudo chown -R \"$USER\" \"{AppFacts.PersistentDataPath}\"");
            return 1;
        }
    }

    static int Play(string scene, bool hasOwnServer)
    {
        using var data = PlayersFolder.Take();
        if (data == null)
        {
            Console.Error.WriteLine("The game is open already." + (OperatingSystem.IsLinux() ? " For a second one with an account of its own, set XDG_DATA_HOME to another folder." : ""));
            // Started from the desktop's menu nobody reads that. A script that keeps only the errors must not wait for a click.
            if (Console.IsErrorRedirected && Console.IsOutputRedirected) MessageBox.Show("ひだまり食堂 · Hidamari Diner", "The game is open already.\nゲームは もう ひらいています。");
            return 1;
        }
        if (!CheckedPack.Prepare(tellsGaps: scene != SceneName.Boot)) return 1;
        using var log = new LogFile(AppFacts.PersistentDataPath + "/log.txt");
        Task.Run(GameStart.Rehearse).Forget();
        var server = hasOwnServer ? Task.Run(() => StartServerAsync(startsAlone: scene != SceneName.Boot)).GetAwaiter().GetResult() : null;
        if (server != null)
        {
            if (!HouseKey.Renew(server)) StartNotice.TellLost();
            else if (server.WasDamaged) StartNotice.TellMended();
        }
        try
        {
            using var host = new GameHost(Window.Open(new(Name(), Left: LastWindow.Place)));
            host.Window!.ShowIcon(typeof(PlayCommand).Assembly.GetManifestResourceStream("icon.png")!);
            isOpen = true;
            if (hasOwnServer) ContentRenewal.Of(host.World).Work = RenewContent;
            GameStart.RunAsync(host.World, scene).Forget();
            host.Run();
            LastWindow.Place = host.Window!.Place;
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

    /// <summary>Who plays from the desktop's menu sees no terminal, and wonders where the festival is.</summary>
    static void RenewContent()
    {
        if (!CheckedPack.Prepare(tellsGaps: false)) Log.Error("The content of today cannot be made; the game goes on with what it has. Started in a terminal it says why.");
    }

    /// <summary>In the language in which the game will speak.</summary>
    static string Name()
    {
        LocalSaveDataSettings.Initialize(new AppFileHandler(ServerEnvironment.GetProductionEnvironment()));
        return BuiltinSettings.Load().GetBuiltinText(new GlobalSettingsRepository(new()).LoadGlobalSettings().AssetSettings.Language).GameName;
    }

    /// <param name="startsAlone">Whoever opens one screen alone wants to have something there.</param>
    static Task<LocalServerHost> StartServerAsync(bool startsAlone) => OwnServer.StartAsync(AppFacts.PersistentDataPath + "/Server", Log.Info, startAfterTutorial: startsAlone);
}
