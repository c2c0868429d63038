using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.Runners;
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Menus.News;

/// <summary>Pictures of the notices, which lie as plain files on the content server. Each is fetched once while the screen is open.</summary>
public sealed class NoticePictures(ILoader loader, GlobalSettings settings) : IDisposable
{
    readonly WebPictures web = new(HttpRequestRunner.HttpClient);
    readonly Dictionary<string, WebPicture> cache = [];

    /// <returns>None when it can't be had.</returns>
    public async Task<Sprite?> LoadImageAsync(string path)
    {
        if (path.Length == 0) return null;
        if (cache.TryGetValue(path, out var known)) return known.Sprite;
        using (loader.ShowConnection())
            if (await web.LoadAsync(settings.ServerEnvironment.AssetDownloadRootUrl + path) is { } picture && !cache.TryAdd(path, picture)) picture.Dispose();
        return cache.GetValueOrDefault(path)?.Sprite;
    }

    public void Dispose()
    {
        foreach (var picture in cache.Values) picture.Dispose();
        cache.Clear();
    }
}
