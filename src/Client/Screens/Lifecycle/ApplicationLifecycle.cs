using Hidamari.Client.Core.Times;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Screens.Lifecycle;

/// <summary>Tells the game when the program is put away, comes back or ends. Before the server's first answer there is no time, and nothing is told.</summary>
public sealed class ApplicationLifecycle : IDisposable
{
    readonly Subject<Unit> onPause = new(), onQuit = new();
    readonly Subject<DateTime> onResume = new();
    readonly AppLife life = AppLife.Of(World.Current);
    readonly AppDateTime dateTime;
    DateTime? suspendTime;

    public ApplicationLifecycle(AppDateTime dateTime)
    {
        this.dateTime = dateTime;
        life.Paused += Pause;
        life.Resumed += Resume;
        life.Quitting += Quit;
    }

    public Observable<Unit> OnPause => onPause;

    /// <summary>With the server's time at which the program was put away.</summary>
    public Observable<DateTime> OnResume => onResume;
    public Observable<Unit> OnQuit => onQuit;

    public void ForceResume(DateTime suspendTime) => onResume.OnNext(suspendTime);

    void Pause()
    {
        if (!dateTime.IsInitialized) return;
        suspendTime = dateTime.Now;
        onPause.OnNext(Unit.Default);
    }

    void Resume()
    {
        if (dateTime.IsInitialized && suspendTime is { } time) onResume.OnNext(time);
    }

    void Quit() => onQuit.OnNext(Unit.Default);

    public void Dispose()
    {
        life.Paused -= Pause;
        life.Resumed -= Resume;
        life.Quitting -= Quit;
        onPause.OnCompleted();
        onResume.OnCompleted();
        onQuit.OnCompleted();
    }
}
