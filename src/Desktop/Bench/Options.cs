using System.Globalization;

namespace Hidamari.Desktop.Bench;

/// <summary>Numbers that stand behind the name of a measurement, as in "growth 30 --level 20".</summary>
static class Options
{
    public static int First(string[] arguments, int otherwise) => arguments is [var first, ..] && int.TryParse(first, out var number) ? number : otherwise;

    public static int Find(string[] arguments, string name, int otherwise) =>
        Array.IndexOf(arguments, name) is >= 0 and var at ? int.Parse(arguments[at + 1], CultureInfo.InvariantCulture) : otherwise;
}
