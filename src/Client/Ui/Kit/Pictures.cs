using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>Short ways to put sprites of <see cref="Sprites"/> into a layout.</summary>
public static class Pictures
{
    /// <summary>Lets touches through, and shows nothing when no open content has the sprite.</summary>
    public static Image Of(string sprite, Color? color = null) =>
        new(World.Current.Content.Sprite(sprite)) { TakesTouches = false, HidesWithoutSprite = true, Color = color ?? Color.White };

    /// <summary>Shows another sprite; none when the name is empty.</summary>
    /// <param name="nativeSize">The element takes the size of the sprite.</param>
    public static void SetSprite(this Image image, string name, bool nativeSize = false)
    {
        image.Sprite = name.Length == 0 ? null : World.Current.Content.Sprite(name);
        if (nativeSize) image.SetNativeSize();
    }

    /// <summary>A photograph with round corners.</summary>
    public static SceneObject Rounded(RectTransform place, Graphic picture)
    {
        var corners = new SceneObject("Rounded", place) { new SceneObject("Picture", Place.Fill()) { picture } };
        if (World.Current.Content.Sprite(Sprites.FrameCream) is { } shape) corners.Add(new SpriteMask(shape));
        return corners;
    }
}
