using System.Text;

namespace Hidamari.Engine.Text;

/// <param name="Character">Place in the text of the character that it draws.</param>
/// <param name="X">From the left edge of its character.</param>
readonly record struct ShapedGlyph(FontFace Face, ushort Id, int Character, float X, float Y);

/// <summary>The glyphs of a text and the widths of its characters, in units of the font size: they hold for every size.</summary>
sealed class ShapedText
{
    readonly HarfBuzzSharp.Buffer buffer = new();

    public readonly List<ShapedGlyph> Glyphs = [];

    /// <summary>Those that a tag or a character without a glyph asks for.</summary>
    public readonly List<InlinePicture> Pictures = [];

    /// <summary>One for each character; 0 for the second half of a pair and for marks on the letter before.</summary>
    public float[] Widths = [];

    /// <summary>Whether a line may end before the character.</summary>
    public bool[] Breaks = [];

    public void Shape(StyledText text, FontFamily family, InlinePictures pictures)
    {
        var plain = text.Plain.AsSpan();
        Glyphs.Clear();
        Pictures.Clear();
        if (Widths.Length < plain.Length)
        {
            Widths = new float[Math.Max(16, plain.Length * 3 / 2)];
            Breaks = new bool[Widths.Length];
        }
        Widths.AsSpan(0, plain.Length).Clear();
        LineRules.Mark(plain, Breaks);
        for (var i = 0; i < text.Runs.Count; i++)
        {
            var end = i + 1 < text.Runs.Count ? text.Runs[i + 1].Start : plain.Length;
            ShapeRun(text, text.Runs[i].Start, end, text.Runs[i].IsBold ? family.Heavier : family, pictures);
        }
    }

    void ShapeRun(StyledText text, int start, int end, FontFamily family, InlinePictures pictures)
    {
        var plain = text.Plain.AsSpan();
        FontFace? face = null;
        for (var i = start; i < end;)
        {
            if (Rune.DecodeFromUtf16(plain[i..end], out var rune, out var length) != System.Buffers.OperationStatus.Done) rune = Rune.ReplacementChar;
            var picture = plain[i] == StyledText.PictureSign ? text.PictureAt(i)
                : !family.Has(rune.Value) ? pictures.IndexOf(rune.Value) : -1;
            if (picture >= 0 || plain[i] == '\n')
            {
                ShapePart(plain, start, i, face);
                if (picture >= 0)
                {
                    Pictures.Add(new(i, picture));
                    Widths[i] = pictures.WidthOf(picture);
                }
                start = i + length;
                face = null;
            }
            else if (!FollowsItsNeighbour(rune) && family.FaceFor(rune.Value) is var wanted && wanted != face)
            {
                if (face != null)
                {
                    ShapePart(plain, start, i, face);
                    start = i;
                }
                face = wanted;
            }
            i += length;
        }
        ShapePart(plain, start, end, face ?? family.Main);
    }

    /// <summary>Spaces and marks on letters take the font of the letter before them.</summary>
    static bool FollowsItsNeighbour(Rune rune) => Rune.IsWhiteSpace(rune) || Rune.GetUnicodeCategory(rune)
        is System.Globalization.UnicodeCategory.NonSpacingMark or System.Globalization.UnicodeCategory.Format;

    void ShapePart(ReadOnlySpan<char> plain, int start, int end, FontFace? face)
    {
        if (start == end || face == null) return;
        face.Shape(buffer, plain[start..end]);
        var infos = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            var character = start + (int)infos[i].Cluster;
            ref var width = ref Widths[character];
            var (id, step) = infos[i].Codepoint == 0 ? face.Missing : ((ushort)infos[i].Codepoint, FontFace.ToEm(positions[i].XAdvance));
            Glyphs.Add(new(face, id, character, width + FontFace.ToEm(positions[i].XOffset), FontFace.ToEm(positions[i].YOffset)));
            width += step;
        }
    }
}
