using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Places;

/// <summary>Lines around things: where something nearer ends before something farther, and where they stand on the floor.</summary>
public sealed class ScreenSpaceOutlines : PostProcessComponent
{
    public ScreenSpaceOutlines()
    {
        (BaseColor, RobertsCrossMultiplier, DepthThreshold) = (Color.Black, 1, .1f);
        (NormalThreshold, SteepAngleThreshold, SteepAngleMultiplier) = (.5f, 1, 1);
        (ColorTraceStrength, ColorTraceKeepHue, FadeOutStartDepth) = (.15f, true, .003f);
    }

    /// <summary>Pixels.</summary>
    public int Thickness { get => (int)Number(); set => Set(value, 0, 5); }
    public Color BaseColor { get => Rgba(); set => Set(value); }
    public float RobertsCrossMultiplier { get => Number(); set => Set(value, 0, 20); }

    /// <summary>Smaller steps in distance get no line; 1 is a quarter of the picture's height.</summary>
    public float DepthThreshold { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Floor and upright things face ways that differ by 1: so 1 leaves out the lines between them.</summary>
    public float NormalThreshold { get => Number(); set => Set(value, 0, 1); }

    /// <summary>The floor is seen at a slant of 1, upright things at 0. Beyond this slant, steps in distance must be larger by the multiplier.</summary>
    public float SteepAngleThreshold { get => Number(); set => Set(value, 0, 20); }
    public float SteepAngleMultiplier { get => Number(); set => Set(value, 0, 20); }

    /// <summary>How much of the line's colour comes from the picture, and which of its sides.</summary>
    public float ColorTraceStrength { get => Number(); set => Set(value, 0, 1); }
    public bool ColorTraceKeepHue { get => Number() > 0; set => Set(value); }
    public bool ColorTraceKeepSaturation { get => Number() > 0; set => Set(value); }
    public bool ColorTraceKeepValue { get => Number() > 0; set => Set(value); }

    /// <summary>Lines get fainter between these two; 0 is the farthest place.</summary>
    public float FadeOutStartDepth { get => Number(); set => Set(value, 0, 1); }
    public float FadeOutEndDepth { get => Number(); set => Set(value, 0, 1); }

    public override bool IsActive => Thickness > 0;
    public override bool ReadsMarks => true;
}
