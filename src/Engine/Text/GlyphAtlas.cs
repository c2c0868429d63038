using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using SkiaSharp;

namespace Hidamari.Engine.Text;

/// <summary>
/// Keeps the glyphs that texts are drawn with, each at the exact size on the screen. It draws them when they are first needed.
/// When all pages are full it starts anew at the next frame, and the texts on the screen ask for theirs again.
/// </summary>
public sealed class GlyphAtlas(int pageSize = 1024, int mostPages = 12) : IDisposable
{
    /// <summary>Larger letters are drawn at this size and stretched.</summary>
    internal const int LargestPixels = 320;

    static readonly ConditionalWeakTable<World, GlyphAtlas> atlases = [];

    readonly Dictionary<GlyphKey, Glyph> glyphs = [];
    readonly List<GlyphPage> pages = [new(pageSize)];
    readonly GlyphPainter painter = new();

    /// <summary>The one that all texts of a frame loop share.</summary>
    public static GlyphAtlas Of(World world) => atlases.GetValue(world, static w =>
    {
        var atlas = new GlyphAtlas();
        w.Every(FramePhase.Begin, atlas.BeginFrame);
        return atlas;
    });

    /// <summary>Changes when all glyphs have lost their places.</summary>
    public int Version { get; private set; }

    public int GlyphCount => glyphs.Count;

    /// <summary>
    /// Call it before the texts of a frame are built. A full atlas is cleared only here: within a frame it grows beyond its
    /// limit instead, since texts that are already in the picture still point into it.
    /// </summary>
    public void BeginFrame()
    {
        if (pages.Count <= mostPages) return;
        foreach (var page in pages.Skip(mostPages)) page.Dispose();
        pages.RemoveRange(mostPages, pages.Count - mostPages);
        foreach (var page in pages) page.Clear();
        glyphs.Clear();
        Version++;
    }

    internal Glyph Find(in GlyphKey key)
    {
        if (!glyphs.TryGetValue(key, out var glyph)) glyphs[key] = glyph = Draw(key);
        return glyph;
    }

    Glyph Draw(in GlyphKey key)
    {
        using var path = GlyphPainter.Outline(key);
        var box = path == null ? SKRectI.Empty : GlyphPainter.Measure(path, key);
        if (box.IsEmpty) return default;
        var page = FindRoom(box.Width, box.Height, out var x, out var y);
        painter.Paint(path!, key, box, page.Write(x, y, box.Width, box.Height, out var stride), stride);
        return new(page, x, y, box.Width, box.Height, box.Left, box.Top);
    }

    GlyphPage FindRoom(int width, int height, out int x, out int y)
    {
        // Only the last pages can have room; a small glyph may still fit where a large one did not.
        for (var i = Math.Max(0, pages.Count - 2); i < pages.Count; i++) if (pages[i].TryPlace(width, height, out x, out y)) return pages[i];
        pages.Add(new(pageSize));
        if (pages[^1].TryPlace(width, height, out x, out y)) return pages[^1];
        throw new InvalidOperationException($"A glyph of {width} x {height} pixels is larger than a page.");
    }

    public void Dispose()
    {
        foreach (var page in pages) page.Dispose();
        painter.Dispose();
    }
}
