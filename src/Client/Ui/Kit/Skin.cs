using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// The surface of an element: a sprite that fills its box, with shadow and rim outside of it. It takes touches, so that nothing
/// behind a card can be tapped through it.
/// </summary>
public sealed class Skin : Graphic
{
    Sprite? picture;
    string name = "";
    float margin;

    public Skin() { }
    public Skin(string sprite, Color? color = null) => (Sprite, Color) = (sprite, color ?? Color.White);

    /// <summary>One of <see cref="Sprites"/>.</summary>
    public string Sprite
    {
        get => name;
        set
        {
            if (name == value) return;
            (name, picture, margin) = (value, value.Length == 0 ? null : World.Current.Content.Sprite(value), Sprites.Margin(value));
        }
    }

    protected override void Paint(DrawList list, Color color)
    {
        if (picture == null) return;
        var box = Place.Rect;
        // What does not stretch is scaled as a whole, with its shadow and rim.
        var around = picture.Border == default ? margin * box.Width / (picture.Source.Width - 2 * margin) : margin;
        list.Sliced(picture, new(box.X - around, box.Y - around, box.Width + 2 * around, box.Height + 2 * around), color);
    }
}
