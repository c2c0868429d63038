/*
 * Stores a picture as width, height, packed length and packed bytes, and makes textures from them.
 * The bytes are either Zstandard over row differences or WebP; no field says which, so reading
 * tells them apart by how they start. Read unpacks at once, while ReadForDrawing gives the texture
 * a callback that fetches the packed bytes again. Both ways lead to the private Unpack, which has
 * to mirror Pack and Encode.
 */
using System.Buffers;
using System.Runtime.Intrinsics;
using Hidamari.Engine.Graphics;
using SkiaSharp;
using ZstdSharp;

namespace Hidamari.Engine.Containers;

/// <summary>How pixels are stored.</summary>
public enum PixelPacking
{
    /// <summary>Exact, and quickly read.</summary>
    Exact,
    /// <summary>As WebP: a tenth of the bytes, three times as long to read. Nobody sees the difference in large pictures.</summary>
    Small,
}

/// <summary>
/// Premultiplied RGBA bytes, packed by Zstandard as differences to the row above. A full-screen picture is read in 5 ms, where PNG takes
/// 30, for about the same bytes.
/// </summary>
public static class PixelBlock
{
    /// <summary>Higher levels take twice as long for one byte in fifty.</summary>
    const int Level = 7;

    /// <summary>
    /// Lossy, on a scale up to 100: what is written as Small need not come back byte for byte.
    /// </summary>
    const int WebpQuality = 90;
    /// <summary>
    /// A WebP file starts with these bytes and a Zstandard frame with others, so they are enough to
    /// choose the reader.
    /// </summary>
    static ReadOnlySpan<byte> WebpMark => "RIFF"u8;

    public static void Write(BinaryWriter to, int width, int height, ReadOnlySpan<byte> pixels, PixelPacking packing = PixelPacking.Exact)
    {
        if (pixels.Length != width * height * 4) throw new ArgumentException($"{width} x {height} pixels need {width * height * 4} bytes, not {pixels.Length}.");
        to.Write(width);
        to.Write(height);
        var packed = packing == PixelPacking.Small ? Encode(width, height, pixels) : Pack(width, height, pixels);
        to.Write(packed.Length);
        to.Write(packed);
    }

    static byte[] Pack(int width, int height, ReadOnlySpan<byte> pixels)
    {
        // Rent may give a longer array, hence the slice below. The differences are made in this
        // copy, as the caller's pixels are read-only.
        var rows = ArrayPool<byte>.Shared.Rent(pixels.Length);
        try
        {
            var prepared = rows.AsSpan(0, pixels.Length);
            pixels.CopyTo(prepared);
            // From the bottom up, since each row needs the one above it still unchanged. The top
            // row is stored as it is.
            for (int stride = width * 4, y = height - 1; y > 0; y--) Subtract(prepared.Slice(y * stride, stride), prepared.Slice((y - 1) * stride, stride));
            using var packer = new Compressor(Level);
            return packer.Wrap(prepared).ToArray();
        }
        finally { ArrayPool<byte>.Shared.Return(rows); }
    }

    static SKImageInfo Format(int width, int height) => new(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);

    static unsafe byte[] Encode(int width, int height, ReadOnlySpan<byte> pixels)
    {
        fixed (byte* from = pixels)
        {
            using var picture = new SKPixmap(Format(width, height), (nint)from);
            using var encoded = picture.Encode(SKEncodedImageFormat.Webp, WebpQuality);
            // Encode gives null when it fails, as it does for a side longer than WebP allows,
            // 16383 pixels.
            return encoded?.ToArray() ?? throw new ArgumentException($"{width} x {height} pixels are too many.");
        }
    }

    static unsafe bool TryDecode(ReadOnlySpan<byte> packed, int width, int height, Span<byte> pixels)
    {
        fixed (byte* from = packed, to = pixels)
        {
            using var data = SKData.Create((nint)from, packed.Length);
            using var codec = SKCodec.Create(data);
            return codec != null && codec.GetPixels(Format(width, height), (nint)to) == SKCodecResult.Success;
        }
    }

    /// <summary>
    /// Bytes wrap around: 3 - 250 is stored as 9, and Add makes 9 + 250 = 259, which is 3 again.
    /// </summary>
    static void Subtract(Span<byte> row, ReadOnlySpan<byte> above)
    {
        for (var i = 0; i < row.Length; i++) row[i] -= above[i];
    }

    static void Add(Span<byte> row, ReadOnlySpan<byte> above)
    {
        var i = 0;
        // Whole vectors of 32 bytes first: a row of 10 pixels has 40 bytes, so 8 are left to the
        // plain loop.
        for (; i <= row.Length - Vector256<byte>.Count; i += Vector256<byte>.Count)
            (Vector256.Create<byte>(row[i..]) + Vector256.Create<byte>(above[i..])).CopyTo(row[i..]);
        for (; i < row.Length; i++) row[i] += above[i];
    }

    public static Texture Read(BinaryReader from, string name)
    {
        var (width, height, length) = ReadSize(from, name);
        var pixels = new byte[width * height * 4];
        Unpack(from.ReadBytes(length), width, height, pixels, name);
        return new(name, width, height, pixels);
    }

    /// <summary>Leaves the pixels in the file until the picture is drawn. Only what takes long to read is unpacked at once.</summary>
    public static Texture ReadForDrawing(EntryReader from, string name)
    {
        var (width, height, length) = ReadSize(from, name);
        // The span points into the reader's memory, so the callback can't keep it and fetches a
        // copy of its own each time, which it frees.
        var again = from.Leave(length, out var packed);
        // A wrong size fails here, at loading, and not at drawing; damage within WebP only shows
        // when it is decoded.
        if (!IsWebp(packed) && !IsWhole(packed, width * height * 4)) throw Damaged(name);
        var texture = new Texture(name, width, height, null)
        {
            Unpack = pixels =>
            {
                using var bytes = again();
                Unpack(bytes.Span, width, height, pixels, name);
            }
        };
        if (IsWebp(packed)) texture.UnpackAhead();
        return texture;
    }

    static (int Width, int Height, int Length) ReadSize(BinaryReader from, string name)
    {
        int width = from.ReadInt32(), height = from.ReadInt32();
        // Multiplied as long: 32768 x 32768 x 4 would wrap to 0 in an int and pass, but here it
        // exceeds the longest array and is refused.
        return width >= 0 && height >= 0 && (long)width * height * 4 <= Array.MaxLength ? (width, height, from.ReadInt32()) : throw new InvalidDataException($"{name} has no possible size.");
    }

    static InvalidDataException Damaged(string name) => new($"The pixels of {name} are damaged.");

    static bool IsWebp(ReadOnlySpan<byte> packed) => packed.StartsWith(WebpMark);

    static bool IsWhole(ReadOnlySpan<byte> packed, int length)
    {
        try { return Decompressor.GetDecompressedSize(packed) == (ulong)length; }
        catch (ZstdException) { return false; }
    }

    static void Unpack(ReadOnlySpan<byte> packed, int width, int height, Span<byte> pixels, string name)
    {
        if (IsWebp(packed))
        {
            if (!TryDecode(packed, width, height, pixels)) throw Damaged(name);
            return;
        }
        using var unpacker = new Decompressor();
        try { unpacker.Unwrap(packed, pixels); }
        catch (ZstdException) { throw Damaged(name); }
        // From the top down, the reverse of Pack: each row is added to one that is already
        // restored, starting with the second. WebP has returned before this, as it holds no
        // differences.
        for (int stride = width * 4, at = stride; at < pixels.Length; at += stride) Add(pixels.Slice(at, stride), pixels.Slice(at - stride, stride));
    }
}
