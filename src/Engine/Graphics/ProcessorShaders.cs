/*
 * Chooses the fragment text that fits a draw step by its texture and looks, compiles it on first
 * demand and keeps it until Dispose.
 */
using Silk.NET.OpenGL;

namespace Hidamari.Engine.Graphics;

/// <summary>Take the place of the usual shader where the processor draws: each does only what the triangles of its call need.</summary>
sealed class ProcessorShaders(GL gl) : IDisposable
{
    enum Kind { Picture, TintedPicture, Letters, Box }

    /// <summary>
    /// In the order of Kind, whose number is the index here.
    /// </summary>
    static readonly string[] texts =
    [
        "t",
        "t * color + vec4(added.rgb * t.a * color.a, 0.)",
        GlyphMaterial.Glsl + " * color",
        "color + vec4(added.rgb * color.a, 0.)",
    ];

    readonly ShaderProgram?[] programs = new ShaderProgram?[texts.Length * 2];

    public ShaderProgram Find(in DrawStep step, Texture? texture)
    {
        // Tints matter only for pictures; letters and boxes take the corner's colour in any case.
        var kind = texture == null ? Kind.Box : texture.Kind == TextureKind.Glyphs ? Kind.Letters : step.Tints != 0 ? Kind.TintedPicture : Kind.Picture;
        var isMixed = (step.Looks >> Corner.BlendShift & Corner.Blends) != 0;
        // Two places for each kind, plain before mixed: a mixed TintedPicture is at 1 * 2 + 1 = 3.
        // A plain program knows only the normal blend.
        return programs[(int)kind * 2 + (isMixed ? 1 : 0)] ??= new(gl, $"{kind}", Text(kind), isPlain: !isMixed);
    }

    static string Text(Kind kind) => $$"""
        uniform sampler2D picture;
        vec4 paint()
        {
            vec4 t = texture(picture, uv);
            return {{texts[(int)kind]}};
        }
        """;

    public void Dispose()
    {
        foreach (var program in programs) program?.Dispose();
    }
}
