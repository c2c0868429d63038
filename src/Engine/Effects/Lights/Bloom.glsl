uniform float Threshold, Intensity, Scatter;
uniform vec4 Tint;
uniform sampler2D wide;   // the light of all smaller pictures

// A picture of half the size; the samples overlap, so that small lights don't flicker when they move.
vec3 halved()
{
    vec2 off = 1. / size();
    vec3 corners = seen(uv + off) + seen(uv - off) + seen(uv + off * vec2(1., -1.)) + seen(uv - off * vec2(1., -1.));
    return seen(uv) * .5 + corners * .125;
}

vec3 shining(vec3 c)
{
    float high = max(c.r, max(c.g, c.b)), soft = Threshold * .5;
    float knee = clamp(high - Threshold + soft, 0., 2. * soft);
    return c * max(high - Threshold, knee * knee / (4. * soft + 1e-4)) / max(high, 1e-4);
}

// Stretched without the edges of its pixels.
vec3 spread()
{
    vec2 off = 1. / vec2(textureSize(wide, 0));
    vec3 sum = texture(wide, uv).rgb * 4.;
    for (int x = -1; x <= 1; x++)
        for (int y = -1; y <= 1; y++)
            if (x != 0 || y != 0) sum += texture(wide, uv + off * vec2(x, y)).rgb * (x == 0 || y == 0 ? 2. : 1.);
    return sum / 16.;
}

vec3 effect()
{
    if (part == 0) return shining(halved());
    if (part == 1) return halved();
    if (part == 2) return mix(seen(uv), spread(), Scatter);
    return 1. - (1. - seen(uv)) * (1. - clamp(spread() * Tint.rgb * Intensity, 0., 1.));
}
