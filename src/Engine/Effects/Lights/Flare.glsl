uniform vec4 FlareColor, ParaColor;
uniform vec2 FlarePosition, ParaPosition;
uniform float FlareSize, ParaSize;

float near(vec2 place, float reach)
{
    float left = 1. - length((uv - place) * vec2(aspect(), 1.)) / max(reach, 1e-5);
    return smoothstep(0., 1., left);
}

vec3 effect()
{
    vec3 c = seen(uv) * mix(vec3(1.), ParaColor.rgb, near(ParaPosition, ParaSize) * ParaColor.a);
    return 1. - (1. - c) * (1. - FlareColor.rgb * near(FlarePosition, FlareSize) * FlareColor.a);
}
