using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Objects;

/// <summary>
/// A part of a scene object with its own behaviour. Callbacks come in the order of their declaration here; a failing one is
/// reported and the frame goes on. Ordinary methods work at any time, also before the component ever woke.
/// </summary>
public abstract class Component : EngineObject
{
    CancellationTokenSource? destroyed;
    List<IDisposable>? owned;
    bool enabled = true;

    /// <summary>None only before the component was added to an object.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;
    public World World => Object.Scene?.World ?? World.Current;

    public override string Name
    {
        get => Object?.Name ?? GetType().Name;
        set => Object.Name = value;
    }

    /// <summary>The component's own switch; see <see cref="IsRunning"/>.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (HasWoken) Sync();
        }
    }

    /// <summary>Enabled, and the object is active with all its parents: only then the component takes its steps.</summary>
    public bool IsRunning { get; private set; }

    public bool HasWoken { get; private set; }
    internal bool HasStarted { get; set; }

    /// <summary>Cancelled when the component is destroyed, also when it never woke.</summary>
    public CancellationToken DestroyToken
    {
        get
        {
            if (IsDestroyed) return new CancellationToken(canceled: true);
            return (destroyed ??= new()).Token;
        }
    }

    /// <summary>Disposed when the component is destroyed; at once when it already was.</summary>
    public void Own(IDisposable disposable)
    {
        if (IsDestroyed) disposable.Dispose();
        else (owned ??= []).Add(disposable);
    }

    /// <summary>Once, inside the call that makes the object active for the first time.</summary>
    protected virtual void OnWake() { }
    protected virtual void OnEnable() { }
    /// <summary>Once, before the first update.</summary>
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    /// <summary>Sixty times a scaled second, before the contacts of that step are found.</summary>
    protected virtual void OnFixedStep() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnDisable() { }
    /// <summary>Only for a component that woke.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>The window lost the attention of the player.</summary>
    protected virtual void OnFocusLost() { }

    internal void CallStart() => OnStart();
    internal void CallUpdate() => OnUpdate();
    internal void CallFixedStep() => OnFixedStep();
    internal void CallLateUpdate() => OnLateUpdate();
    internal void CallFocusLost() => OnFocusLost();

    /// <summary>Brings the callbacks in line with the switches of component and object.</summary>
    internal void Sync()
    {
        if (Object.IsActiveInTree && !HasWoken && !IsDestroyed)
        {
            HasWoken = true;
            Guarded.Run(static c => c.OnWake(), this);
        }
        var run = enabled && Object.IsActiveInTree && HasWoken && !IsDestroyed;
        if (run == IsRunning) return;
        IsRunning = run;
        if (run)
        {
            World.Steps.Add(this);
            Guarded.Run(static c => c.OnEnable(), this);
        }
        else
        {
            World.Steps.Remove(this);
            Guarded.Run(static c => c.OnDisable(), this);
        }
    }

    internal void MarkDestroyed()
    {
        if (IsDestroyed) return;
        if (HasWoken) Guarded.Run(static c => c.OnDestroy(), this);
        IsDestroyed = true;
        if (destroyed != null) Guarded.Run(static c => c.Cancel(), destroyed);
        if (owned == null) return;
        foreach (var disposable in owned) Guarded.Run(static d => d.Dispose(), disposable);
        owned = null;
    }

    /// <summary>Takes the component off its object at the end of the frame.</summary>
    public void Destroy() => Object.DestroyComponent(this);
}
