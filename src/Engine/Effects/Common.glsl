uniform float time;
uniform int part;          // which of its steps an effect that paints more than once is at
uniform sampler2D marks;   // red: how far a thing is, 0 for the ground; green and blue: its movement

vec2 size() { return vec2(textureSize(picture, 0)); }
float aspect() { vec2 s = size(); return s.x / s.y; }
vec3 seen(vec2 at) { return texture(picture, at).rgb; }
float brightness(vec3 c) { return dot(c, vec3(.299, .587, .114)); }

float random(vec2 p)
{
    vec3 q = fract(vec3(p.xyx) * .1031);
    q += dot(q, q.yzx + 33.33);
    return fract((q.x + q.y) * q.z);
}

float noise(vec2 p)
{
    vec2 i = floor(p), f = fract(p);
    f = f * f * (3. - 2. * f);
    return mix(mix(random(i), random(i + vec2(1., 0.)), f.x), mix(random(i + vec2(0., 1.)), random(i + 1.), f.x), f.y);
}

// Spreads the error of few samples so evenly that the eye takes it for softness.
float grain(vec2 at) { return fract(52.9829189 * fract(dot(at, vec2(.06711056, .00583715)))); }
float grain() { return grain(gl_FragCoord.xy); }

const int RAW = 0, NOISE = 1, DITHER = 2;

// From -0.5 to 0.5.
float jitter(int mode) { return mode == RAW ? 0. : (mode == NOISE ? random(gl_FragCoord.xy + fract(time) * 61.) : grain()) - .5; }

vec4 mark_at(vec2 at)
{
    vec2 all = vec2(textureSize(marks, 0));
    return texelFetch(marks, ivec2(clamp(at * all, vec2(0.), all - 1.)), 0);
}

float distance_at(vec2 at)
{
    float far = mark_at(at).r;
    return far == 0. ? 1. - at.y : (far * 255. - 1.) / 254.;
}

// Since the last frame, as a part of the picture.
vec2 movement_at(vec2 at)
{
    vec4 mark = mark_at(at);
    return mark.a < .5 ? vec2(0.) : (mark.gb * 255. - 128.) * vec2(1., -1.) / vec2(textureSize(marks, 0));
}
