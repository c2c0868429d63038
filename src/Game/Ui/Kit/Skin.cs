using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Ui.Kit;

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
        var box = Place.Rect;
        if (picture != null) list.Sliced(picture, new(box.X - margin, box.Y - margin, box.Width + 2 * margin, box.Height + 2 * margin), color);
    }
}
