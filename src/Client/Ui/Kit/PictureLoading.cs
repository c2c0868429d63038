using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Loads the picture of a single thing on a screen. When the content lacks it a paw print stands there, and the screen opens all the same.</summary>
static class PictureLoading
{
    static Sprite? Missing => World.Current.Content.Sprite(Sprites.Paw);

    /// <summary>Queues the picture; it comes with the screen's other content.</summary>
    public static void LoadPicture(this IAssetManager assets, string path, Action<Sprite?> onLoaded)
    {
        try { assets.Load<Sprite>(path, sprite => onLoaded(sprite ?? Missing)); }
        catch (CatalogItemNotFoundException e)
        {
            Log.Warning(e.Message);
            onLoaded(Missing);
        }
    }

    public static async Task<Sprite?> LoadPictureNowAsync(this IAssetManager assets, string path)
    {
        try { return await assets.LoadImmediatelyAsync<Sprite>(path) ?? Missing; }
        catch (Exception e) when (e is CatalogItemNotFoundException or NullAssetException)
        {
            Log.Warning(e.Message);
            return Missing;
        }
    }
}
