using Autofac;
using Hidamari.Client.Core.Services;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Game.Decorating.Reveal;
using Hidamari.Game.Field;
namespace Hidamari.Game.Decorating;

sealed class DecoratingServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<DecorationRepository>().As<IDecorationRepository>().SingleInstance();
        builder.RegisterType<DecorationPlacement>().SingleInstance();
    }
}
