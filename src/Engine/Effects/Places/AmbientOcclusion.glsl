uniform int ApplyMethod, SampleCount, BlurRadius;
uniform float Intensity, Radius, PowerExponent, Bias, Thickness, FadeStart, FadeLength, FadeToIntensity, BlurSharpness;
uniform vec4 Tint;
uniform sampler2D shade;

float find_shade()
{
    int samples = 6 + SampleCount * 6;
    float here = distance_at(uv), sum = 0., turn = grain() * 6.2831853;
    for (int i = 0; i < samples; i++)
    {
        // A sunflower's pattern covers the disc evenly with any number.
        float angle = turn + float(i) * 2.3999632, far = sqrt((float(i) + .5) / float(samples)) * Radius * .01;
        vec2 at = uv + vec2(cos(angle) / aspect(), sin(angle)) * far;
        // The floor in front is nearer too, but only what rises from it takes light away.
        float other = distance_at(at), height = 1. - at.y - other;
        sum += smoothstep(Bias * .1, Bias * .1 + .01, min(here - other, height)) * (1. - smoothstep(.05 * Thickness, .2 * Thickness + .001, height));
    }
    return sum / float(samples);
}

float soften(vec2 way)
{
    float here = distance_at(uv), sum = 0., all = 0.;
    for (int i = -BlurRadius; i <= BlurRadius; i++)
    {
        vec2 at = uv + way * float(i) * 1.5;
        float weight = exp(-abs(distance_at(at) - here) * BlurSharpness * 4. - float(i * i) / float(BlurRadius * BlurRadius + 1));
        sum += seen(at).r * weight;
        all += weight;
    }
    return sum / all;
}

vec3 effect()
{
    if (part == 0) return vec3(find_shade());
    if (part == 1) return vec3(soften(vec2(1. / size().x, 0.)));
    if (part == 2) return vec3(soften(vec2(0., 1. / size().y)));
    float fade = clamp((distance_at(uv) - FadeStart) / FadeLength, 0., 1.);
    float light = pow(1. - clamp(texture(shade, uv).r, 0., 1.), PowerExponent);
    light = 1. - clamp((1. - light) * mix(Intensity, FadeToIntensity, fade), 0., 1.);
    return ApplyMethod == 2 ? vec3(light) : seen(uv) * mix(Tint.rgb, vec3(1.), light);
}
