uniform int BlockSize, stride;
uniform float Block, Jitter, Shake;
uniform vec2 drifting, jumping, seeds;

vec3 effect()
{
    vec2 at = uv;
    // Runs of blocks in reading order move together.
    vec2 cell = floor(at * size() / float(BlockSize));
    float run = floor((cell.y * ceil(size().x / float(BlockSize)) + cell.x) / float(stride));
    if (random(vec2(run, seeds.x)) < Block * Block * Block) at = fract(at + vec2(random(vec2(run, seeds.y)), random(vec2(seeds.y, run))) * .4);

    float row = floor(uv.y * size().y), tear = random(vec2(row, floor(time * 60.))) * 2. - 1.;
    at.x += step(max(0., 1.001 - 1.2 * Jitter), abs(tear)) * tear * (.002 + .05 * Jitter * Jitter * Jitter);
    at.y = mix(at.y, fract(at.y + jumping.x), jumping.y);
    at.x = fract(at.x + (random(vec2(floor(time * 60.), 7.)) - .5) * Shake * .2 + 1.);

    float apart = sin(at.y + drifting.x) * drifting.y;
    return vec3(seen(at + vec2(apart, 0.)).r, seen(at).g, seen(at - vec2(apart, 0.)).b);
}
