using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Animation;

/// <summary>
/// A value on its way, in scaled time. It ends by itself, when it is killed, or with its target; whoever awaits it goes on in every
/// case, and a killed one stops where it stands.
/// </summary>
public sealed class Tween
{
    readonly Action<float> apply;
    readonly TaskCompletionSource over = new();
    readonly Func<float, float> course;
    readonly float duration, delay;
    float time;

    Tween(object? target, float duration, float delay, Func<float, float> course, Action<float> apply) =>
        (Target, this.duration, this.delay, this.course, this.apply) = (target, duration, delay, course, apply);

    public object? Target { get; }
    public bool IsOver { get; private set; }

    /// <summary>Runs from 0 to 1 along the course; the target is what <see cref="KillAll"/> finds it by and whose end it shares.</summary>
    public static Tween Run(object? target, float seconds, Action<float> apply, Ease ease = Ease.OutQuad, float delay = 0) =>
        Start(new(target, seconds, delay, t => ease.Apply(t), apply));

    /// <inheritdoc cref="Run(object?, float, Action{float}, Ease, float)"/>
    public static Tween Run(object? target, float seconds, Action<float> apply, Curve curve) =>
        Start(new(target, seconds, 0, curve.At, apply));

    public static Tween Value(object? target, float from, float to, float seconds, Action<float> apply, Ease ease = Ease.OutQuad, float delay = 0) =>
        Run(target, seconds, t => apply(from + (to - from) * t), ease, delay);

    static Tween Start(Tween tween)
    {
        Running.Of(World.Current).All.Add(tween);
        // What appears after the tweens of this frame took their step would be drawn once as it was before.
        if (tween.delay <= 0) tween.Step(0);
        return tween;
    }

    /// <summary>Stops without completing.</summary>
    public void Kill()
    {
        if (IsOver) return;
        IsOver = true;
        over.TrySetResult();
    }

    public static void KillAll(object target)
    {
        foreach (var tween in Running.Of(World.Current).All.ToArray())
            if (ReferenceEquals(tween.Target, target)) tween.Kill();
    }

    /// <summary>Ends without error when the token is cancelled; the tween then stops.</summary>
    public async Task WaitAsync(CancellationToken token = default)
    {
        await using var registration = token.Register(Kill);
        await over.Task;
    }

    public TaskAwaiter GetAwaiter() => over.Task.GetAwaiter();

    void Step(float delta)
    {
        if (IsOver) return;
        if (Target is EngineObject { IsDestroyed: true }) { Kill(); return; }
        time += delta;
        if (time < delay) return;
        var t = duration <= 0 ? 1 : Math.Min(1, (time - delay) / duration);
        try { apply(course(t)); }
        catch (Exception e)
        {
            Unobserved.Report(e);
            Kill();
            return;
        }
        if (t >= 1) Kill();
    }

    sealed class Running
    {
        static readonly ConditionalWeakTable<World, Running> worlds = [];
        public readonly List<Tween> All = [];

        public static Running Of(World world) => worlds.GetValue(world, static w =>
        {
            var running = new Running();
            w.Every(FramePhase.Animation, () => running.Step(w.Clock.Delta));
            return running;
        });

        void Step(float delta)
        {
            var count = All.Count;
            for (var i = 0; i < count; i++) All[i].Step(delta);
            All.RemoveAll(static t => t.IsOver);
        }
    }
}
