using System.Diagnostics;
using Hidamari.ContentPack.Building;

namespace Hidamari.Desktop;

/// <summary>Builds the content that the server hands out, with a line that tells how far it is.</summary>
static class PackCommand
{
    public static int Run(string folder)
    {
        try
        {
            var gaps = Build(folder).Gaps;
            foreach (var gap in gaps) Console.WriteLine(gap);
            return 0;
        }
        catch (PackMistakesException mistakes)
        {
            Console.Error.WriteLine(mistakes.Message);
            return 1;
        }
        catch (Exception fault) when (Cause(fault) is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The restaurant cannot be prepared. {Cause(fault).Message}");
            return 1;
        }
    }

    /// <summary>Many files are written at once, and on a full disk they fail together.</summary>
    static Exception Cause(Exception fault) => fault is AggregateException many ? many.Flatten().InnerExceptions[0] : fault;

    /// <summary>In a process of its own: drawing everything takes gigabytes of memory, which a game would keep as long as it runs.</summary>
    /// <returns>False when it failed and said why.</returns>
    public static bool BuildApart(string folder) => SecondProcess.Run(["pack", folder], isThrifty: true).Succeeded;

    public static PackResult Build(string folder)
    {
        var clock = Stopwatch.StartNew();
        var shown = -1L;
        var progress = new ProgressLine(step =>
        {
            // Nothing can be written over in a log.
            if (Console.IsErrorRedirected) return;
            var now = clock.ElapsedMilliseconds / 100;
            if (step.Done < step.Total && Interlocked.Exchange(ref shown, now) == now) return;
            Console.Error.Write($"\rPreparing the restaurant: {step.Done * 100 / step.Total,3} %");
        });
        var result = PackBuilder.BuildAsync(folder, progress).GetAwaiter().GetResult();
        Console.Error.WriteLine($"{(Console.IsErrorRedirected ? "" : "\r")}The restaurant is ready ({clock.Elapsed.TotalSeconds:0.0} s).          ");
        return result;
    }

    sealed class ProgressLine(Action<PackProgress> show) : IProgress<PackProgress>
    {
        public void Report(PackProgress value) => show(value);
    }
}
