using System.Globalization;

namespace Hidamari.Desktop.Bench;

/// <summary>What stands behind the name of a measurement, as in "growth 30 --level 20": how much of it, then options, with a number or without.</summary>
sealed class Options
{
    readonly Dictionary<string, int> given = [];
    int? amount;

    /// <summary>A measurement names all that it knows: Options.Read(arguments, ["--seed", "--level"], ["--night"]).</summary>
    /// <returns>None after saying what cannot be understood.</returns>
    public static Options? Read(string[] arguments, string[]? numbers = null, string[]? switches = null)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            var name = arguments[i];
            if (i == 0 && Number(name) is { } amount) options.amount = amount;
            else if (switches?.Contains(name) == true) options.given[name] = 1;
            else if (numbers?.Contains(name) != true) return Fault($"{name} is not understood. There are: {string.Join(", ", ["a number", .. numbers?.Select(option => option + " N") ?? [], .. switches ?? []])}.");
            else if (Number(arguments.ElementAtOrDefault(++i)) is { } number) options.given[name] = number;
            else return Fault($"{name} needs a number.");
        }
        return options;
    }

    public int First(int otherwise) => amount ?? otherwise;
    public int Find(string name, int otherwise) => given.GetValueOrDefault(name, otherwise);
    public bool Has(string name) => given.ContainsKey(name);

    static int? Number(string? text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : null;

    static Options? Fault(string sentence)
    {
        Console.Error.WriteLine(sentence);
        return null;
    }
}
