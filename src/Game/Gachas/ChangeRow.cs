/*
 * Builds one row of a before-and-after comparison, with picture and name placed from the left edge
 * and old value, arrow and new value from the right. Both values arrive as finished text, so the
 * caller does the formatting and picks the colour that sets off the new one.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Gachas;

/// <summary>What something was and what it has become: "Gems 7,180 > 6,880".</summary>
static class ChangeRow
{
    /// <summary>
    /// The name serves twice, as the scene object's own name and as the label.
    /// </summary>
    public static SceneObject Build(RectTransform place, Sprite? picture, string name, string before, string after, Color afterColor) => new(name, place)
    {
        new SceneObject("Picture", Place.Left(50, 0, 60, 60)) { new Image(picture) { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true } },
        new SceneObject("Name", Place.Fill(98, 0, 440)) { new Label(name, TextLook.Title(35) with { Horizontal = HorizontalAlignment.Left }) },
        new SceneObject("Before", Place.Right(362, 0, 150, 60)) { new Label(before, Right(37, TextLook.SoftInk)) },
        new SceneObject("Arrow", Place.Right(240, 0, 26, 40)) { Pictures.Of(Sprites.ChevronRight, TextLook.SoftInk) },
        new SceneObject("After", Place.Right(125, 0, 184, 70)) { new Label(after, Right(46, afterColor)) },
    };

    static TextStyle Right(float size, Color color) => TextLook.Title(size, color) with { Horizontal = HorizontalAlignment.Right };
}
