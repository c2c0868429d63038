using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Containers;

/// <summary>
/// Pictures that a server hands out as plain files, such as those of notices. All who ask for one address share one picture, which
/// is freed when the last of them has disposed his.
/// </summary>
public sealed class WebPictures(HttpClient client)
{
    readonly Dictionary<string, Shared> known = [];

    /// <returns>None when it can't be had, whatever the reason. The next request tries again.</returns>
    public async Task<WebPicture?> LoadAsync(string address)
    {
        if (!known.TryGetValue(address, out var shared)) known[address] = shared = new(LoadAsync(World.Current, address));
        shared.Users++;
        if (await shared.Loading is { } texture) return new(texture, () => Leave(address, shared));
        Leave(address, shared);
        return null;
    }

    async Task<Texture?> LoadAsync(World world, string address)
    {
        try { return await world.Tasks.Outside(Task.Run(async () => TextureLoader.Read(address, await client.GetByteArrayAsync(address)))); }
        catch (Exception e)
        {
            Log.Warning($"No picture from {address}: {e.Message}");
            return null;
        }
    }

    void Leave(string address, Shared shared)
    {
        if (--shared.Users > 0) return;
        known.Remove(address);
        shared.Loading.Result?.Dispose();
    }

    sealed class Shared(Task<Texture?> loading)
    {
        public readonly Task<Texture?> Loading = loading;
        public int Users;
    }
}

/// <summary>One user's hold on a picture from the web. Give it to <see cref="Objects.Component.Own"/> of what shows it.</summary>
public sealed class WebPicture(Texture texture, Action leave) : IDisposable
{
    Action? leave = leave;

    public Sprite Sprite { get; } = Sprite.Of(texture);

    public void Dispose()
    {
        leave?.Invoke();
        leave = null;
    }
}
