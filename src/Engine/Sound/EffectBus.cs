namespace Hidamari.Engine.Sound;

/// <summary>How the effects sound.</summary>
/// <param name="LowPass">In hertz: what lies above gets softer. 0 leaves everything.</param>
/// <param name="EchoSeconds">0 for no echo.</param>
/// <param name="EchoGain">Of each echo against the one before.</param>
/// <param name="Sends">For each category the share that goes through the effects.</param>
public sealed record EffectSetting(float LowPass = 0, float EchoSeconds = 0, float EchoGain = 0, Dictionary<string, float>? Sends = null)
{
    public static EffectSetting None { get; } = new();
}

/// <summary>Dulls and echoes what the buses send it.</summary>
sealed class EffectBus
{
    const int LongestEcho = Mixer.Rate;

    readonly float[] past = new float[LongestEcho * 2];
    volatile EffectSetting setting = EffectSetting.None;
    int at;
    float left, right;

    public EffectSetting Setting { get => setting; set => setting = value; }

    /// <summary>Adds the effects of the input to the output and empties the input.</summary>
    public void Mix(Span<float> input, Span<float> output)
    {
        var now = setting;
        if (ReferenceEquals(now, EffectSetting.None))
        {
            input.Clear();
            return;
        }
        var softness = now.LowPass > 0 ? 1 - MathF.Exp(-2 * MathF.PI * now.LowPass / Mixer.Rate) : 1;
        var delay = Math.Clamp((int)(now.EchoSeconds * Mixer.Rate), 0, LongestEcho - 1);
        var echo = delay > 0 ? Math.Clamp(now.EchoGain, 0, .9f) : 0;
        for (var i = 0; i < input.Length; i += 2)
        {
            var then = (at - delay + LongestEcho) % LongestEcho * 2;
            left += softness * (input[i] + past[then] * echo - left);
            right += softness * (input[i + 1] + past[then + 1] * echo - right);
            past[at * 2] = left;
            past[at * 2 + 1] = right;
            at = (at + 1) % LongestEcho;
            output[i] += left;
            output[i + 1] += right;
        }
        input.Clear();
    }
}
