/*
 * Checks that a painting's Description changes with whatever changes the picture, and stays the
 * same when the same thing is drawn again. Drawings that differ in one detail are recorded through
 * Sketch, and their descriptions must all be distinct.
 */
using Hidamari.ContentPack.Art.Drawing;
using Hidamari.ContentPack.Art.Felt;
using SkiaSharp;

namespace Hidamari.ContentPack.Tests.Art;

/// <summary>Whoever takes a changed picture for a known one shows players the old picture for ever.</summary>
public sealed class PaintingTests
{
    const string Leaf = "M4 4H30V30Z";
    static readonly SKColor green = new(90, 160, 90);

    /// <summary>
    /// Serves as the common base for shifting, clipping, layers and frames, so that only the
    /// wrapping differs between those cases.
    /// </summary>
    static void Cloth(Sketch s) => s.Felt(Leaf, green, 12, on => on.Fill("M8 8H12V12Z", "#ffffff"));

    /// <summary>Each differs from one of the others in a single thing.</summary>
    static readonly Action<Sketch>[] drawings =
    [
        _ => { },
        s => s.Fill(Leaf, "#60a060"), s => s.Fill(Leaf, "#60a061"), s => s.Fill("M4 4H30V31Z", "#60a060"), s => s.Fill(Leaf, "#60a060", .5f), s => s.Fill(Leaf, "#60a060", 1, 2),
        s => s.Fill(Leaf, "#60a060", mode: SKBlendMode.Multiply), s => s.Fill(Leaf, Ink.Down((0, "#60a060"), (1, "#ffffff"))), s => s.Fill(Leaf, Ink.Down((0, "#60a060"), (.9f, "#ffffff"))),
        s => s.Line(Leaf, "#60a060", 3), s => s.Line(Leaf, "#60a060", 4), s => s.Line(Leaf, "#60a060", 3, dash: [4, 2]), s => s.Line(Leaf, "#60a060", 3, dash: [4, 3]),
        s => s.Felt(Leaf, green, 12), s => s.Felt(Leaf, green, 13), s => s.Felt(Leaf, green.WithRed(91), 12), s => s.Felt(Leaf, green, 12, fibre: Fibre.Fur), Cloth,
        s => s.Felt(Leaf, green, 12, on => on.Fill("M8 8H12V12Z", "#fffffe")), s => s.At(2, 0, () => Cloth(s)), s => s.At(0, 0, 1.1f, () => Cloth(s)), s => s.Clip(Leaf, () => Cloth(s)),
        s => s.Layer(.5f, () => Cloth(s)), s => s.Layer(.5f, () => Cloth(s), blur: 1),
        s => { Cloth(s); s.Fill("M0 0H40V9Z", "#ff0000"); }, s => { s.Fill("M0 0H40V9Z", "#ff0000"); Cloth(s); },
        s => Picture(s, 1, 20), s => Picture(s, 2, 20), s => Picture(s, 1, 21),
    ];

    /// <summary>
    /// Puts a picture inside a picture. Widths 1 and 2 differ only in the inner one, sizes 20 and
    /// 21 only in where it is shown, and both must reach the outer description.
    /// </summary>
    static void Picture(Sketch s, float width, float size) =>
        s.Show(Sketch.Picture(0, 0, 10, 10, 1, inner => inner.Line("M1 1L9 9", "#000000", width)), SKRect.Create(size, size), SKSamplingOptions.Default);

    [Fact]
    public void Every_difference_shows_in_the_description()
    {
        // Adds four frames around the same cloth: two other kinds of sketch, a moved edge and a
        // width of 41.
        var descriptions = drawings.Select(draw => Sketch.Picture(0, 0, 40, 40, 1, draw))
            .Concat([Sketch.Fine(0, 0, 40, 40, 1, Cloth), Sketch.Scene(0, 0, 40, 40, 1, Cloth), Sketch.Picture(1, 0, 40, 40, 1, Cloth), Sketch.Picture(0, 0, 41, 40, 1, Cloth)])
            .Select(painting => painting.Description).ToList();
        Assert.Equal(descriptions.Count, descriptions.Distinct().Count());
        // Draws all of them a second time. Without this, a description with a random or running
        // number in it would pass the check above.
        Assert.Equal(descriptions[..drawings.Length], drawings.Select(draw => Sketch.Picture(0, 0, 40, 40, 1, draw).Description));
    }
}
