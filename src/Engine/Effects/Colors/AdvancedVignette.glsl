uniform int BlendMode;
uniform vec4 BlendColor;
uniform float BlendIntensity;
uniform int CorrectionAspect;
uniform vec2 Center;
uniform float ScaleWidth, ScaleHeight;
uniform float MechanicalRadius2, MechanicalInvSmoothness, MechanicalScale;
uniform float NaturalCosFactor, NaturalCosPower, NaturalCosScale;

vec3 effect()
{
    vec2 way = (uv - Center) * 2. * vec2(CorrectionAspect == 1 ? aspect() : 1., 1.) / vec2(ScaleWidth, ScaleHeight);
    float far = dot(way, way);
    float tube = clamp((far - MechanicalRadius2) * MechanicalInvSmoothness, 0., 1.) * MechanicalScale;
    float glass = (1. - pow(1. / (1. + far * NaturalCosFactor), NaturalCosPower)) * NaturalCosScale;
    float edge = clamp(1. - (1. - tube) * (1. - glass), 0., 1.) * BlendIntensity;
    vec3 c = seen(uv);
    if (BlendMode == 0) return c * mix(vec3(1.), BlendColor.rgb, edge);
    if (BlendMode == 1) return c + BlendColor.rgb * edge;
    return mix(c, BlendColor.rgb, edge * BlendColor.a);
}
