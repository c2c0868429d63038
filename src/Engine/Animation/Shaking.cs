using System.Numerics;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Animation;

/// <summary>The jolt of a crash: swings to and fro that grow smaller until all is back in its place.</summary>
public static class Shaking
{
    /// <summary>So far a swing may turn from the way straight back, in radians.</summary>
    const float MostTurn = MathF.PI / 2;

    /// <summary>Whatever else moves the target meanwhile keeps its effect.</summary>
    /// <param name="strength">Length of the first swing, in units of the target's parent.</param>
    /// <param name="swingsPerSecond">Each lands somewhere else.</param>
    public static Tween Shake(this Transform target, float seconds, float strength, int swingsPerSecond = 10)
    {
        var halts = Halts(strength, Math.Max(2, (int)(seconds * swingsPerSecond)));
        var last = Vector3.Zero;
        return Tween.Run(target, seconds, t =>
        {
            var at = t * (halts.Length - 1);
            var from = Math.Min((int)at, halts.Length - 2);
            var now = Vector3.Lerp(halts[from], halts[from + 1], Ease.OutQuad.Apply(at - from));
            target.LocalPosition += now - last;
            last = now;
        }, Ease.Linear);
    }

    static Vector3[] Halts(float strength, int swings)
    {
        var halts = new Vector3[swings + 1];
        var angle = Chance.Shared.NextSingle() * MathF.Tau;
        for (var i = 1; i < swings; i++, angle += MathF.PI + (Chance.Shared.NextSingle() * 2 - 1) * MostTurn)
            halts[i] = new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0) * (strength * (1 - (i - 1f) / (swings - 1)));
        return halts;
    }
}
