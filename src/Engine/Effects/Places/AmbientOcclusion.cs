using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Places;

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
    /// <summary>The samples of following frames, in degrees and parts of their distance, together fill the gaps that each of them leaves.</summary>
    static readonly float[] turns = [60, 300, 180, 240, 120, 0], shifts = [0, .5f, .25f, .75f];

    /// <summary>After more seconds the last picture says nothing about this one.</summary>
    const double LongestFrame = .25;

    RenderTarget? now, before;
    double last = double.MinValue;
    bool hasBefore;
    int step;

    public AmbientOcclusion()
    {
        (SampleCount, Tint, Radius, PowerExponent, Bias, Thickness) = (SampleCountLevel.Medium, Color.Black, 2, 1.8f, .05f, 1);
        (DownSampleScale, BlurEnabled, BlurRadius, BlurPasses, BlurSharpness) = (1, true, 3, 1, 15);
        (FadeStart, FadeLength, FadeToTint, FadeToRadius, FadeToPowerExponent, FadeToThickness) = (1, .5f, Color.Black, 2, 1, 1);
        (FilterEnabled, FilterBlending, FilterResponse) = (true, .8f, .5f);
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

    /// <summary>From this distance on, with 1 for the farthest, the shade fades to another look.</summary>
    public float FadeStart { get => Number(); set => Set(value, 0, 1); }
    public float FadeLength { get => Number(); set => Set(value, .01f, 1); }
    public float FadeToIntensity { get => Number(); set => Set(value, 0, 1); }
    public Color FadeToTint { get => Rgba(); set => Set(value); }
    public float FadeToRadius { get => Number(); set => Set(value, 0, 100); }
    public float FadeToPowerExponent { get => Number(); set => Set(value, 0, 16); }
    public float FadeToThickness { get => Number(); set => Set(value, 0, 1); }

    public bool BlurEnabled { get => Number() > 0; set => Set(value); }
    public int BlurRadius { get => (int)Number(); set => Set(value, 1, 4); }
    public int BlurPasses { get => (int)Number(); set => Set(value, 1, 4); }

    /// <summary>Keeps the shade of one thing from running over the edge of another.</summary>
    public float BlurSharpness { get => Number(); set => Set(value, 0, 20); }

    /// <summary>Lets the shade settle over some frames, which is smoother than more samples in each.</summary>
    public bool FilterEnabled { get => Number() > 0; set => Set(value); }

    /// <summary>How much of it is kept from frame to frame.</summary>
    public float FilterBlending { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Higher: what moves drags less of its old shade along.</summary>
    public float FilterResponse { get => Number(); set => Set(value, 0, 1); }

    public override bool IsActive => Intensity > 0;
    public override bool ReadsMarks => true;

    protected internal override void Render(EffectFrame frame)
    {
        // A moment that is painted twice, such as for a picture of the screen, looks the same both times.
        if (frame.Time != last)
        {
            (step, now, before) = (step + 1, before, now);
            (last, hasBefore) = (frame.Time, frame.Time - last is > 0 and < LongestFrame);
        }
        Set(FilterEnabled ? new(turns[step % turns.Length] / 360, shifts[step / turns.Length % shifts.Length]) : Vector2.Zero, "pattern");
        Render(frame, DownSampleScale, BlurEnabled ? BlurPasses : 0, "shade");
    }

    protected override Texture Settle(EffectFrame frame, Texture layer)
    {
        if (!FilterEnabled) return layer;
        var known = before;
        frame.Fit(ref before, DownSampleScale);
        frame.Fit(ref now, DownSampleScale);
        Set(before!.Texture, "before");
        hasBefore &= known == before;
        Set(hasBefore, "hasBefore");
        frame.Paint(Part(4), layer, now!);
        return now!.Texture;
    }

    public override void Dispose()
    {
        now?.Dispose();
        before?.Dispose();
        base.Dispose();
    }
}
