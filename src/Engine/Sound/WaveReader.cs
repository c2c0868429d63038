namespace Hidamari.Engine.Sound;

/// <summary>Plays a wave from any point on and goes round its loop without a seam.</summary>
abstract class WaveReader(CueWave wave) : ISamples, IDisposable
{
    protected CueWave Wave { get; } = wave;

    /// <summary>Enough is there to start.</summary>
    public virtual bool IsReady => true;

    public abstract int Read(Span<float> stereo);

    /// <summary>Goes on from there. Only while nobody else uses the reader.</summary>
    public abstract void MoveTo(int sample);

    public virtual void Dispose() { }

    /// <param name="decoding">None: long waves are decoded by whoever reads them.</param>
    public static WaveReader Open(Wave wave, DecodingThread? decoding, int start)
    {
        if (!wave.IsLong)
        {
            var clip = new ClipReader(wave);
            clip.MoveTo(start);
            if (decoding != null) clip.Decode(); // not later, while mixing
            return clip;
        }
        var stream = new StreamReader(wave, decoding);
        stream.MoveTo(start);
        decoding?.Add(stream);
        return stream;
    }
}
