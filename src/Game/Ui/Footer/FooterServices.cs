/*
 * Registers the footer's repository, model and presenter once per container; FooterModel and
 * IFooterController resolve to the same instance.
 */
using Autofac;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Ui.Footer;

sealed class FooterServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<FooterRepository>().As<IFooterRepository>().SingleInstance();
        builder.RegisterType<FooterModel>().AsSelf().As<IFooterController>().SingleInstance();
        builder.RegisterType<FooterPresenter>().SingleInstance();
    }
}
