using Hidamari.Engine.Effects.Blurs;
using System.Numerics;

namespace Hidamari.Engine.Effects.Places;

public enum MotionBlurMode
{
    Simple, Advanced,

    /// <summary>What stands still in front of a moving thing stays sharp.</summary>
    AdvancedWithDepthSeparation
}

public enum SampleCountMode
{
    Fixed,

    /// <summary>As many as the length of the smear needs.</summary>
    Dynamic
}

/// <summary>Shows what the effect works with in place of the picture.</summary>
public enum MotionDebugMode { None, Velocity, VelocityBW, VectorMotionTexture, NoiseTexture, DepthTexture, DynamicSampleCount }

/// <summary>Smears what moves, as a camera does whose shutter is open for a while.</summary>
public sealed class MotionBlur : PostProcessComponent
{
    /// <summary>Frames of uneven length must not make the picture flicker.</summary>
    const float SecondsToFollow = .5f;

    /// <summary>After more, it was off.</summary>
    const float LongestFrame = .25f;

    double last;
    float open;

    public MotionBlur()
    {
        (Mode, SampleCountMode, Samples, MinSampleCount, MaxSampleCount) = (MotionBlurMode.Advanced, SampleCountMode.Dynamic, 6, 2, 6);
        (ShutterSpeed, Threshold, ClampVelocity, DepthSeparationVelocityThreshold, NoiseMode) = (250, .001f, 1, .25f, BlurMode.Dither);
    }

    public MotionBlurMode Mode { get => (MotionBlurMode)Number(); set => Set((int)value, 0, 2); }
    public SampleCountMode SampleCountMode { get => (SampleCountMode)Number(); set => Set((int)value, 0, 1); }

    /// <summary>When their number is fixed, or the mode simple.</summary>
    public int Samples { get => (int)Number(); set => Set(value, 1, 24); }
    public int MinSampleCount { get => (int)Number(); set => Set(value, 0, 24); }
    public int MaxSampleCount { get => (int)Number(); set => Set(value, 2, 24); }
    public BlurMode NoiseMode { get => (BlurMode)Number(); set => Set((int)value, 0, 2); }

    /// <summary>New noise in every frame.</summary>
    public bool AnimateNoise { get => Number() > 0; set => Set(value); }

    /// <summary>The second time makes the smear smooth, and twice as long.</summary>
    public bool SkipSecondPass { get => Number() > 0; set => Set(value); }
    public float Intensity { get => Number(); set => Set(value, 0, 2); }

    /// <summary>The shutter is open for one such part of a second.</summary>
    public int ShutterSpeed { get => (int)Number(); set => Set(value, 15, 1000); }

    /// <summary>Slower things stay sharp.</summary>
    public float Threshold { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Longest smear; 1 is a tenth of the picture.</summary>
    public float ClampVelocity { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Things farther away by less are smeared together; 1 is a fifth of the picture's height.</summary>
    public float DepthSeparationThreshold { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Nearer things stay apart too.</summary>
    public bool DepthSeparationBothWays { get => Number() > 0; set => Set(value); }

    /// <summary>Things that are slower than the threshold stay apart whatever their distance; 1 is a tenth of the picture.</summary>
    public bool DepthSeparationVelocity { get => Number() > 0; set => Set(value); }
    public float DepthSeparationVelocityThreshold { get => Number(); set => Set(value, 0, 1); }

    public MotionDebugMode DebugMode { get => (MotionDebugMode)Number(); set => Set((int)value, 0, 6); }

    public override bool IsActive => Intensity > 0;
    public override bool ReadsMarks => true;

    protected internal override void Render(EffectFrame frame)
    {
        var seconds = (float)(frame.Time - last);
        last = frame.Time;
        if (seconds > LongestFrame) (seconds, open) = (1 / 60f, 0);
        if (seconds > 0)
        {
            var wanted = 1 / (ShutterSpeed * seconds);
            open = open == 0 ? wanted : float.Lerp(open, wanted, Math.Min(1, seconds / SecondsToFollow));
        }
        Set(new Vector2(open, 0), "shutter");
        base.Render(frame);
        if (!SkipSecondPass && DebugMode == MotionDebugMode.None) base.Render(frame);
    }
}
