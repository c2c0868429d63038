using Hidamari.Game.Restaurant.Furnitures;

namespace Hidamari.Game.Restaurant.Map;

/// <summary>A table, counter or machine that draws those who work at it as part of itself.</summary>
/// <param name="layoutId">The place of the furniture.</param>
public sealed class HeightFurnitureArea(int layoutId)
{
    public int LayoutId => layoutId;

    /// <summary>Found while the area prepares; none when nothing stands there.</summary>
    public FurnitureModelBase? FurnitureModelBase { get; set; }
}
