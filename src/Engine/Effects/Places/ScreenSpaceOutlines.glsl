uniform int Thickness, ColorTraceKeepHue, ColorTraceKeepSaturation, ColorTraceKeepValue;
uniform vec4 BaseColor;
uniform float RobertsCrossMultiplier, DepthThreshold, NormalThreshold, SteepAngleThreshold, SteepAngleMultiplier, ColorTraceStrength, FadeOutStartDepth, FadeOutEndDepth;

vec3 to_hsv(vec3 c)
{
    float high = max(c.r, max(c.g, c.b)), spread = high - min(c.r, min(c.g, c.b)), hue = 0.;
    if (spread > 0.) hue = high == c.r ? (c.g - c.b) / spread : high == c.g ? 2. + (c.b - c.r) / spread : 4. + (c.r - c.g) / spread;
    return vec3(fract(hue / 6.), high > 0. ? spread / high : 0., high);
}

vec3 to_rgb(vec3 c) { return c.z * mix(vec3(1.), clamp(abs(fract(c.x + vec3(1., 2. / 3., 1. / 3.)) * 6. - 3.) - 1., 0., 1.), c.y); }

// 1 for the floor, which lies, and 0 for things, which face the player.
float slant_at(vec2 at) { return mark_at(at).r == 0. ? 1. : 0.; }

vec3 effect()
{
    vec2 reach = .5 * float(Thickness) / size(), other = vec2(reach.x, -reach.y);
    float a = distance_at(uv - reach), b = distance_at(uv + reach), c = distance_at(uv + other), d = distance_at(uv - other);
    float edge = length(vec2(a - b, c - d)) * RobertsCrossMultiplier, nearest = 1. - min(min(a, b), min(c, d));
    float least = DepthThreshold * .25 * (1. + max(0., slant_at(uv) - SteepAngleThreshold) * SteepAngleMultiplier);
    float turn = max(abs(slant_at(uv - reach) - slant_at(uv + reach)), abs(slant_at(uv + other) - slant_at(uv - other)));
    float line = max(smoothstep(least, least * 1.5 + .004, edge), turn > NormalThreshold ? 1. : 0.);
    line *= clamp((nearest - FadeOutEndDepth) / max(FadeOutStartDepth - FadeOutEndDepth, 1e-5), 0., 1.);

    vec3 below = seen(uv), traced = to_hsv(BaseColor.rgb), from = to_hsv(below);
    if (ColorTraceKeepHue == 1) traced.xy = vec2(from.x, max(traced.y, .6));
    if (ColorTraceKeepSaturation == 1) traced.y = from.y;
    traced.z = ColorTraceKeepValue == 1 ? from.z : max(traced.z, .35);
    return mix(below, mix(BaseColor.rgb, to_rgb(traced), ColorTraceStrength), line * BaseColor.a);
}
