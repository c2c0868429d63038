using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using Hidamari.Desktop.Bench.Days;
using Hidamari.Desktop.Bench.Hands;
using Hidamari.Desktop.Bench.Motion;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Windows;

namespace Hidamari.Desktop.Bench;

/// <summary>
/// Measures what the game costs by itself. The machine's graphics library skips the painting, so the figures hold on machines without
/// a graphics card too; compare them only within one run.
/// </summary>
static class BenchCommand
{
    const int Count = 600, WarmUp = 300;

    public static int Run(string[] arguments)
    {
        if (arguments is ["first-picture"]) return FirstPicture();
        if (arguments is ["memory"]) return Memory();
        if (arguments is ["days", .. var rest]) return DaysCommand.Run(rest);
        if (arguments is ["hands", .. var rounds]) return HandsCommand.Run(rounds);
        if (arguments is ["weeks", .. var evenings]) return WeeksCommand.Run(evenings);
        if (arguments is ["owned"]) return OwnedCommand.Run();
        if (arguments is ["growth", .. var span]) return GrowthCommand.Run(span);
        if (arguments is ["motion", .. var what]) return MotionCommand.Run(what);
        if (arguments is ["long", var name, var length] && double.TryParse(length, CultureInfo.InvariantCulture, out var seconds)) return LongFrames.Run(name, seconds);
        if (arguments is ["paint"] or ["paint", _]) return PaintingCommand.Run(arguments[1..]);
        if (arguments is ["long", ..] or [_, _, ..])
        {
            Console.Error.WriteLine($"\"{string.Join(' ', arguments)}\" is not understood. ./bench --help tells what there is.");
            return 2;
        }
        var chosen = arguments is [var wanted] ? Showing.Find(wanted) : [];
        if (arguments.Length > 0 && chosen.Length == 0) return 2;
        if (!CheckedPack.Prepare()) return 1;
        foreach (var showing in chosen) Console.WriteLine(Frames(showing));
        if (chosen.Length > 0) return 0;
        Console.WriteLine(DrawingBenchmark.Run());
        foreach (var crowded in new IExhibit[] { new CrowdExhibit(), new FullFieldExhibit() }) Console.WriteLine(Frames(new(crowded, "ja")));
        Console.WriteLine(InAnotherProcess("memory"));
        Console.WriteLine(InAnotherProcess("first-picture"));
        return 0;
    }

    /// <summary>Ten seconds from the moment at which the gallery takes its picture: everything but the painting.</summary>
    static string Frames(Showing showing)
    {
        using var host = showing.Open(540, 960);
        host.Skip(showing.Exhibit.Seconds);
        // What is seen for the first time goes to the graphics card, which is no part of the frames that follow.
        for (var i = 0; i < WarmUp; i++) host.Frame();
        TouchMemory();
        var (times, bytes, collections) = (new double[Count], new long[Count], GC.CollectionCount(0));
        for (var i = 0; i < Count; i++)
        {
            // Workers have the time between two frames in a real run.
            host.World.Tasks.StandStill();
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            host.Frame();
            (times[i], bytes[i]) = (Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        collections = GC.CollectionCount(0) - collections;
        var slowest = showing.Exhibit.Seconds + (WarmUp + Array.IndexOf(times, times.Max())) / (double)GameHost.FramesPerSecond;
        Array.Sort(times);
        Array.Sort(bytes);
        return string.Create(CultureInfo.InvariantCulture,
            $"{showing.Name}: {times[Count / 2]:0.00} ms a frame, longest {times[^1]:0.0} ms at {slowest:0.0} s, {bytes[Count / 2]} bytes allocated, {collections} collections, {host.Picture.DrawCalls} draw calls");
    }

    /// <summary>The library that skips the painting keeps what every frame hands it. Memory that nobody has used yet may cost milliseconds.</summary>
    static unsafe void TouchMemory()
    {
        const int Block = 1 << 19;
        var blocks = new nint[Count * 200_000L / Block];
        for (var i = 0; i < blocks.Length; i++)
        {
            blocks[i] = (nint)NativeMemory.Alloc(Block);
            NativeMemory.Fill((void*)blocks[i], Block, 1);
        }
        foreach (var block in blocks) NativeMemory.Free((void*)block);
    }

    static string InAnotherProcess(string measurement) => SecondProcess.Run(["bench", measurement]).Output.Trim();

    /// <summary>Of a program that shows the restaurant and has done nothing else. The server, which belongs to it, counts too.</summary>
    static int Memory()
    {
        using var host = new GameHost(Window.Open(new("bench", 540, 960, IsHidden: true)));
        host.World.RunUntil(new FullFieldExhibit().BuildAsync(host));
        host.Skip(3);
        for (var i = 0; i < WarmUp; i++) host.Frame();
        Console.WriteLine($"memory: {Environment.WorkingSet >> 20} MB in the restaurant, {GC.GetTotalMemory(forceFullCollection: true) >> 20} MB of them objects in use");
        return 0;
    }

    /// <summary>Processor time too, which other work on the machine does not stretch.</summary>
    static int FirstPicture()
    {
        var start = Process.GetCurrentProcess().StartTime;
        string Now() => string.Create(CultureInfo.InvariantCulture, $"{(DateTime.Now - start).TotalSeconds:0.00} s ({Environment.CpuUsage.TotalTime.TotalSeconds:0.00} of work)");
        if (!CheckedPack.Prepare()) return 1;
        var looked = Now();
        using var host = new GameHost(Window.Open(new("bench", 540, 960, IsHidden: true)));
        host.Frame();
        var first = Now();
        var title = RunningGame.StartAsync(host.World);
        while (!title.IsCompleted)
        {
            host.World.Tasks.StandStill();
            host.Frame();
        }
        title.GetAwaiter().GetResult();
        Console.WriteLine($"start with a new player: content checked after {looked}, first picture after {first}, title after {Now()}");
        return 0;
    }
}
