namespace Hidamari.Client.Ui.Kit;

/// <summary>A round button with a coloured ring, its name on a tag at its foot, and a badge. SetSelected fills it with its colour.</summary>
public sealed class RingButton : SurfaceButton
{
    /// <summary>All names of a row keep one size of letters in it.</summary>
    const float NameWidth = 210;

    /// <param name="ring">One of the rings in <see cref="Sprites"/>.</param>
    /// <param name="place">146 wide as a rule.</param>
    public RingButton(Caption caption, string ring, string icon, RectTransform place, Action? onClick = null) : base(ring, place, onClick, Sprites.Active(ring))
    {
        Name = caption.Name;
        var size = place.StoredSize.Y;
        Icon = Pictures.Of(icon);
        Icon.KeepsShape = true;
        Add(new SceneObject("Icon", Place.Center(0, -size * .02f, size * .6f, size * .6f)) { Icon });
        // People tap the name as often as the picture.
        Add(new SceneObject("Name", Place.Bottom(0, -4, NameWidth, 48)) { new TouchArea(), new Tag(caption, Sprites.TagInk, Place.Center(NameWidth, 40)) });
        Add(Badge = new Badge(Place.TopRight(size * .13f, size * .14f, 50, 50)));
    }

    public Image Icon { get; }
    public Badge Badge { get; }
}

/// <summary>A square tile with a picture, its name below that, and a badge.</summary>
public sealed class TileButton : SurfaceButton
{
    /// <param name="ground">Tile, TileYellow or TilePink.</param>
    public TileButton(Caption caption, string icon, RectTransform place, Action? onClick = null, string ground = Sprites.Tile) : base(ground, place, onClick)
    {
        Name = caption.Name;
        var picture = Pictures.Of(icon);
        picture.KeepsShape = true;
        Add(new SceneObject("Icon", Place.Fill(16, 14, 16, 60)) { picture });
        Add(new SceneObject("Caption", Place.BottomBar(40, 20, 12, 12)) { new Label(caption.Text, TextLook.Title(30)) });
        Add(Badge = new Badge(Place.TopRight(14, 12, 50, 50)));
    }

    public Badge Badge { get; }
}
