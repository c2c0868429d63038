/*
 * Registers the sounds with the container: one player for the whole program, and an ISoundPlayer
 * for each lifetime scope, which keeps its registrations apart.
 */
using Autofac;

namespace Hidamari.Client.Presentation.Sounds;

sealed class SoundModule : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        // The instance outlives the container, which therefore must not dispose it.
        builder.Register(_ => AppCueSoundPlayer.Instance).ExternallyOwned();
        builder.RegisterType<SoundStartUp>().As<IStartUpService>().SingleInstance();
        builder.RegisterType<AppSoundPlayer>().As<ISoundPlayer>().InstancePerLifetimeScope();
    }
}
