using System.Numerics;
using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;

namespace Hidamari.Engine.Ui;

/// <summary>Draws one text of the interface, at the size that the canvas has on the screen.</summary>
sealed class TextPainter
{
    static readonly ConditionalWeakTable<World, GlyphAtlas> atlases = [];

    TextMesh? mesh;

    static GlyphAtlas AtlasOf(World world) => atlases.GetValue(world, static w =>
    {
        var atlas = new GlyphAtlas();
        w.Every(FramePhase.Begin, atlas.BeginFrame);
        return atlas;
    });

    /// <summary>The list's transform is that of the element.</summary>
    public void Paint(DrawList list, Component owner, TextLayout layout, Color? color, float opacity)
    {
        mesh ??= new(AtlasOf(owner.World));
        // Buttons that grow under a finger stretch their letters: drawing these anew at every size would cost more than it shows.
        var scale = owner.Object.GetAbove<Canvas>()?.PixelsPerUnit ?? Scale(list.Transform);
        mesh.Update(layout, scale, color, opacity);
        var element = list.Transform;
        list.Transform = Matrix3x2.CreateTranslation(TextPlace.Corner(owner.Transform)) * element;
        if (MathF.Abs(Scale(element) - scale) < .001f && element.M12 == 0) list.Transform = OnWholePixels(list.Transform);
        foreach (var part in mesh.Parts) list.Quads(part.Texture, mesh.Vertices.Slice(part.FirstVertex, part.VertexCount));
        list.Transform = element;
    }

    static float Scale(in Matrix3x2 m) => new Vector2(m.M11, m.M12).Length();

    static Matrix3x2 OnWholePixels(Matrix3x2 m)
    {
        (m.M31, m.M32) = (MathF.Round(m.M31), MathF.Round(m.M32));
        return m;
    }
}
