/*
 * Checks that trouble with the log file, a full disk or a file closed in the middle of an entry,
 * never reaches the code that logs.
 */
using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Tests.Logging;

public sealed class LogFileTests
{
    [Fact]
    public void Full_disk_costs_lines_and_nothing_else()
    {
        // Writing to this Linux device fails for lack of space. Where it is missing, the test is
        // skipped.
        Assert.SkipUnless(File.Exists("/dev/full"), "There is no full disk to try.");
        var file = new LogFile("/dev/full");
        for (var line = 0; line < 200; line++) Log.Info(new string('x', 100));
        file.Dispose();
    }

    [Fact]
    public void Whoever_logs_while_the_file_is_closed_does_not_fail_for_it()
    {
        LogFile? file = null;
        // Closes the file while an entry is being recorded. It is attached before the file exists,
        // hence the check for null.
        void Close(LogEntry entry) => file?.Dispose();
        Log.Recorded += Close;
        try
        {
            file = new(Path.GetTempFileName());
            Log.Info("The player quits.");
            // The entry that met the closed file is lost without an exception.
            Assert.Equal("", File.ReadAllText(file.Path));
        }
        finally
        {
            Log.Recorded -= Close;
            File.Delete(file!.Path);
        }
    }
}
