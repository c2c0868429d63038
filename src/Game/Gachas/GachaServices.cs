using Hidamari.Game.Gachas.Drawing;

namespace Hidamari.Game.Gachas;

/// <summary>One of each for every screen that offers draws.</summary>
sealed class GachaServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<GachaRepository>().InstancePerLifetimeScope();
        builder.RegisterType<GachaDrawing>().InstancePerLifetimeScope();
    }
}
