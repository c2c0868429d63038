/*
 * Bends linear progress from 0 to 1 into the course that an Ease names.
 */
namespace Hidamari.Engine.Animation;

/// <summary>The course of a change from 0 to 1. Out-quad is the house's usual one.</summary>
public enum Ease { OutQuad, Linear, InSine, OutCubic, OutQuint, InOutSine, OutBack, InQuad }

public static class Eases
{
    /// <summary>
    /// OutQuad takes the default arm: .5 gives .75. OutBack passes 1 before it settles: .5 gives
    /// about 1.09.
    /// </summary>
    public static float Apply(this Ease ease, float t) => ease switch
    {
        Ease.Linear => t,
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(t * MathF.PI)) / 2,
        Ease.InQuad => t * t,
        Ease.OutCubic => 1 - MathF.Pow(1 - t, 3),
        Ease.OutQuint => 1 - MathF.Pow(1 - t, 5),
        Ease.OutBack => 1 + 2.70158f * MathF.Pow(t - 1, 3) + 1.70158f * MathF.Pow(t - 1, 2),
        _ => 1 - (1 - t) * (1 - t),
    };
}
