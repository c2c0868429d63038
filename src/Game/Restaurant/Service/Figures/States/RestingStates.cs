using System.Numerics;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Plan;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Figures.States;

/// <summary>Walks somewhere.</summary>
public sealed class MainCharacterMoveState(MainCharacterState state, Vector3 destination, Direction face) : MainCharacterStateBase(state)
{
    protected override void OnEnter()
    {
        Body.Agent.SetDestination(destination, face: face);
        // Who is there already does not begin to walk.
        if (Body.Agent.DistanceTo(destination) > Body.Agent.StoppingDistance) Body.Rig.SetWalkAnimation();
        Body.Links.WalkOnJumpEnd = true;
    }

    protected override void OnUpdate()
    {
        if (Body.Agent.IsArrived && !Body.Links.IsJumping) Completed();
    }

    public void UpdateDestination(Vector3 to, Direction toFace)
    {
        (destination, face) = (to, toFace);
        Renew();
        OnEnter();
    }
}

/// <summary>Stands for a while; without end when the seconds are negative.</summary>
public class MainCharacterWaitState(MainCharacterState state, float duration) : MainCharacterStateBase(state)
{
    float progress;

    protected override void OnEnter() => Body.Rig.SetIdleAnimation();

    protected override void OnUpdate()
    {
        if (duration < 0) return;
        if (progress >= duration) Completed();
        else progress += World.Current.Clock.Delta;
    }
}

/// <summary>The meal takes its time, however long the movement is.</summary>
/// <param name="delay">Seconds before it begins; it still ends with the others.</param>
public sealed class MainCharacterEatingState(float duration, SeatType seatType, float delay) : MainCharacterWaitState(MainCharacterState.Eating, duration)
{
    bool IsStillThere => Character.State == MainCharacterState.Eating && !Character.IsDestroyed;

    protected override void OnEnter() => EatAsync().Forget();

    /// <summary>First the ears go up: here comes the soup.</summary>
    async Task EatAsync()
    {
        await Wait.Seconds(delay);
        if (IsStillThere) await Body.Rig.PlayAsync("sit_joy");
        if (IsStillThere) await Body.Rig.EatAsync(seatType);
    }
}

/// <summary>Goes to the till.</summary>
public sealed class MainCharacterPaymentState(Mark till) : MainCharacterWorkState(MainCharacterState.Payment)
{
    const double Seconds = .5;

    protected override async Task WorkAsync()
    {
        await WalkAsync(till);
        Body.Rig.SetIdleAnimation();
        await Wait.Seconds(Seconds, Left);
    }
}

/// <summary>Washes up until another order comes.</summary>
public sealed class MainCharacterWashState(FurnitureModelBase? furniture, bool useMask) : MainCharacterStateBase(MainCharacterState.Wash)
{
    protected override void OnEnter()
    {
        Body.Rig.Loop(useMask ? "wash1" : "wash2");
        Character.SetIncludeFurniture(furniture);
    }

    protected override void OnExit() => Character.SetIncludeFurniture(null);
}
