/*
 * Checks how the time since the end of the tutorial is divided into days and nights, and how the
 * scheduler reports the change between them. The test times are seconds after Start, handed to the
 * clock as server time by Set. The repository works out the cycle for a moment, and the scheduler
 * is given the current and the next one before its OnUpdate looks at the clock.
 */
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Users;
using Hidamari.Engine.Frames;
using Hidamari.Game.Hud.Clock;
using Hidamari.Protocol;
using R3;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class ClockTests : IDisposable
{
    /// <summary>
    /// A Unix time in seconds. It is also the end of the tutorial in the user data, so the first
    /// day begins here.
    /// </summary>
    const long Start = 1704078000;

    readonly World world = new();
    readonly AppDateTime time = new();
    readonly TimeCycleRepository repository;

    public ClockTests()
    {
        var user = new UserData(new());
        user.Update(new ApiResponseBase { Shared = new() { ApiUserData = new() { User = new() { TutorialEndAt = Start } } } });
        repository = new(time, user, null!, new MainSceneLocalSaveData());
        Set(0);
    }

    public void Dispose() => world.Dispose();

    void Set(long secondsAfterStart)
    {
        time.UpdateFromServerTime(At(secondsAfterStart));
        world.Step();
    }

    static DateTime At(long secondsAfterStart) => DateTimeUtility.ConvertUnixTimeToJstDateTime(Start + secondsAfterStart);

    /// <summary>
    /// At 700 cycle 1 is running, and one later is cycle 2. Even cycles are days, so it is Day,
    /// number 2 / 2 = 1, beginning at 2 * 600 = 1200.
    /// </summary>
    [Theory]
    [InlineData(599, 0, TimeCycle.Day, 0, 0, 0)]
    [InlineData(600, 0, TimeCycle.Night, 0, 1, 600)]
    [InlineData(1200, 0, TimeCycle.Day, 1, 2, 1200)]
    [InlineData(100, 1, TimeCycle.Night, 0, 1, 600)]
    [InlineData(700, 1, TimeCycle.Day, 1, 2, 1200)]
    public void Days_and_nights_take_ten_minutes_each(long now, int later, TimeCycle kind, long day, long cycle, long start) =>
        Assert.Equal(new(cycle, day, At(start), At(start + 600), kind), repository.GetTimeCycle(At(now), later));

    [Fact]
    public void A_late_frame_changes_once_to_what_holds_then()
    {
        var clock = new DayNightScheduler(repository, null!, null!, new());
        var changes = new List<TimeCycle>();
        clock.OnTimeCycleChanged.Subscribe(changes.Add);
        clock.SetCurrentCycleTime(repository.GetCurrentTimeCycleData());
        clock.SetNextCycleTime(repository.GetNextTimeCycleData());
        // Taken before the change, since this token belongs to the running cycle and is cancelled
        // when that ends.
        var work = clock.CancellationTokenSourceProperty.Value.Token;

        Set(300);
        clock.OnUpdate();
        // Half of 600 seconds has gone. The rest is rounded to tens, so 297 also counts as 300 and
        // a little lost time does no harm.
        Assert.Equal((.5f, 300, false), (MathF.Round(clock.NextToggleCycleTimeRate.CurrentValue, 2), (int)Math.Round(clock.SecondsUntilNextCycle.CurrentValue / 10.0) * 10, work.IsCancellationRequested));
        // By 1900 the changes at 600, 1200 and 1800 have all been missed. Only the night that
        // holds now is reported, and the second update adds nothing.
        Set(1900);
        clock.OnUpdate();
        clock.OnUpdate();
        Assert.Equal([TimeCycle.Night], changes);
        Assert.True(work.IsCancellationRequested);
    }

    /// <summary>
    /// Length alone does not decide: 1210 seconds from night to night count as a long absence,
    /// while 1680 seconds from night to day do not.
    /// </summary>
    [Theory]
    [InlineData(650, 1240, false)]    // under ten minutes
    [InlineData(650, 1860, true)]     // night to night: a day went by
    [InlineData(100, 1000, false)]    // day to night in a quarter of an hour
    [InlineData(100, 1801, true)]     // day to the night after the next
    [InlineData(1100, 2780, false)]   // night to day
    [InlineData(100, 1901, true)]     // more than half an hour
    public void A_whole_day_without_the_player_is_noticed(long from, long to, bool isLong) =>
        Assert.Equal(isLong, new DayNightScheduler(repository, null!, null!, new()).IsLeavingReward(At(from), At(to)));
}
