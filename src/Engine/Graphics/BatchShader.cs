namespace Hidamari.Engine.Graphics;

/// <summary>The usual shader: a vertex says which of the bound textures it shows, and how.</summary>
static class BatchShader
{
    // Graphics cards choose a texture by number wrongly at the edges of triangles.
    const string Texel = """
        uniform sampler2D pictures[8];
        vec4 texel()
        {
            switch (look & 7u)
            {
                case 0u: return texture(pictures[0], uv);
                case 1u: return texture(pictures[1], uv);
                case 2u: return texture(pictures[2], uv);
                case 3u: return texture(pictures[3], uv);
                case 4u: return texture(pictures[4], uv);
                case 5u: return texture(pictures[5], uv);
                case 6u: return texture(pictures[6], uv);
                default: return texture(pictures[7], uv);
            }
        }
        """;

    public const string Text = $$"""
        {{Texel}}
        vec4 paint()
        {
            vec4 t = texel();
            if ((look & 8u) != 0u) return {{GlyphMaterial.Glsl}} * color;
            return t * color + vec4(added.rgb * t.a * color.a, 0.);
        }
        """;

    /// <summary>Shows the <see cref="PlaceMark"/> of each thing in place of its picture. Light, shade and letters have none.</summary>
    public static readonly string Marks = $$"""
        {{Texel}}
        vec4 paint()
        {
            float cover = texel().a * color.a;
            uint mark = look >> {{Corner.MarkShift}};
            if (mark == 0u || (look & 0xf8u) != 0u || cover < .5) discard;
            return vec4(float(mark & 255u), float(mark >> 8 & 255u), float(mark >> 16), 255.) / 255.;
        }
        """;
}
