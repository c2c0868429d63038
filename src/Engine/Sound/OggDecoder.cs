using NVorbis;

namespace Hidamari.Engine.Sound;

/// <summary>Decodes an ogg to stereo up to a given sample. Whatever goes wrong with the data is an <see cref="InvalidDataException"/>.</summary>
sealed class OggDecoder : IDisposable
{
    readonly string name;
    readonly int end;
    readonly VorbisReader reader;
    readonly float[] mono = [];

    public OggDecoder(string name, Func<Stream> open, int end)
    {
        this.name = name;
        this.end = end;
        reader = Guard(() => new VorbisReader(open(), closeOnDispose: true));
        if (reader.Channels > 2) throw new InvalidDataException($"{name}: {reader.Channels} channels, but only one or two are played.");
        if (reader.Channels == 1) mono = new float[2048];
    }

    public int Channels => reader.Channels;
    public int Rate => reader.SampleRate;
    public long Samples => reader.TotalSamples;
    public int Position { get; private set; }

    /// <summary>Decodes up to that sample and drops what it finds: the library's own search misses the sample or never ends.</summary>
    public void SkipTo(int sample)
    {
        Span<float> dropped = stackalloc float[4096];
        while (Position < sample && Read(dropped[..Math.Min(dropped.Length, (sample - Position) * 2)]) > 0) { }
    }

    /// <summary>Fills the span with left and right in turn; fewer samples than asked for only at the end.</summary>
    public int Read(Span<float> stereo)
    {
        var wanted = Math.Min(stereo.Length / 2, end - Position);
        var done = 0;
        while (done < wanted)
        {
            var read = ReadSome(stereo[(done * 2)..(wanted * 2)]);
            if (read == 0) break;
            done += read;
        }
        Position += done;
        return done;
    }

    int ReadSome(Span<float> stereo)
    {
        try
        {
            if (reader.Channels == 2) return reader.ReadSamples(stereo) / 2;
            var read = reader.ReadSamples(mono.AsSpan(0, Math.Min(mono.Length, stereo.Length / 2)));
            for (var i = 0; i < read; i++) stereo[i * 2] = stereo[i * 2 + 1] = mono[i];
            return read;
        }
        catch (Exception e) { throw Damaged(e); }
    }

    T Guard<T>(Func<T> action)
    {
        try { return action(); }
        catch (Exception e) { throw Damaged(e); }
    }

    // The decoder meets damaged data with all kinds of exceptions, down to a null reference.
    InvalidDataException Damaged(Exception e) => new($"{name}: the sound is damaged: {e.Message}", e);

    public void Dispose() => reader.Dispose();
}
