using System.Numerics;

namespace Hidamari.Engine.Navigation;

partial class NavAgent
{
    /// <summary>After being held up so long a walker pushes through: no crowd may stand still for ever.</summary>
    const float Patience = .8f;

    /// <summary>Seconds in which a walker turns most of the way, and so near to a point it walks straight, or it would circle round it.</summary>
    const float Turning = .05f, Near = .6f;

    /// <summary>Bends count as reached from here on, and nobody creeps more slowly towards a goal.</summary>
    const float Corner = .15f, Creeping = .6f;

    /// <summary>Speed over the floor, which grows and shrinks softly.</summary>
    float pace;
    float heldUp;
    Vector2 heading;

    internal bool TakePath(NavSearch search)
    {
        IsPathPending = false;
        next = 0;
        Link = null;
        return search.Find(Transform.Position, destination, path);
    }

    internal void Walk(float seconds)
    {
        if (UpdatesPosition && seconds > 0 && Link == null) PassBends(seconds);
        if (!HasPath || !UpdatesPosition || seconds <= 0)
        {
            RunOut(seconds);
            return;
        }
        ChangePace(seconds);
        if (Link != null) Cross(Link, pace * seconds);
        else Step(seconds);
    }

    /// <summary>Whoever loses its way while it runs takes a last step; it looks where it is told to.</summary>
    void RunOut(float seconds)
    {
        pace = UpdatesPosition && seconds > 0 ? Math.Max(0, pace - Acceleration * seconds) : 0;
        var step = heading * (pace * seconds * Crowd!.Floor.Grid.Shown(heading));
        var isFree = pace > 0 && IsFree(At + step);
        Velocity = isFree ? step / seconds : Vector2.Zero;
        if (isFree) Transform.Position += new Vector3(step, 0);
        else pace = 0;
    }

    /// <summary>A walker does not halt where its way only bends.</summary>
    void PassBends(float seconds)
    {
        for (; HasPath; next++)
        {
            var reach = next == path.Count - 1 ? StoppingDistance * .5f : Math.Max(Corner, pace * seconds);
            if (Vector2.Distance(At, path[next].Point.AsVector2()) > reach) return;
            Link = path[next].Link;
            if (Link != null) return;
        }
    }

    /// <summary>Brakes in time for the end of the way, and for a link, since most begin with a jump or a door.</summary>
    void ChangePace(float seconds)
    {
        var free = Link != null ? Speed : Math.Min(Speed, Math.Max(Creeping, MathF.Sqrt(2 * Acceleration * Math.Max(0, WayToStop - StoppingDistance * .5f))));
        free *= Crowd!.RoomAhead(this, heading);
        pace = pace < free ? Math.Min(free, pace + Acceleration * seconds) : Math.Max(free, pace - Acceleration * seconds);
    }

    float WayToStop
    {
        get
        {
            var (at, sum) = (At, 0f);
            for (var i = next; i < path.Count; i++)
            {
                sum += Vector2.Distance(at, path[i].Point.AsVector2());
                at = path[i].Point.AsVector2();
                if (path[i].Link != null) break;
            }
            return sum;
        }
    }

    void Step(float seconds)
    {
        var position = Transform.Position;
        var (at, target) = (position.AsVector2(), path[next].Point.AsVector2());
        var distance = Vector2.Distance(at, target);
        var direction = (target - at) / distance;
        Turn(Steer(at, direction, distance), distance, seconds);
        var moved = at + StepAlong(heading);
        if (!IsFree(moved)) moved = at + StepAlong(heading = direction);
        if (!IsFree(moved) && IsFree(at)) moved = at + StepAlong(heading = Around(at, direction));
        heldUp = Vector2.Distance(moved, target) > distance - pace * seconds * .3f ? heldUp + seconds : Math.Max(0, heldUp - seconds);
        Move(at, new Vector3(moved, position.Z), seconds);

        Vector2 StepAlong(Vector2 way) => way * Math.Min(pace * seconds * Crowd!.Floor.Grid.Shown(way), distance);
    }

    bool IsFree(Vector2 place) => Crowd!.Floor.IsWalkable(place);

    /// <summary>Whoever was pushed off its way, so that a piece of furniture now stands on it, goes along the piece and asks for another way.</summary>
    Vector2 Around(Vector2 at, Vector2 direction)
    {
        AskForWay();
        // Who steps aside against furniture again and again runs to and fro for ever, unless it loses its patience.
        heldUp += Patience * .6f;
        foreach (var turn in (ReadOnlySpan<float>)[.5f, -.5f, 1, -1, 1.5f, -1.5f])
        {
            var way = Vector2.Transform(direction, Matrix3x2.CreateRotation(turn));
            if (IsFree(at + way * Corner)) return way;
        }
        return direction;
    }

    void Turn(Vector2 wanted, float distance, float seconds)
    {
        if (distance < Near || pace < Speed * .5f || Vector2.Dot(heading, wanted) < 0) heading = wanted;
        else heading = Vector2.Normalize(Vector2.Lerp(heading, wanted, 1 - MathF.Exp(-seconds / Turning)));
    }

    Vector2 Steer(Vector2 at, Vector2 direction, float distance)
    {
        if (Avoidance == NavAvoidance.None || heldUp > Patience || distance < Radius) return direction;
        var turned = direction + Crowd!.Avoid(this, at, direction);
        return turned.LengthSquared() < 1e-4f ? direction : Vector2.Normalize(turned);
    }

    void Cross(NavLink link, float step)
    {
        var position = Transform.Position;
        var left = link.End.AsVector2() - position.AsVector2();
        var distance = left.Length();
        if (distance <= step) { CompleteLink(); return; }
        var whole = Math.Max(1e-4f, Vector2.Distance(link.Start.AsVector2(), link.End.AsVector2()));
        heading = left / distance;
        var moved = position.AsVector2() + heading * step;
        var done = 1 - (distance - step) / whole;
        Move(position.AsVector2(), new Vector3(moved, float.Lerp(link.Start.Z, link.End.Z, Math.Clamp(done, 0, 1))), World.Clock.Delta);
    }

    void Move(Vector2 from, Vector3 to, float seconds)
    {
        Velocity = (to.AsVector2() - from) / seconds;
        if (UpdatesForward && Velocity.LengthSquared() > .01f) Forward = Vector2.Normalize(Velocity);
        Transform.Position = to;
    }
}
