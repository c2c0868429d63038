/*
 * Registers each footer service once; FooterModel and IFooterController resolve to the same
 * instance, so their users share one state.
 */
namespace Hidamari.Game.Hud.Footer;

sealed class FooterServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<FooterRepository>().As<IFooterRepository>().SingleInstance();
        builder.RegisterType<FooterModel>().AsSelf().As<IFooterController>().SingleInstance();
        builder.RegisterType<FooterPresenter>().SingleInstance();
    }
}
