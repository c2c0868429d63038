uniform int RayMarchSteps, AddSceneColor, LimitFogInSize, MieScatteringApproximation, UseRayleighScattering, ShadowsEnabled, hasFogTexture;
uniform int NoiseSource, HeightFogEnabled, UseLightColorForFog;
uniform float FogDensityCoef, ExtinctionCoef, Anisotropy, HeightDensityCoef, BaseHeightDensity, NoiseScale, Speed, AmbientFog, LightIntensity;
uniform float FogSize, MieScatteringCoef, RayleighScatteringCoef, BlurDepthFalloff;
uniform vec2 WindDirection, LightDirection, FogWorldPosition;
uniform vec4 FogInLightColor, FogInShadowColor, LightColor, BlurOffsets, BlurWeights;
uniform sampler2D clouds, FogTexture;

float cloud(vec2 p) { return hasFogTexture == 1 && NoiseSource != 2 ? texture(FogTexture, fract(p * .1)).r : noise(p); }

float cloud3(vec3 p)
{
    if (NoiseSource == 0) return cloud(p.xy);
    float layer = floor(p.z), f = smoothstep(0., 1., p.z - layer);
    return mix(cloud(p.xy + layer * 37.), cloud(p.xy + (layer + 1.) * 37.), f);
}

float density(vec3 p)
{
    vec3 at = vec3(p.xy * vec2(aspect(), 1.) * 5., p.z * 9.) * NoiseScale - vec3(WindDirection * vec2(1., -1.), .3) * time * Speed * .15;
    float thick = max(0., cloud3(at) * .65 + cloud3(at * 2.3) * .35 - .3);
    // The floor at this distance lies that far below.
    if (HeightFogEnabled == 1) thick *= BaseHeightDensity * exp(-HeightDensityCoef * 10. * max(0., 1. - p.z - p.y));
    if (LimitFogInSize == 1) thick *= 1. - smoothstep(.6 * FogSize, FogSize, length((p.xy - FogWorldPosition) * vec2(aspect(), 1.)));
    return thick;
}

// How much light goes on towards the player, who looks straight at the picture.
float phase()
{
    float across = length(LightDirection), g = Anisotropy, back = 1. / sqrt(1. + across * across), even = 1. + back * back;
    float mie = (1. - g * g) / pow(1. + g * g + 2. * g * back, 1.5), k = 1.55 * g - .55 * g * g * g;
    if (MieScatteringApproximation == 1) mie *= 1.5 * even / (2. + g * g);
    if (MieScatteringApproximation == 2) mie = (1. - k * k) / pow(1. + k * back, 2.);
    if (MieScatteringApproximation == 3) mie = 1.;
    return mie * MieScatteringCoef + (UseRayleighScattering == 1 ? RayleighScatteringCoef * 7.5 * even : 0.);
}

// The part of the light that passes the things on its way.
float light_at(vec3 p)
{
    float light = exp(-density(p + vec3(LightDirection * .06, 0.)) * 3.);
    if (ShadowsEnabled == 1)
        for (int i = 1; i <= 3; i++)
        {
            vec2 at = p.xy + LightDirection * .05 * float(i);
            // What stands there rises before the floor and before this place.
            float far = distance_at(at);
            if (far < p.z - .01 && far < 1. - at.y - .01) light *= .6;
        }
    return light;
}

// How much the fog hides, and how much of that lies in the light.
vec3 march()
{
    float far = distance_at(uv), pace = far / float(RayMarchSteps), clear = 1., lit = 0., sun = phase() * LightIntensity;
    for (int i = 0; i < RayMarchSteps; i++)
    {
        vec3 p = vec3(uv, (float(i) + grain()) * pace);
        float left = exp(-density(p) * FogDensityCoef * ExtinctionCoef * pace * 10.);
        lit += clear * (1. - left) * clamp(light_at(p) * sun + AmbientFog, 0., 1.);
        clear *= left;
    }
    return vec3(1. - clear, lit, 0.);
}

vec3 soften(vec2 way)
{
    float here = distance_at(uv), all = max(BlurWeights.x + BlurWeights.y + BlurWeights.z, .001);
    vec3 sum = seen(uv) * all;
    for (int i = 0; i < 6; i++)
    {
        vec2 at = uv + way * BlurOffsets[i / 2] * (i % 2 == 0 ? 1. : -1.);
        float weight = BlurWeights[i / 2] * exp(-abs(distance_at(at) - here) * BlurDepthFalloff);
        sum += seen(at) * weight;
        all += weight;
    }
    return sum / all;
}

vec3 effect()
{
    if (part == 0) return march();
    if (part == 1) return soften(vec2(1. / size().x, 0.));
    if (part == 2) return soften(vec2(0., 1. / size().y));
    vec3 fog = texture(clouds, uv).rgb;
    vec3 color = mix(FogInShadowColor.rgb, UseLightColorForFog == 1 ? LightColor.rgb : FogInLightColor.rgb, fog.g / max(fog.r, .001));
    return AddSceneColor == 1 ? mix(seen(uv), color, fog.r) : color * fog.r;
}
