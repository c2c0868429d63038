namespace Hidamari.Engine.Sound;

/// <summary>
/// Plays faster or slower at the same pitch: takes pieces of the sound at the new pace and joins each where it fits the end of
/// the last one best. At tempo 1 the pieces join where they were cut, and the sound stays as it is.
/// </summary>
sealed class TimeStretch(ISamples source) : ISamples
{
    // In samples at about 44 kHz: pieces of 50 ms, joined over 10 ms, sought within 15 ms.
    const int Piece = 2205, Join = 441, Search = 661, Coarse = 4;
    const float HighestTempo = 2;

    readonly float[] input = new float[(int)(Piece * HighestTempo + Piece + Search + Join + 2) * 2];
    readonly float[] output = new float[Piece * 2];
    readonly float[] tail = new float[Join * 2];
    int filled, ready, given, found;
    double rest;
    bool hasTail;

    public float Tempo { get; set; } = 1;

    public int Read(Span<float> stereo)
    {
        for (var done = 0; done < stereo.Length;)
        {
            if (given == ready) MakePiece();
            var run = Math.Min(stereo.Length - done, ready - given);
            output.AsSpan(given, run).CopyTo(stereo[done..]);
            given += run;
            done += run;
        }
        return stereo.Length / 2; // The voice knows when the sound is over.
    }

    void MakePiece()
    {
        Fill(Search + Piece);
        var tempo = Math.Clamp(Tempo, .5f, HighestTempo);
        if (!hasTail) found = 0;
        else if (tempo != 1) found = FindBestJoin();

        var piece = input.AsSpan(found * 2, Piece * 2);
        var body = (Piece - Join) * 2;
        piece[..body].CopyTo(output);
        if (hasTail)
            for (var i = 0; i < Join * 2; i++)
            {
                var share = (i / 2 + .5f) / Join;
                output[i] = tail[i] + (piece[i] - tail[i]) * share;
            }
        piece[body..].CopyTo(tail);
        hasTail = true;
        ready = body;
        given = 0;

        rest += (Piece - Join) * tempo;
        var step = (int)rest;
        rest -= step;
        Fill(step);
        input.AsSpan(step * 2, (filled - step) * 2).CopyTo(input);
        filled -= step;
    }

    void Fill(int samples)
    {
        if (samples <= filled) return;
        var room = input.AsSpan(filled * 2, (samples - filled) * 2);
        var read = source.Read(room);
        room[(read * 2)..].Clear();
        filled = samples;
    }

    int FindBestJoin()
    {
        var best = Best(0, Search, Coarse, Coarse);
        return Best(Math.Max(0, best - Coarse), Math.Min(Search, best + Coarse), 1, 1);
    }

    int Best(int from, int to, int offsetStep, int sampleStep)
    {
        var (best, bestLikeness) = (from, float.NegativeInfinity);
        for (var offset = from; offset <= to; offset += offsetStep)
        {
            var (product, power) = (0f, 1e-6f);
            for (var i = 0; i < Join; i += sampleStep)
            {
                var sample = input[(offset + i) * 2] + input[(offset + i) * 2 + 1];
                product += sample * (tail[i * 2] + tail[i * 2 + 1]);
                power += sample * sample;
            }
            var likeness = product / MathF.Sqrt(power);
            if (likeness > bestLikeness) (best, bestLikeness) = (offset, likeness);
        }
        return best;
    }

    public void Clear()
    {
        filled = ready = given = found = 0;
        rest = 0;
        hasTail = false;
    }
}
