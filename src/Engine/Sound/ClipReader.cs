/*
 * Serves a short wave's samples from a clip that Decode prepares beforehand or else the first
 * Read, going back to the loop start at each loop end.
 */
using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Sound;

/// <summary>Reads a short wave, which lies decoded in memory.</summary>
sealed class ClipReader(Wave wave) : WaveReader(wave.Info)
{
    Clip? clip;
    bool isDamaged;
    int position;

    public override void MoveTo(int sample) => position = sample;

    public override int Read(Span<float> stereo)
    {
        if (clip == null) Decode();
        if (isDamaged) return 0;
        var done = 0;
        var wanted = stereo.Length / 2;
        while (done < wanted)
        {
            if (position >= Wave.End)
            {
                if (!Wave.Loops) break;
                position = Wave.LoopStart;
            }
            // No run crosses the end: at position 900 with End 1000 and 300 wanted, it copies 100,
            // then goes on from LoopStart or, without a loop, returns 100.
            var run = Math.Min(wanted - done, Wave.End - position);
            clip!.Copy(position, stereo.Slice(done * 2, run * 2));
            position += run;
            done += run;
        }
        return done;
    }

    public void Decode()
    {
        if (isDamaged) return;
        try { clip = wave.Decode(); }
        catch (InvalidDataException e)
        {
            Log.Exception(e);
            isDamaged = true;
        }
    }
}
