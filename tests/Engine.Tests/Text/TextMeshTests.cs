/*
 * Checks how TextMesh and GlyphAtlas share work between frames. A mesh takes its letters from the
 * atlas and may skip an update only while both the text and the atlas are unchanged.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;
using Xunit;

namespace Hidamari.Engine.Tests.Text;

public class TextMeshTests
{
    [Fact]
    public void A_full_atlas_keeps_this_frame_right_and_starts_anew_at_the_next()
    {
        using var atlas = new GlyphAtlas(pageSize: 128, mostPages: 1);
        var first = new TextMesh(atlas);
        var layout = new TextLayout { Text = "ねこ", Style = new() { Size = 40 } };
        first.Update(layout, 1);
        var page = first.Parts[0].Texture;
        new TextMesh(atlas).Update(new() { Text = "ひだまり食堂へようこそ", Style = new() { Size = 40 } }, 1);
        // The second text has eleven letters and shares こ with the first: 2 + 10 = 12, counted
        // even though the page is full.
        Assert.Equal(12, atlas.GlyphCount);
        Assert.Same(page, first.Parts[0].Texture);

        atlas.BeginFrame();
        Assert.Equal(0, atlas.GlyphCount);
        // The text is the same, but its letters have left the atlas, so the mesh must fetch both
        // again.
        first.Update(layout, 1);
        Assert.Equal(2, atlas.GlyphCount);
    }

    [Fact]
    public void Outlines_lie_below_all_letters_and_a_text_at_rest_costs_nothing()
    {
        using var atlas = new GlyphAtlas();
        var mesh = new TextMesh(atlas);
        var layout = new TextLayout { Text = "ねこ\nねこ", Style = new() { Paint = new(Color.White) { Outline = 4, OutlineColor = Color.Black } } };
        mesh.Update(layout, 1);
        var colors = new List<uint>();
        // Each letter is four vertices of one color, so the first of each four is enough. All four
        // outlines must come before the letters, or they would cover their neighbors.
        for (var i = 0; i < mesh.Vertices.Length; i += 4) colors.Add(mesh.Vertices[i].Color);
        Assert.Equal([.. Enumerable.Repeat(Color.Black.Packed, 4), .. Enumerable.Repeat(Color.White.Packed, 4)], colors);

        Assert.Equal(0, Allocations.Of(() => mesh.Update(layout, 1)));
    }
}
