/*
 * Checks which log lines SlackReportManager keeps for a report and how LogFormatter writes them
 * out. The manager is a single static instance that listens to the global Log, so each test starts
 * by initializing it anew with room for five lines. The test keeps the settings object it handed
 * over and changes the room through it. The World supplies the frame numbers stored with the
 * lines.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Logging;
using Hidamari.Game.Debugging.Reports;

namespace Hidamari.Game.Tests.Debugging;

public sealed class ReportLogTests : IDisposable
{
    readonly World world = new();
    readonly SlackReportSettings settings = new("", "", "") { LogCount = 5 };

    public ReportLogTests() => SlackReportManager.Initialize(settings);

    public void Dispose() => world.Dispose();

    static SlackReportManager Manager => SlackReportManager.Instance!;

    static void Write(int from, int to)
    {
        for (var i = from; i <= to; i++) Log.Info($"{i}");
    }

    /// <summary>
    /// Joins the messages without a gap, so single digits as messages make the order readable as
    /// one string.
    /// </summary>
    string Kept(int count = 100) => string.Concat(Manager.GetLogEntities(count).Select(log => log.Condition));

    [Fact]
    public void The_newest_lines_stay_however_their_number_changes()
    {
        Write(1, 7);
        Assert.Equal(("34567", "345"), (Kept(), Kept(3)));
        Resize(3);
        Assert.Equal("567", Kept());
        Resize(4);
        Write(8, 9);
        // The three lines left, 5 to 7, survive the growth to four; then 8 and 9 push out only 5.
        Assert.Equal("6789", Kept());
        Resize(0);
        Write(1, 1);
        Assert.Equal("", Kept());

        void Resize(int count)
        {
            settings.LogCount = count;
            // The manager is told of the new count here, after the shared settings object has
            // changed.
            Manager.UpdateSettings();
        }
    }

    /// <summary>The game spares its listeners everything but exceptions; a report needs the rest.</summary>
    [Fact]
    public void Lines_of_all_kinds_and_threads_are_kept_with_their_frame()
    {
        // The flag is global, so it must be put back even if a step throws.
        Log.ExceptionsOnly = true;
        try
        {
            // Waiting for the task fixes the order of the lines, and the two steps after it
            // separate frame 0 from frame 2.
            Task.Run(() => Log.Warning("early")).Wait();
            world.Step();
            world.Step();
            Log.Info("own");
            Task.Run(() => Log.Warning("late")).Wait();
        }
        finally { Log.ExceptionsOnly = false; }
        Assert.Equal([("early", 0), ("own", 2), ("late", 2)], Manager.GetLogEntities(5).Select(log => (log.Condition, log.Frame)));
    }

    [Theory]
    [InlineData(1000, 1000, null)]
    [InlineData(1001, 1000, "LogCountにはMaxLogCount以下")]
    [InlineData(-1, 1000, "LogCountには0以上")]
    [InlineData(-1, -1, "MaxLogCountには0以上")]
    public void Impossible_numbers_are_refused_and_the_log_goes_on(int count, int most, string? complaint)
    {
        Write(1, 1);
        // With both numbers at -1 the complaint is about MaxLogCount, so that one is checked
        // first. A count equal to the maximum is allowed.
        var error = Record.Exception(() => SlackReportManager.Initialize(new("", "", "") { LogCount = count, MaxLogCount = most }));
        if (complaint == null) Assert.Null(error);
        else Assert.Contains(complaint, error!.Message);
        Assert.Equal(complaint == null ? "" : "1", Kept());
    }

    [Fact]
    public void The_file_has_its_parts_in_order()
    {
        var time = new DateTimeOffset(2026, 12, 18, 21, 5, 9, TimeSpan.FromHours(9));
        // The first entry has no stack trace and must leave no empty line for it. The second has
        // one that ends in a line break, which must not be doubled.
        EngineLog[] log = [new("Hot", "", LogKind.Info, time, 7), new("Boiled over", "at Pot\n", LogKind.Exception, time, 8)];
        // A missing additional log keeps its heading. Line endings are made equal on both sides,
        // so the platform does not matter.
        Assert.Equal("""
            ----- AdditionalLog -----


            ----- Device -----
            name: stove

            ----- OtherInfo -----
            Application running time: 61s
            Current time in device: 2026/12/18 21:05:09

            ----- ApplicationLog -----
            Hot
            Date:2026/12/18 21:05:09, Frame:7

            Boiled over
            at Pot
            Date:2026/12/18 21:05:09, Frame:8


            """.ReplaceLineEndings(), new LogFormatter(log, null, [new("Device", [new("name", "stove")])], 61, time).Create().ReplaceLineEndings());
    }
}
