using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Hosting;

/// <summary>What happens to the program as a whole. The loop stands still between pause and resume.</summary>
public sealed class AppLife
{
    static readonly ConditionalWeakTable<World, AppLife> all = [];

    public static AppLife Of(World world) => all.GetValue(world, static _ => new());

    /// <summary>The window was put away, not merely left.</summary>
    public event Action? Paused;
    public event Action? Resumed;

    /// <summary>Before anything is destroyed: the last moment to save.</summary>
    public event Action? Quitting;

    public bool WantsToQuit { get; private set; }

    /// <summary>Over the window and in the list of what is open; none keeps the title with which the window was opened.</summary>
    public string? Title { get; set; }

    /// <summary>The player is at the window. May be asked on every thread.</summary>
    public bool HasFocus { get; internal set; }

    /// <summary>Ends the program after this frame.</summary>
    public void Quit() => WantsToQuit = true;

    internal void TellPaused() => Tell(Paused);
    internal void TellResumed() => Tell(Resumed);
    internal void TellQuitting() => Tell(Quitting);

    static void Tell(Action? listeners)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? []) Guarded.Run((Action)listener);
    }
}
