using System.Numerics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Navigation;

public enum NavAvoidance { None, Low }

/// <summary>
/// Walks its object over a floor to a destination. Switched off it forgets its path and nobody avoids it; the game then asks anew.
/// </summary>
public sealed class NavAgent : Component
{
    /// <summary>After being held up so long a walker pushes through: no crowd may stand still for ever.</summary>
    const float Patience = .8f;

    readonly List<NavStep> path = [];
    Vector3 destination;
    int next;
    float heldUp;

    /// <summary>Set before the agent wakes.</summary>
    public NavCrowd? Crowd { get; set; }

    /// <summary>Units of the world a second.</summary>
    public float Speed { get; set; } = 6;
    public float StoppingDistance { get; set; } = .1f;
    public float Height { get; set; } = 2;
    public float Radius { get; set; } = 1;

    /// <summary>The smaller, the more important; only the others step aside.</summary>
    public int Priority { get; set; } = 50;
    public NavAvoidance Avoidance { get; set; }

    /// <summary>When off, the agent stands frozen and nobody pushes it.</summary>
    public bool UpdatesPosition { get; set; } = true;
    public bool UpdatesForward { get; set; } = true;

    public Vector2 Velocity { get; set; }

    /// <summary>Follows the movement and may be set.</summary>
    public Vector2 Forward { get; set; } = new(0, 1);

    public bool IsPathPending { get; private set; }
    public bool HasPath => next < path.Count;

    /// <summary>The link being crossed, or none.</summary>
    public NavLink? Link { get; private set; }

    public Vector3 Destination
    {
        get => destination;
        set
        {
            destination = value;
            if (!IsRunning || Crowd == null) return;
            if (!IsPathPending) Crowd.Ask(this);
            IsPathPending = true;
        }
    }

    /// <summary>Along the path; 0 without one.</summary>
    public float RemainingDistance
    {
        get
        {
            var (at, sum) = (Flat(Transform.Position), 0f);
            for (var i = next; i < path.Count; i++)
            {
                sum += Vector2.Distance(at, Flat(path[i].Point));
                at = Flat(path[i].Link?.End ?? path[i].Point);
            }
            return sum;
        }
    }

    static Vector2 Flat(Vector3 v) => new(v.X, v.Y);

    protected override void OnEnable() => Crowd?.Add(this);

    protected override void OnDisable()
    {
        Crowd?.Remove(this);
        ClearPath();
    }

    public void ClearPath()
    {
        path.Clear();
        (next, IsPathPending, Link, Velocity) = (0, false, null, Vector2.Zero);
    }

    /// <summary>Puts the walker on the floor at once.</summary>
    public void Warp(Vector3 position)
    {
        ClearPath();
        Transform.Position = position;
    }

    /// <summary>Ends the crossing of a link at its far side.</summary>
    public void CompleteLink()
    {
        if (Link is not { } link) return;
        Transform.Position = link.End;
        Link = null;
        next++;
    }

    internal void TakePath(NavSearch search)
    {
        if (!IsPathPending) return;
        IsPathPending = false;
        next = 0;
        Link = null;
        search.Find(Transform.Position, destination, path);
    }

    internal void Walk(float seconds)
    {
        if (!HasPath || !UpdatesPosition || seconds <= 0) { Velocity = Vector2.Zero; return; }
        if (Link != null) { Cross(Link, Speed * seconds); return; }

        var position = Transform.Position;
        var (at, target) = (Flat(position), Flat(path[next].Point));
        var way = target - at;
        var distance = way.Length();
        var isLast = next == path.Count - 1;
        if (distance <= (isLast ? StoppingDistance * .5f : .15f))
        {
            Link = path[next].Link;
            if (Link == null) next++;
            return;
        }
        var direction = way / distance;
        var step = Math.Min(Speed * seconds, distance);
        var moved = at + Steer(at, direction, distance) * step;
        if (!Crowd!.Floor.IsWalkable(moved)) moved = at + direction * step;
        heldUp = Vector2.Distance(moved, target) > distance - step * .3f ? heldUp + seconds : Math.Max(0, heldUp - seconds);
        Move(at, new Vector3(moved, position.Z), seconds);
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
        var left = Flat(link.End) - Flat(position);
        var distance = left.Length();
        if (distance <= step) { CompleteLink(); return; }
        var whole = Math.Max(1e-4f, Vector2.Distance(Flat(link.Start), Flat(link.End)));
        var moved = Flat(position) + left / distance * step;
        var done = 1 - (distance - step) / whole;
        Move(Flat(position), new Vector3(moved, float.Lerp(link.Start.Z, link.End.Z, Math.Clamp(done, 0, 1))), World.Clock.Delta);
    }

    void Move(Vector2 from, Vector3 to, float seconds)
    {
        Velocity = (Flat(to) - from) / seconds;
        if (UpdatesForward && Velocity.LengthSquared() > .01f) Forward = Vector2.Normalize(Velocity);
        Transform.Position = to;
    }
}
