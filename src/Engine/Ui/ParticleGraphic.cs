/*
 * Steps its emitters by the world's clock in each update and draws them when the interface is
 * painted. Only the opacity of the colour reaches the emitters, so its hue changes nothing here.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Particles;

namespace Hidamari.Engine.Ui;

/// <summary>Particles in an interface, in the element's own units around its pivot.</summary>
public sealed class ParticleGraphic : Graphic
{
    public ParticleGraphic(params ParticleEmitter[] emitters)
    {
        Emitters = emitters;
        // Touches pass to what lies behind the particles, unless the owner switches this on again.
        TakesTouches = false;
    }

    public ParticleEmitter[] Emitters { get; }
    public bool PlaysOnEnable { get; set; }

    public void Play()
    {
        foreach (var emitter in Emitters) emitter.Play();
    }

    /// <summary>So many from each, at once.</summary>
    public void Emit(int count)
    {
        foreach (var emitter in Emitters) emitter.Emit(count);
    }

    protected override void OnEnable()
    {
        if (PlaysOnEnable) Play();
    }

    protected override void OnUpdate()
    {
        foreach (var emitter in Emitters) emitter.Update(World.Clock.Delta);
    }

    protected override void Paint(DrawList list, Color color)
    {
        foreach (var emitter in Emitters) emitter.Draw(list, color.A);
    }
}
