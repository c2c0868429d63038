using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;

namespace Hidamari.Client.Ui.Kit;

/// <summary>The texts of the interface. Usual sizes are 26, 29, 35 and 46; change the rest by "with".</summary>
public static class TextLook
{
    public static readonly Color
        Ink = Color.Hex("#5b3a36"), SoftInk = Color.Hex("#9a7a70"), Cream = Color.Hex("#fffaf0"), Price = Color.Hex("#e0694f"), Red = Color.Hex("#ec5a55"), Teal = Color.Hex("#46958a");

    /// <summary>Ordinary text, from the left.</summary>
    public static TextStyle Text(float size = 29, Color? color = null) =>
        new() { Size = size, Paint = new(color ?? Ink), Horizontal = HorizontalAlignment.Left };

    /// <summary>Titles, numbers and captions of buttons: one heavy line in the middle, which shrinks before it is cut off.</summary>
    public static TextStyle Title(float size = 46, Color? color = null) =>
        new() { Font = FontFamilies.ExtraBold, Size = size, SmallestSize = size * .55f, Paint = new(color ?? Ink), Wraps = false };
}
