using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Plan;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>What a figure does at the moment. When it is done it tells whoever gave the order and goes on until the next order.</summary>
public abstract class MainCharacterStateBase(MainCharacterState state)
{
    Subject<Unit> onCompleted = new();
    MainCharacter? character;

    public MainCharacterState State => state;
    public bool IsCompleted { get; private set; }

    /// <summary>Fires once. What is refused, or makes room for something else, never gets there.</summary>
    public Observable<Unit> OnCompleted => onCompleted;

    protected MainCharacter Character => character!;
    protected CharacterBody Body => Character.Body;

    public IDisposable Then(Action next) => onCompleted.Subscribe(_ => next());

    internal void EnterState(MainCharacter character)
    {
        this.character = character;
        OnEnter();
    }

    internal void UpdateState() => OnUpdate();

    internal void ExitState()
    {
        // Whoever waits for the end of something that never ended must not go on.
        IsCompleted = true;
        OnExit();
    }

    protected virtual void OnEnter() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnExit() { }

    protected void Completed()
    {
        if (IsCompleted) return;
        IsCompleted = true;
        onCompleted.OnNext(Unit.Default);
    }

    /// <summary>Begins anew for somebody else; whoever waited before never hears of it.</summary>
    protected void Renew() => (onCompleted, IsCompleted) = (new(), false);
}

/// <summary>Work in several steps. It stops at once when something else takes its place, and leaves nothing changed behind.</summary>
public abstract class MainCharacterWorkState(MainCharacterState state) : MainCharacterStateBase(state)
{
    readonly CancellationTokenSource left = new();

    protected CancellationToken Left => left.Token;

    protected abstract Task WorkAsync();

    protected sealed override void OnEnter() => RunAsync().Forget();

    async Task RunAsync()
    {
        await WorkAsync();
        Completed();
    }

    protected override void OnExit()
    {
        left.Cancel();
        LeaveFurniture();
    }

    protected async Task WalkAsync(Mark to)
    {
        Body.Agent.SetDestination(to);
        Body.Rig.SetWalkAnimation();
        await Wait.Until(() => Character.IsDestroyed || (Body.Agent.IsArrived && !Body.Links.IsJumping), Left);
        if (Character.IsDestroyed) throw new OperationCanceledException();
    }

    /// <summary>Plays one movement after the other, drawn as part of the furniture.</summary>
    protected async Task PlayAtAsync(FurnitureModelBase? furniture, float speed, params string[] animationNames)
    {
        // It has only just arrived, and would else work with its face to where it came.
        Body.Rig.UpdateRotate();
        Body.Rig.EnableSetDirectionInUpdate = false;
        Character.SetIncludeFurniture(furniture);
        Body.Rig.SetSpeed(speed);
        foreach (var animationName in animationNames)
        {
            await Body.Rig.PlayAsync(animationName);
            Left.ThrowIfCancellationRequested();
        }
        LeaveFurniture();
    }

    void LeaveFurniture()
    {
        Body.Rig.EnableSetDirectionInUpdate = true;
        Character.SetIncludeFurniture(null);
        Body.Rig.SetSpeed(MainMapSpeedController.DefaultSpeed);
    }
}
