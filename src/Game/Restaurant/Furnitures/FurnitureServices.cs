/*
 * Registers the furniture factory as one instance that all its users share.
 */
using Autofac;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Restaurant.Furnitures;

sealed class FurnitureServices : SystemModule
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterType<FurnitureFactory>().SingleInstance();
}
