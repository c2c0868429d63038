using Hidamari.Client.Assets.Sevrane.Orders;

namespace Hidamari.Client.Assets.Sevrane.Loading;

/// <summary>Loads scenes one after another; their containers are loaded before. When one fails, the others of the call go again.</summary>
public sealed class RuntimeSceneLoader
{
    public async Task<Scene[]> LoadScenesAsync(IReadOnlyList<SceneRequest> requests)
    {
        var world = World.Current;
        var scenes = new List<Scene>();
        try
        {
            foreach (var (item, parameters) in requests) scenes.Add(await world.Content.LoadSceneAsync(item.AssetPath, parameters.Alone));
            return [.. scenes];
        }
        catch
        {
            foreach (var scene in scenes) world.Scenes.UnloadAsync(scene).Forget();
            throw;
        }
    }
}
