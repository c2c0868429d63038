uniform vec4 Color;
uniform float Intensity, NoiseScale, NoiseDensity, Speed, Edge, Smoothness, Rotation, clock;

vec3 effect()
{
    vec2 p = (uv - .5) * vec2(aspect(), 1.), way = vec2(cos(Rotation), sin(Rotation));
    float along = dot(p, way), across = dot(p, vec2(-way.y, way.x));
    // Fine across and long along the way; denser noise leaves fewer gaps.
    float n = noise(vec2(across * NoiseScale * 40., along * NoiseScale * .35 - clock * Speed * 9.));
    float line = smoothstep(Edge - Smoothness, Edge + .001, n + (NoiseDensity - .5) * .4);
    return mix(seen(uv), Color.rgb, line * Intensity * Color.a);
}
