using System.Numerics;
using Hidamari.Engine.Navigation;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Plan;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>Walks a figure over the restaurant's floor, to one destination at a time.</summary>
/// <param name="runSpeed">How much faster a run is than a walk.</param>
public sealed class MainCharacterNavMeshAgent(NavAgent agent, float runSpeed)
{
    /// <summary>Seconds that a figure stands before and after a jump, and after which it no longer minds others.</summary>
    const double JumpPause = .3, AvoidanceDelay = .3;

    readonly float defaultSpeed = agent.Speed;
    MoveContext? context;

    sealed record MoveContext(Vector3 Destination, Direction Face, float SpeedPower)
    {
        public readonly Subject<Unit> OnArrived = new();
    }

    public NavAgent Agent => agent;
    public float RunSpeed => runSpeed;
    public Vector3 Position => agent.Transform.Position;

    /// <summary>Of the link that is being crossed. Like the two stops below it counts from the next <see cref="SetCurrentSpeed"/> on.</summary>
    public float SpeedPower { get; set; } = 1;
    public bool IsJumpStopping { get; set; }
    public bool IsAnimationStopping { get; set; }

    public bool IsArrived => context == null;
    public bool IsMoving => agent.Velocity.LengthSquared() > 1e-4f;

    /// <summary>Who comes no closer asks for the way again.</summary>
    public float StoppingDistance => agent.StoppingDistance + agent.Height * .5f + agent.Radius;

    /// <summary>Turns on arrival to where the mark looks.</summary>
    public Observable<Unit> SetDestination(Mark mark, float speedPower = 1) => SetDestination(mark.Position, speedPower, mark.Face);

    /// <summary>The result fires once, on arrival; never when another destination comes before.</summary>
    public Observable<Unit> SetDestination(Vector3 position, float speedPower = 1, Direction face = Direction.None)
    {
        context = new(position, face, speedPower);
        Ask();
        SetCurrentSpeed();
        return context.OnArrived;
    }

    /// <summary>Until the new way is found it follows the old one, so that nobody halts at an order.</summary>
    void Ask() => agent.Destination = context!.Destination;

    /// <summary>Forgets the way; a destination stays and is asked for again.</summary>
    public void Stop() => agent.ClearPath();

    /// <summary>Forgets the destination too.</summary>
    public void Cancel()
    {
        context = null;
        agent.ClearPath();
    }

    /// <summary>Once a frame.</summary>
    public void OnUpdate()
    {
        if (context is not { } walk || !agent.IsRunning || agent.IsPathPending || agent.RemainingDistance > agent.StoppingDistance) return;
        if (DistanceTo(walk.Destination) > StoppingDistance)
        {
            Ask();
            return;
        }
        context = null;
        // The last bit of the way would turn it back.
        agent.ClearPath();
        if (walk.Face != Direction.None) agent.Forward = walk.Face.ToVector();
        walk.OnArrived.OnNext(Unit.Default);
        walk.OnArrived.Dispose();
    }

    public float DistanceTo(Vector3 place) => Vector2.Distance(place.AsVector2(), Position.AsVector2());

    public void SetCurrentSpeed() =>
        agent.Speed = IsJumpStopping || IsAnimationStopping ? 0 : defaultSpeed * SpeedPower * (context?.SpeedPower ?? 1);

    /// <summary>Stands still for a moment.</summary>
    public async Task JumpAsync()
    {
        IsJumpStopping = true;
        SetCurrentSpeed();
        await Wait.Seconds(JumpPause);
        IsJumpStopping = false;
        SetCurrentSpeed();
    }

    public void SetAvoidanceType(bool avoidance) => agent.Avoidance = avoidance ? NavAvoidance.Low : NavAvoidance.None;

    public async Task SetAvoidanceTypeWithDelay(bool avoidance)
    {
        await Wait.Seconds(AvoidanceDelay);
        SetAvoidanceType(avoidance);
    }

    /// <summary>A frozen figure is not pushed by those who pass.</summary>
    public void SetFreeze(bool isFreeze)
    {
        agent.UpdatesPosition = agent.UpdatesForward = !isFreeze;
        agent.ClearPath();
    }

    public void SetPriority(MainCharacterAgentPriority priority) => agent.Priority = (int)priority;

    public void Warp(Vector3 position)
    {
        context = null;
        agent.Warp(position);
    }

    public void Warp(Mark mark)
    {
        Warp(mark.Position);
        agent.Forward = mark.Face.ToVector();
    }
}

public static class DirectionVectors
{
    /// <summary>Along the cells of the floor, as the picture shows them.</summary>
    public static Vector2 ToVector(this Direction direction) => direction switch
    {
        Direction.NW => new(-.866f, .5f),
        Direction.NE => new(.866f, .5f),
        Direction.SE => new(.866f, -.5f),
        _ => new(-.866f, -.5f),
    };
}
