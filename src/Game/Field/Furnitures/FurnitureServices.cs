using Autofac;
using Hidamari.Client.Core.Services;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Game.Field;
namespace Hidamari.Game.Field.Furnitures;

sealed class FurnitureServices : SystemModule
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterType<FurnitureFactory>().SingleInstance();
}
