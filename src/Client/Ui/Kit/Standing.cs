using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Pictures in their own size, put down by the point that they name themselves.</summary>
public static class Standing
{
    /// <param name="x">From the middle of the parent, with y downwards.</param>
    public static SceneObject At(string sprite, float x, float y, float scale = 1, Color? color = null)
    {
        var picture = World.Current.Content.Sprite(sprite);
        var size = (picture?.Size ?? default) * scale;
        var place = Place.Center(x, y, size.X, size.Y);
        if (picture != null) place.Pivot = picture.Pivot;
        return new(sprite, place) { new Image(picture) { TakesTouches = false, HidesWithoutSprite = true, Color = color ?? Color.White } };
    }
}
