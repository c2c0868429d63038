/*
 * Lends out objects and takes them back, leaving their making, waking, resting and destroying to
 * the policy. An item is either in the queue of free ones or in the set of lent ones, and Get and
 * Return move it between the two. One lock guards both collections and the disposed flag, and
 * policy calls made under it hold up other threads.
 */
using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.Collections;

/// <summary>Keeps items for further use. Safe on every thread, as far as the policy is.</summary>
public sealed class AppObjectPool<TObject> : IDisposable where TObject : class
{
    readonly Queue<TObject> available = new();
    readonly HashSet<TObject> unavailable = [];
    /// <summary>
    /// The same thread may enter it again, which ReturnAll, Preload and Dispose rely on when they
    /// call members that lock too.
    /// </summary>
    readonly Lock gate = new();
    readonly IPooledObjectPolicy<TObject> policy;
    bool disposed;

    /// <param name="preloadCount">Items that are made at once, while the screen still prepares.</param>
    public AppObjectPool(IPooledObjectPolicy<TObject> policy, int preloadCount = 0)
    {
        Throw.IfArgumentIsNull(policy, nameof(policy));
        this.policy = policy;
        if (preloadCount > 0) Preload(preloadCount);
    }

    public int AvailableCount { get { lock (gate) return available.Count; } }
    public int UnavailableCount { get { lock (gate) return unavailable.Count; } }
    public int TotalCount { get { lock (gate) return available.Count + unavailable.Count; } }

    /// <summary>Of the free ones, that which rests longest.</summary>
    public TObject Get()
    {
        lock (gate)
        {
            CheckDisposed();
            var item = available.Count > 0 ? available.Dequeue() : policy.Create();
            policy.Get(item);
            unavailable.Add(item);
            return item;
        }
    }

    public void Return(TObject obj)
    {
        Throw.IfArgumentIsNull(obj, nameof(obj));
        lock (gate)
        {
            CheckDisposed();
            // Removal doubles as the check: a foreign item or a second return fails before the
            // policy touches it.
            if (!unavailable.Remove(obj)) throw new InvalidOperationException("管理対象外か、既に返却済みの要素が返却されました。");
            policy.Return(obj);
            available.Enqueue(obj);
        }
    }

    /// <param name="includeUnavailable">Also counts those in use.</param>
    public void Preload(int minCount, bool includeUnavailable = false)
    {
        if (minCount < 0) throw new ArgumentOutOfRangeException(nameof(minCount), minCount, "値は0以上である必要があります。");
        lock (gate)
        {
            CheckDisposed();
            // With 2 free and 1 in use, a minCount of 5 makes 3 items, or 2 if those in use count.
            // Enough items already means none are made.
            for (var missing = minCount - (includeUnavailable ? TotalCount : AvailableCount); missing > 0; missing--) available.Enqueue(policy.Create());
        }
    }

    public void ReturnAll()
    {
        lock (gate)
        {
            CheckDisposed();
            // Goes over a copy, because Return takes each item out of the set.
            foreach (var item in unavailable.ToArray()) Return(item);
        }
    }

    /// <summary>Destroys all items, also those in use.</summary>
    public void Clear()
    {
        lock (gate)
        {
            CheckDisposed();
            while (available.TryDequeue(out var item)) policy.Destroy(item);
            foreach (var item in unavailable) policy.Destroy(item);
            unavailable.Clear();
        }
    }

    void CheckDisposed() => Throw.IfDisposed(disposed, nameof(AppObjectPool<>));

    public void Dispose()
    {
        lock (gate)
        {
            if (disposed) return;
            // Must come before the flag is set, since Clear itself refuses a disposed pool.
            Clear();
            disposed = true;
        }
    }
}
