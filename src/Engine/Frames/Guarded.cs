namespace Hidamari.Engine.Frames;

/// <summary>Runs foreign code so that its failure is reported and the frame goes on.</summary>
public static class Guarded
{
    public static void Run(Action action)
    {
        try { action(); }
        catch (Exception e) { Unobserved.Report(e); }
    }

    public static void Run<T>(Action<T> action, T value)
    {
        try { action(value); }
        catch (Exception e) { Unobserved.Report(e); }
    }
}
