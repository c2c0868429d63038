using System.Numerics;

namespace Hidamari.Engine.Skeletons;

/// <summary>Keeps a foot where it stands while the way of the figure bends. In the air, or when the figure halts, it comes back to its place.</summary>
struct Foothold
{
    /// <summary>Seconds in which most of the way back is done; and how far aside a leg can stand, as a share of the step forwards that set it down.</summary>
    const float Return = .05f, Stretch = .8f;

    Vector2 way, aside;
    float step, longest;

    /// <summary>Where the foot is, seen from the body.</summary>
    /// <param name="now">Where a step of one unit leads now.</param>
    /// <param name="to">The step as the motion has it: it shrinks while the foot stands and the body goes on.</param>
    public Vector2 Step(Vector2 now, float to, float seconds)
    {
        if (to >= step)
        {
            aside *= MathF.Exp(-seconds / Return);
            longest = Math.Abs(to);
        }
        else aside += (way - now) * step;
        (way, step) = (now, to);
        var most = Stretch * longest * now.Length();
        if (aside.LengthSquared() > most * most) aside *= most / aside.Length();
        return now * to + aside;
    }
}
