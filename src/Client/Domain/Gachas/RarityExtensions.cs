/*
 * Maps a rarity to the text id of its star label; None has its own label, and a value outside the
 * four throws.
 */
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Gachas;

public static class RarityExtensions
{
    public static SceneTextId ToStarSceneText(this Rarity rarity) => rarity switch
    {
        Rarity.None => SceneText.Gacha.Rarity_0Star,
        Rarity.OneStar => SceneText.Gacha.Rarity_1Star,
        Rarity.TwoStar => SceneText.Gacha.Rarity_2Star,
        Rarity.ThreeStar => SceneText.Gacha.Rarity_3Star,
        _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, "範囲外のRarityです"),
    };
}
