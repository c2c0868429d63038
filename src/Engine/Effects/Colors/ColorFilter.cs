/*
 * Holds the settings for greying and sepia, two strengths that are set apart from each other.
 */
namespace Hidamari.Engine.Effects.Colors;

public enum SepiaModeType { Bright, Normal, Dark }

/// <summary>The picture as an old photograph.</summary>
public sealed class ColorFilter : PostProcessComponent
{
    public ColorFilter() => SepiaMode = SepiaModeType.Normal;

    public float GrayScaleStrength { get => Number(); set => Set(value, 0, 1); }
    public SepiaModeType SepiaMode { get => (SepiaModeType)Number(); set => Set((int)value, 0, 2); }
    public float SepiaStrength { get => Number(); set => Set(value, 0, 1); }

    /// <summary>
    /// Either strength is enough to make it active; the sepia mode alone does not.
    /// </summary>
    public override bool IsActive => GrayScaleStrength > 0 || SepiaStrength > 0;
}
