using Hidamari.Engine.Containers;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Streams;

namespace Hidamari.Engine.Frames;

/// <summary>
/// Everything that lives in one frame loop: clock, waiting flows, scenes and their components. It needs no window: a test or a
/// measurement steps it as fast as it can, with simulated time. Everything here belongs to the thread that made it.
/// </summary>
public sealed class World : IDisposable
{
    const int MostFixedSteps = 5;

    [ThreadStatic] static World? onThread;
    static readonly AsyncLocal<World?> flowing = new();

    readonly SynchronizationContext? outerContext = SynchronizationContext.Current;
    readonly List<Action>[] systems = [.. Enum.GetValues<FramePhase>().Select(_ => new List<Action>())];
    readonly CancellationTokenSource end = new();
    double unsteppedTime;

    static World() => FrameStreams.Connect();

    /// <param name="start">Given for simulated runs, which then repeat themselves on any machine.</param>
    public World(DateTimeOffset? start = null)
    {
        Tasks = new() { KeepsOrder = start != null };
        Clock = new Clock(start ?? DateTimeOffset.UtcNow);
        Chance = new Chance(start?.GetHashCode() ?? Random.Shared.Next());
        Scenes = new Scenes(this);
        Content = new ContentLibrary(this);
        onThread = this;
        flowing.Value = this;
        SynchronizationContext.SetSynchronizationContext(Tasks);
    }

    /// <summary>The world of the running code, also on the workers that it started.</summary>
    public static World Current => onThread ?? flowing.Value
        ?? throw new InvalidOperationException("No frame loop runs here. Make a World first.");

    public static World? CurrentOrNone => onThread ?? flowing.Value;

    /// <summary>None on workers.</summary>
    internal static World? OnThread => onThread;

    public Clock Clock { get; }
    public Chance Chance { get; }
    public FrameTasks Tasks { get; }
    public Scenes Scenes { get; }
    public ContentLibrary Content { get; }

    /// <summary>What the player does; a window or a test hands it in.</summary>
    public PlayerInput Input { get; } = new();
    internal ComponentSteps Steps { get; } = new();
    internal Destruction Destruction { get; } = new();

    /// <summary>A failure that nobody waited for, raised on the thread on which it happened.</summary>
    public event Action<Exception>? Failed;

    internal void TellFailed(Exception exception) => Failed?.Invoke(exception);

    /// <summary>Raised with the fixed step's length, after the components' fixed steps: contacts are found here.</summary>
    public event Action<float>? FixedStepped;

    /// <summary>Lets an engine service take part in every frame, in order of registration. Disposing the result ends it.</summary>
    public IDisposable Every(FramePhase phase, Action step)
    {
        systems[(int)phase].Add(step);
        return new Registration(() => systems[(int)phase].Remove(step));
    }

    /// <summary>All of a frame but its drawing. Whoever draws calls <see cref="EndFrame"/> afterwards.</summary>
    public void BeginFrame(double seconds, Action? handInput = null)
    {
        if (Tasks.KeepsOrder) Tasks.StandStill();
        Clock.Advance(seconds);
        Run(FramePhase.Begin);
        if (handInput != null) Guarded.Run(handInput);

        Steps.RunUpdates();
        Run(FramePhase.Tasks);
        Run(FramePhase.Animation);

        unsteppedTime = Math.Min(unsteppedTime + Clock.Delta, MostFixedSteps * Clock.FixedStep + 1e-6);
        while (unsteppedTime >= Clock.FixedStep)
        {
            unsteppedTime -= Clock.FixedStep;
            Steps.RunFixed();
            Run(FramePhase.FixedStep);
            FixedStepped?.Invoke(Clock.FixedStep);
        }

        Steps.RunLate();
        Run(FramePhase.End);
        Destruction.Run();
    }

    public void EndFrame() => Run(FramePhase.Drawn);

    /// <summary>Tells the components that the player looks elsewhere.</summary>
    public void TellFocusLost() => Steps.TellFocusLost();

    /// <summary>One whole frame without a picture, in simulated time.</summary>
    public void Step(double seconds = Clock.FixedStep, Action? handInput = null)
    {
        if (!Tasks.KeepsOrder) Tasks.StandStill();
        BeginFrame(seconds, handInput ?? Input.BeginFrame);
        EndFrame();
    }

    /// <summary>Steps in simulated time until the flow is over, and hands on its failure.</summary>
    public void RunUntil(Task flow, double longestSeconds = 60)
    {
        var end = Clock.RealTime + longestSeconds;
        while (!flow.IsCompleted)
        {
            if (Clock.RealTime > end) throw new TimeoutException($"Not over after {longestSeconds} simulated seconds.");
            Step();
        }
        flow.GetAwaiter().GetResult();
    }

    /// <inheritdoc cref="RunUntil(Task, double)"/>
    public T RunUntil<T>(Task<T> flow, double longestSeconds = 60)
    {
        RunUntil((Task)flow, longestSeconds);
        return flow.GetAwaiter().GetResult();
    }

    void Run(FramePhase phase)
    {
        Tasks.Run(phase);
        var steps = systems[(int)phase];
        for (var i = 0; i < steps.Count; i++) Guarded.Run(steps[i]);
    }

    /// <summary>For what waits elsewhere, such as on a timer, and would keep everything here in memory.</summary>
    public CancellationToken Ended => end.Token;

    /// <summary>Ends everything that lives here.</summary>
    public void Dispose()
    {
        end.Cancel();
        Scenes.DestroyAll();
        Destruction.Run();
        if (onThread == this) onThread = null;
        if (flowing.Value == this) flowing.Value = null;
        if (SynchronizationContext.Current == Tasks) SynchronizationContext.SetSynchronizationContext(outerContext);
    }

    sealed class Registration(Action end) : IDisposable
    {
        Action? end = end;

        public void Dispose()
        {
            end?.Invoke();
            end = null;
        }
    }
}
