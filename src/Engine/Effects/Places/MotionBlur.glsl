uniform int Mode, SampleCountMode, Samples, MinSampleCount, MaxSampleCount, NoiseMode, AnimateNoise, DebugMode;
uniform int DepthSeparationBothWays, DepthSeparationVelocity;
uniform float Intensity, Threshold, ClampVelocity, DepthSeparationThreshold, DepthSeparationVelocityThreshold;
uniform vec2 shutter;

vec2 smear_at(vec2 at)
{
    vec2 way = movement_at(at) * shutter.x * Intensity * .5;
    float far = length(way);
    if (far < Threshold * .01) return vec2(0.);
    return way * min(1., ClampVelocity * .1 / max(far, 1e-6));
}

// A thing also smears over what lies beside it.
vec2 smear_here()
{
    vec2 way = smear_at(uv);
    if (Mode == 0) return way;
    for (int i = 0; i < 8; i++)
    {
        vec2 side = vec2(cos(float(i) * .785398), sin(float(i) * .785398)) * .02 / vec2(aspect(), 1.), other = smear_at(uv + side);
        if (dot(other, other) > dot(way, way) && length(other) > .5 * length(side)) way = other;
    }
    return way;
}

int samples_for(vec2 way)
{
    if (Mode == 0 || SampleCountMode == 0) return Samples;
    return max(1, int(round(mix(float(MinSampleCount), float(MaxSampleCount), clamp(length(way) / max(ClampVelocity * .1, 1e-6), 0., 1.)))));
}

// From -0.5 to 0.5.
float noise_here()
{
    vec2 at = gl_FragCoord.xy + (AnimateNoise == 1 ? floor(fract(time) * 60.) * 5.588238 : 0.);
    return NoiseMode == RAW ? 0. : (NoiseMode == NOISE ? random(at) : grain(at)) - .5;
}

bool stays_apart(vec2 at, float here)
{
    float behind = distance_at(at) - here, least = .01 + DepthSeparationThreshold * .2;
    return behind > least || DepthSeparationBothWays == 1 && -behind > least
        || DepthSeparationVelocity == 1 && length(movement_at(at) * shutter.x) < DepthSeparationVelocityThreshold * .1;
}

vec3 debug_view(vec2 way)
{
    if (DebugMode == 1) return vec3(way * 10. + .5, .5);
    if (DebugMode == 2) return vec3(length(way) * 10.);
    if (DebugMode == 3) return vec3(movement_at(uv) * 10. + .5, .5);
    if (DebugMode == 4) return vec3(noise_here() + .5);
    if (DebugMode == 5) return vec3(distance_at(uv));
    return vec3(float(samples_for(way)) / 24.);
}

vec3 effect()
{
    vec2 way = smear_here();
    if (DebugMode != 0) return debug_view(way);
    if (way == vec2(0.)) return seen(uv);
    int samples = samples_for(way);
    float here = distance_at(uv), all = 0.;
    vec3 sum = vec3(0.);
    for (int i = 0; i < samples; i++)
    {
        vec2 at = uv + way * ((float(i) + .5 + noise_here()) / float(samples) - .5);
        float weight = Mode == 2 && stays_apart(at, here) ? .001 : 1.;
        sum += seen(at) * weight;
        all += weight;
    }
    return sum / all;
}
