namespace Hidamari.Engine.Graphics;

/// <summary>
/// How letters are coloured. A texture of the kind <see cref="TextureKind.Glyphs"/> has two bytes a pixel: how much of it the
/// letter covers, and how much the letter with its outline covers. The first serves vertices whose <see cref="Vertex.Added"/>
/// is <see cref="Letter"/>, the second those with <see cref="Outlined"/>; the vertex colour paints it. A text draws the quads of all
/// its shadows first, then of all outlines, then of all letters, or a letter's outline would cover its neighbour. Pictures and
/// letters share draw calls.
/// </summary>
public static class GlyphMaterial
{
    public const int BytesPerPixel = 2;
    public const uint Letter = 0, Outlined = 1;

    /// <summary>For the shaders: how opaque the texel t is.</summary>
    internal const string Glsl = "(added.r > 0. ? t.g : t.r)";
}
