/*
 * Builds a character's portrait from a disc, a rim and the face over them, and returns the scene
 * object to place together with the view, through which a presenter later sets picture and colour.
 */
namespace Hidamari.Game.Items.Icons;

/// <summary>A character's face in its circle with a rim, where nothing happens when it is tapped.</summary>
static class CharacterFace
{
    public static (SceneObject, CharacterIconView) Build(RectTransform place, Color? rim = null)
    {
        Image circle = Pictures.Of(Sprites.Disc), face = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
        // The rim is 7% of the place's stored width: a place 200 wide gets 14.
        var (view, width) = (new CharacterIconView { IconImage = face, CharacterIconCircleImage = circle }, place.StoredSize.X * .07f);
        return (new SceneObject("Portrait", place)
        {
            view, new SceneObject("Rim", Place.Fill()) { Pictures.Of(Sprites.Disc, rim ?? Color.White) },
            new SceneObject("Circle", Place.Fill(width, width, width, width)) { circle }, new SceneObject("Face", Place.Fill(width + 2, width + 4, width + 2, width)) { face },
        }, view);
    }
}
