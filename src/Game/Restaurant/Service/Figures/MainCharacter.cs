using System.Numerics;
using Hidamari.Client.Domain.Customers;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Figures.States;
using Hidamari.Game.Restaurant.Service.Hall;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Snapshots;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>A guest or a cat at work. It does one thing at a time; each order gives what it started, so that the next can follow.</summary>
public partial class MainCharacter(CharacterBody body, CharacterType characterType)
{
    public const float EatingSeconds = 15;

    MainCharacterStateBase? current;
    FurnitureModelBase? currentIncludeFurniture;

    public CharacterBody Body => body;
    public bool IsDestroyed => body.IsDestroyed;
    public MainCharacterState State => current?.State ?? MainCharacterState.None;

    /// <summary>At work, so that nobody gives it other orders.</summary>
    public bool IsBusy { get; protected set; }

    // Of a guest
    public Customer? CustomerData { get; init; }
    public MainAreaTable? AssignedTable { get; set; }

    /// <summary>Once a frame, by whoever commands it.</summary>
    public void OnUpdate()
    {
        current?.UpdateState();
        if (!IsDestroyed) body.OnUpdate(isLifted: characterType != CharacterType.Customer);
    }

    public void PositionUpdate() => body.PositionUpdate(isLifted: characterType != CharacterType.Customer);

    /// <param name="force">Otherwise a figure that already does the same goes on with it, and the new order is void.</param>
    protected T ChangeState<T>(T next, bool force = false) where T : MainCharacterStateBase
    {
        if (!force && current?.State == next.State) return next;
        Leave();
        current = next;
        next.EnterState(this);
        return next;
    }

    void Leave()
    {
        current?.ExitState();
        current = null;
    }

    /// <param name="redirect">A figure that walks changes its way; whoever waited for its arrival never hears of it.</param>
    public MainCharacterMoveState Move(Mark destination, bool redirect = false) => Move(destination.Position, destination.Face, redirect);

    public MainCharacterMoveState Move(Vector3 destination, Direction face = Direction.None, bool redirect = false)
    {
        if (!redirect || current is not MainCharacterMoveState { State: MainCharacterState.Move } walk) return ChangeState(new MainCharacterMoveState(MainCharacterState.Move, destination, face));
        walk.UpdateDestination(destination, face);
        return walk;
    }

    public MainCharacterMoveState Exit(Mark exit)
    {
        body.Agent.SetAvoidanceType(false);
        return ChangeState(new MainCharacterMoveState(MainCharacterState.Exit, exit.Position, exit.Face));
    }

    /// <summary>Like anybody who walks, it makes room for others.</summary>
    public MainCharacterMoveState Exit(Vector3 exit) => ChangeState(new MainCharacterMoveState(MainCharacterState.Exit, exit, Direction.None));

    /// <param name="duration">Seconds; without end when negative.</param>
    public MainCharacterWaitState Wait(float duration, MainCharacterState state = MainCharacterState.Wait) => ChangeState(new MainCharacterWaitState(state, duration));
    public void None() => ChangeState(new MainCharacterWaitState(MainCharacterState.None, -1));

    /// <param name="delay">Seconds: who eats together does not lift the noodles in step.</param>
    public void Eat(SeatType seatType, float delay = 0) => ChangeState(new MainCharacterEatingState(EatingSeconds, seatType, delay)).Then(() =>
    {
        if (AssignedTable != null) AssignedTable.State = TableState.EatFinished;
    });

    /// <param name="isClerk">Behind the till, where the cat stands.</param>
    public MainCharacterPaymentState Payment(MainAreaCashier cashier, bool isClerk = false)
    {
        body.Rig.ResetSitPosition();
        return ChangeState(new MainCharacterPaymentState(isClerk ? cashier.ClerkCashier : cashier.CustomerCashier));
    }

    public void Wash(FurnitureModelBase? furniture, bool useMask) => ChangeState(new MainCharacterWashState(furniture, useMask));

    /// <summary>Has a piece of furniture draw the figure as part of itself, for as long as it sits or works there.</summary>
    public void SetIncludeFurniture(FurnitureModelBase? furniture)
    {
        if (furniture == currentIncludeFurniture) return;
        if (currentIncludeFurniture != null)
        {
            currentIncludeFurniture.ExcludeContent(body.View);
            body.View.RegisterContentBase(body.View);
        }
        currentIncludeFurniture = furniture;
        if (furniture?.FurnitureViewBase is not { } view) return;
        furniture.IncludeContent(body.View);
        body.View.RegisterContentBase(view);
    }

    /// <summary>Day or night begins: it drops what it does and what it carries.</summary>
    public void SetTimeCycle()
    {
        Leave();
        body.Agent.Cancel();
        body.Rig.PutDown();
        body.Rig.ResetSitPosition();
        IsBusy = false;
    }

    public void DestroyCharacter()
    {
        if (IsDestroyed) return;
        Leave();
        SetIncludeFurniture(null);
        body.Destroy();
    }
}
