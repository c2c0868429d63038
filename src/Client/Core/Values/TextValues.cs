/*
 * Turns the strings and numbers of tables into typed values and puts colour tags and unbreakable
 * spaces into label texts. Numbers are read with the invariant culture, so the same table gives
 * the same values on each device. Bad input mostly throws with the offending value in the message;
 * ToBool on a string just answers false, and TryToColor reports failure for callers that have a
 * colour to fall back on.
 */
using System.Globalization;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Core.Values;

/// <summary>Reads what tables and developers write, and colours texts.</summary>
public static class TextValues
{
    /// <summary>
    /// Other texts, such as "0", "yes" or an empty one, count as false and do not throw.
    /// </summary>
    public static bool ToBool(this string text) => text == "1" || text.Equals("true", StringComparison.OrdinalIgnoreCase);

    public static bool ToBool(this int value) => value is 0 or 1 ? value == 1 : throw new ArgumentOutOfRangeException(nameof(value), value, "1または0ではありません");

    public static int ToInt(this string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value
        : throw new FormatException("パラメーターに整数値を指定してください。value:" + text);

    /// <summary>
    /// A sign may be written, but "-1" and numbers above 4294967295 do not fit and throw.
    /// </summary>
    public static uint ToUint(this string text) => uint.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value
        : throw new FormatException("パラメーターに正の整数値を指定してください。value:" + text);

    /// <summary>
    /// A comma separates groups here and is not a decimal sign: "1.5" gives 1.5, but "1,5" gives
    /// 15.
    /// </summary>
    public static float ToFloat(this string text) => float.TryParse(text, NumberStyles.Any, CultureInfo.InvariantCulture, out var value) ? value
        : throw new FormatException("パラメーターに小数値を指定してください。value:" + text);

    public static Color ToColor(this string text) => text.TryToColor(out var color) ? color
        : throw new ArgumentOutOfRangeException(nameof(text), "色の指定が#rrggbb形式か#rrggbbaa形式になっていません。指定のcolor:" + text);

    public static bool TryToColor(this string? text, out Color color)
    {
        // The parse only proves that everything after # is a hex digit, and its number is dropped.
        // Null fails the first pattern, so it yields false, as do "#12345" by its length and
        // "#12345G" by its last digit.
        var isColor = text is ['#', ..] && text.Length is 7 or 9 && uint.TryParse(text.AsSpan(1), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out _);
        color = isColor ? Color.Hex(text) : default;
        return isColor;
    }

    /// <summary>The text with a tag that labels understand.</summary>
    public static string ToColorString(this string text, Color color)
    {
        // The lowest byte is written first and the top one left out: a packed 0xFF3366CC becomes
        // the tag CC6633.
        var packed = color.WithAlpha(1).Packed;
        return $"<color=#{packed & 255:X2}{packed >> 8 & 255:X2}{packed >> 16 & 255:X2}>{text}</color>";
    }

    /// <inheritdoc cref="ToColorString(string, Color)"/>
    public static string ToColorString(this int value, Color color) => value.ToString(CultureInfo.InvariantCulture).ToColorString(color);

    /// <summary>Lets no line break between its words.</summary>
    public static string KeepOnOneLine(this string text) => text.Replace(' ', '\u00A0');

    /// <summary>Up to the first such character.</summary>
    public static string GetTargetString(this string text, char character) => text.Split(character)[0];
}
