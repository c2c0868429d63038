/*
 * Turns each closed event of the model into a button with its banner, then waits for the pictures.
 * A press hands that event to the model.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;

namespace Hidamari.Game.Events.Rankings.History;

public sealed class EventRankingHistoryView : Component, ISceneView
{
    public required ScrollBox Banners { get; init; }
    public required SceneObject EmptyRoot { get; init; }

    EventRankingHistoryModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(EventRankingHistoryModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        foreach (var past in model.EventData)
        {
            // Every round makes a picture of its own for the load callback to fill. It stays
            // hidden while it has no sprite and leaves touches to the button around it.
            Image picture = new() { TakesTouches = false, HidesWithoutSprite = true };
            assetManager.LoadPicture(AssetPath.Banner.GetBannerImagePath(MainBannerType.Event, past.EventId), sprite => picture.Sprite = sprite);
            Banners.Add(new SurfaceButton(Sprites.Card, Place.Sized(980, 284), () => model.OnClickBanner(past)) { Pictures.Rounded(Place.Fill(10, 10, 10, 10), picture) });
        }
        EmptyRoot.Active = model.EventData.Count == 0;
        await assetManager.WaitAsync();
    }
}
