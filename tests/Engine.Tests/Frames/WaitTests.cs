/*
 * Checks how async flows, streams and scene loading follow the frames of a World. Flows start at
 * once, run to their first await and go on only as the world is stepped, so the tests start them,
 * step, and compare frame numbers or counts. Most use the world of the test instance; one makes
 * its own with a fixed start time.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using R3;

namespace Hidamari.Engine.Tests.Frames;

public sealed class WaitTests : IDisposable
{
    readonly World world = new();
    public void Dispose() => world.Dispose();

    [Fact]
    public void Flows_resume_on_the_loop_at_their_frame()
    {
        var thread = Environment.CurrentManagedThreadId;
        var frames = new List<int>();
        async Task Flow()
        {
            await Wait.NextFrame();
            frames.Add(world.Clock.Frame);
            await Task.Run(() => Thread.Sleep(1));
            // Work on the thread pool must hand the flow back to the thread that steps the world.
            Assert.Equal(thread, Environment.CurrentManagedThreadId);
            frames.Add(-1);
            var before = world.Clock.Frame;
            await Wait.Frames(3);
            frames.Add(world.Clock.Frame - before);
            await Wait.Seconds(.5);
        }
        var flow = Flow();
        while (!flow.IsCompleted)
        {
            world.Step();
            // Gives up the processor, so that the pool work can finish while the world turns.
            Thread.Sleep(0);
        }
        // Rethrows a failed assertion from inside the flow, which would otherwise stay hidden in
        // the task.
        flow.GetAwaiter().GetResult();
        Assert.Equal([1, -1, 3], frames);
    }

    [Fact]
    public void Slow_work_changes_nothing_in_a_simulated_run()
    {
        // Hides the field: this world starts at a given time and waits for outside work instead of
        // letting frames pass. So both loads arrive in frame 0, in the order they were asked for
        // and not in that of finishing.
        using var world = new World(DateTimeOffset.UnixEpoch);
        var arrived = new List<(string, int)>();
        async Task Load(string name, int milliseconds)
        {
            await world.Tasks.Outside(Task.Run(() => Thread.Sleep(milliseconds)));
            arrived.Add((name, world.Clock.Frame));
        }
        var all = Task.WhenAll(Load("slow", 250), Load("quick", 0));
        world.Step();
        Assert.True(all.IsCompletedSuccessfully);
        Assert.Equal([("slow", 0), ("quick", 0)], arrived);
    }

    [Fact]
    public void A_flow_takes_part_in_every_fixed_step()
    {
        var steps = 0;
        async Task Flow()
        {
            // Waits anew from inside each step, and must not miss the next one of the same frame.
            for (; ; steps++) await Wait.For(FramePhase.FixedStep);
        }
        Flow().Forget();
        // The counts fit steps of 1/60 s with the rest carried over: .051 gives 3, .055 still 3,
        // .075 gives 4. The long frame adds five, not the twelve that would fit, so catching up is
        // limited.
        foreach (var (seconds, expected) in new[] { (.051, 3), (.004, 3), (.02, 4), (.2, 9) })
        {
            world.Step(seconds);
            Assert.Equal(expected, steps);
        }
    }

    [Fact]
    public void Finishing_a_source_resumes_its_waiter_inside_the_call()
    {
        var source = new TaskCompletionSource();
        var resumed = false;
        async Task Flow() { await source.Task; resumed = true; }
        var flow = Flow();
        source.SetResult();
        // No step lies between SetResult and this check. Code that finishes a source must expect
        // the waiter to run before SetResult returns.
        Assert.True(resumed && flow.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_cancelled_wait_ends_as_cancelled_and_a_forgotten_failure_is_reported()
    {
        using var source = new CancellationTokenSource();
        var waiting = Wait.Seconds(10, source.Token);
        source.Cancel();
        world.Step();
        Assert.True(waiting.IsCanceled);

        var failures = new List<string>();
        world.Failed += e => failures.Add(e.Message);
        async Task Fail() { await Wait.NextFrame(); throw new InvalidOperationException("lost?"); }
        Fail().Forget();
        // A cancelled task is forgotten as well, but must not appear among the failures.
        waiting.Forget();
        world.Step();
        world.Step();
        Assert.Equal(["lost?"], failures);
    }

    [Fact]
    public void Streams_follow_frames_and_scaled_time()
    {
        var ticks = 0;
        var rings = 0;
        using var every = Observable.EveryUpdate().Subscribe(_ => ticks++);
        using var interval = Observable.Interval(TimeSpan.FromSeconds(1)).Subscribe(_ => rings++);
        world.Clock.Scale = 2;
        // 91 frames of 1/60 s at double speed are about 3.03 s, so the interval rings three times.
        // Updates count frames and ignore the scale.
        for (var i = 0; i < 91; i++) world.Step();
        Assert.InRange(ticks, 90, 91);
        Assert.Equal(3, rings);
    }

    [Fact]
    public void Scenes_open_side_by_side_or_alone()
    {
        world.Scenes.Register("system", s => s.Add(new SceneObject("header")));
        // Place(null) puts the object into the scene being built, with the same result as s.Add.
        world.Scenes.Register("title", s => new SceneObject("logo").Place(null));
        var system = world.RunUntil(world.Scenes.LoadAsync("system"));
        var title = world.RunUntil(world.Scenes.LoadAsync("title"));
        Assert.Equal(["system", "title"], world.Scenes.Open.Select(s => s.Name));
        Assert.Equal("logo", Assert.Single(title.Roots).Name);

        world.RunUntil(world.Scenes.LoadAsync("title", alone: true));
        // Loading alone closes the open scenes, the earlier "title" included.
        Assert.False(system.IsValid);
        Assert.Equal("title", Assert.Single(world.Scenes.Open).Name);
    }
}
