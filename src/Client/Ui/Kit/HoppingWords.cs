using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// Large words of which each letter moves by itself, yet stands where it stands in the word. Put them into a layout with
/// <see cref="OnRibbon"/>, and into the clip that shows them with <see cref="HopIn"/>.
/// </summary>
public static class HoppingWords
{
    const float Delay = .06f, Hop = .34f, Gap = 6, SpaceWidth = 40, MostWidth = 720, RibbonEnds = 230;

    static readonly Color cream = Color.Hex("#fffaf0"), coralShade = Color.Hex("#b84a43");

    /// <summary>On a ribbon as wide as the words; long ones get smaller letters.</summary>
    /// <param name="y">From the upper edge of the parent to the middle of the ribbon.</param>
    public static SceneObject OnRibbon(string name, string words, float y, float size)
    {
        var wish = Row(words, StyleOf(size)).Width;
        var (letters, width) = Row(words, StyleOf(size * Math.Min(1, MostWidth / wish)));
        return new(name, Place.Top(0, y, width + RibbonEnds, 190)) { new SceneObject("Ground", Place.Fill()) { new Skin(Sprites.HeadlineCoral) { TakesTouches = false } }, letters };
    }

    static TextStyle StyleOf(float size) => new() { Font = FontFamilies.Black, Size = size, Wraps = false, Paint = new(cream) { Shadow = new(0, -6), ShadowColor = coralShade } };

    static (SceneObject[] Letters, float Width) Row(string words, TextStyle style)
    {
        float[] widths = [.. words.Select(letter => letter == ' ' ? SpaceWidth : new TextLayout { Text = $"{letter}", Style = style }.PreferredWidth + Gap)];
        var (letters, x) = (new SceneObject[words.Length], -widths.Sum() / 2);
        for (var i = 0; i < words.Length; x += widths[i++])
            letters[i] = new($"Letter{i}", Place.Center(x + widths[i] / 2, -12, 140, 160)) { new Label(words[i..(i + 1)], style) };
        return (letters, widths.Sum());
    }

    /// <summary>Seconds from the first letter to the moment at which the last one stands.</summary>
    public static float Duration(string words) => words.Length * Delay + Hop;

    /// <summary>Lets the letters below a path of the clip's object come one after the other.</summary>
    public static void HopIn(this Clip clip, string path, string words, float start)
    {
        for (var i = 0; i < words.Length; i++, start += Delay)
            clip.Add(ClipTrack.Scale($"{path}/Letter{i}", (0, 0), (start, 0), (start + .14f, 1.25f), (start + .26f, .95f), (start + Hop, 1)));
    }
}
