uniform int Mode, Samples, NoiseMode, DebugMode;
uniform float Intensity, Threshold, ClampVelocity;
uniform vec2 shutter;

vec2 smear_at(vec2 at)
{
    vec2 way = movement_at(at) * shutter.x * Intensity;
    float far = length(way);
    if (far < Threshold * .01) return vec2(0.);
    return way * min(1., ClampVelocity * .1 / max(far, 1e-6));
}

vec3 effect()
{
    vec2 way = smear_at(uv);
    // A thing also smears over what lies beside it.
    if (Mode != 0)
        for (int i = 0; i < 8; i++)
        {
            vec2 side = vec2(cos(float(i) * .785398), sin(float(i) * .785398)) * .02 / vec2(aspect(), 1.), other = smear_at(uv + side);
            if (dot(other, other) > dot(way, way) && length(other) > .5 * length(side)) way = other;
        }
    if (DebugMode == 1) return vec3(way * 10. + .5, .5);
    if (way == vec2(0.)) return seen(uv);
    float here = distance_at(uv), all = 0.;
    vec3 sum = vec3(0.);
    for (int i = 0; i < Samples; i++)
    {
        vec2 at = uv + way * ((float(i) + .5 + jitter(NoiseMode)) / float(Samples) - .5);
        float weight = Mode == 2 && distance_at(at) > here + .02 ? .001 : 1.;
        sum += seen(at) * weight;
        all += weight;
    }
    return sum / all;
}
