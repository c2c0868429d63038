namespace Hidamari.Engine.Graphics;

/// <summary>
/// Cut a picture into jigsaw pieces. The element that is drawn is larger than the piece's cell, so that there is room for its knobs.
/// <list type="bullet">
/// <item><c>_UvParams</c>: the cell's part of the picture, as size and lower left corner; <c>_Center</c>: its middle.</item>
/// <item><c>_ShapeTypes</c>: top, right, bottom and left side; 0 has a hole, 1 is straight, 2 has a knob.</item>
/// <item><c>_InvScale</c>: size of the cell as a share of the element.</item>
/// </list>
/// </summary>
public static class JigsawShaders
{
    /// <summary>Distances are told in cells. A hole is the space that a knob takes, so that neighbours meet without a gap.</summary>
    const string Outline = """
        uniform vec4 _ShapeTypes;
        uniform float _InvScale;

        const float NECK = .08, HEAD = .115, REACH = .12;

        // Distance beyond a side with a knob. x runs along the side from its middle, y outwards.
        float knob(vec2 at)
        {
            float head = length(at - vec2(0., REACH)) - HEAD;
            float join = max(NECK - abs(at.y - head), 0.) / NECK;
            return min(at.y, head) - join * join * NECK / 4.;
        }

        float side(float type, vec2 at)
        {
            if (type > 1.5) return knob(at);
            return type < .5 ? -knob(vec2(at.x, -at.y)) : at.y;
        }

        // From the middle of the cell, in cells, y upwards.
        vec2 place() { return vec2(uv.x - .5, .5 - uv.y) / _InvScale; }

        float beyond(vec2 at)
        {
            float across = max(side(_ShapeTypes.y, vec2(at.y, at.x - .5)), side(_ShapeTypes.w, vec2(at.y, -at.x - .5)));
            float along = max(side(_ShapeTypes.x, vec2(at.x, at.y - .5)), side(_ShapeTypes.z, vec2(at.x, -at.y - .5)));
            return length(max(vec2(across, along), 0.)) + min(max(across, along), 0.);
        }

        """;

    /// <summary>The piece itself, pressed from thick card and lit from the upper left; <c>_EmissionColor</c> is added as a glow.</summary>
    public static readonly Shader Piece = new("jigsaw piece", Outline + """
        uniform vec4 _UvParams;
        uniform vec4 _Center;
        uniform vec4 _EmissionColor;

        const float BEVEL = .03;

        vec4 paint()
        {
            vec2 at = place();
            float edge = beyond(at), pixel = max(length(vec2(dFdx(at.x), dFdy(at.x))), 1e-4);
            vec2 from = _Center.xy + at * _UvParams.xy;
            vec4 c = texture(picture, vec2(from.x, 1. - from.y));
            // Pictures that are drawn into have their rows the other way round, but light comes from above all the same.
            float up = sign(dFdx(at.x) * dFdy(at.y) - dFdx(at.y) * dFdy(at.x));
            vec2 slope = vec2(dFdx(edge), dFdy(edge) * up) / pixel;
            float light = dot(slope, vec2(-.6, .8)) * smoothstep(-BEVEL, 0., edge);
            c.rgb = mix(c.rgb, light > 0. ? vec3(1., .98, .94) * c.a : vec3(.29, .17, .25) * c.a, abs(light) * .5);
            return vec4(c.rgb + _EmissionColor.rgb * c.a, c.a) * color * clamp(.5 - edge / pixel, 0., 1.);
        }
        """);

    /// <summary>The shape in one colour: a shadow, a rim, the gap that is left. <c>_Grow</c> makes it wider, <c>_Softness</c> blurs its edge.</summary>
    public static readonly Shader Shape = new("jigsaw shape", Outline + """
        uniform float _Grow;
        uniform float _Softness;

        vec4 paint()
        {
            vec2 at = place();
            float width = max(_Softness, length(vec2(dFdx(at.x), dFdy(at.x))));
            return color * smoothstep(width / 2., -width / 2., beyond(at) - _Grow);
        }
        """);

    /// <summary>A dashed line where the piece ends, as wide as <c>_Grow</c>.</summary>
    public static readonly Shader Seam = new("jigsaw seam", Outline + """
        uniform float _Grow;

        const float DASHES = 9.;

        // How far along the outline, so that dashes follow its curves.
        float way(vec2 at)
        {
            bool across = abs(at.x) > abs(at.y);
            float along = across ? at.y : at.x, rise = (across ? abs(at.x) : abs(at.y)) - .5;
            float type = across ? (at.x > 0. ? _ShapeTypes.y : _ShapeTypes.w) : (at.y > 0. ? _ShapeTypes.x : _ShapeTypes.z);
            vec2 head = vec2(along, (type > 1.5 ? rise : -rise) - REACH);
            return abs(type - 1.) > .5 && length(head) < HEAD * 1.3 ? atan(head.x, head.y) * HEAD : along;
        }

        vec4 paint()
        {
            vec2 at = place();
            float pixel = max(length(vec2(dFdx(at.x), dFdy(at.x))), 1e-4);
            float line = clamp(.5 + (_Grow / 2. - abs(beyond(at))) / pixel, 0., 1.);
            float dash = smoothstep(.28, .22, abs(fract(way(at) * DASHES) - .5));
            return color * line * dash;
        }
        """);
}
