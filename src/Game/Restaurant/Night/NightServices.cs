namespace Hidamari.Game.Restaurant.Night;

/// <summary>The life of the cats at night, for the scope of a living restaurant.</summary>
sealed class NightServices : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<NightActionFactory>().SingleInstance();
        builder.RegisterType<NightModeActionRepository>().As<INightModeActionRepository>().SingleInstance();
        builder.RegisterType<NightTimeMainCharacterManager>().SingleInstance();
    }
}
