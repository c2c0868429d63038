using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Layout;
using Hidamari.Engine.Ui.Pointers;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Hidamari.Engine.Ui.Text;

/// <summary>Shows a text in the box of its element.</summary>
public class Label : Component, IPainted, ITouchTarget, ISizeWish
{
    readonly TextLayout layout = new();
    readonly TextPainter painter = new();
    string text = "";
    TextStyle style = TextStyle.Plain;

    public Label() { }

    public Label(string text, TextStyle? style = null)
    {
        this.text = text;
        if (style != null) this.style = style;
    }

    /// <summary>With tags, see <see cref="Markup"/>.</summary>
    [AllowNull]
    public virtual string Text
    {
        get => text;
        set
        {
            if (text == (value ??= "")) return;
            text = value;
            Layouts.Renew(Object);
        }
    }

    public TextStyle Style
    {
        get => style;
        set
        {
            if (style == value) return;
            style = value;
            Layouts.Renew(Object);
        }
    }

    /// <summary>In place of the colour that the style names.</summary>
    public Color? Color { get; set; }

    /// <summary>Of the letters with their outline and shadow.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Whether touches end here, as a text with links needs it.</summary>
    public bool TakesTouches { get; set; }

    /// <summary>The text as it lies in the box now; holds in inactive and loose trees too.</summary>
    public TextLayout Layout
    {
        get
        {
            layout.Text = text;
            layout.Style = style;
            layout.Area = Object?.Transform is RectTransform place ? place.Size : Vector2.Zero;
            return layout;
        }
    }

    /// <summary>What the link at a point of the canvas names, or nothing.</summary>
    public string? LinkAt(Vector2 canvasPoint) => TextPlace.ToText(Transform, canvasPoint) is { } point ? Layout.LinkAt(point) : null;

    public bool Hits(Vector2 canvasPoint) => Transform is RectTransform place && place.Contains(canvasPoint);

    /// <summary>For a text that appears later: draws its letters now, so that the first frame that shows them need not.</summary>
    public void PrepareDrawing()
    {
        if (text.Length > 0) painter.Prepare(this, Layout, Color, Opacity);
    }

    void IPainted.Paint(DrawList list, float alpha)
    {
        if (text.Length > 0) painter.Paint(list, this, Layout, Color, Opacity * alpha);
    }

    SizeWish ISizeWish.Wish(int axis) => new(0, axis == 0 ? Layout.PreferredWidth : Layout.PreferredHeight(((RectTransform)Transform).Size.X));
}
