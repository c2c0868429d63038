/*
 * Registers the decoration repository and the placement service as single instances, so that all
 * who resolve them share one.
 */
using Hidamari.Game.Reveals;

namespace Hidamari.Game.Decorating;

sealed class DecoratingServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<DecorationRepository>().As<IDecorationRepository>().SingleInstance();
        builder.RegisterType<DecorationPlacement>().SingleInstance();
    }
}
