using Hidamari.Engine.Rendering;

namespace Hidamari.Client.Core.Platforms;

/// <summary>The player's choice between looks and speed.</summary>
public static class QualityUtility
{
    /// <summary>Halves the work of drawing; letters stay easy to read.</summary>
    const float LowDetail = .7f;

    public static void SetHighQuality() => Stage.Of(World.Current).Detail = 1;
    public static void SetLowQuality() => Stage.Of(World.Current).Detail = LowDetail;
}
