/*
 * Turns the command line into one of three jobs: drawing art sheets, opening a window, or writing
 * files for the chosen exhibits. Run settles the options, the matching exhibits and the content
 * pack in that order and returns 2 when nothing can be chosen, 1 when preparing or an exhibit
 * fails, and 0 otherwise. Draw opens a host of its own for one exhibit and makes sound, a strip or
 * pictures of it; sound wins over a strip, and a strip over pictures. Written paths go to standard
 * output, errors to standard error.
 */
using System.Globalization;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Sound;

namespace Hidamari.Desktop.Gallery;

/// <summary>Draws exhibits to pictures, film strips and sound files, or opens one in a window to try it out.</summary>
static class GalleryCommand
{
    static readonly string folder = Path.Combine("artifacts", "gallery");

    public static int Run(string[] arguments)
    {
        if (arguments is ["art", ..])
        {
            ArtSheets.Draw(folder, arguments.ElementAtOrDefault(1));
            return 0;
        }
        if (GalleryOptions.Read(arguments) is not { } options || Showing.Find(options.Wanted) is not { Length: > 0 } chosen) return 2;
        if (!CheckedPack.Prepare()) return 1;
        if (options.IsLive) return LiveGallery.Run(options.Wanted == null ? null : chosen[0]);
        // Count goes through all exhibits, so one that fails does not keep the rest from being
        // drawn, as a check that stops early would.
        return chosen.Count(showing => !Draw(showing, options)) == 0 ? 0 : 1;
    }

    /// <returns>False for an exhibit that fails or logs an error.</returns>
    static bool Draw(Showing showing, GalleryOptions options)
    {
        var errors = new List<string>();
        void Keep(LogEntry entry)
        {
            if (entry.Kind is LogKind.Error or LogKind.Exception) errors.Add($"{entry.Message}\n{entry.Trace}");
        }
        // Subscribed before the host opens, so errors logged while building count too. It has to
        // be taken off again after the catch, or errors of the next exhibit would also land in
        // this list.
        Log.Recorded += Keep;
        try
        {
            using var host = showing.Open(options.Size.Width, options.Size.Height);
            if (options.Sound is [var seconds]) Record(host, showing.Name, seconds);
            else if (options.Strip != null) Save(new FilmStrip(host).Take(options.Strip, options.Part), showing.Name + "-strip");
            else TakePictures(host, showing);
        }
        catch (Exception e) { errors.Add(e.ToString()); }
        Log.Recorded -= Keep;
        foreach (var error in errors) Console.Error.WriteLine($"{showing.Name}: {error}");
        return errors.Count == 0;
    }

    static void TakePictures(GameHost host, Showing showing)
    {
        var last = 0.0;
        foreach (var seconds in showing.Exhibit.LaterSeconds.Prepend(showing.Exhibit.Seconds))
        {
            // The times count from the start of the run but Skip takes a span: 2 and then 2.15
            // skip 2 and 0.15 seconds. LaterSeconds must therefore ascend.
            host.Skip(seconds - last);
            // The first picture has the plain name; one at 2.15 seconds gets "-002.15" behind it.
            // The invariant culture keeps the point from becoming a comma.
            var name = last == 0 ? showing.Name : string.Create(CultureInfo.InvariantCulture, $"{showing.Name}-{seconds:000.##}");
            Save(host.TakePicture(), name);
            // Text that does not fit is only reported; it does not make the exhibit fail.
            foreach (var fault in TextFit.Faults(host.World)) Console.Error.WriteLine($"{name}: {fault}");
            last = seconds;
        }
    }

    static void Save(Snapshot picture, string name)
    {
        var path = Path.Combine(folder, name + ".png");
        picture.Save(path);
        Console.WriteLine(path);
    }

    /// <summary>What a player would hear.</summary>
    static void Record(GameHost host, string name, double seconds)
    {
        var path = Path.Combine(folder, name + ".wav");
        Directory.CreateDirectory(folder);
        var sounds = SoundSystem.Of(host.World);
        // The using closes the recording as soon as the time has been skipped, before the path is
        // printed.
        using (sounds.Recording = new(sounds.Mixer, path)) host.Skip(seconds);
        sounds.Recording = null;
        Console.WriteLine(path);
    }
}
