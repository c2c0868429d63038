using Hidamari.Engine.Frames;

namespace Hidamari.Game.Startup.BackKey;

/// <summary>Hands the back key to the newest listener, one reaction at a time.</summary>
public abstract class AndroidBackKeyObservable
{
    public enum State { Idle, Running, Stop }

    readonly List<IAndroidBackKeyEventListener> listeners = [];

    public State BackKeyState { get; private set; }

    /// <summary>Whether the key went up in this frame.</summary>
    protected abstract bool IsReleased { get; }

    public void AddListener(IAndroidBackKeyEventListener listener) => listeners.Add(listener);
    public void RemoveListener(IAndroidBackKeyEventListener listener) => listeners.Remove(listener);
    public void ClearListener() => listeners.Clear();

    /// <summary>Also ends the wait for a reaction that still runs.</summary>
    public void Enable() => BackKeyState = State.Idle;
    public void Disable() => BackKeyState = State.Stop;

    public void Update()
    {
        if (BackKeyState == State.Idle && IsReleased && listeners.Count > 0) OnClickAndroidBackKey(listeners[^1]).Forget();
    }

    public async Task OnClickAndroidBackKey(IAndroidBackKeyEventListener listener)
    {
        BackKeyState = State.Running;
        try { await listener.OnClickAndroidBackKey(); }
        finally
        {
            // Whoever switched the key off meanwhile also switches it on again.
            if (BackKeyState != State.Stop) BackKeyState = State.Idle;
        }
    }
}
