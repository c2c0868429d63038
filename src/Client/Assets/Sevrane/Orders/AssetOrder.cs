/*
 * Carries a wish for content from the one who asks to the one who loads. An order names the
 * catalog item and holds an optional callback; once the content is there, the loading side calls
 * the On method, which stores the result and then runs the callback. IAssetOrder hides the type
 * parameter, so orders for different types fit in one list.
 */
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Assets.Sevrane.Orders;

/// <summary>A wish for an object of any type.</summary>
public interface IAssetOrder
{
    CatalogItem CatalogItem { get; }
    Type Type { get; }
    void OnAssetLoad(object asset);
}

public sealed class AssetOrder<T>(CatalogItem catalogItem, Action<T?>? onAssetLoad = null) : IAssetOrder where T : class
{
    public CatalogItem CatalogItem { get; } = catalogItem;
    public Type Type => typeof(T);
    public T? Result { get; private set; }

    public void OnAssetLoad(object asset)
    {
        // Set before the callback runs, so code that reads Result from there sees it. A wrong type
        // gives null, and the callback still runs with that null. The asset itself must not be
        // null, since the warning asks for its type.
        Result = asset as T;
        // Silence here costs hours: the picture is simply missing, and only when another screen was open before.
        if (Result == null) Log.Warning($"{CatalogItem.LoadPath} is loaded as {asset.GetType().Name} and cannot be handed out as {Type.Name}.");
        onAssetLoad?.Invoke(Result);
    }
}

public sealed class RawAssetOrder(CatalogItem catalogItem, bool withData, Action<RawAsset>? onAssetLoad = null)
{
    public CatalogItem CatalogItem { get; } = catalogItem;
    public bool WithData { get; } = withData;
    public RawAsset? Result { get; private set; }

    public void OnAssetLoad(RawAsset asset)
    {
        Result = asset;
        onAssetLoad?.Invoke(asset);
    }
}

public sealed class SceneOrder(CatalogItem catalogItem, SceneParameters sceneParameters, Action<Scene>? onSceneLoad = null)
{
    public CatalogItem CatalogItem { get; } = catalogItem;
    public SceneParameters SceneParameters { get; } = sceneParameters;
    public Scene? Result { get; private set; }

    public void OnSceneLoad(Scene scene)
    {
        Result = scene;
        onSceneLoad?.Invoke(scene);
    }
}
