using System.Text.RegularExpressions;

namespace Hidamari.Client.Ui.Texts;

/// <summary>Lists in texts that people have written: lines that begin with a dot or a dash.</summary>
static partial class Bullets
{
    /// <summary>Lets what wraps begin below the words, not below the dot.</summary>
    /// <param name="size">Of the letters.</param>
    public static string Hang(string text, float size) => Line().Replace(text, FormattableString.Invariant($"・<indent={size}>$1</indent>"));

    [GeneratedRegex(@"^(?:・|- )(.+)$", RegexOptions.Multiline)]
    private static partial Regex Line();
}
