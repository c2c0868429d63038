using Autofac;
using Hidamari.Client.Core.Services;
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Ui;
namespace Hidamari.Game.Hud.Header;

sealed class HeaderServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<HeaderRepository>().As<IHeaderRepository>().SingleInstance();
        builder.RegisterType<HeaderModel>().AsSelf().As<IHeaderController>().SingleInstance();
        builder.RegisterType<HeaderPresenter>().SingleInstance();
    }
}
