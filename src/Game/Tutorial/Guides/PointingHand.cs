using System.Numerics;

namespace Hidamari.Game.Tutorial.Guides;

/// <summary>A hand that moves to what it points at and back, again and again, with rings that spread where it touches.</summary>
public static class PointingHand
{
    const float Way = 16, Period = .9f;

    /// <param name="tip">Where the finger ends.</param>
    /// <param name="angle">To the right from upwards.</param>
    public static SceneObject Build(RectTransform tip, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var way = new Vector2(sin, cos) * Way;
        var hand = Standing.At(PropSprites.Hand, 0, 0, 1.06f);
        hand.Transform.LocalAngle = -angle;
        var moving = new SceneObject("Hand", Place.Center(0, 0, 0, 0)) { new Animator { Plan = Pointing(way) }, new SceneObject("Move", Place.Center(0, 0, 0, 0)) { hand } };
        return new SceneObject("Pointer", tip) { moving };
    }

    static AnimatorPlan Pointing(Vector2 way) => AnimatorPlan.Of(new AnimatorState("Pointing", new Clip("Pointing", Period, loops: true)
    {
        ClipTrack.MoveX("Move", (0, 0), (Period * .45f, way.X), (Period, 0)), ClipTrack.MoveY("Move", (0, 0), (Period * .45f, way.Y), (Period, 0)),
    }));
}
