/*
 * Registers the asset layer's shared objects and the factory that start-up uses to build its
 * manager.
 */
using Hidamari.Client.Assets.Sevrane.Managers;

namespace Hidamari.Game.Startup.Content;

sealed class AssetServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        // The counter is one static instance, so the container must not dispose it.
        builder.Register(_ => AssetReferenceCounter.Instance).ExternallyOwned();
        builder.RegisterType<AppAssetManager>().SingleInstance();
        builder.RegisterType<AssetOperatorHandler>().SingleInstance();
        builder.RegisterType<AssetManagerFactory>();
    }
}
