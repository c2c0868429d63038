/*
 * Registers what plays rewarded films. One client, chosen by ActsAsPhone when the module loads, is
 * shared by all; each lifetime scope gets its own player with its own events.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Shops;

namespace Hidamari.Game.Shops.Adverts;

sealed class AdvertServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType(PlatformUtility.ActsAsPhone ? typeof(DesktopFilms) : typeof(NoRewardedVideos)).As<IRewardedVideoClient>().SingleInstance();
        builder.RegisterType<AdvertisingMoviePlayer>().As<IAdvertisingMoviePlayer>().InstancePerLifetimeScope();
        builder.RegisterType<AdvertisingRepository>().As<IAdvertisingRepository>().InstancePerLifetimeScope();
    }
}
