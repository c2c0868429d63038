using Hidamari.Engine.Frames;
using System.Numerics;

namespace Hidamari.Engine.Ui.Pointers;

/// <summary>How fast a finger moves what it drags. Nothing is heard of a finger that rests, so its speed is forgotten after a moment.</summary>
public struct DragSpeed
{
    const double Memory = .1;

    Vector2 speed;
    double lastMove;

    /// <param name="step">The way since the last frame, in any unit.</param>
    public void Add(Vector2 step, Clock clock)
    {
        speed = Vector2.Lerp(Now(clock), step / Math.Max(clock.Delta, 1e-3f), .4f);
        lastMove = clock.RealTime;
    }

    /// <summary>In the same unit a second. The present frame doesn't count as rest, up to the clock's longest step.</summary>
    public readonly Vector2 Now(Clock clock) => clock.RealTime - clock.RealDelta - lastMove < Memory ? speed : Vector2.Zero;
}
