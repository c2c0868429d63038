using System.Globalization;

namespace Hidamari.Client.Core.Values;

/// <summary>Numbers as the player reads them. Where no provider is given, those with a unit follow the device's culture.</summary>
public static class NumberTexts
{
    /// <summary>Thousands of coins and likes.</summary>
    public static IReadOnlyList<string> MoneyUnits { get; } = ["", "K", "M", "B", "T", "Qa", "Qi", "Sx", "Sp"];
    public static IReadOnlyList<string> CountUnits { get; } = ["", "k", "m", "g", "t", "p", "e", "z", "y", "r"];

    public static string ToStringWithComma(this int value) => value.ToString("#,0", CultureInfo.InvariantCulture);

    /// <summary>Rounded, as the device writes numbers.</summary>
    public static string ToStringWithComma(this float value) => value.ToString("#,0", CultureInfo.CurrentCulture);

    /// <summary>With at least so many digits.</summary>
    public static string ToStringWithComma(this int value, int maxOrder)
    {
        var digits = Math.Abs((long)value).ToString(new string('0', Math.Max(maxOrder - 1, 0)) + (maxOrder < 2 ? "0" : ",0"), CultureInfo.InvariantCulture);
        return value < 0 ? "-" + digits : digits;
    }

    /// <summary>What lies above the most that is counted shows as that with a plus sign.</summary>
    public static string ToMaxOverString(this int value, int maxNum, bool withComma = true) =>
        value > maxNum ? Text(maxNum, withComma) + "+" : Text(value, withComma);

    /// <inheritdoc cref="ToMaxOverString(int, int, bool)"/>
    public static string ToMaxOverString(this float value, float maxNum) => value > maxNum ? maxNum.ToStringWithComma() + "+" : value.ToStringWithComma();

    static string Text(int value, bool withComma) => withComma ? value.ToStringWithComma() : value.ToString(CultureInfo.InvariantCulture);

    /// <summary>How many digits the number has.</summary>
    public static int GetOrder(this int value) => Math.Abs((long)value).ToString(CultureInfo.InvariantCulture).Length;

    /// <summary>For numbers made of pictures: each digit from the first on, with zeros before them; 0 is always a single one.</summary>
    public static int[] SplitDigits(this int value, int minimumDigits = 1) => value == 0 ? [0]
        : [.. Math.Abs((long)value).ToString(CultureInfo.InvariantCulture).PadLeft(minimumDigits, '0').Select(digit => digit - '0')];

    /// <summary>Whole numbers, such as 1234567 as "1m".</summary>
    public static string ToStringWithUnit(this long value, string format = "D", long baseScale = 1000, IReadOnlyList<string>? units = null, IFormatProvider? provider = null)
    {
        CheckScale(baseScale >= 2, baseScale);
        var unit = 0;
        for (; value >= baseScale; unit++) value /= baseScale;
        return value.ToString(format, provider ?? CultureInfo.InvariantCulture) + (units ?? CountUnits)[unit];
    }

    /// <inheritdoc cref="ToStringWithUnit(long, string, long, IReadOnlyList{string}, IFormatProvider)"/>
    public static string ToStringWithUnit(this int value, string format = "D", int baseScale = 1000, IReadOnlyList<string>? units = null, IFormatProvider? provider = null) =>
        ((long)value).ToStringWithUnit(format, baseScale, units, provider);

    /// <summary>Such as 1234567 as "1.23M": cut, never rounded up, so that nobody seems to own more than he does.</summary>
    public static string ToStringWithUnit(this decimal value, string format = "0.##", decimal baseScale = 1000, IReadOnlyList<string>? units = null, IFormatProvider? provider = null)
    {
        CheckScale(baseScale > 1, baseScale);
        units ??= MoneyUnits;
        var unit = 0;
        for (; Math.Abs(value) >= baseScale && unit < units.Count - 1; unit++) value /= baseScale;
        var size = Math.Min(Math.Truncate(Math.Abs(value) * 100) / 100, 999.99m);
        // Three significant digits would turn 999.99 into an exponent.
        if (format == "G3" && size >= 999.5m) size = Math.Floor(size);
        return (size == 0 ? "0" : (Math.Sign(value) * size).ToString(format, provider)) + units[unit];
    }

    public static string ToStringWithUnit(this double value, string format = "0.##", double baseScale = 1000, IReadOnlyList<string>? units = null, IFormatProvider? provider = null) =>
        ((decimal)value).ToStringWithUnit(format, (decimal)baseScale, units, provider);

    /// <summary>Not by way of a double, which would make 1.14 of 1.15.</summary>
    public static string ToStringWithUnit(this float value, string format = "0.##", float baseScale = 1000, IReadOnlyList<string>? units = null, IFormatProvider? provider = null) =>
        ((decimal)value).ToStringWithUnit(format, (decimal)baseScale, units, provider);

    static void CheckScale(bool holds, object baseScale)
    {
        if (!holds) throw new ArgumentOutOfRangeException(nameof(baseScale), baseScale, "値は1より大きい数である必要があります。");
    }
}
