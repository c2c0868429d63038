/*
 * Registers repository and model once each; HeaderModel and IHeaderController share one instance,
 * and so one hold.
 */
namespace Hidamari.Game.Hud.Header;

sealed class HeaderServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<HeaderRepository>().As<IHeaderRepository>().SingleInstance();
        builder.RegisterType<HeaderModel>().AsSelf().As<IHeaderController>().SingleInstance();
    }
}
