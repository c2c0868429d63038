/*
 * Checks that the bench reads its command line strictly: a misspelt or incomplete command returns
 * 2, and options are found wherever they stand.
 */
using Hidamari.Desktop.Bench;

namespace Hidamari.Desktop.Tests;

public sealed class BenchOptionsTests
{
    [Theory]
    [InlineData("days abc")]
    [InlineData("days --levl 3")]
    [InlineData("growth 2 --level")]
    [InlineData("motion --seed --night")]
    [InlineData("weeks 1 2")]
    [InlineData("owned 3")]
    [InlineData("long puzzle soon")]
    public void Nothing_is_measured_by_a_misspelt_command(string written) => Assert.Equal(2, BenchCommand.Run(written.Split(' ')));

    [Fact]
    public void Options_come_in_any_order()
    {
        var options = Options.Read(["30", "--night", "--level", "12"], ["--seed", "--level"], ["--night", "--ends"])!;
        // The 30 and 12 that were written win over the fallbacks of 1, while --seed, which is
        // absent, gives its fallback 7.
        Assert.Equal((30, 12, 7, true, false), (options.First(1), options.Find("--level", 1), options.Find("--seed", 7), options.Has("--night"), options.Has("--ends")));
    }
}
