using SkiaSharp;

namespace Hidamari.Engine.Containers;

/// <summary>Copies the bytes of an entry from the given place on, as often as asked.</summary>
delegate void PartReader(int place, Span<byte> to);

/// <summary>Reads an entry once. What is large and needed later stays where it came from, and can be read there at any time.</summary>
public sealed class EntryReader : BinaryReader
{
    readonly byte[] bytes;
    readonly PartReader file;

    /// <param name="file">Where the entry lies; none when it exists only in memory.</param>
    internal EntryReader(byte[] bytes, PartReader? file = null) : base(new MemoryStream(bytes))
    {
        this.bytes = bytes;
        this.file = file ?? ((place, to) => bytes.AsSpan(place, to.Length).CopyTo(to));
    }

    /// <summary>What was read from that position on.</summary>
    internal ReadOnlySpan<byte> Since(long position) => bytes.AsSpan((int)position, (int)(BaseStream.Position - position));

    /// <summary>Goes past some bytes, and gives what reads them again: outside the collector's memory, whoever asks frees them.</summary>
    internal unsafe Func<SKData> Leave(int length, out ReadOnlySpan<byte> left)
    {
        var (place, from) = ((int)BaseStream.Position, file);
        if (length < 0 || length > bytes.Length - place) throw new EndOfStreamException();
        left = bytes.AsSpan(place, length);
        BaseStream.Position += length;
        return () =>
        {
            var again = SKData.Create(length);
            from(place, new((void*)again.Data, length));
            return again;
        };
    }
}
