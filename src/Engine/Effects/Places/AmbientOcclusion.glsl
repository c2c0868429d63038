uniform int ApplyMethod, SampleCount, BlurRadius, hasBefore;
uniform float Intensity, Radius, PowerExponent, Bias, Thickness, BlurSharpness, FilterBlending, FilterResponse;
uniform float FadeStart, FadeLength, FadeToIntensity, FadeToRadius, FadeToPowerExponent, FadeToThickness;
uniform vec4 Tint, FadeToTint;
uniform vec2 pattern;
uniform sampler2D shade, before;

float fade() { return clamp((distance_at(uv) - FadeStart) / FadeLength, 0., 1.); }

float find_shade()
{
    int samples = 6 + SampleCount * 6;
    float here = distance_at(uv), sum = 0., turn = (grain() + pattern.x) * 6.2831853;
    float reach = mix(Radius, FadeToRadius, fade()) * .01, thickness = mix(Thickness, FadeToThickness, fade());
    for (int i = 0; i < samples; i++)
    {
        // A sunflower's pattern covers the disc evenly with any number.
        float angle = turn + float(i) * 2.3999632, far = sqrt((float(i) + fract(.5 + pattern.y)) / float(samples)) * reach;
        vec2 at = uv + vec2(cos(angle) / aspect(), sin(angle)) * far;
        // The floor in front is nearer too, but only what rises from it takes light away.
        float other = distance_at(at), height = 1. - at.y - other;
        sum += smoothstep(Bias * .1, Bias * .1 + .01, min(here - other, height)) * (1. - smoothstep(.05 * thickness, .2 * thickness + .001, height));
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

// The shade, and how far away it was seen.
vec3 settle()
{
    float now = seen(uv).r, far = distance_at(uv);
    vec2 way = movement_at(uv);
    vec3 old = texture(before, uv - way).rgb;
    float kept = hasBefore == 1 ? FilterBlending * .98 + .01 : 0.;
    // What was hidden has no past.
    kept *= 1. - smoothstep(.01, .03, abs(old.g - far));
    kept *= exp(-length(way * size()) * (FilterResponse * FilterResponse + .01));
    return vec3(mix(now, old.r, kept), far, 0.);
}

vec3 effect()
{
    if (part == 0) return vec3(find_shade());
    if (part == 1) return vec3(soften(vec2(1. / size().x, 0.)));
    if (part == 2) return vec3(soften(vec2(0., 1. / size().y)));
    if (part == 4) return settle();
    float light = pow(1. - clamp(texture(shade, uv).r, 0., 1.), mix(PowerExponent, FadeToPowerExponent, fade()));
    light = 1. - clamp((1. - light) * mix(Intensity, FadeToIntensity, fade()), 0., 1.);
    return ApplyMethod == 2 ? vec3(light) : seen(uv) * mix(mix(Tint.rgb, FadeToTint.rgb, fade()), vec3(1.), light);
}
