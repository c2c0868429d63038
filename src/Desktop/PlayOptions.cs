/*
 * Turns the words of the command line into the scene, server and phone that the game starts with.
 * Read goes through them from left to right and hands each name, with the value that may follow,
 * to Take, which sets one property or returns a complaint. The first complaint is printed and ends
 * the reading with null, so a caller never gets half-read options.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Engine.Containers;
using Hidamari.Game.Startup;

namespace Hidamari.Desktop;

/// <summary>What people write behind "./play".</summary>
sealed class PlayOptions
{
    public string Scene { get; private set; } = SceneName.Boot;

    /// <summary>The address of a server that runs already; none for the game's own.</summary>
    public string? Server { get; private set; }

    /// <summary>None on a computer.</summary>
    public PlatformType? Phone { get; private set; }

    /// <summary>What the head of the command itself says, which comes along with the program.</summary>
    public static string Help
    {
        get
        {
            using var command = new StreamReader(typeof(PlayOptions).Assembly.GetManifestResourceStream("play")!);
            // A first line such as "#!/bin/sh" has no space after the "#" and stays out; TrimEnd
            // also drops a carriage return.
            return string.Join('\n', command.ReadToEnd().Split('\n').Where(line => line.StartsWith("# ", StringComparison.Ordinal)).Select(line => line[2..].TrimEnd()));
        }
    }

    /// <returns>None after saying what cannot be understood.</returns>
    public static PlayOptions? Read(string[] arguments)
    {
        var options = new PlayOptions();
        for (var rest = arguments.AsSpan(); rest.Length > 0;)
        {
            // A word that begins with "-" is the next name: in "--phone --server X", the phone
            // gets null and one word is passed, then the server takes X and two are.
            var value = rest.Length > 1 && !rest[1].StartsWith('-') ? rest[1] : null;
            if (options.Take(rest[0], value) is { } fault)
            {
                Console.Error.WriteLine(fault);
                return null;
            }
            rest = rest[(value == null ? 1 : 2)..];
        }
        return options;
    }

    /// <returns>What is wrong with it.</returns>
    string? Take(string name, string? value)
    {
        switch (name)
        {
            case "--scene":
                var scenes = SceneLayouts.Find<ISceneLayout>(typeof(GameStart).Assembly).Select(layout => layout.Name).Where(scene => scene != SceneName.System).ToArray();
                // A missing value equals no name and ends here too. The layout's own spelling is
                // kept, since later comparisons heed case.
                if (scenes.FirstOrDefault(scene => scene.Equals(value, StringComparison.OrdinalIgnoreCase)) is not { } known)
                    return $"{(value == null ? "--scene needs the name of a screen" : $"There is no screen \"{value}\"")}. There are: {string.Join(", ", scenes.Order())}.";
                Scene = known;
                return null;
            case "--server":
                // "localhost:8080" parses as an address with the scheme "localhost", so the scheme
                // is checked as well.
                if (!Uri.TryCreate(value, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https"))
                    return $"{(value == null ? "--server needs the address" : $"{value} is no address")} of a server, such as http://127.0.0.1:8080.";
                Server = value;
                return null;
            case "--phone" when value is null or "android": Phone = PlatformType.Android; return null;
            case "--phone" when value is "ios": Phone = PlatformType.Ios; return null;
            case "--phone": return $"There is no phone \"{value}\". There are android and ios.";
            default: return $"{name} is not understood. There are:\n{Help}";
        }
    }
}
