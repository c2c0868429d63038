using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Blurs;

/// <summary>A soft glow: a blurred copy of the picture lies on it like light.</summary>
public sealed class Diffusion : PostProcessComponent
{
    RenderTarget? first, second;

    public Diffusion() => (Contrast, Scale) = (1, .5f);

    public float Contrast { get => Number(); set => Set(value, 0, 10); }
    public float Intensity { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Of the blurred copy: smaller is softer and cheaper.</summary>
    public float Scale { get => Number(); set => Set(value, .1f, .5f); }

    public override bool IsActive => Intensity > 0;

    protected internal override void Render(EffectFrame frame)
    {
        RenderTarget soft = frame.Fit(ref first, Scale), between = frame.Fit(ref second, Scale);
        frame.Paint(Part(0), frame.Source, soft);
        frame.Paint(Part(1), soft.Texture, between);
        frame.Paint(Part(2), between.Texture, soft);
        Set(soft.Texture, "soft");
        frame.Step(Part(3));
    }

    public override void Dispose()
    {
        first?.Dispose();
        second?.Dispose();
        base.Dispose();
    }
}
