uniform int Mode, Type, Direction;
uniform vec4 Color;
uniform float Intensity, Smoothness, Rotation, Curvature;

// When a place is covered, from 0 to 1.
float turn()
{
    vec2 p = (uv - .5) * vec2(aspect(), 1.), corner = .5 * vec2(aspect(), 1.);
    float t;
    if (Mode == 2) t = length(p) / length(corner);
    else
    {
        vec2 way = vec2(cos(Rotation), sin(Rotation)), side = vec2(-way.y, way.x);
        float bend = dot(p, side) / dot(abs(side), corner);
        t = dot(p, way) / dot(abs(way), corner) * .5 + .5;
        t = (t + Curvature * bend * bend) / (1. + Curvature);
    }
    if (Type == 1) t = 1. - abs(t * 2. - 1.);
    return Direction == 1 ? 1. - t : t;
}

vec3 effect()
{
    float soft = max(Smoothness, .002);
    float cover = Mode == 0 ? Intensity : clamp((Intensity * (1. + soft) - turn()) / soft, 0., 1.);
    return mix(seen(uv), Color.rgb, cover * Color.a);
}
