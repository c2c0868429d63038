uniform int SampleCount, UseGaussian, Mode, IsControlled, FitAspect;
uniform float Intensity, DistortIntensity;
uniform vec2 Way;
uniform sampler2D ControlTexture;

vec3 effect()
{
    vec2 middle = uv;
    if (IsControlled == 1)
    {
        vec2 at = FitAspect == 1 ? uv : uv * (aspect() < 1. ? vec2(aspect(), 1.) : vec2(1., 1. / aspect()));
        middle += (texture(ControlTexture, at).rg - .5) * DistortIntensity * Intensity * .2;
    }
    float last = float(SampleCount - 1), shift = jitter(Mode), all = 0.;
    vec3 sum = vec3(0.);
    for (int i = 0; i < SampleCount; i++)
    {
        float off = float(i) - .5 * last, wide = .25 * float(SampleCount);
        float weight = UseGaussian == 1 ? exp(-off * off / (2. * wide * wide)) : 1.;
        sum += seen(middle + Way * (off + shift) / max(last, 1.)) * weight;
        all += weight;
    }
    return sum / all;
}
