using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Sound;

/// <summary>Reads a short wave, which lies decoded in memory.</summary>
sealed class ClipReader(Wave wave) : WaveReader(wave.Info)
{
    float[]? samples;
    int position;

    public override void MoveTo(int sample) => position = sample;

    public override int Read(Span<float> stereo)
    {
        if (samples == null) Decode();
        if (samples!.Length == 0) return 0;
        var done = 0;
        var wanted = stereo.Length / 2;
        while (done < wanted)
        {
            if (position >= Wave.End)
            {
                if (!Wave.Loops) break;
                position = Wave.LoopStart;
            }
            var run = Math.Min(wanted - done, Wave.End - position);
            samples.AsSpan(position * 2, run * 2).CopyTo(stereo[(done * 2)..]);
            position += run;
            done += run;
        }
        return done;
    }

    public void Decode()
    {
        try { samples = wave.Decode(); }
        catch (InvalidDataException e)
        {
            Log.Exception(e);
            samples = [];
        }
    }
}
