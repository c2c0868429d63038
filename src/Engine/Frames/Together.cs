namespace Hidamari.Engine.Frames;

public static class Together
{
    /// <summary>
    /// Waits until all are over and gives their results in order. When some failed, one error holds the failures of all of them; when
    /// some were only cancelled, a cancellation does.
    /// </summary>
    public static async Task<T[]> All<T>(IEnumerable<Task<T>> flows)
    {
        var all = Task.WhenAll(flows);
        try { return await all; }
        catch when (all.Exception is { } failures) { throw new AggregateException(failures.InnerExceptions); }
    }

    /// <inheritdoc cref="All{T}(IEnumerable{Task{T}})"/>
    public static async Task All(IEnumerable<Task> flows)
    {
        var all = Task.WhenAll(flows);
        try { await all; }
        catch when (all.Exception is { } failures) { throw new AggregateException(failures.InnerExceptions); }
    }
}
