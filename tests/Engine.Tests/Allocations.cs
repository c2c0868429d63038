namespace Hidamari.Engine.Tests;

static class Allocations
{
    /// <summary>Bytes that a step needs each time. The count of a thread also moves when another one's collection falls into the measurement, so the least of several counts.</summary>
    public static long Of(Action step) => Enumerable.Range(0, 10).Min(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        step();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
