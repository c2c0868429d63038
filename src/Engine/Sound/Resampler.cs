using System.Runtime.Intrinsics;

namespace Hidamari.Engine.Sound;

/// <summary>Changes the rate of a sound, and with it the pitch, by a windowed sinc of 16 samples.</summary>
sealed class Resampler
{
    public const int MostSamples = 480;
    public const double HighestStep = 4;
    const int Taps = 16, Before = Taps / 2 - 1;

    // A multiple of 160: from 44.1 to 48 kHz every position then falls exactly on a row.
    const int Rows = 640;
    static readonly float[] kernel = MakeKernel();

    readonly float[] buffer = new float[(int)(MostSamples * HighestStep + Taps + 2) * 2];
    int filled = Before;
    double position;

    /// <param name="step">Samples of the source for one sample of the output.</param>
    public void Read(ISamples source, double step, Span<float> output)
    {
        var count = output.Length / 2;
        var end = position + step * count;
        var needed = (int)end + Taps + 1;
        if (needed > filled)
        {
            var room = buffer.AsSpan(filled * 2, (needed - filled) * 2);
            var read = source.Read(room);
            room[(read * 2)..].Clear();
            filled = needed;
        }

        for (var i = 0; i < count; i++)
        {
            var at = position + step * i;
            var whole = (int)at;
            var row = (int)((at - whole) * Rows + .5);
            var sum = Vector256<float>.Zero;
            var weights = kernel.AsSpan(row * Taps * 2, Taps * 2);
            var samples = buffer.AsSpan(whole * 2, Taps * 2);
            for (var k = 0; k < Taps * 2; k += Vector256<float>.Count)
                sum += Vector256.Create<float>(weights[k..]) * Vector256.Create<float>(samples[k..]);
            var half = sum.GetLower() + sum.GetUpper();
            output[i * 2] = half[0] + half[2];
            output[i * 2 + 1] = half[1] + half[3];
        }

        var used = (int)end;
        buffer.AsSpan(used * 2, (filled - used) * 2).CopyTo(buffer);
        filled -= used;
        position = end - used;
    }

    /// <summary>Forgets what it holds, for a source that was moved.</summary>
    public void Clear()
    {
        buffer.AsSpan().Clear();
        filled = Before;
        position = 0;
    }

    // Each weight stands twice, for left and right. The last row equals the first, one sample later.
    static float[] MakeKernel()
    {
        const double cutoff = .95;
        var table = new float[(Rows + 1) * Taps * 2];
        var weights = new double[Taps];
        for (var row = 0; row <= Rows; row++)
        {
            for (var tap = 0; tap < Taps; tap++)
            {
                var x = tap - Before - (double)row / Rows;
                var sinc = x == 0 ? 1 : Math.Sin(Math.PI * x * cutoff) / (Math.PI * x * cutoff);
                var window = Math.Abs(x) >= Taps / 2 ? 0 : .42 + .5 * Math.Cos(Math.PI * x / (Taps / 2)) + .08 * Math.Cos(2 * Math.PI * x / (Taps / 2));
                weights[tap] = sinc * window;
            }
            var sum = weights.Sum();
            for (var i = 0; i < Taps * 2; i++) table[row * Taps * 2 + i] = (float)(weights[i / 2] / sum);
        }
        return table;
    }
}
