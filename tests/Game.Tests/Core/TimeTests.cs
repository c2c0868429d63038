/*
 * Checks the game's clock and the conversions between Unix seconds and Japan time, which is nine
 * hours ahead of UTC. AppDateTime takes its time from a response header and moves on only with the
 * frames of the World, so the test steps that world by hand. The static conversions and LeftTime
 * need no world.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Engine.Frames;

namespace Hidamari.Game.Tests.Core;

public sealed class TimeTests : IDisposable
{
    readonly World world = new();
    public void Dispose() => world.Dispose();

    [Fact]
    public void The_clock_follows_the_server_and_stands_still_within_a_frame()
    {
        var clock = new AppDateTime();
        Assert.Throws<InvalidOperationException>(() => clock.Now);
        void Answer(long seconds) => clock.UpdateFromHeader(new Dictionary<string, string> { ["server-time"] = seconds.ToString() });

        Answer(1704078000);   // 2024-01-01 03:00:00 UTC
        world.Step(2.5);
        // 03:00 UTC is 12:00 in Japan, and the 2.5 seconds stepped since the answer are added to
        // it.
        Assert.Equal(new(2024, 1, 1, 12, 0, 2, 500), clock.Now);
        Answer(2240524800);   // beyond what 32 bits hold
        // The second answer has arrived, but no frame has passed, so the year must still be the
        // old one.
        Assert.Equal(2024, clock.Now.Year);
        world.Step(1);
        Assert.Equal(new(2040, 12, 31, 9, 0, 1), clock.Now);
    }

    [Theory]
    [InlineData(0, "1970-01-01 09:00:00")]
    [InlineData(-1, "1970-01-01 08:59:59")]
    [InlineData(1704078000, "2024-01-01 12:00:00")]
    public void Unix_seconds_and_Japan_time_agree(long seconds, string japan)
    {
        var time = DateTimeUtility.ConvertStringToDateTime(japan);
        Assert.Equal(time, DateTimeUtility.ConvertUnixTimeToJstDateTime(seconds));
        Assert.Equal(seconds, DateTimeUtility.ConvertJstDateTimeToUnixTime(time));
        // Half a second more must not change the whole second. A negative time gets nothing added,
        // so rounding before 1970 is left open.
        Assert.Equal(seconds, DateTimeUtility.ConvertJstDateTimeToUnixTime(time.AddMilliseconds(seconds < 0 ? 0 : 500)));
    }

    [Fact]
    public void Times_that_the_other_side_cannot_name_give_nothing()
    {
        // The condition is false only if the call fails and also leaves the default in its out
        // value.
        Assert.False(DateTimeUtility.TryConvertUnixTimeToJstDateTime(long.MaxValue, out var japan) || japan != default);
        Assert.False(DateTimeUtility.TryConvertJstDateTimeToUnixTime(DateTime.MinValue, out var seconds) || seconds != 0);
        Assert.True(DateTimeUtility.TryConvertJstDateTimeToUnixTime(new(2024, 1, 1, 12, 0, 0), out seconds));
        Assert.Equal(1704078000, seconds);
    }

    [Theory]
    [InlineData(-5, LeftTimeUnit.Minutes, 0)]
    [InlineData(59, LeftTimeUnit.Minutes, 59)]
    [InlineData(60, LeftTimeUnit.Hours, 1)]
    [InlineData(1500, LeftTimeUnit.Day, 1)]
    public void Left_time_has_one_unit(int minutes, LeftTimeUnit unit, int value)
    {
        // 1500 minutes are 25 hours and count as 1 day, without the hour left over. Five minutes
        // too late counts as 0 minutes, not as -5.
        var left = new LeftTime(TimeSpan.FromMinutes(minutes));
        Assert.Equal((unit, value), (left.Unit, left.DisplayValue));
    }
}
