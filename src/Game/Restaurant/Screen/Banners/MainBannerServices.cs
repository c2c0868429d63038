/*
 * Registers the banner types with the container in two modules: the repositories in one, and the
 * model and presenter that a screen's scope resolves in the other.
 */
namespace Hidamari.Game.Restaurant.Screen.Banners;

sealed class BannerServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MainBannerRepository>().As<IMainBannerRepository>().SingleInstance();
        builder.RegisterType<PromotionRepository>().As<IPromotionRepository>().SingleInstance();
    }
}

/// <summary>For the scope of the screen that shows the banners.</summary>
public sealed class MainBannerModule : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        // Both registrations lead to one instance, so whoever resolves the model or the controller
        // interface shares its state.
        builder.RegisterType<MainBannerModel>().AsSelf().As<IMainBannerController>().SingleInstance();
        builder.RegisterType<MainBannerPresenter>().SingleInstance();
    }
}
