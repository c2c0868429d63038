/*
 * Turns the model's banners into cell presenters and queues their pictures. A tap goes back to the
 * model by index, which works because the cells keep the order of the banners.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Banners;

namespace Hidamari.Game.Restaurant.Screen.Banners;

public sealed class MainBannerPresenter(MainBannerModel model, IAssetManager assetManager)
{
    public ReadOnlyReactiveProperty<bool> IsVisible => model.IsVisible;
    public IReadOnlyList<MainBannerScrollCellPresenter> ScrollCellPresenters { get; private set; } = [];

    /// <summary>The pictures come with the screen's other content.</summary>
    public async Task PrepareAsync()
    {
        // Fills Banners; cells made before it would come from an empty list.
        await model.PrepareAsync();
        // Made into a list at once: a lazy query would create new cells, without pictures, at
        // every pass.
        ScrollCellPresenters = [.. model.Banners.Select(banner => new MainBannerScrollCellPresenter(banner, assetManager))];
        foreach (var cell in ScrollCellPresenters) cell.Prepare();
    }

    public Task OnClickBanner(int index) => model.OnClickBanner(index);
}

public sealed class MainBannerScrollCellPresenter(MainBanner banner, IAssetManager assetManager)
{
    /// <summary>None until it is loaded.</summary>
    public Sprite? BannerImage { get; private set; }
    public bool IsBadge => banner.IsBadge;

    /// <summary>
    /// Returns before the picture is there; the callback sets it later.
    /// </summary>
    public void Prepare() => assetManager.LoadPicture(banner.BannerPath, sprite => BannerImage = sprite);
}
