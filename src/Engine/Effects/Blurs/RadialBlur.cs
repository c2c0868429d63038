using System.Numerics;

namespace Hidamari.Engine.Effects.Blurs;

/// <summary>The picture rushes out of a point, and its colours part.</summary>
public sealed class RadialBlur : PostProcessComponent
{
    public RadialBlur() => (SampleCount, RadialCenter, Mode, ChromaticAberration) = (3, new(.5f), BlurMode.Dither, .5f);

    public int SampleCount { get => (int)Number(); set => Set(value, 1, 16); }
    public float Intensity { get => Number(); set => Set(value, 0, 1); }

    /// <summary>As parts of the picture, from its upper left corner.</summary>
    public Vector2 RadialCenter { get => Pair(); set => Set(value); }
    public BlurMode Mode { get => (BlurMode)Number(); set => Set((int)value, 0, 2); }
    public float ChromaticAberration { get => Number(); set => Set(value, 0, 1); }

    public override bool IsActive => Intensity > 0 && (Mode != BlurMode.Raw || SampleCount > 1);

    protected internal override void Render(EffectFrame frame)
    {
        if (ChromaticAberration > 0) frame.Step(Part(0));
        frame.Step(Part(1));
    }
}
