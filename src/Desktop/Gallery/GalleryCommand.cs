using Hidamari.Engine.Driving;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Input;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;

namespace Hidamari.Desktop.Gallery;

/// <summary>Draws exhibits to pictures, or opens one in a window to try it out.</summary>
static class GalleryCommand
{
    static readonly string folder = Path.Combine("artifacts", "gallery");
    static (int Width, int Height) size = (540, 960);

    static readonly IExhibit[] all = [.. typeof(GalleryCommand).Assembly.GetTypes()
        .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(IExhibit)))
        .Select(type => (IExhibit)Activator.CreateInstance(type)!)
        .OrderBy(exhibit => exhibit.Name, StringComparer.Ordinal)];

    public static int Run(string[] arguments)
    {
        if (arguments is ["art", ..])
        {
            ArtSheets.Draw(folder, arguments.ElementAtOrDefault(1));
            return 0;
        }
        var live = arguments.Contains("--live");
        if (arguments.FirstOrDefault(argument => argument.StartsWith("--size=", StringComparison.Ordinal)) is { } shape && !TryReadSize(shape[7..])) return 2;
        var wanted = arguments.FirstOrDefault(argument => !argument.StartsWith('-'));
        var chosen = all.Where(exhibit => wanted == null || exhibit.Name.StartsWith(wanted, StringComparison.Ordinal)).ToArray();
        if (chosen.Length == 0)
        {
            Console.Error.WriteLine($"There is no exhibit {wanted}. There are: {string.Join(", ", all.Select(exhibit => exhibit.Name))}.");
            return 2;
        }
        if (!PackCommand.BuildApart(OwnServer.Content)) return 1;
        OwnServer.FindShippedFiles();
        if (live) return Browse(wanted == null ? null : chosen[0]);
        var failures = 0;
        foreach (var exhibit in chosen) failures += Draw(exhibit);
        return failures == 0 ? 0 : 1;
    }

    static bool TryReadSize(string text)
    {
        if (text.Split('x') is [var x, var y] && int.TryParse(x, out var width) && int.TryParse(y, out var height) && Math.Min(width, height) > 0)
        {
            size = (width, height);
            return true;
        }
        Console.Error.WriteLine($"{text} is no size; write it like --size=1280x720.");
        return false;
    }

    /// <summary>One exhibit, or the menu of all: there a click opens one and Escape comes back.</summary>
    static int Browse(IExhibit? only)
    {
        using var window = Window.Open(new("Gallery"));
        var next = only;
        while (true)
        {
            using var host = new GameHost(window) { KeepsWindow = true };
            if (next == null) GalleryMenu.BuildAsync(host, [.. all.Select(exhibit => exhibit.Name)], name => Leave(host, all.First(exhibit => exhibit.Name == name))).Forget();
            else next.BuildAsync(host).Forget();
            if (next != null) Console.WriteLine($"{next.Name} is open.");
            var shown = next;
            next = null;
            if (shown != null && only == null) host.World.Every(FramePhase.Begin, () => { if (host.Input.Events.Any(e => e is InputEvent.Key { Code: KeyCode.Escape, Down: false })) Leave(host, null); });
            left = false;
            host.Run();
            if (!left) return 0;
            next = chosen;
        }
    }

    static bool left;
    static IExhibit? chosen;

    static void Leave(GameHost host, IExhibit? next)
    {
        (left, chosen) = (true, next);
        AppLife.Of(host.World).Quit();
    }

    /// <summary>An exhibit that fails or logs an error counts.</summary>
    static int Draw(IExhibit exhibit)
    {
        var errors = new List<string>();
        void Keep(LogEntry entry)
        {
            if (entry.Kind is LogKind.Error or LogKind.Exception) errors.Add($"{entry.Message}\n{entry.Trace}");
        }
        Log.Written += Keep;
        try { Picture(exhibit); }
        catch (Exception e) { errors.Add(e.ToString()); }
        Log.Written -= Keep;
        foreach (var error in errors) Console.Error.WriteLine($"{exhibit.Name}: {error}");
        return errors.Count > 0 ? 1 : 0;
    }

    static void Picture(IExhibit exhibit)
    {
        using var host = new GameHost(Window.Open(new(exhibit.Name, size.Width, size.Height, IsHidden: true)), new(2026, 4, 1, 3, 0, 0, TimeSpan.Zero));
        host.World.RunUntil(exhibit.BuildAsync(host));
        host.Skip(exhibit.Seconds);
        Save(host, exhibit.Name);
        var last = exhibit.Seconds;
        foreach (var seconds in exhibit.LaterSeconds)
        {
            host.Skip(seconds - last);
            Save(host, $"{exhibit.Name}-{seconds:000.##}");
            last = seconds;
        }
    }

    static void Save(GameHost host, string name)
    {
        var path = Path.Combine(folder, name + ".png");
        host.TakePicture().Save(path);
        foreach (var fault in TextFit.Faults(host.World)) Console.Error.WriteLine($"{name}: {fault}");
        Console.WriteLine(path);
    }
}
