uniform float Contrast, Intensity;
uniform sampler2D soft;

vec3 along(vec2 way)
{
    vec3 sum = seen(uv) * .2;
    for (int i = 1; i <= 5; i++) sum += (seen(uv + way * float(i) * 1.5) + seen(uv - way * float(i) * 1.5)) * .4 * float(6 - i) / 15.;
    return sum;
}

vec3 effect()
{
    if (part == 0) return pow(seen(uv), vec3(Contrast));
    if (part == 1) return along(vec2(1. / size().x, 0.));
    if (part == 2) return along(vec2(0., 1. / size().y));
    vec3 c = seen(uv);
    return mix(c, 1. - (1. - c) * (1. - texture(soft, uv).rgb), Intensity);
}
