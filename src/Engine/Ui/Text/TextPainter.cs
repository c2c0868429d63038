using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;

namespace Hidamari.Engine.Ui.Text;

/// <summary>Draws one text of the interface, with letters made for the size that it has on the screen.</summary>
sealed class TextPainter
{
    /// <summary>How long another size must last, in frames, before letters are made for it: while a dialog opens or a button
    /// swells they are only stretched.</summary>
    const int FramesAtRest = 12;

    TextMesh? mesh;
    float lettersFor, lastScale;
    int rested;

    /// <summary>Draws the letters before the text is seen.</summary>
    public void Prepare(Component owner, TextLayout layout, Color? color, float opacity)
    {
        ChooseLetters(0, owner);
        mesh ??= new(GlyphAtlas.Of(owner.World));
        if (lettersFor > 0) mesh.Update(layout, lettersFor, color, opacity);
    }

    /// <summary>The list's transform is that of the element.</summary>
    public void Paint(DrawList list, Component owner, TextLayout layout, Color? color, float opacity)
    {
        var element = list.Transform;
        var scale = new Vector2(element.M11, element.M12).Length();
        if (scale <= 0) return;
        ChooseLetters(scale, owner);
        mesh ??= new(GlyphAtlas.Of(owner.World));
        mesh.Update(layout, lettersFor, color, opacity);
        var place = Matrix3x2.CreateTranslation(TextPlace.Corner(owner.Transform)) * element;
        if (IsClose(scale, lettersFor) && element.M12 == 0) (place.M31, place.M32) = (MathF.Round(place.M31), MathF.Round(place.M32));
        list.Transform = place;
        foreach (var part in mesh.Parts) list.Quads(part.Texture, mesh.Vertices.Slice(part.FirstVertex, part.VertexCount));
        list.Transform = element;
    }

    void ChooseLetters(float scale, Component owner)
    {
        if (lettersFor == 0) lettersFor = owner.Object.GetAbove<Canvas>()?.PixelsPerUnit ?? scale;
        rested = IsClose(scale, lastScale) ? rested + 1 : 0;
        lastScale = scale;
        if (rested >= FramesAtRest && !IsClose(scale, lettersFor)) lettersFor = scale;
    }

    static bool IsClose(float a, float b) => MathF.Abs(a - b) < .001f;
}
