/*
 * Takes sound from a mixer block by block and writes it to a WAV file. The file begins with an
 * empty header, since the length of the sound is known only at the end; GoOn appends samples after
 * it, and Dispose goes back to fill it in. Without Dispose the header stays all zeros.
 */
using System.Buffers.Binary;

namespace Hidamari.Engine.Sound;

/// <summary>Writes down what a mixer would have played: 16 bits, stereo, as every program reads it.</summary>
public sealed class SoundRecording(Mixer mixer, string path) : IDisposable
{
    const int HeaderBytes = 44, SampleBytes = 2 * sizeof(short), BlockSamples = 4096;

    readonly FileStream file = Begin(path);
    readonly float[] samples = new float[BlockSamples * 2];
    readonly byte[] bytes = new byte[BlockSamples * SampleBytes];

    static FileStream Begin(string path)
    {
        var file = File.Create(path);
        file.Write(new byte[HeaderBytes]);
        return file;
    }

    internal void GoOn(int count)
    {
        // Asking for 10000 samples mixes 4096, 4096 and 1808; zero or less writes nothing.
        for (; count > 0; count -= Math.Min(count, BlockSamples))
        {
            var part = samples.AsSpan(0, Math.Min(count, BlockSamples) * 2);
            mixer.Mix(part);
            for (var i = 0; i < part.Length; i++) BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(i * sizeof(short)), (short)MathF.Round(part[i] * short.MaxValue));
            file.Write(bytes, 0, part.Length * sizeof(short));
        }
    }

    void WriteHeader()
    {
        var length = (int)(file.Length - HeaderBytes);
        file.Position = 0;
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        // Counts what follows this field: the whole file less its first 8 bytes, so 36 more than
        // the sound data.
        writer.Write(HeaderBytes - 8 + length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Mixer.Rate);
        writer.Write(Mixer.Rate * SampleBytes);
        writer.Write((short)SampleBytes);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(length);
    }

    public void Dispose()
    {
        WriteHeader();
        file.Dispose();
    }
}
