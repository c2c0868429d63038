using SkiaSharp;

namespace Hidamari.Engine.Containers;

/// <summary>Copies the bytes of an entry from the given place on, as often as asked.</summary>
delegate void PartReader(int place, Span<byte> to);

/// <summary>
/// Reads an entry once. What is large and needed later stays where it came from, and can be read there at any time. All of it lies outside
/// the collector's memory, in which large arrays leave holes when they go.
/// </summary>
public sealed unsafe class EntryReader : BinaryReader
{
    readonly SKData bytes;
    readonly PartReader source;

    EntryReader(SKData bytes, int length, PartReader source) : base(new UnmanagedMemoryStream((byte*)bytes.Data, length)) => (this.bytes, this.source) = (bytes, source);

    internal static EntryReader Open(int length, PartReader source) => new(Read(source, 0, length), length, source);

    static SKData Read(PartReader source, int place, int length)
    {
        var bytes = SKData.Create(Math.Max(1, length));
        source(place, new((void*)bytes.Data, length));
        return bytes;
    }

    /// <summary>What was read from that position on.</summary>
    internal ReadOnlySpan<byte> Since(long position) => bytes.Span.Slice((int)position, (int)(BaseStream.Position - position));

    /// <summary>Goes past some bytes, and gives what reads them again; whoever asks frees them.</summary>
    internal Func<SKData> Leave(int length, out ReadOnlySpan<byte> left)
    {
        var (place, from) = ((int)BaseStream.Position, source);
        if (length < 0 || length > BaseStream.Length - place) throw new EndOfStreamException();
        left = bytes.Span.Slice(place, length);
        BaseStream.Position += length;
        return () => Read(from, place, length);
    }

    protected override void Dispose(bool disposing)
    {
        base.Dispose(disposing);
        if (disposing) bytes.Dispose();
    }
}
