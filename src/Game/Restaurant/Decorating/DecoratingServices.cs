/*
 * Registers the repository under its interface and the placement under its own type, each as one
 * shared instance, so all who resolve them see the same state.
 */
using Autofac;
using Hidamari.Game.Restaurant.Decorating.Reveal;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Restaurant.Decorating;

sealed class DecoratingServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<DecorationRepository>().As<IDecorationRepository>().SingleInstance();
        builder.RegisterType<DecorationPlacement>().SingleInstance();
    }
}
