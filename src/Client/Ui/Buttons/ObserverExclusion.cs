using System.Runtime.ExceptionServices;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Ui.Buttons;

/// <summary>Follows whether a group of handlers can react.</summary>
public interface IExclusionRelated
{
    void SetCanReact(bool canReact);
}

/// <summary>
/// Handlers of several streams of which one runs at a time; what happens meanwhile is dropped, not kept. A plain handler also keeps
/// the others out for the rest of its frame, so that one moment of input starts one action.
/// </summary>
public class ObserverExclusion : IDisposable
{
    readonly ReactiveProperty<bool> canReact = new(true);
    readonly List<IExclusionRelated> relatedInterfaces = [];
    readonly List<Component> relatedComponents = [];
    readonly Dictionary<int, (IDisposable Subscription, Action? OnComplete)> subscriptions = [];
    int latestUsedKey = -1;
    bool isTaskRunning, isEnabled = true;

    public bool IsDisposed { get; private set; }
    public virtual bool CanReact => !IsDisposed && canReact.CurrentValue;

    /// <summary>The state on subscribing, then each change.</summary>
    public Observable<bool> CanReactionAsObservable => canReact;

    public bool IsTaskRunning { get => isTaskRunning; set => UpdateCanReaction(() => isTaskRunning = value); }

    /// <summary>Switches the whole group on and off.</summary>
    public bool Enable
    {
        get => isEnabled;
        set
        {
            ThrowIfDisposed();
            UpdateCanReaction(() => isEnabled = value);
        }
    }

    public void AddRelatedObjects(params IEnumerable<IExclusionRelated> related) => relatedInterfaces.AddRange(related);

    /// <summary>Components that are switched off while the group cannot react.</summary>
    public void AddRelatedObjects(params IEnumerable<Component> related) => relatedComponents.AddRange(related);

    public void RemoveRelatedObjects(IExclusionRelated related) => relatedInterfaces.Remove(related);
    public void RemoveRelatedObjects(Component related) => relatedComponents.Remove(related);

    /// <summary>Forgets everything related; each keeps its last state.</summary>
    public virtual void ClearCanReact()
    {
        relatedInterfaces.Clear();
        relatedComponents.Clear();
    }

    /// <summary>Gives the id by which the subscription can be removed.</summary>
    public int Add<T>(Observable<T> stream, Action<T> handler, Action<Exception>? onError = null, Action? onComplete = null) =>
        AddCore(stream, async value =>
        {
            handler(value);
            await UntilNextFrameOfInput();
        }, onError, onComplete);

    /// <inheritdoc cref="Add{T}(Observable{T}, Action{T}, Action{Exception}?, Action?)"/>
    public int Add<T>(Observable<T> stream, Func<T, Task> handler, Action<Exception>? onError = null, Action? onComplete = null) => AddCore(stream, handler, onError, onComplete);

    int AddCore<T>(Observable<T> stream, Func<T, Task> handler, Action<Exception>? onError, Action? onComplete)
    {
        ThrowIfDisposed();
        subscriptions.Add(++latestUsedKey, (stream.Subscribe(value => RunAsync(value, handler, onError ?? DefaultErrorHandler).Forget()), onComplete));
        return latestUsedKey;
    }

    async Task RunAsync<T>(T value, Func<T, Task> handler, Action<Exception> onError)
    {
        if (!CanReact) return;
        IsTaskRunning = true;
        try { await handler(value); }
        catch (Exception e) { onError(e); }
        finally { IsTaskRunning = false; }
    }

    protected virtual Task UntilNextFrameOfInput() => Wait.For(FramePhase.Begin);

    protected virtual void DefaultErrorHandler(Exception exception)
    {
        Log.Error(exception.ToString());
        ExceptionDispatchInfo.Throw(exception);
    }

    protected virtual void UpdateCanReaction(Action change)
    {
        change();
        if (IsDisposed) return;
        var can = isEnabled && !isTaskRunning;
        canReact.Value = can;
        foreach (var related in relatedInterfaces) related.SetCanReact(can);
        foreach (var related in relatedComponents) related.Enabled = can;
    }

    public void Remove(int subscriptionId)
    {
        if (!subscriptions.Remove(subscriptionId, out var removed)) throw new KeyNotFoundException($"{subscriptionId}");
        End(removed);
    }

    static void End((IDisposable Subscription, Action? OnComplete) one)
    {
        one.Subscription.Dispose();
        one.OnComplete?.Invoke();
    }

    void ThrowIfDisposed()
    {
        if (IsDisposed) throw new ObjectDisposedException(null, "ObserverExclusion は破棄されています。改めてnewしてください。");
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (IsDisposed)
        {
            Log.Warning("ObserverExclusion は破棄されています。");
            return;
        }
        canReact.Dispose();
        foreach (var one in subscriptions.Values.ToArray()) End(one);
        subscriptions.Clear();
        IsDisposed = true;
    }
}
