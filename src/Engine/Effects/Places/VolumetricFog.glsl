uniform int RayMarchSteps, AddSceneColor;
uniform float FogDensityCoef, ExtinctionCoef, Anisotropy, HeightDensityCoef, NoiseScale, Speed, AmbientFog, LightIntensity;
uniform vec2 WindDirection, LightDirection;
uniform vec4 FogInLightColor, FogInShadowColor;
uniform sampler2D clouds;

float noise3(vec3 p)
{
    float layer = floor(p.z), f = smoothstep(0., 1., p.z - layer);
    return mix(noise(p.xy + layer * 37.), noise(p.xy + (layer + 1.) * 37.), f);
}

float density(vec3 p)
{
    vec3 at = vec3(p.xy * vec2(aspect(), 1.) * 5., p.z * 9.) * NoiseScale - vec3(WindDirection * vec2(1., -1.), .3) * time * Speed * .15;
    float cloud = noise3(at) * .65 + noise3(at * 2.3) * .35;
    return max(0., cloud - .3) * exp(-HeightDensityCoef * (1. - p.z));
}

// How much light goes on towards the player, who looks straight at the picture.
float phase()
{
    float across = length(LightDirection), g = Anisotropy, towards = 1. / sqrt(1. + across * across);
    return (1. - g * g) / pow(1. + g * g + 2. * g * towards, 1.5);
}

// How much the fog hides, and how much of that lies in the light.
vec3 march()
{
    float far = distance_at(uv), pace = far / float(RayMarchSteps), clear = 1., lit = 0.;
    for (int i = 0; i < RayMarchSteps; i++)
    {
        vec3 p = vec3(uv, (float(i) + grain()) * pace);
        float left = exp(-density(p) * FogDensityCoef * ExtinctionCoef * pace * 10.);
        float sun = exp(-density(p + vec3(LightDirection * .06, 0.)) * 3.) * phase() * LightIntensity;
        lit += clear * (1. - left) * clamp(sun + AmbientFog, 0., 1.);
        clear *= left;
    }
    return vec3(1. - clear, lit, 0.);
}

vec3 soften(vec2 way) { return seen(uv) * .4 + (seen(uv + way * 1.3) + seen(uv - way * 1.3)) * .3; }

vec3 effect()
{
    if (part == 0) return march();
    if (part == 1) return soften(vec2(1. / size().x, 0.));
    if (part == 2) return soften(vec2(0., 1. / size().y));
    vec3 fog = texture(clouds, uv).rgb;
    vec3 color = mix(FogInShadowColor.rgb, FogInLightColor.rgb, fog.g / max(fog.r, .001));
    return AddSceneColor == 1 ? mix(seen(uv), color, fog.r) : color * fog.r;
}
