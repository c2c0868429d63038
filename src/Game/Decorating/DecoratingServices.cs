using Hidamari.Game.Decorating.Reveal;

namespace Hidamari.Game.Decorating;

sealed class DecoratingServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<DecorationRepository>().As<IDecorationRepository>().SingleInstance();
        builder.RegisterType<DecorationPlacement>().SingleInstance();
    }
}
