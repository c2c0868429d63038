using System.Collections.Concurrent;
using System.IO.Hashing;

namespace Hidamari.Engine.Skeletons;

/// <summary>All cats are moved alike, and each brings along the same movements: they lie in memory once for as long as anybody uses them.</summary>
static class SharedMotions
{
    static readonly ConcurrentDictionary<UInt128, WeakReference<Motion>> known = [];

    /// <param name="stored">The bytes that it was read from.</param>
    public static Motion Share(Motion motion, ReadOnlySpan<byte> stored)
    {
        var shared = known.GetOrAdd(XxHash128.HashToUInt128(stored), _ => new(motion));
        if (shared.TryGetTarget(out var first)) return first;
        shared.SetTarget(motion);
        return motion;
    }
}
