using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects;

public enum ApplicationMethod
{
    PostEffect = 0,

    /// <summary>Shows the shade alone.</summary>
    Debug = 2
}

public enum SampleCountLevel { Low, Medium, High, VeryHigh }

/// <summary>Shades what lies close behind other things, where little light gets.</summary>
public sealed class AmbientOcclusion : LayerEffect
{
    public AmbientOcclusion()
    {
        (SampleCount, Tint, Radius, PowerExponent, Bias, Thickness) = (SampleCountLevel.Medium, Color.Black, 2, 1.8f, .05f, 1);
        (DownSampleScale, BlurEnabled, BlurRadius, BlurPasses, BlurSharpness) = (1, true, 3, 1, 15);
        (FadeStart, FadeLength) = (1, .5f);
    }

    public ApplicationMethod ApplyMethod { get => (ApplicationMethod)Number(); set => Set((int)value, 0, 2); }
    public SampleCountLevel SampleCount { get => (SampleCountLevel)Number(); set => Set((int)value, 0, 3); }
    public float Intensity { get => Number(); set => Set(value, 0, 5); }
    public Color Tint { get => Rgba(); set => Set(value); }

    /// <summary>How far shade reaches, in hundredths of the picture's height.</summary>
    public float Radius { get => Number(); set => Set(value, 0, 100); }
    public float PowerExponent { get => Number(); set => Set(value, 0, 16); }

    /// <summary>Things that are only this much nearer throw no shade; 1 is a tenth of the picture's height.</summary>
    public float Bias { get => Number(); set => Set(value, 0, .99f); }

    /// <summary>Thin things throw no shade on what lies far behind them.</summary>
    public float Thickness { get => Number(); set => Set(value, 0, 1); }
    public float DownSampleScale { get => Number(); set => Set(value, .1f, 1); }

    /// <summary>From this distance on, with 1 for the farthest, the shade fades to another strength.</summary>
    public float FadeStart { get => Number(); set => Set(value, 0, 1); }
    public float FadeLength { get => Number(); set => Set(value, .01f, 1); }
    public float FadeToIntensity { get => Number(); set => Set(value, 0, 1); }

    public bool BlurEnabled { get => Number() > 0; set => Set(value); }
    public int BlurRadius { get => (int)Number(); set => Set(value, 1, 4); }
    public int BlurPasses { get => (int)Number(); set => Set(value, 1, 4); }

    /// <summary>Keeps the shade of one thing from running over the edge of another.</summary>
    public float BlurSharpness { get => Number(); set => Set(value, 0, 20); }

    public override bool IsActive => Intensity > 0;
    public override bool ReadsMarks => true;

    protected internal override void Render(EffectFrame frame) => Render(frame, DownSampleScale, BlurEnabled ? BlurPasses : 0, "shade");
}
