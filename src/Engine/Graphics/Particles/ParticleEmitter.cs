using System.Numerics;

namespace Hidamari.Engine.Graphics.Particles;

/// <summary>
/// Gives birth to particles and moves them. They live in the room that the list's transform describes when they are drawn; the
/// emitter has a place in it, so that a moving one leaves a trail.
/// </summary>
public sealed partial class ParticleEmitter(ParticleSettings settings)
{
    const float RehearsalStep = 1 / 20f;

    Particle[] particles = [];
    float time, unborn;

    public ParticleSettings Settings { get; set; } = settings;

    /// <summary>From the emitter's own units to the room of the particles.</summary>
    public Matrix3x2 Place { get; set; } = Matrix3x2.Identity;

    /// <summary>0 = pause.</summary>
    public float SimulationSpeed { get; set; } = 1;

    /// <summary>A point of the room to which all particles fly in the end.</summary>
    public Vector2? Target { get; set; }

    /// <summary>Raised for each particle that reaches the target. It still counts as living: <see cref="Count"/> is 1 at the last one.</summary>
    public event Action? Arrived;

    public int Count { get; private set; }
    public bool IsEmitting { get; private set; }
    public bool IsPlaying => IsEmitting || Count > 0;

    /// <summary>Begins a pass; what still lives goes on.</summary>
    public void Play()
    {
        var isFresh = !IsPlaying;
        (IsEmitting, time, unborn) = (true, 0, 0);
        if (!isFresh || !Settings.StartsFull || !Settings.IsLoop) return;
        for (var left = Settings.Life.High; left > 0; left -= RehearsalStep) Step(RehearsalStep);
    }

    /// <summary>No more births; what lives goes on.</summary>
    public void StopEmitting() => IsEmitting = false;

    /// <summary>Everything is gone at once. An emitter that was playing goes on to give birth.</summary>
    public void Clear() => Count = 0;

    public void Emit(int count)
    {
        for (; count > 0; count--) Bear(0);
    }

    public void Update(float seconds)
    {
        if (seconds * SimulationSpeed > 0 && IsPlaying) Step(seconds * SimulationSpeed);
    }

    void Step(float seconds)
    {
        Move(seconds);
        if (IsEmitting) Emit(seconds);
    }

    void Emit(float seconds)
    {
        var settings = Settings;
        var from = time;
        time += seconds;
        unborn += settings.Rate * Math.Min(seconds, settings.IsLoop ? seconds : Math.Max(0, settings.Duration - from));
        // Spread over the step, or they would fly in clumps.
        for (; unborn >= 1; unborn--) Bear((unborn - 1) / settings.Rate);
        foreach (var burst in settings.Bursts)
        {
            // Each pass of a loop has its own bursts; the very first moment counts.
            var at = settings.IsLoop && settings.Duration > 0 ? burst.Time + MathF.Max(0, MathF.Ceiling((from - burst.Time) / settings.Duration)) * settings.Duration : burst.Time;
            if (at >= from && at < time) Emit(burst.Count);
        }
        if (settings.IsLoop && settings.Duration > 0) time %= settings.Duration;
        else if (!settings.IsLoop && time >= settings.Duration) IsEmitting = false;
    }

    void Move(float seconds)
    {
        var settings = Settings;
        var slowing = MathF.Exp(-settings.Drag * seconds);
        var push = settings.Gravity * seconds;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref particles[i];
            particle.Age += seconds;
            particle.Velocity = particle.Velocity * slowing + push;
            particle.Position += particle.Velocity * seconds;
            particle.Rotation += particle.Spin * seconds;
        }
        // A listener may clear or play this very emitter, hence no loop over a fixed count.
        for (var i = 0; i < Count; i++)
        {
            if (particles[i].Age < particles[i].Life) continue;
            if (Target != null) Arrived?.Invoke();
            if (i >= Count) return;
            Array.Copy(particles, i + 1, particles, i, Count - i - 1);
            Count--;
            i--;
        }
    }
}
