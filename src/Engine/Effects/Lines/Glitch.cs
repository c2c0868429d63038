using System.Numerics;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Effects.Lines;

/// <summary>A broken screen: blocks out of place, colours that drift apart, torn lines, a picture that runs and shakes.</summary>
public sealed class Glitch : PostProcessComponent
{
    const float BlocksPerSecond = 60, JumpSpeed = 11.3f, DriftSpeed = 606.11f;

    readonly Random random = Chance.Shared;
    double last;
    float jumped, waited = 2;
    int rowSeed = 71, blockSeed = 113, stride = 1;

    public Glitch() => BlockSize = 16;

    /// <summary>Pixels.</summary>
    public int BlockSize { get => (int)Number(); set => Set(value, 4, 256); }
    public float Block { get => Number(); set => Set(value, 0, 1); }
    public float Drift { get => Number(); set => Set(value, 0, 1); }
    public float Jitter { get => Number(); set => Set(value, 0, 1); }
    public float Jump { get => Number(); set => Set(value, 0, 1); }
    public float Shake { get => Number(); set => Set(value, 0, 1); }

    public override bool IsActive => Block > 0 || Drift > 0 || Jitter > 0 || Jump > 0 || Shake > 0;

    protected internal override void Render(EffectFrame frame)
    {
        Advance((float)(frame.Time - last));
        last = frame.Time;
        Set(new Vector2((float)(frame.Time * DriftSpeed % Math.Tau), Drift * .04f), "drifting");
        Set(new Vector2(jumped % 1, Jump), "jumping");
        Set(new Vector2(rowSeed, blockSeed), "seeds");
        Set(stride, 1, 31, "stride");
        base.Render(frame);
    }

    /// <summary>Blocks stay a while, then some of their numbers change: that looks more broken than new ones in each frame.</summary>
    void Advance(float seconds)
    {
        jumped += seconds * Jump * JumpSpeed;
        waited += seconds * BlocksPerSecond;
        if (waited <= 1) return;
        waited = 0;
        if (random.NextSingle() < .09f) rowSeed = (rowSeed + 251) % 4096;
        if (random.NextSingle() < .29f) blockSeed = (blockSeed + 373) % 4096;
        if (random.NextSingle() < .25f) stride = random.Next(1, 32);
    }
}
