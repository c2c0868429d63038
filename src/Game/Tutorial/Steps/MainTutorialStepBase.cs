using Hidamari.Client.Domain.Tutorials;

namespace Hidamari.Game.Tutorial.Steps;

/// <summary>One thing that happens on the first evening.</summary>
public interface IMainTutorialStep : IDisposable
{
    MainTutorialStepData MainTutorialStepData { get; }

    /// <summary>Once, when the step is over.</summary>
    Observable<Unit> OnCompleteStep { get; }

    /// <summary>Before any step runs, also for those that are over.</summary>
    Task PrepareAsync(ILifetimeScope container);

    /// <summary>Nobody waits for it: only <see cref="OnCompleteStep"/> tells of the end.</summary>
    Task RunAsync();
}

public abstract class MainTutorialStepBase(MainTutorialStepData data) : IMainTutorialStep
{
    readonly Subject<Unit> onCompleteStep = new();

    public MainTutorialStepData MainTutorialStepData => data;
    public Observable<Unit> OnCompleteStep => onCompleteStep;
    protected bool IsCompleted { get; private set; }

    /// <summary>What the step listens to while it runs.</summary>
    protected CompositeDisposable Subscriptions { get; } = [];

    public virtual Task PrepareAsync(ILifetimeScope container) => Task.CompletedTask;
    public abstract Task RunAsync();

    protected void CompleteStep()
    {
        if (IsCompleted) return;
        IsCompleted = true;
        onCompleteStep.OnNext(Unit.Default);
    }

    public void Dispose()
    {
        IsCompleted = true;
        Subscriptions.Dispose();
        onCompleteStep.Dispose();
    }
}

/// <summary>Does something at once and is over.</summary>
public sealed class MainTutorialStepOnce(MainTutorialStepData data, Action<ILifetimeScope> work) : MainTutorialStepBase(data)
{
    ILifetimeScope services = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        services = container;
        return Task.CompletedTask;
    }

    public override Task RunAsync()
    {
        work(services);
        CompleteStep();
        return Task.CompletedTask;
    }
}

/// <summary>Over when its work is.</summary>
public sealed class MainTutorialStepUntilDone(MainTutorialStepData data, Func<ILifetimeScope, Task> work) : MainTutorialStepBase(data)
{
    ILifetimeScope services = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        services = container;
        return Task.CompletedTask;
    }

    public override async Task RunAsync()
    {
        await work(services);
        CompleteStep();
    }
}
