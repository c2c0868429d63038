uniform float GrayScaleStrength, SepiaStrength;
uniform int SepiaMode;

const vec3 sepia[3] = vec3[3](vec3(1.16, 1.03, .82), vec3(1.07, .9, .66), vec3(.86, .69, .48));

vec3 effect()
{
    vec3 c = seen(uv);
    c = mix(c, vec3(brightness(c)), GrayScaleStrength);
    return mix(c, brightness(c) * sepia[SepiaMode], SepiaStrength);
}
