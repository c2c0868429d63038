/*
 * Registers the asset services: the reference counter is an instance that already exists, the
 * manager and the operator handler are shared, and a factory is made anew for each request.
 */
using Autofac;
using Hidamari.Game.Assets.Sevrane.Managers;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Assets;

sealed class AssetServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterExisting(AssetReferenceCounter.Instance);
        builder.RegisterType<AppAssetManager>().SingleInstance();
        builder.RegisterType<AssetOperatorHandler>().SingleInstance();
        builder.RegisterType<AssetManagerFactory>();
    }
}
