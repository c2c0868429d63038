using System.IO.MemoryMappedFiles;
using HarfBuzzSharp;
using SkiaSharp;

namespace Hidamari.Engine.Text;

/// <summary>One font file. It is opened when the first text needs it; sizes here are in units of the font size.</summary>
public sealed class FontFace(string path)
{
    const int UnitsPerEm = 1 << 16;

    readonly Lazy<SKTypeface> typeface = new(() => SKTypeface.FromFile(path)
        ?? throw new FileNotFoundException("No font there.", path));
    readonly Lazy<HarfBuzzSharp.Font> shaping = new(() => Open(path));

    public string Name { get; } = Path.GetFileNameWithoutExtension(path);

    public SKTypeface Typeface => typeface.Value;

    public bool Has(int codePoint) => shaping.Value.TryGetNominalGlyph((uint)codePoint, out var glyph) && glyph != 0;

    /// <summary>Turns characters into glyphs with kerning. The result lies in the buffer until its next use.</summary>
    internal void Shape(HarfBuzzSharp.Buffer buffer, ReadOnlySpan<char> text)
    {
        buffer.ClearContents();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        buffer.Direction = Direction.LeftToRight;
        shaping.Value.Shape(buffer, oneGlyphForEachLetter);
    }

    /// <summary>Ends a text without room.</summary>
    internal (ushort Glyph, float Width) Ellipsis => ellipsis ??= Find('…');

    /// <summary>Stands for a character that no font has, as printers do it; the fonts' own sign for it is empty.</summary>
    internal (ushort Glyph, float Width) Missing => missing ??= Find('〓');

    (ushort Glyph, float Width)? ellipsis, missing;

    (ushort, float) Find(char sign) => shaping.Value.TryGetNominalGlyph(sign, out var glyph)
        ? ((ushort)glyph, ToEm(shaping.Value.GetHorizontalGlyphAdvance(glyph))) : default;

    internal static float ToEm(int units) => units / (float)UnitsPerEm;

    // Joined letters such as "fi" would leave a caret no place between them.
    static readonly Feature[] oneGlyphForEachLetter = [Feature.Parse("-liga"), Feature.Parse("-clig")];

    static HarfBuzzSharp.Font Open(string path)
    {
        var font = new HarfBuzzSharp.Font(new Face(Map(path), 0));
        font.SetScale(UnitsPerEm, UnitsPerEm);
        font.SetFunctionsOpenType();
        return font;
    }

    /// <summary>Only what texts need of the file comes into memory; read as a whole, four fonts take 16 MB.</summary>
    static unsafe Blob Map(string path)
    {
        using var file = MemoryMappedFile.CreateFromFile(path, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        var view = file.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        byte* first = null;
        view.SafeMemoryMappedViewHandle.AcquirePointer(ref first);
        return new((nint)first, (int)new FileInfo(path).Length, MemoryMode.ReadOnly, () =>
        {
            view.SafeMemoryMappedViewHandle.ReleasePointer();
            view.Dispose();
        });
    }

    public override string ToString() => Name;
}
