/*
 * Turns a laid-out text into vertices, and into parts that say which texture a stretch of them
 * uses. Update brings the layout up to date, compares all that the quads depend on with the last
 * call and, if something differs, fills both lists anew: shadow, outline, then letters. AddLayer
 * goes through lines and glyphs, and letters, ellipses and pictures all end in AddQuad. The
 * private methods read layout, paint, scale and opacity from fields that Update sets first. The
 * spans handed out look into the lists, so they hold only until the next Update.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

/// <summary>Quads in a row that share a texture: four corners each, from the lower left one against the clock.</summary>
public readonly record struct TextPart(Texture Texture, int FirstVertex, int VertexCount);

/// <summary>
/// The quads of a laid-out text, in the coordinates of its layout. Letters stand on whole pixels as long as the upper left
/// corner of the area does.
/// </summary>
public sealed class TextMesh(GlyphAtlas atlas)
{
    /// <summary>Above this size in pixels nobody sees a letter moved by a part of one.</summary>
    const float LargestShifted = 40;

    enum Layer { Shadow, Outline, Letters }

    readonly List<Vertex> vertices = [];
    readonly List<TextPart> parts = [];
    (TextLayout? Layout, int Version, Color? Color, float Opacity, float Scale, int Atlas) made;
    TextLayout layout = null!;
    TextPaint paint;
    float scale, opacity;

    public ReadOnlySpan<Vertex> Vertices => CollectionsMarshal.AsSpan(vertices);
    public ReadOnlySpan<TextPart> Parts => CollectionsMarshal.AsSpan(parts);

    /// <summary>Builds the quads again if anything has changed.</summary>
    /// <param name="pixelsPerUnit">How large a unit of the layout is on the screen.</param>
    /// <param name="color">In place of the colour that the style names.</param>
    public void Update(TextLayout layout, float pixelsPerUnit, Color? color = null, float opacity = 1)
    {
        // Must come first: reading Version does not update the layout, so a changed text would go
        // unnoticed.
        layout.Update();
        // The atlas version is read before any glyph is looked up. Should it grow while the quads
        // are built, the next call builds them again.
        var wanted = (layout, layout.Version, color, opacity, pixelsPerUnit, atlas.Version);
        if (wanted == made) return;
        made = wanted;
        (this.layout, scale, this.opacity) = (layout, pixelsPerUnit, opacity);
        // A colour from the caller also removes the gradient, but not the colours of tags, which
        // AddGlyph prefers.
        paint = color is { } own ? layout.Style.Paint with { Color = own, LowerColor = null } : layout.Style.Paint;
        vertices.Clear();
        parts.Clear();
        if (paint.ShadowColor.A > 0) AddLayer(Layer.Shadow);
        if (paint.Outline > 0) AddLayer(Layer.Outline);
        AddLayer(Layer.Letters);
    }

    void AddLayer(Layer layer)
    {
        var glyphs = layout.Shaped.Glyphs;
        // Runs on from line to line, which relies on glyphs in the order of their characters.
        // Those between End and the next Start are passed over.
        var next = 0;
        foreach (var line in layout.Lines)
        {
            while (next < glyphs.Count && glyphs[next].Character < line.Start) next++;
            for (; next < glyphs.Count && glyphs[next].Character < line.End; next++)
            {
                var glyph = glyphs[next];
                AddGlyph(layer, line, glyph.Character, glyph.Face, glyph.Id, layout.LeftOf(glyph.Character), glyph.X, glyph.Y);
            }
            if (line.EndsWithEllipsis) AddEllipsis(layer, line);
            if (layer == Layer.Letters) AddPictures(line);
        }
    }

    void AddEllipsis(Layer layer, TextLine line)
    {
        // The ellipsis takes size, colour and raise from the last character left, or from the
        // line's first if none is.
        var last = Math.Max(line.Start, line.End - 1);
        var (glyph, width) = layout.Style.Font.Main.Ellipsis;
        AddGlyph(layer, line, last, layout.Style.Font.Main, glyph, line.Left + line.Width - width * layout.SizeOf(last), 0, 0);
    }

    void AddGlyph(Layer layer, TextLine line, int character, FontFace face, ushort id, float left, float x, float y)
    {
        var run = layout.Styled.Runs[layout.Styled.RunAt(character)];
        var size = layout.SizeOf(character);
        // Above the limit the atlas glyph stays at the largest size and its quad is stretched: at
        // twice the limit, by 2.
        var pixels = Math.Min(size * scale, GlyphAtlas.LargestPixels);
        var stretch = size * scale / pixels;
        // Counted from the start of its line, a text uses the same glyphs wherever it stands.
        var start = MathF.Round(line.Left * scale);
        var pen = new Vector2(start + (left - line.Left + x * size) * scale, (line.Baseline + run.Raise + y * size) * scale);
        // Small letters come in four variants, a quarter of a pixel apart. A pen at 10.6 gives
        // shift 2: pen 10, variant 2. At 10.9 the shift is 4, which the whole-number division
        // turns into a full pixel: pen 11, variant 0.
        var shift = pixels < LargestShifted ? (int)MathF.Round((pen.X - MathF.Floor(pen.X)) * 4) : 0;
        pen = new(shift > 0 ? MathF.Floor(pen.X) + shift / 4 : MathF.Round(pen.X), MathF.Round(pen.Y));
        // In quarters of a pixel, and divided by the stretch because the quad enlarges it again.
        // The shadow uses the outlined shape too.
        var outline = layer == Layer.Letters ? 0 : (int)MathF.Round(paint.Outline * scale / stretch * 4);
        var glyph = atlas.Find(new(face, id, Math.Max(4, (int)MathF.Round(pixels * 4)), outline, shift % 4));
        if (glyph.Page == null) return;

        // Whole pixels only, so that the shadow can keep the variant chosen for the letter.
        if (layer == Layer.Shadow) pen += new Vector2(MathF.Round(paint.Shadow.X * scale), MathF.Round(paint.Shadow.Y * scale));
        var upperLeft = pen + new Vector2(glyph.X, -glyph.Y) * stretch;
        var box = new Rect(upperLeft.X, upperLeft.Y - glyph.Height * stretch, glyph.Width * stretch, glyph.Height * stretch);
        var (upper, lower) = layer switch
        {
            Layer.Shadow => (paint.ShadowColor, paint.ShadowColor),
            Layer.Outline => (paint.OutlineColor, paint.OutlineColor),
            _ when run.Color is { } own => (own, own),
            _ => (paint.Color, paint.LowerColor ?? paint.Color),
        };
        AddQuad(glyph.Page.Texture, box, new(glyph.PageX, glyph.PageY, glyph.Width, glyph.Height),
            upper, lower, line.Baseline + run.Raise, size, layer == Layer.Letters ? 0u : 1u);
    }

    void AddPictures(TextLine line)
    {
        foreach (var (at, index) in layout.Shaped.Pictures)
        {
            if (at < line.Start || at >= line.End || layout.Style.Pictures?[index] is not { } sprite) continue;
            var size = layout.SizeOf(at);
            var height = InlinePictures.Height * size;
            // Halfway between the upper and lower reach of letters: .37 of the size above the
            // line.
            var middle = line.Baseline + layout.Styled.Runs[layout.Styled.RunAt(at)].Raise + (TextLayout.Ascent - TextLayout.Descent) / 2 * size;
            var box = new Rect(layout.LeftOf(at) * scale, (middle - height / 2) * scale, layout.Style.Pictures.WidthOf(index) * size * scale, height * scale);
            // With two equal colours no gradient is computed, so the baseline 0 and size 1 have no
            // effect; the opacity still has.
            AddQuad(sprite.Texture, box, sprite.Source, Color.White, Color.White, 0, 1, 0);
        }
    }

    /// <param name="box">In pixels.</param>
    /// <param name="source">In pixels of the texture.</param>
    void AddQuad(Texture texture, Rect box, Rect source, Color upper, Color lower, float baseline, float size, uint added)
    {
        if (layout.Style.Overflow == TextOverflow.Clip && !Cut(ref box, ref source)) return;
        // Only neighbours share a part. Returning to an earlier texture starts a new one, which
        // keeps the order of the quads.
        if (parts.Count == 0 || parts[^1].Texture != texture) parts.Add(new(texture, vertices.Count, 0));
        parts[^1] = parts[^1] with { VertexCount = parts[^1].VertexCount + 4 };

        float left = source.X / texture.Width, right = source.Right / texture.Width;
        float top = source.Y / texture.Height, bottom = source.Top / texture.Height;
        uint upperColor = ColorAt(box.Top), lowerColor = upper == lower ? upperColor : ColorAt(box.Y);
        vertices.Add(new(new Vector2(box.X, box.Y) / scale, new(left, bottom), lowerColor, added));
        vertices.Add(new(new Vector2(box.Right, box.Y) / scale, new(right, bottom), lowerColor, added));
        vertices.Add(new(new Vector2(box.Right, box.Top) / scale, new(right, top), upperColor, added));
        vertices.Add(new(new Vector2(box.X, box.Top) / scale, new(left, top), upperColor, added));

        // Letters reach from a little below their line to most of their size above it.
        uint ColorAt(float y)
        {
            // Goes by the letter's size, not its box, so low and tall letters match and cut ones
            // keep their shades. The share of the upper colour is .1 on the line, .5 at .4 of the
            // size above it and 1 from .9 on.
            var color = upper == lower ? upper : Color.Lerp(lower, upper, Math.Clamp((y / scale - baseline) / size + .1f, 0, 1));
            return color.WithAlpha(color.A * opacity).Packed;
        }
    }

    bool Cut(ref Rect box, ref Rect source)
    {
        var visible = box.Intersect(new(0, -layout.Area.Y * scale, layout.Area.X * scale, layout.Area.Y * scale));
        if (visible.Width <= 0 || visible.Height <= 0) return false;
        // Texture pixels for each screen pixel. If a box 20 wide with a source 10 wide sticks out
        // 5 to the left, the step is .5: the source starts 2.5 further right and is 7.5 wide. An
        // empty box has already returned, so nothing is divided by zero.
        var step = new Vector2(source.Width / box.Width, source.Height / box.Height);
        source = new(source.X + (visible.X - box.X) * step.X, source.Y + (box.Top - visible.Top) * step.Y, visible.Width * step.X, visible.Height * step.Y);
        box = visible;
        return true;
    }
}
