/*
 * Registers the header's repository, model and presenter once per container; HeaderModel and
 * IHeaderController resolve to the same instance.
 */
using Autofac;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Ui.Header;

sealed class HeaderServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<HeaderRepository>().As<IHeaderRepository>().SingleInstance();
        builder.RegisterType<HeaderModel>().AsSelf().As<IHeaderController>().SingleInstance();
        builder.RegisterType<HeaderPresenter>().SingleInstance();
    }
}
