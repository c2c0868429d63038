/*
 * Ties a container, its stream and the objects taken out of it to one lifetime, so that a single
 * Dispose ends them together. A second Dispose does nothing.
 */
using System.Diagnostics.CodeAnalysis;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Engine.Containers;

namespace Hidamari.Client.Assets.Sevrane.Loading;

/// <summary>A loaded container with the stream that it reads from and the objects that were taken out of it.</summary>
public sealed class BundleResource(Container bundle, string fileName, Stream stream) : IDisposable
{
    readonly Dictionary<CatalogItem, object> assets = [];
    bool disposed;

    public string FileName { get; } = fileName;

    public Container Bundle
    {
        get
        {
            Throw.IfDisposed(disposed);
            return bundle;
        }
    }

    public bool TryGetAsset(CatalogItem innerItem, [NotNullWhen(true)] out object? asset) => assets.TryGetValue(innerItem, out asset);

    /// <summary>
    /// Add throws when the item is cached already, so callers ask TryGetAsset first.
    /// </summary>
    public void CacheAsset(CatalogItem innerItem, object asset) => assets.Add(innerItem, asset);

    public void Dispose()
    {
        if (disposed) return;
        disposed = true;
        // The container reads from the stream, so it is closed before it.
        bundle.Dispose();
        stream.Dispose();
        assets.Clear();
    }
}
