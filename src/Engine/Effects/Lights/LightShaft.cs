using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Lights;

/// <summary>Bright places throw rays away from a light.</summary>
public sealed class LightShaft : PostProcessComponent
{
    const int BestQuality = 4;

    RenderTarget? shafts;

    public LightShaft() => (MaxIterations, Quality, MaxDistance, MinDistance, Contrast, Source) = (64, 2, 12, .4f, 1, new(.2f, -.15f));

    public int MaxIterations { get => (int)Number(); set => Set(value, 1, 128); }

    /// <summary>Each step down halves the picture in which the rays are drawn.</summary>
    public int Quality { get => (int)Number(); set => Set(value, 1, BestQuality); }

    /// <summary>How long the rays are, and how far from a bright place they begin, in tenths of the picture's height.</summary>
    public float MaxDistance { get => Number(); set => Set(value, 0, 100); }
    public float MinDistance { get => Number(); set => Set(value, 0, 100); }

    /// <summary>Higher: only the brightest places shine.</summary>
    public float Contrast { get => Number(); set => Set(value, 0, 10); }
    public float Intensity { get => Number(); set => Set(value, 0, 1); }

    /// <summary>The light, as parts of the picture from its upper left corner; it may lie outside.</summary>
    public Vector2 Source { get => Pair(); set => Set(value); }

    public override bool IsActive => Intensity > 0;

    protected internal override void Render(EffectFrame frame)
    {
        var rays = frame.Fit(ref shafts, 1f / (1 << BestQuality - Quality));
        frame.Paint(Part(0), frame.Source, rays);
        Set(rays.Texture, "rays");
        frame.Step(Part(1));
    }

    public override void Dispose()
    {
        shafts?.Dispose();
        base.Dispose();
    }
}
