uniform int BlendMode;
uniform float ColorStrength;
uniform vec4 Color;

vec3 effect()
{
    vec3 c = seen(uv);
    return BlendMode == 0 ? c * mix(vec3(1.), Color.rgb, ColorStrength) : c + Color.rgb * ColorStrength;
}
