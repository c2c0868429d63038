namespace Hidamari.Engine.Text;

/// <summary>A glyph as it is drawn. Sizes are in quarters of a pixel, so that equal looks share one picture.</summary>
/// <param name="Shift">How far its pen stands beyond a whole pixel.</param>
readonly record struct GlyphKey(FontFace Face, ushort Id, int Size, int Outline, int Shift);

/// <summary>Where a glyph lies on its page, in pixels. A clear edge of one pixel is part of it.</summary>
/// <param name="X">From the pen to its left edge.</param>
/// <param name="Y">From the line down to its upper edge.</param>
readonly record struct Glyph(GlyphPage? Page, int PageX, int PageY, int Width, int Height, int X, int Y);
