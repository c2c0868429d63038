namespace Hidamari.Client.Screens.BackKey;

/// <summary>
/// Hands the back key to the newest listener, one reaction at a time. A dialog that such a reaction opened is newer, so it hears the key
/// although the reaction waits for it.
/// </summary>
public abstract class AndroidBackKeyObservable
{
    /// <summary>
    /// Who presses twice means what was just closed, not what lay below it. A report may have closed by itself, just before the press that
    /// was meant for it: for so much longer a press doesn't leave the game.
    /// </summary>
    const double QuietSeconds = .5, LongQuietSeconds = 3;

    public enum State { Idle, Running, Stop }

    readonly List<IAndroidBackKeyEventListener> listeners = [], reacting = [];
    bool isStopped;
    double closedAt = double.NegativeInfinity;

    public State BackKeyState => isStopped ? State.Stop : reacting.Count > 0 ? State.Running : State.Idle;

    /// <summary>So lately that a press may still be meant for it.</summary>
    public bool HasJustClosed => World.Current.Clock.RealTime < closedAt + LongQuietSeconds;

    /// <summary>Whether the key went up in this frame.</summary>
    protected abstract bool IsReleased { get; }

    public void AddListener(IAndroidBackKeyEventListener listener) => listeners.Add(listener);

    public void RemoveListener(IAndroidBackKeyEventListener listener)
    {
        if (listeners.Remove(listener)) TellClosed();
    }

    /// <summary>Something has closed that is no listener of its own.</summary>
    public void TellClosed() => closedAt = World.Current.Clock.RealTime;

    public void ClearListener() => listeners.Clear();

    /// <summary>Also ends the wait for a reaction that still runs.</summary>
    public void Enable()
    {
        isStopped = false;
        reacting.Clear();
    }

    public void Disable() => isStopped = true;

    public void Update()
    {
        if (isStopped || !IsReleased || World.Current.Clock.RealTime < closedAt + QuietSeconds) return;
        if (listeners.Count > 0 && !reacting.Contains(listeners[^1])) OnClickAndroidBackKey(listeners[^1]).Forget();
    }

    public async Task OnClickAndroidBackKey(IAndroidBackKeyEventListener listener)
    {
        reacting.Add(listener);
        try { await listener.OnClickAndroidBackKey(); }
        finally { reacting.Remove(listener); }
    }
}
