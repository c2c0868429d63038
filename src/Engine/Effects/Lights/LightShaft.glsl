uniform int MaxIterations;
uniform float MaxDistance, MinDistance, Contrast, Intensity;
uniform vec2 Source;
uniform sampler2D rays;

vec3 effect()
{
    if (part == 1) return 1. - (1. - seen(uv)) * (1. - texture(rays, uv).rgb * Intensity);
    vec2 back = (Source - uv) * vec2(aspect(), 1.);
    float way = length(back), from = MinDistance * .1, upto = min(way, MaxDistance * .1);
    if (upto <= from) return vec3(0.);
    back = back / way / vec2(aspect(), 1.);
    vec3 sum = vec3(0.);
    for (int i = 0; i < MaxIterations; i++)
    {
        float t = (float(i) + grain()) / float(MaxIterations);
        vec2 at = uv + back * mix(from, upto, t);
        if (at.x < 0. || at.x > 1. || at.y < 0. || at.y > 1.) break;
        vec3 c = seen(at);
        sum += c * smoothstep(Contrast / (1. + Contrast), 1., brightness(c)) * (1. - t);
    }
    return sum * 2.5 / float(MaxIterations);
}
