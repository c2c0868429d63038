using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Effects.Colors;

public enum VignetteBlendMode { Mul, Add, Lerp }

/// <summary>Changes the light towards the edges, as lenses do: by their tube, which cuts it off, and by their glass, which dims it softly.</summary>
public sealed class AdvancedVignette : PostProcessComponent
{
    public AdvancedVignette()
    {
        (BlendMode, BlendColor, CorrectionAspect, Center) = (VignetteBlendMode.Mul, Color.Black, true, new(.5f));
        ScaleWidth = ScaleHeight = MechanicalRadius2 = MechanicalInvSmoothness = MechanicalScale = NaturalCosFactor = NaturalCosPower = NaturalCosScale = 1;
    }

    public VignetteBlendMode BlendMode { get => (VignetteBlendMode)Number(); set => Set((int)value, 0, 2); }
    public Color BlendColor { get => Rgba(); set => Set(value); }
    public float BlendIntensity { get => Number(); set => Set(value, 0, 1); }

    /// <summary>Round whatever the shape of the picture is.</summary>
    public bool CorrectionAspect { get => Number() > 0; set => Set(value); }

    /// <summary>As parts of the picture, from its upper left corner.</summary>
    public Vector2 Center { get => Pair(); set => Set(value); }
    public float ScaleWidth { get => Number(); set => Set(value, .1f, 2); }
    public float ScaleHeight { get => Number(); set => Set(value, .1f, 2); }

    /// <summary>Squared; 1 reaches the middle of the upper edge.</summary>
    public float MechanicalRadius2 { get => Number(); set => Set(value, 0, 10); }
    public float MechanicalInvSmoothness { get => Number(); set => Set(value, 0, 10); }
    public float MechanicalScale { get => Number(); set => Set(value, 0, 10); }
    public float NaturalCosFactor { get => Number(); set => Set(value, 0, 10); }
    public float NaturalCosPower { get => Number(); set => Set(value, 0, 10); }
    public float NaturalCosScale { get => Number(); set => Set(value, 0, 10); }

    public override bool IsActive => BlendIntensity > 0 && MechanicalScale > 0 && NaturalCosScale > 0
        && !(BlendMode == VignetteBlendMode.Mul && BlendColor == Color.White) && !(BlendMode == VignetteBlendMode.Add && BlendColor == Color.Black);
}
