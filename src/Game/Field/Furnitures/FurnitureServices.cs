/*
 * Registers the furniture factory with the container.
 */
namespace Hidamari.Game.Field.Furnitures;

sealed class FurnitureServices : SystemModule
{
    /// <summary>
    /// Resolving again yields the same shared factory.
    /// </summary>
    protected override void Load(ContainerBuilder builder) => builder.RegisterType<FurnitureFactory>().SingleInstance();
}
