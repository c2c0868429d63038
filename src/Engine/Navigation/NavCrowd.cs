using System.Numerics;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Navigation;

/// <summary>All walkers of one floor: searches their ways, a few a frame, and moves them past each other.</summary>
public sealed class NavCrowd : IDisposable
{
    const int SearchesPerFrame = 3;

    /// <summary>Cosine of the angle within which two go the same way; so near to each other they stand at one place; nobody is held up altogether.</summary>
    const float SameWay = .8f, TogetherWithin = .3f, SlowestFollower = .35f;

    readonly List<NavAgent> agents = [];
    readonly Queue<NavAgent> asking = new();
    readonly NavSearch search;
    readonly IDisposable stepping;

    public NavCrowd(NavFloor floor, World world)
    {
        Floor = floor;
        search = new NavSearch(floor);
        stepping = world.Every(FramePhase.Animation, () => Step(world.Clock.Delta));
    }

    public NavFloor Floor { get; }

    internal void Add(NavAgent agent) => agents.Add(agent);
    internal void Remove(NavAgent agent) => agents.Remove(agent);
    internal void Ask(NavAgent agent) => asking.Enqueue(agent);

    void Step(float seconds)
    {
        for (var i = 0; i < SearchesPerFrame && asking.TryDequeue(out var agent); i++)
            if (agent is { IsRunning: true, IsPathPending: true }) FindPath(agent);
        foreach (var agent in agents) agent.Walk(seconds);
    }

    void FindPath(NavAgent walker)
    {
        foreach (var other in agents)
            if (other != walker && other.Covers > 0) Floor.Cover(other.At, other.Covers);
        var isFound = walker.TakePath(search);
        Floor.Uncover();
        // Nobody is shut in by others.
        if (!isFound) walker.TakePath(search);
    }

    /// <summary>
    /// Where a walker should turn to pass others: to the right of whoever comes towards it or stands in its way. The less important one
    /// gives way. Round who lies on the floor its whole way leads already.
    /// </summary>
    internal Vector2 Avoid(NavAgent walker, Vector2 position, Vector2 direction)
    {
        var push = Vector2.Zero;
        foreach (var other in agents)
        {
            if (other == walker || other.Covers > 0 || other.Avoidance == NavAvoidance.None || other.Priority > walker.Priority) continue;
            var to = other.At - position;
            var room = walker.Radius + other.Radius;
            var distance = to.Length();
            if (distance > room * 2 || distance < 1e-3f || Vector2.Dot(to, direction) < 0) continue;
            // Who is being passed matters less and less, or the way would waver at the moment when it is forgotten.
            var weight = (1 - Math.Clamp((distance - room) / room, 0, 1)) * Math.Min(1, 2 * Vector2.Dot(to, direction) / distance);
            push += new Vector2(direction.Y, -direction.X) * weight - to / distance * (weight * .5f);
        }
        return push;
    }

    /// <summary>
    /// The part of its speed that a walker keeps, so as not to walk into the back of somebody who goes the same way. Of two at one place
    /// the one who came first goes first.
    /// </summary>
    internal float RoomAhead(NavAgent walker, Vector2 direction)
    {
        var (slowest, cameFirst) = (1f, false);
        foreach (var other in agents)
        {
            if (other == walker)
            {
                cameFirst = true;
                continue;
            }
            if (Vector2.Dot(other.Velocity, direction) < SameWay * other.Velocity.Length() || other.Velocity == Vector2.Zero) continue;
            var to = other.At - walker.At;
            var (distance, room) = (to.Length(), walker.Radius + other.Radius);
            var isAhead = distance < TogetherWithin ? !cameFirst : Vector2.Dot(to, direction) > SameWay * distance;
            if (isAhead && distance < room) slowest = Math.Min(slowest, Math.Max(SlowestFollower, distance / room));
        }
        return slowest;
    }

    public void Dispose() => stepping.Dispose();
}
