using System.Numerics;

namespace Hidamari.Engine.Effects;

public enum MotionBlurMode
{
    Simple, Advanced,

    /// <summary>What stands still in front of a moving thing stays sharp.</summary>
    AdvancedWithDepthSeparation
}

public enum MotionDebugMode { None, Velocity }

/// <summary>Smears what moves, as a camera does whose shutter is open for a while.</summary>
public sealed class MotionBlur : PostProcessComponent
{
    /// <summary>Frames of uneven length must not make the picture flicker.</summary>
    const float SecondsToFollow = .5f;

    /// <summary>After more, it was off.</summary>
    const float LongestFrame = .25f;

    double last;
    float open;

    public MotionBlur() => (Mode, Samples, ShutterSpeed, Threshold, ClampVelocity, NoiseMode) = (MotionBlurMode.Advanced, 6, 250, .001f, 1, BlurMode.Dither);

    public MotionBlurMode Mode { get => (MotionBlurMode)Number(); set => Set((int)value, 0, 2); }
    public int Samples { get => (int)Number(); set => Set(value, 1, 24); }
    public BlurMode NoiseMode { get => (BlurMode)Number(); set => Set((int)value, 0, 2); }
    public float Intensity { get => Number(); set => Set(value, 0, 2); }

    /// <summary>The shutter is open for one such part of a second.</summary>
    public int ShutterSpeed { get => (int)Number(); set => Set(value, 15, 1000); }

    /// <summary>Slower things stay sharp.</summary>
    public float Threshold { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Longest smear; 1 is a tenth of the picture.</summary>
    public float ClampVelocity { get => Number(); set => Set(value, 0, 1); }
    public MotionDebugMode DebugMode { get => (MotionDebugMode)Number(); set => Set((int)value, 0, 1); }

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
    }
}
