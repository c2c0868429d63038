/*
 * Connect replaces R3's global defaults, so that streams without a provider of their own follow
 * the current World. Frame callbacks are gathered per world and moved on in its task phase; timers
 * are async loops that wait in the world's Tasks for its clock. Both take World.Current when they
 * are registered or created and stay with that world from then on.
 */
using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using R3;

namespace Hidamari.Engine.Streams;

/// <summary>Ties the observable streams to the frame loop: frame operators count its frames, timers follow its scaled time.</summary>
public static class FrameStreams
{
    internal static void Connect()
    {
        ObservableSystem.DefaultFrameProvider = new LoopFrames();
        ObservableSystem.DefaultTimeProvider = new LoopTime();
        ObservableSystem.RegisterUnhandledExceptionHandler(Unobserved.Report);
    }

    /// <summary>Ends the subscription with the component.</summary>
    public static T AddTo<T>(this T subscription, Component owner) where T : IDisposable
    {
        owner.Own(subscription);
        return subscription;
    }

    sealed class LoopFrames : FrameProvider
    {
        /// <summary>
        /// The first registration for a world creates its Items, whose constructor hooks Run into
        /// the task phase. The weak key lets the list go together with its world.
        /// </summary>
        static readonly ConditionalWeakTable<World, Items> items = [];

        public override long GetFrameCount() => World.CurrentOrNone?.Clock.Frame ?? 0;

        public override void Register(IFrameRunnerWorkItem callback) => items.GetValue(World.Current, static w => new Items(w)).Add(callback);

        sealed class Items
        {
            readonly List<IFrameRunnerWorkItem> all = [], coming = [];
            readonly World world;

            public Items(World world)
            {
                this.world = world;
                world.Every(FramePhase.Tasks, Run);
            }

            public void Add(IFrameRunnerWorkItem item) => coming.Add(item);

            void Run()
            {
                // A callback may register another one while RemoveAll walks the list. That one
                // waits in coming and joins at the next Run, so the list never changes under the
                // walk.
                all.AddRange(coming);
                coming.Clear();
                all.RemoveAll(item => !MoveNext(item));
            }

            bool MoveNext(IFrameRunnerWorkItem item)
            {
                // False drops the item from the list. An exception is reported and drops it too,
                // and the items after it still run.
                try { return item.MoveNext(world.Clock.Frame); }
                catch (Exception e) { Unobserved.Report(e); return false; }
            }
        }
    }

    /// <summary>Scaled time of the loop, with timers that ring in its task phase.</summary>
    sealed class LoopTime : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => World.CurrentOrNone?.Clock.Now ?? base.GetUtcNow();
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;
        public override long GetTimestamp() => World.CurrentOrNone is { } world ? (long)(world.Clock.Time * TimeSpan.TicksPerSecond) : 0;
        public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) =>
            new LoopTimer(World.Current, callback, state, dueTime, period);
    }

    sealed class LoopTimer : ITimer
    {
        readonly World world;
        readonly TimerCallback callback;
        readonly object? state;
        int round;

        public LoopTimer(World world, TimerCallback callback, object? state, TimeSpan due, TimeSpan period)
        {
            (this.world, this.callback, this.state) = (world, callback, state);
            Change(due, period);
        }

        public bool Change(TimeSpan due, TimeSpan period)
        {
            // Only the loop with the latest number may ring. After a second Change round is 2, and
            // the loop that still waits with 1 leaves without a callback. An infinite due time
            // thus just stops the timer.
            var mine = ++round;
            if (due != Timeout.InfiniteTimeSpan) Run(mine, due.TotalSeconds, period).Forget();
            return true;
        }

        async Task Run(int mine, double due, TimeSpan period)
        {
            var next = world.Clock.Time + due;
            while (true)
            {
                await world.Tasks.Until(() => mine != round || world.Clock.Time >= next);
                if (mine != round) return;
                callback(state);
                // Zero rings once, and so does Timeout.InfiniteTimeSpan, which is minus one
                // millisecond.
                if (period <= TimeSpan.Zero) return;
                // Counted from the planned time, not from the late frame that rang: with a period
                // of 1, a ring planned for 1 that comes at 1.02 is followed by one at 2.
                next += period.TotalSeconds;
            }
        }

        public void Dispose() => round++;

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }
}
