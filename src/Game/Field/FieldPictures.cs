using System.Numerics;

namespace Hidamari.Game.Field;

/// <summary>Load paths of the floor and its light, and where they lie in the world.</summary>
public static class FieldPictures
{
    /// <summary>Side of a floor tile in units of the world. A tile's sprite has its pivot in the middle.</summary>
    public const float TileSize = 20;

    /// <summary>Lower left corner of the square that holds everything, and its side.</summary>
    public static readonly Vector2 Corner = new(-124.75f, -69);

    public const float Size = 200;

    /// <summary>Tiles that show more than the plain meadow, counted from the corner.</summary>
    public const int FirstColumn = 2, LastColumn = 7, FirstRow = 2, LastRow = 6;

    /// <summary>Light of the night for the whole square: the first is multiplied with everything, the second added on top.</summary>
    public const string NightShade = "Images/Floor/Light/night_shade", NightGlow = "Images/Floor/Light/night_glow";

    /// <summary>What the windows of a wall show at night: lies on the wall's own picture, under the night's shade. Walls without windows have none.</summary>
    public static string NightWindows(int wall) => $"Images/Furnitures/furniture_{wall}_night";

    /// <summary>What the paths of a piece's own light end with: where it takes the darkness off, as <see cref="CatLight"/> does, and its halo, added on top.</summary>
    public const string LightSide = "_light", HaloSide = "_halo";

    /// <summary>Daylight for the whole screen: the first is multiplied, the second added.</summary>
    public const string DayShade = "Images/Floor/Light/day_shade", DayGlow = "Images/Floor/Light/day_glow";

    /// <summary>Warm pool of light under a cat or a lamp at night, added.</summary>
    public const string LampPool = "Images/Floor/Light/lamp_pool";

    /// <summary>Takes the darkness off a cat: lies on the shade, with its pivot at the feet.</summary>
    public const string CatLight = "Images/Floor/Light/cat_light";

    /// <summary>Paper lamp that stands on tables and the bar at night. Pivot: the middle of its foot.</summary>
    public const string TableLamp = "Images/Fields/table_lamp";

    /// <summary>The tile on which the moon shines through the windows. All others look the same at any hour.</summary>
    const int MoonlitColumn = 5, MoonlitRow = 4;

    public static string Tile(int column, int row, bool night) =>
        $"Images/Floor/{(night && (column, row) == (MoonlitColumn, MoonlitRow) ? "night" : "day")}_{column}_{row}";

    /// <summary>Middle of a tile in the world.</summary>
    public static Vector2 Middle(int column, int row) => Corner + new Vector2(column + .5f, row + .5f) * TileSize;

    /// <summary>The evening street of the first steps, one picture with its middle at <see cref="StallMiddle"/>; then its light as above, of the same size.</summary>
    public const string StallGround = "Images/Tutorial/Floor/street", StallShade = "Images/Tutorial/Floor/shade", StallGlow = "Images/Tutorial/Floor/glow";

    public static readonly Vector2 StallMiddle = new(1, 11), StallSize = new(38, 52);
}
