using System.Numerics;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Game.Hud.Header;

/// <summary>Particles that fly to an element, and word of the last one's arrival.</summary>
public sealed class HeaderParticleAttractor(ParticleEmitter emitter, RectTransform target) : Component
{
    public Action? OnFinish { get; set; }

    protected override void OnWake() => emitter.Arrived += () =>
    {
        if (emitter.Count <= 1 && !emitter.IsEmitting) OnFinish?.Invoke();
    };

    public void Play(Action? onFinish)
    {
        OnFinish = onFinish;
        Matrix3x2.Invert(Transform.Flat, out var fromCanvas);
        emitter.Target = Vector2.Transform(target.WorldRect.Center, fromCanvas);
        emitter.Play();
    }

    public void Stop()
    {
        emitter.StopEmitting();
        emitter.Clear();
        OnFinish?.Invoke();
    }

    /// <summary>Hidden half-way, the coins never arrive: whoever waits for them must go on all the same.</summary>
    protected override void OnDisable()
    {
        if (emitter.IsPlaying && !Object.IsEnding) Stop();
    }
}
