namespace Hidamari.Game.Restaurant.Ambience;

/// <summary>How an open restaurant sounds, for the scope of a living one.</summary>
sealed class AmbienceServices : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MainOpenStoreVoiceFactory>().SingleInstance();
        builder.RegisterType<MainOpenStoreVoiceRepository>().As<IMainOpenStoreVoiceRepository>().SingleInstance();
        builder.RegisterType<MainAreaEnvironment>().SingleInstance();
        builder.RegisterType<MainAreaEnvironmentVoice>().SingleInstance();
        builder.RegisterType<OpenRestaurantSounds>().SingleInstance();
    }
}
