using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Engine.Rendering;

/// <summary>Particles in the world, in the object's own units.</summary>
public sealed class ParticleRenderer(params ParticleEmitter[] emitters) : Renderer
{
    public ParticleEmitter[] Emitters => emitters;
    public bool PlaysOnEnable { get; set; }

    /// <summary>Of all particles together, to let them fade before their time.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>How far from the object a particle can get, in its units.</summary>
    public float Reach { get; set; } = 10;

    public override Rect Bounds => WorldBox.Of(new Rect(0, 0, 0, 0).Grow(Reach), Transform.Flat);

    public void Play()
    {
        foreach (var emitter in emitters) emitter.Play();
    }

    /// <summary>No more births; what lives goes on.</summary>
    public void StopEmitting()
    {
        foreach (var emitter in emitters) emitter.StopEmitting();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (PlaysOnEnable) Play();
    }

    protected override void OnUpdate()
    {
        foreach (var emitter in emitters) emitter.Update(World.Clock.Delta);
    }

    protected override void Draw(DrawList list)
    {
        foreach (var emitter in emitters) emitter.Draw(list, Opacity);
    }
}
