using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Blurs;

/// <summary>What is far away gets out of focus.</summary>
public sealed class DepthOfField : PostProcessComponent
{
    RenderTarget? first, second;

    public DepthOfField() => (GaussianStart, GaussianEnd, GaussianMaxRadius) = (10, 30, 1);

    /// <summary>Nearer things are sharp. In hundredths of the way from the nearest place to the farthest.</summary>
    public float GaussianStart { get => Number(); set => Set(value, 0, 100); }

    /// <summary>From here on all is as soft as it gets.</summary>
    public float GaussianEnd { get => Number(); set => Set(value, 0, 100); }

    /// <summary>In hundredths of the picture's height; 0 leaves all sharp.</summary>
    public float GaussianMaxRadius { get => Number(); set => Set(value, 0, 2); }

    public override bool IsActive => GaussianMaxRadius > 0 && GaussianStart < 100;
    public override bool ReadsMarks => true;

    protected internal override void Render(EffectFrame frame)
    {
        RenderTarget across = frame.Fit(ref first, .5f), soft = frame.Fit(ref second, .5f);
        frame.Paint(Part(0), frame.Source, across);
        frame.Paint(Part(1), across.Texture, soft);
        Set(soft.Texture, "soft");
        frame.Step(Part(2));
    }

    public override void Dispose()
    {
        first?.Dispose();
        second?.Dispose();
        base.Dispose();
    }
}
