using Hidamari.Engine.Objects;
using Hidamari.Game.Core.Exceptions;

namespace Hidamari.Game.Core.Collections;

/// <summary>Copies of a template that are shown and hidden instead of made and destroyed. Belongs to the thread of the frame loop.</summary>
public sealed class AppObjectPool<T> : IDisposable where T : Component
{
    readonly Queue<T> available = new();
    readonly HashSet<T> unavailable = [];
    readonly T template;
    readonly SceneObject? parent;
    bool disposed;

    /// <param name="preloadCount">Copies that are made at once, while the screen still prepares.</param>
    public AppObjectPool(T template, SceneObject? parent = null, int preloadCount = 0)
    {
        Throw.IfArgumentIsNull(template, nameof(template));
        (this.template, this.parent) = (template, parent);
        if (preloadCount > 0) Preload(preloadCount);
    }

    public int AvailableCount => available.Count;
    public int UnavailableCount => unavailable.Count;
    public int TotalCount => available.Count + unavailable.Count;

    T Create()
    {
        var copy = template.Object.Copy();
        copy.Active = false;
        copy.Place(parent);
        return copy.Get<T>()!;
    }

    /// <summary>Of the free ones, that which rests longest.</summary>
    public T Get()
    {
        CheckDisposed();
        var item = available.Count > 0 ? available.Dequeue() : Create();
        item.Object.Active = true;
        unavailable.Add(item);
        return item;
    }

    public void Return(T obj)
    {
        Throw.IfArgumentIsNull(obj, nameof(obj));
        CheckDisposed();
        if (!unavailable.Remove(obj)) throw new InvalidOperationException("管理対象外か、既に返却済みの要素が返却されました。");
        obj.Object.Active = false;
        available.Enqueue(obj);
    }

    /// <param name="includeUnavailable">Also counts those in use.</param>
    public void Preload(int minCount, bool includeUnavailable = false)
    {
        if (minCount < 0) throw new ArgumentOutOfRangeException(nameof(minCount), minCount, "値は0以上である必要があります。");
        CheckDisposed();
        for (var missing = minCount - (includeUnavailable ? TotalCount : AvailableCount); missing > 0; missing--) available.Enqueue(Create());
    }

    public void ReturnAll()
    {
        CheckDisposed();
        foreach (var item in unavailable.ToArray()) Return(item);
    }

    /// <summary>Destroys all copies, also those in use.</summary>
    public void Clear()
    {
        CheckDisposed();
        foreach (var item in available.Concat(unavailable)) item.Object.Destroy();
        available.Clear();
        unavailable.Clear();
    }

    void CheckDisposed() => Throw.IfDisposed(disposed, nameof(AppObjectPool<>));

    public void Dispose()
    {
        if (disposed) return;
        Clear();
        disposed = true;
    }
}
