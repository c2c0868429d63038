/*
 * Tries the gallery in three ways. A driver reads, clicks and scrolls a long list in a simulated
 * host; two recordings of the same business day are compared byte by byte; and a real window is
 * worked with xdotool in a process of its own. Listen makes one recording per call, while WaitFor
 * and XDoTool serve the window test, which has to poll because the other process runs on the real
 * clock.
 */
using System.Diagnostics;
using Hidamari.Desktop.Gallery;
using Hidamari.Desktop.Gallery.Engine;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Sound;

namespace Hidamari.Desktop.Tests;

public sealed class GalleryTests : IClassFixture<ProjectFolder>
{
    [Fact]
    public void A_person_can_read_scroll_and_greet_the_guests()
    {
        using var host = new GameHost();
        host.World.RunUntil(new LongListExhibit().BuildAsync(host));
        var driver = new Driver(host);
        driver.Click("Guest 4,718");
        Assert.Equal("Hello, guest 4,718", driver.Read("greeting"));

        driver.Drag(new(270, 700), new(270, 200));
        driver.Pass(2);
        Assert.False(driver.Sees("Guest 4,712"));
        // The driver keeps trying until its time is up, so a row that cannot be clicked ends in a
        // TimeoutException; .2 keeps that wait short.
        Assert.Throws<TimeoutException>(() => driver.Click("Guest 1", longest: .2));
    }

    [Fact]
    public void Two_runs_of_a_business_day_sound_alike_to_the_sample()
    {
        var runs = new[] { Listen(), Listen() };
        // Two silent runs would be equal as well, so the first must hold some sound before the
        // comparison means anything.
        Assert.Contains(runs[0], sample => sample != 0);
        Assert.True(runs[0].AsSpan().SequenceEqual(runs[1]), "Something in the game draws its luck elsewhere than from Random.Shared, or reads the real clock.");
    }

    /// <summary>
    /// Begins each time with a new host at the same fixed hour, records 60 seconds of the game's
    /// time into a temporary file and returns its bytes.
    /// </summary>
    static byte[] Listen()
    {
        var path = Path.GetTempFileName();
        using var host = new GameHost(start: SimulatedMachine.Noon);
        host.World.RunUntil(new DayExhibit().BuildAsync(host));
        var sounds = SoundSystem.Of(host.World);
        // Leaving the using block closes the recording before the file is read. The property is
        // then cleared so that the sound system no longer holds a closed recording.
        using (sounds.Recording = new(sounds.Mixer, path)) host.Skip(60);
        sounds.Recording = null;
        // The first 44 bytes are dropped, so they cannot pass for sound in the check against
        // silence.
        var samples = File.ReadAllBytes(path)[44..];
        File.Delete(path);
        return samples;
    }

    /// <summary>Through the window system and a real mouse, as on a player's desk.</summary>
    [Fact, Trait("speed", "slow")]
    public void A_real_window_opens_an_exhibit_by_a_click_and_closes_it_by_a_key()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") != null, "needs a screen of the X window system");
        // Starts the program from the assembly that holds OwnServer. Its output is redirected
        // because its lines that end in "is open." tell the test what the click did.
        var start = new ProcessStartInfo("dotnet", [typeof(OwnServer).Assembly.Location, "gallery", "--live"]) { RedirectStandardOutput = true };
        using var gallery = Process.Start(start)!;
        try
        {
            var window = WaitFor(() => XDoTool("search", "--onlyvisible", "--name", "^Gallery$"));
            WaitFor(() => XDoTool("getwindowgeometry", window));
            var line = XDoTool("getwindowgeometry", "--shell", window).Split('\n');
            // Reads one value from lines of the form NAME=value, so "WIDTH=540" gives 540.
            int Number(string name) => int.Parse(line.First(l => l.StartsWith(name + "=", StringComparison.Ordinal))[(name.Length + 1)..]);
            var (width, height) = (Number("WIDTH"), Number("HEIGHT"));

            var opened = 0;
            gallery.OutputDataReceived += (_, line) => opened += line.Data?.EndsWith("is open.", StringComparison.Ordinal) == true ? 1 : 0;
            gallery.BeginOutputReadLine();

            // Both take a while, so a person tries again. Only whoever came back can open a second one.
            WaitFor(() =>
            {
                // Escape goes first to leave an exhibit that may be open, then the click follows.
                // The point is scaled to the window: 540 by 960 gives 270 across and 960 * 290 /
                // 1920 = 145 down.
                XDoTool("windowfocus", window, "key", "Escape", "mousemove", "--window", window, $"{width / 2}", $"{height * 290 / 1920}", "click", "1");
                Thread.Sleep(1000);
                return opened > 1 ? "yes" : "";
            });
        }
        finally
        {
            // Takes the children of the process along, so no window is left behind when the test
            // fails.
            gallery.Kill(entireProcessTree: true);
            gallery.WaitForExit();
        }
    }

    /// <summary>
    /// An empty answer means not yet. With 150 tries and 200 milliseconds between them it waits at
    /// least 30 seconds; the clicking loop sleeps another second per try and so gets about three
    /// minutes.
    /// </summary>
    static string WaitFor(Func<string> ask)
    {
        for (var i = 0; i < 150; i++)
        {
            if (ask() is { Length: > 0 } answer) return answer;
            Thread.Sleep(200);
        }
        throw new TimeoutException("The window gives no sign of life.");
    }

    static string XDoTool(params string[] arguments)
    {
        // The exit code is not looked at: a call that fails without output returns an empty
        // string, which WaitFor takes as a reason to ask again.
        using var tool = Process.Start(new ProcessStartInfo("xdotool", arguments) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        var answer = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        return answer.Trim();
    }
}
