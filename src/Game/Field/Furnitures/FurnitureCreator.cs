/*
 * Makes the model and the view that belong to a piece of furniture. The type in the data decides
 * which view class is made, and the new view is hung below the given root.
 */
using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>Makes the two halves of a piece of furniture.</summary>
public sealed class FurnitureCreator
{
    /// <summary>
    /// One model class serves all types. The type is cast from a plain number in the master data,
    /// so an undefined one is stopped here, before a view is asked for.
    /// </summary>
    public FurnitureModelBase CreateModel(Furniture furniture, IAssetManager assetManager) =>
        Enum.IsDefined(furniture.FurnitureType) ? new(furniture, assetManager) : throw new InvalidOperationException("not setting furniture type.");

    /// <summary>On an object of its own, not yet laid out.</summary>
    public static FurnitureViewBase CreateView(FurnitureModelBase model, SceneObject root)
    {
        FurnitureViewBase view = model.FurnitureType switch
        {
            FurnitureType.Default => new FurnitureDefaultView(),
            FurnitureType.Kitchenware => new FurnitureKitchenwareView(),
            FurnitureType.Chair => new FurnitureChairView(),
            FurnitureType.LongChair => new FurnitureLongChairView(),
            FurnitureType.Kitchen => new FurnitureKitchenView(),
            FurnitureType.Table => new FurnitureTableView(),
            FurnitureType.Box => new FurnitureBoxView(),
            _ => throw new ArgumentOutOfRangeException("furnitureType", "furniture type is not found."),
        };
        // The view is placed in the tree before it is returned, but without its position.
        new SceneObject("Furniture") { view }.Place(root);
        return view;
    }
}
