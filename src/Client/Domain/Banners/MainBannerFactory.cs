using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Domain.Shops;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Banners;

/// <summary>A picture of the restaurant's carousel that leads to an event or a gacha.</summary>
/// <param name="LinkParam">Id of the event or the gacha.</param>
/// <param name="IsBadge">Something waits for the player there.</param>
public sealed record MainBanner(MainBannerType MainBannerType, int Priority, string BannerPath, int LinkParam, DateTime StartAt, DateTime EndAt, bool IsBadge);

public sealed class MainBannerFactory(MasterContainer masterContainer, ShopFactory shopFactory, EventFactory eventFactory)
{
    /// <summary>The most important first; among equals the one that ends soonest.</summary>
    public MainBanner[] GetActiveBanners(DateTime now) => [.. masterContainer.Loaded.MainBannerMasterTable.All
        .Where(row => Period.Read(row.StartAt, row.EndAt).Contains(now)).CreateEach(row => CreateMainBanner(row.Id, now))
        .OrderByDescending(banner => banner.Priority).ThenBy(banner => banner.EndAt)];

    public MainBanner CreateMainBanner(int bannerId, DateTime now)
    {
        var row = masterContainer.Loaded.MainBannerMasterTable.FindById(bannerId).Found(bannerId);
        var (type, period) = ((MainBannerType)row.BannerType, Period.Read(row.StartAt, row.EndAt));
        var isBadge = type == MainBannerType.Event
            && (shopFactory.HasUncheckedEventShopItems(row.LinkParam, now).IsShow || eventFactory.HasUnclaimedRewardsByEventId(row.LinkParam));
        return new(type, row.Priority, AssetPath.Banner.GetBannerImagePath(type, row.BannerParam), row.LinkParam, period.StartAt, period.EndAt, isBadge);
    }
}
