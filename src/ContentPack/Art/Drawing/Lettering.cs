/*
 * Turns text into glyph outlines of one bundled font. Word joins a line into a single path round
 * the origin, for the caller to place and fill; Upright fills its letters straight into the
 * sketch.
 */
namespace Hidamari.ContentPack.Art.Drawing;

/// <summary>Written words inside pictures, as outlines.</summary>
static class Lettering
{
    static readonly SKTypeface Black = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "MPLUSRounded1c_900Black.ttf"))
        ?? throw new FileNotFoundException("The font for lettering is missing.");

    /// <summary>A word round its middle.</summary>
    /// <param name="spacing">Added between letters.</param>
    public static SKPath Word(string text, float size, float spacing = 0)
    {
        using var font = new SKFont(Black, size);
        using var word = new SKPathBuilder();
        float x = 0;
        foreach (var letter in text.Select(c => c.ToString()))
        {
            // A space adds no outline but still moves x on.
            if (letter != " ") word.AddPath(font.GetTextPath(letter, new SKPoint(x, 0)));
            x += font.MeasureText(letter) + spacing;
        }
        var path = word.Detach();
        var box = path.TightBounds;
        // Centred by the visible outline, so the spacing after the last letter doesn't shift the
        // word.
        return Forms.Moved(path, -box.MidX, -box.MidY);
    }

    /// <summary>From top to bottom, as on a shop's tablets.</summary>
    public static void Upright(Sketch s, string text, float x, float y, float size, Ink ink, float pitch = 1.08f)
    {
        using var font = new SKFont(Black, size);
        for (var i = 0; i < text.Length; i++)
        {
            var letter = text[i..(i + 1)];
            // Rows spread evenly round y: three letters of size 10 stand at y - 10.8, y and y +
            // 10.8.
            var row = y + (i - (text.Length - 1) / 2f) * size * pitch;
            var width = font.MeasureText(letter);
            // This mark lies flat in horizontal type, so a standing bar replaces it.
            if (letter == "ー") s.Fill(Forms.Box(x - size * .06f, row - size * .38f, size * .13f, size * .76f, size * .06f), ink);
            else s.Fill(font.GetTextPath(letter, new SKPoint(x - width / 2, row + size * .37f)), ink);
        }
    }
}
