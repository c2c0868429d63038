uniform vec4 Color;
uniform float Intensity, NoiseScale, NoiseDensity, Speed, Radius, Smoothness, clock;
uniform vec2 ExtendRate, Center;
uniform int CorrectionAspect;

vec3 effect()
{
    vec2 way = (uv - Center) * 2. / max(ExtendRate, vec2(.001)) * vec2(CorrectionAspect == 1 ? aspect() : 1., 1.);
    // The first line is the last one too, or a seam would show.
    float places = max(floor(NoiseScale), 1.), angle = (atan(way.y, way.x) / 6.2831853 + .5) * places;
    float picture_number = floor(clock * Speed * 60.);
    float here = random(vec2(mod(floor(angle), places), picture_number)), next = random(vec2(mod(floor(angle) + 1., places), picture_number));
    float line = mix(here, next, smoothstep(0., 1., fract(angle)));
    float reach = Radius + .35 * random(vec2(mod(floor(angle), places), picture_number + .5));
    float strength = smoothstep(NoiseDensity, NoiseDensity + .12, line) * smoothstep(reach, reach + Smoothness + .001, length(way) * 1.1);
    return mix(seen(uv), Color.rgb, strength * Intensity * Color.a);
}
