using System.Numerics;

namespace Hidamari.Game.MiniGames;

/// <summary>
/// Sprites of the delivery run's street, the same names in every tileset. 48 px are a unit of the world, cells are those of the restaurant.
/// The street runs down to the right. Parts placed one <see cref="Step"/> after the other join without a seam; those farther down lie in front.
/// </summary>
public static class RunSprites
{
    /// <summary>Cells of road that one part covers.</summary>
    public const int PartLength = 16;

    /// <summary>From one part to the next, in units of the world.</summary>
    public static readonly Vector2 Step = new(PartLength * .5f, PartLength * -.288675f);

    /// <summary>Houses, pavements, road and quay. The pivot is the middle of the road where the part begins.</summary>
    public static readonly IReadOnlyList<string> Parts = ["street_1", "street_2", "street_3"];

    /// <summary>Things on the road. The pivot is the middle of what they cover.</summary>
    public const string Crates = "crates", Puddle = "puddle", Barrels = "barrels", Cart = "cart", Flowers = "flowers", Coin = "coin";
}
