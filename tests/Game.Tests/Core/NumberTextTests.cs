/*
 * Checks how numbers are shortened for display, the integer arithmetic beside it, and StringRemap,
 * which builds one text from the matched parts of another. Cultures are passed explicitly where a
 * decimal point is read or written, so the machine's language does not matter.
 */
using System.Globalization;
using Hidamari.Client.Core.Values;

namespace Hidamari.Game.Tests.Core;

public sealed class NumberTextTests
{
    /// <summary>
    /// Digits are cut off, not rounded: 999999 stays 999K and does not become 1M. A value cut down
    /// to nothing loses its minus, and the largest amount stops at 999.99Sp.
    /// </summary>
    [Theory]
    [InlineData("1234567", "0.##", "1.23M")]
    [InlineData("999999", "G3", "999K")]
    [InlineData("999.6", "G3", "999")]
    [InlineData("-999999", "G3", "-999K")]
    [InlineData("-0.004", "0.##", "0")]
    [InlineData("1500", "F2", "1.50K")]
    [InlineData("1000000000000000000000000000", "0.##", "999.99Sp")]
    public void Amounts_are_cut_to_their_unit(string value, string format, string text) =>
        Assert.Equal(text, decimal.Parse(value, CultureInfo.InvariantCulture).ToStringWithUnit(format, provider: CultureInfo.InvariantCulture));

    [Fact]
    public void Counts_have_commas_and_an_end()
    {
        // The 3 is a least number of digits: 5 is filled up to 005, while 1234 keeps all four. The
        // plus appears only above the maximum, not at it.
        Assert.Equal(("-1,234,567", "005", "1,234", "999+", "999"),
            ((-1234567).ToStringWithComma(), 5.ToStringWithComma(3), 1234.ToStringWithComma(3), 1000.ToMaxOverString(999), 999.ToMaxOverString(999)));
        Assert.Equal(("1m", 3), (1234567L.ToStringWithUnit(), (-100).GetOrder()));
        // Filled with zeros from the left to five digits; the sign is dropped.
        Assert.Equal([0, 0, 4, 0, 7], (-407).SplitDigits(5));
    }

    /// <summary>
    /// 3.0000002 is the next float above 3 and must not become 4, while a real fraction such as 2.5
    /// still goes up.
    /// </summary>
    [Theory]
    [InlineData(3.0000002f, 3)]
    [InlineData(2.9999999f, 3)]
    [InlineData(2.5f, 3)]
    [InlineData(-2.5f, -2)]
    [InlineData(4000000, 4000000)]
    public void Rounding_noise_makes_no_further_whole(float value, int whole) => Assert.Equal(whole, AppMath.CeilToIntEpsilonSafely(value));

    [Fact]
    public void Whole_powers_are_exact()
    {
        Assert.Equal((1_000_000_000_000_000_000, 1, 18, 0), (AppMath.Pow10(18), AppMath.Pow(2, 0), AppMath.Log10(AppMath.Pow10(18)), AppMath.Log10(-50)));
        // As a float, 1.15 lies slightly below 1.15, so plain cutting would show 1.14.
        Assert.Equal("1.15", 1.15f.ToStringWithUnit(provider: CultureInfo.InvariantCulture));
    }

    [Fact]
    public void A_text_is_made_of_parts_of_another()
    {
        var path = new StringRemap(@"cat_(\d+)_(\w+)", "Cats/{1}/{0}");
        // The numbers count the captured groups from zero: {0} is 12 and {1} is sleep. The ending
        // .png is not part of the match and is left out.
        Assert.Equal("Cats/sleep/12", path.Remap("cat_12_sleep.png"));
        Assert.False(path.TryRemap("dog_12", out _));
        Assert.Throws<ArgumentException>(() => path.Remap("dog_12"));
    }
}
