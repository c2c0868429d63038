uniform int SampleCount, Mode;
uniform float Intensity, ChromaticAberration;
uniform vec2 RadialCenter;

vec3 effect()
{
    vec2 way = uv - RadialCenter;
    if (part == 0)
    {
        vec2 split = way * ChromaticAberration * Intensity * .06;
        return vec3(seen(uv + split).r, seen(uv).g, seen(uv - split).b);
    }
    float shift = jitter(Mode), last = max(float(SampleCount - 1), 1.);
    vec3 sum = vec3(0.);
    for (int i = 0; i < SampleCount; i++) sum += seen(uv - way * Intensity * .4 * clamp((float(i) + shift) / last, 0., 1.));
    return sum / float(SampleCount);
}
