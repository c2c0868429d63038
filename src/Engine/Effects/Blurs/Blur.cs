using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Blurs;

/// <summary>How the gaps between few samples are hidden.</summary>
public enum BlurMode { Raw, Noise, Dither }

/// <summary>Blurs along several directions, one after the other.</summary>
public sealed class Blur : PostProcessComponent
{
    public const int MaxSampleCount = 10;

    RenderTarget? first, second;

    public Blur()
    {
        (SampleCount, UseGaussian, FitAspect, Mode) = (3, true, true, BlurMode.Dither);
        (DownSampling, Dimension) = (1, 2);
    }

    public float Intensity { get => Number(); set => Set(value, 0, 1); }
    public int SampleCount { get => (int)Number(); set => Set(value, 1, MaxSampleCount); }

    /// <summary>How many times smaller the picture may get on the way, at full intensity.</summary>
    public int DownSampling { get => (int)Number(); set => Set(value, 1, 50); }
    public bool UseGaussian { get => Number() > 0; set => Set(value); }

    /// <summary>Its red and green push the samples aside.</summary>
    public Texture? ControlTexture
    {
        get => Picture();
        set
        {
            Set(value);
            Set(value != null, "IsControlled");
        }
    }
    public float DistortIntensity { get => Number(); set => Set(value, 0, 1); }

    /// <summary>The control texture is stretched over the picture; else it keeps its shape.</summary>
    public bool FitAspect { get => Number() > 0; set => Set(value); }
    public BlurMode Mode { get => (BlurMode)Number(); set => Set((int)value, 0, 2); }

    /// <summary>Number of directions, spread over half a turn.</summary>
    public int Dimension { get => (int)Number(); set => Set(value, 1, 5); }

    /// <summary>Degrees of the first one.</summary>
    public float Direction { get => Number(); set => Set(value, 0, 180); }

    public override bool IsActive => Intensity > 0 && (Mode != BlurMode.Raw || SampleCount > 1);

    protected internal override void Render(EffectFrame frame)
    {
        // The same length in pixels both ways.
        var even = frame.Height < frame.Width ? new Vector2(1, (float)frame.Width / frame.Height) : new((float)frame.Height / frame.Width, 1);
        var smaller = Dimension > 1 ? Math.Max(1, MathF.Floor(Intensity * DownSampling)) : 1;
        var from = frame.Source;
        for (var i = 0; i < Dimension; i++)
        {
            var (sin, cos) = MathF.SinCos((180f / Dimension * i + Direction) * (MathF.PI / 180));
            Set(new Vector2(cos, sin) * even * (Intensity * .3f / Dimension), "Way");
            if (smaller <= 1) frame.Step(Part(0));
            else
            {
                var onto = i % 2 == 0 ? frame.Fit(ref first, 1 / smaller) : frame.Fit(ref second, 1 / smaller);
                frame.Paint(Part(0), from, onto);
                from = onto.Texture;
            }
        }
        if (smaller > 1) frame.Show(from);
    }

    public override void Dispose()
    {
        first?.Dispose();
        second?.Dispose();
        base.Dispose();
    }
}
