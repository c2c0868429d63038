using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Hidamari.Client.Core.Values;

/// <summary>Makes one text of another, such as the path of a picture of the name of a file.</summary>
/// <param name="inputPattern">What its groups catch goes into the output.</param>
/// <param name="outputFormat">With {0} for the first group.</param>
public sealed class StringRemap(string inputPattern, string outputFormat)
{
    readonly Regex input = new(inputPattern);

    public bool TryRemap(string inputString, [NotNullWhen(true)] out string? remapped)
    {
        var match = input.Match(inputString);
        remapped = match.Success ? string.Format(CultureInfo.InvariantCulture, outputFormat, [.. match.Groups.Values.Skip(1).Select(group => group.Value)]) : null;
        return match.Success;
    }

    public string Remap(string inputString) =>
        TryRemap(inputString, out var remapped) ? remapped : throw new ArgumentException("一致しない文字列。TryRemapの方をお使いください", nameof(inputString));
}
