/*
 * Judges one field value at once and, where it fails, returns the wording that a validator's
 * Require puts into its report.
 */
using System.Text.RegularExpressions;

namespace Hidamari.Masters.Validation;

/// <summary>What became of a rule on a single field: nothing more where it holds, else the texts for the report.</summary>
public readonly record struct MasterRule(bool Holds, string Form = "", string Members = "")
{
    public static MasterRule Defined<TEnum>(string field, int value, bool isByte = false) where TEnum : struct, Enum
    {
        // Changes only the wording, not the check: an int-backed enum on a byte field is reported
        // with Convert.
        var widened = isByte && Enum.GetUnderlyingType(typeof(TEnum)) == typeof(int);
        return Enum.IsDefined((TEnum)Enum.ToObject(typeof(TEnum), value)) ? new(true)
            : new(false, widened ? $"IsDefined(Convert(this.{field}, Int32))" : $"IsDefined(this.{field})", $"{field} = {value}");
    }

    public static MasterRule Filled(string field, string? value) =>
        string.IsNullOrEmpty(value) ? new(false, $"Not(IsNullOrEmpty(this.{field}))", $"{field} = {value}") : new(true);

    /// <summary>
    /// Null fails without running the pattern, and a match anywhere in the text is enough unless
    /// the pattern is anchored.
    /// </summary>
    public static MasterRule Matches(string field, string? value, string pattern) =>
        value is not null && Regex.IsMatch(value, pattern) ? new(true) : new(false, $"IsMatch(this.{field}, \"{pattern}\")", $"{field} = {value}");
}
