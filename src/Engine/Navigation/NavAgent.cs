using System.Numerics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Navigation;

public enum NavAvoidance { None, Low }

/// <summary>
/// Walks its object over a floor to a destination. Switched off it forgets its path and nobody avoids it; the game then asks anew.
/// </summary>
public sealed partial class NavAgent : Component
{
    readonly List<NavStep> path = [];
    Vector3 destination;
    int next;

    /// <summary>Set before the agent wakes.</summary>
    public NavCrowd? Crowd { get; set; }

    /// <summary>Units of the world a second along a row of the floor; in other directions the picture shows more or less of the same step.</summary>
    public float Speed { get; set; } = 6;

    /// <summary>Units a second, gained or lost in a second: nobody starts or stops at once.</summary>
    public float Acceleration { get; set; } = 30;
    public float StoppingDistance { get; set; } = .1f;
    public float Height { get; set; } = 2;
    public float Radius { get; set; } = 1;

    /// <summary>Radius of the floor that it takes for itself: ways lead round who lies down. 0 while it stands or walks, when others only step aside.</summary>
    public float Covers { get; set; }

    /// <summary>The smaller, the more important; only the others step aside.</summary>
    public int Priority { get; set; } = 50;
    public NavAvoidance Avoidance { get; set; }

    /// <summary>When off, the agent stands frozen and nobody pushes it.</summary>
    public bool UpdatesPosition { get; set; } = true;
    public bool UpdatesForward { get; set; } = true;

    public Vector2 Velocity { get; set; }

    /// <summary>Units a second over the floor, measured along a row; and where a step of one such unit leads on the picture.</summary>
    public float Pace => pace;
    public Vector2 StepOnPicture => heading * (Crowd?.Floor.Grid.Shown(heading) ?? 1);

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
            AskForWay();
        }
    }

    void AskForWay()
    {
        if (!IsRunning || Crowd == null) return;
        if (!IsPathPending) Crowd.Ask(this);
        IsPathPending = true;
    }

    /// <summary>Along the path; 0 without one.</summary>
    public float RemainingDistance
    {
        get
        {
            var (at, sum) = (At, 0f);
            for (var i = next; i < path.Count; i++)
            {
                sum += Vector2.Distance(at, path[i].Point.AsVector2());
                at = (path[i].Link?.End ?? path[i].Point).AsVector2();
            }
            return sum;
        }
    }

    /// <summary>Its place on the floor.</summary>
    internal Vector2 At => Transform.Position.AsVector2();

    protected override void OnEnable() => Crowd?.Add(this);

    protected override void OnDisable()
    {
        Crowd?.Remove(this);
        ClearPath();
        pace = 0;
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
        pace = 0;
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
}
