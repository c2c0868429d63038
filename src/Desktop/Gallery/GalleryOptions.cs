/*
 * Parses the command line into one options object, or gives none after a message about the first
 * word it cannot take. Read passes each argument to Take, which has Numbers parse what follows the
 * equals sign and lets the case patterns check count and range. A later argument replaces an
 * earlier one of the same kind.
 */
using System.Globalization;

namespace Hidamari.Desktop.Gallery;

/// <summary>What people write behind "./gallery".</summary>
sealed class GalleryOptions
{
    /// <summary>The beginning of the exhibits' names; none for all.</summary>
    public string? Wanted { get; private set; }

    public bool IsLive { get; private set; }
    public (int Width, int Height) Size { get; private set; } = (540, 960);

    /// <summary>From, to and number of pictures.</summary>
    public double[]? Strip { get; private set; }

    /// <summary>Left, top, width and height in the window.</summary>
    public double[]? Part { get; private set; }

    public double[]? Sound { get; private set; }

    /// <returns>None after saying what cannot be understood.</returns>
    public static GalleryOptions? Read(string[] arguments)
    {
        var options = new GalleryOptions();
        foreach (var argument in arguments)
        {
            if (options.Take(argument)) continue;
            Console.Error.WriteLine($"{argument} is not understood. There are --live, --size=1280x720, --strip=0,2.5,24, --part=100,300,240,240 and --sound=60.");
            return null;
        }
        return options;
    }

    bool Take(string argument)
    {
        // Without exactly one equals sign there are no numbers, and the cases that demand some do
        // not match.
        var numbers = argument.Split('=') is [_, var values] ? Numbers(values) : [];
        switch (argument.Split('=')[0])
        {
            case "--live": IsLive = true; return true;
            case "--size" when numbers is [>= 1, >= 1]: Size = ((int)numbers[0], (int)numbers[1]); return true;
            case "--strip" when numbers is [var from, var to, >= 1] && from <= to: Strip = numbers; return true;
            case "--part" when numbers is [_, _, >= 1, >= 1]: Part = numbers; return true;
            case "--sound" when numbers is [> 0]: Sound = numbers; return true;
            // Stands behind the known options, so one with bad numbers, such as --size=0x720, is
            // refused here instead of being taken for an exhibit's name.
            case ['-', ..]: return false;
            default: Wanted = argument; return true;
        }
    }

    /// <summary>
    /// Both "540x960" and "540,960" give 540 and 960. One part that is negative or no number
    /// empties the whole result.
    /// </summary>
    static double[] Numbers(string text)
    {
        var numbers = text.Split(',', 'x').Select(part => double.TryParse(part, CultureInfo.InvariantCulture, out var number) && number >= 0 ? number : double.NaN).ToArray();
        return numbers.Any(double.IsNaN) ? [] : numbers;
    }
}
