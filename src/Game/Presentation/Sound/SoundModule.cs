/*
 * Registers the existing AppCueSoundPlayer instance, and an AppSoundPlayer of its own for each
 * lifetime scope as ISoundPlayer.
 */
using Autofac;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Presentation.Sound;

sealed class SoundModule : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterExisting(AppCueSoundPlayer.Instance);
        builder.RegisterType<AppSoundPlayer>().As<ISoundPlayer>().InstancePerLifetimeScope();
    }
}
