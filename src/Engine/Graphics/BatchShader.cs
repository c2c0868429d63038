namespace Hidamari.Engine.Graphics;

/// <summary>The usual shader: a vertex says which of the bound textures it shows, and how.</summary>
static class BatchShader
{
    public const string Text = GlyphMaterial.Glsl + """
        uniform sampler2D pictures[8];
        vec4 texel()
        {
            // Sampling inside a branch gives wrong sizes at its edge, hence the explicit slopes.
            vec2 x = dFdx(uv), y = dFdy(uv);
            switch (look & 7u)
            {
                case 0u: return textureGrad(pictures[0], uv, x, y);
                case 1u: return textureGrad(pictures[1], uv, x, y);
                case 2u: return textureGrad(pictures[2], uv, x, y);
                case 3u: return textureGrad(pictures[3], uv, x, y);
                case 4u: return textureGrad(pictures[4], uv, x, y);
                case 5u: return textureGrad(pictures[5], uv, x, y);
                case 6u: return textureGrad(pictures[6], uv, x, y);
                default: return textureGrad(pictures[7], uv, x, y);
            }
        }
        vec4 paint()
        {
            vec4 t = texel();
            return (look & 8u) != 0u ? glyph(t, added) * color : t * color + vec4(added.rgb * t.a * color.a, 0.);
        }
        """;
}
