uniform float GaussianStart, GaussianEnd, GaussianMaxRadius;
uniform sampler2D soft;

const int SAMPLES = 6;

float softness(vec2 at) { return clamp((distance_at(at) * 100. - GaussianStart) / max(GaussianEnd - GaussianStart, .01), 0., 1.); }

// Sharp things don't run over what lies behind them.
vec3 along(vec2 way)
{
    vec3 sum = seen(uv) * .01;
    float all = .01;
    for (int i = -SAMPLES; i <= SAMPLES; i++)
    {
        float off = float(i) / float(SAMPLES);
        vec2 at = uv + way * off;
        float weight = exp(-3. * off * off) * softness(at);
        sum += seen(at) * weight;
        all += weight;
    }
    return sum / all;
}

vec3 effect()
{
    float reach = GaussianMaxRadius * .01;
    if (part == 0) return along(vec2(reach / aspect(), 0.));
    if (part == 1) return along(vec2(0., reach));
    return mix(seen(uv), texture(soft, uv).rgb, smoothstep(0., .5, softness(uv)));
}
