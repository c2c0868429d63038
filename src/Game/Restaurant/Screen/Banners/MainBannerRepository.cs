/*
 * Joins the banner and promotion factories with the app's clock, so callers get what is active now
 * without passing a time.
 */
using Hidamari.Client.Domain.Banners;

namespace Hidamari.Game.Restaurant.Screen.Banners;

public interface IMainBannerRepository
{
    /// <summary>Those of this moment, the most important first.</summary>
    MainBanner[] GetActiveBanners();
}

public sealed class MainBannerRepository(MainBannerFactory factory, AppDateTime dateTime) : IMainBannerRepository
{
    /// <summary>
    /// The clock is read at each call; a list that was kept does not follow it.
    /// </summary>
    public MainBanner[] GetActiveBanners() => factory.GetActiveBanners(dateTime.Now);
}

public interface IPromotionRepository
{
    List<Promotion> GetActivePromotions();
}

public sealed class PromotionRepository(PromotionFactory factory, AppDateTime dateTime) : IPromotionRepository
{
    /// <summary>
    /// Asks anew like the banners, so two calls may differ when a promotion starts or ends between
    /// them.
    /// </summary>
    public List<Promotion> GetActivePromotions() => factory.GetActivePromotions(dateTime.Now);
}
