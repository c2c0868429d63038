namespace Hidamari.Client.Assets.Sevrane.Streams;

/// <summary>
/// A stream whose bytes are masked on their way from and to the base stream, which it owns. The mask depends on nothing but the
/// position, so every part can be read in any order; one reader at a time.
/// </summary>
public abstract class MaskingStream(Stream stream) : Stream
{
    readonly Stream stream = stream ?? throw new ArgumentNullException(nameof(stream), "パラメータがnullです。");

    /// <summary>Masks bytes that start at a position of the file; doing it twice gives the old bytes.</summary>
    protected abstract void Mask(Span<byte> bytes, long position);

    public override bool CanRead => stream.CanRead;
    public override bool CanSeek => stream.CanSeek;
    public override bool CanWrite => stream.CanWrite;
    public override long Length => stream.Length;
    public override long Position { get => stream.Position; set => stream.Position = value; }
    public override void Flush() => stream.Flush();
    public override long Seek(long offset, SeekOrigin origin) => stream.Seek(offset, origin);
    public override void SetLength(long value) => stream.SetLength(value);

    public override int Read(byte[] buffer, int offset, int count) => Read(buffer.AsSpan(offset, count));

    /// <summary>The base class would read through a buffer as long as the file, and keep one for each thread.</summary>
    public override int Read(Span<byte> buffer)
    {
        var position = stream.Position;
        var read = stream.Read(buffer);
        Mask(buffer[..read], position);
        return read;
    }

    /// <summary>The caller's buffer holds the masked bytes afterwards.</summary>
    public override void Write(byte[] buffer, int offset, int count)
    {
        Mask(buffer.AsSpan(offset, count), stream.Position);
        stream.Write(buffer, offset, count);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing) stream.Dispose();
        base.Dispose(disposing);
    }
}

/// <summary>The simplest mask: one byte for all positions.</summary>
public sealed class XorStream(Stream stream, byte key) : MaskingStream(stream)
{
    protected override void Mask(Span<byte> bytes, long position)
    {
        foreach (ref var one in bytes) one ^= key;
    }
}
