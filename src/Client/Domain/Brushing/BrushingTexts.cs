/*
 * Maps brushing areas and brush types to their entries in the scene texts. Each switch only
 * chooses the entry, and the ToText call behind it fetches the wording. Values without an entry
 * throw, so a new area or brush type needs a line here.
 */
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Brushing;

/// <summary>How places of a cat and kinds of brushes are called.</summary>
public static class BrushingTexts
{
    public static string ToText(this BrushingArea area) => (area switch
    {
        BrushingArea.Head => SceneText.FavoriteBrushingName.Head,
        BrushingArea.Face => SceneText.FavoriteBrushingName.Face,
        BrushingArea.Stomach => SceneText.FavoriteBrushingName.Stomach,
        BrushingArea.Waist => SceneText.FavoriteBrushingName.Waist,
        BrushingArea.FrontFoot => SceneText.FavoriteBrushingName.FrontFoot,
        BrushingArea.BackFoot => SceneText.FavoriteBrushingName.BackFoot,
        BrushingArea.Back => SceneText.FavoriteBrushingName.Back,
        _ => throw new ArgumentOutOfRangeException(nameof(area), "想定外の値です"),
    }).ToText();

    /// <summary>
    /// Also covers a cat's favourite brush, whose type is cast from a master row unchecked; an
    /// unknown number only shows up as an exception here.
    /// </summary>
    public static string ToText(this BrushType type) => (type switch
    {
        BrushType.AnimalHair => SceneText.FavoriteBrushName.AnimalHair,
        BrushType.Comb => SceneText.FavoriteBrushName.Comb,
        BrushType.Rubber => SceneText.FavoriteBrushName.Rubber,
        BrushType.Slicker => SceneText.FavoriteBrushName.Slicker,
        _ => throw new ArgumentOutOfRangeException(nameof(type), "想定外の値です"),
    }).ToText();
}
