using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Frames;

/// <summary>The last stop of failures that nobody waits for. A cancellation is an ordinary end and never arrives here.</summary>
public static class Unobserved
{
    /// <summary>Writes the log and tells the listeners of <see cref="World.Failed"/>.</summary>
    public static void Report(Exception exception)
    {
        if (exception is OperationCanceledException) return;
        Log.Exception(exception);
        World.CurrentOrNone?.TellFailed(exception);
    }

    /// <summary>Lets a started flow run on by itself; its failure is reported at once, not at some garbage collection.</summary>
    public static async void Forget(this Task task)
    {
        try { await task; }
        catch (Exception e) { Report(e); }
    }
}
