using System.Buffers;
using System.Runtime.Intrinsics;
using Hidamari.Engine.Graphics;
using ZstdSharp;

namespace Hidamari.Engine.Containers;

/// <summary>
/// Premultiplied RGBA bytes, packed by Zstandard as differences to the row above. A full-screen picture is read in 5 ms, where PNG takes
/// 30, for about the same bytes.
/// </summary>
public static class PixelBlock
{
    /// <summary>Higher levels take twice as long for one byte in fifty.</summary>
    const int Level = 7;

    public static void Write(BinaryWriter to, int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (pixels.Length != width * height * 4) throw new ArgumentException($"{width} x {height} pixels need {width * height * 4} bytes, not {pixels.Length}.");
        var rows = ArrayPool<byte>.Shared.Rent(pixels.Length);
        try
        {
            var prepared = rows.AsSpan(0, pixels.Length);
            pixels.CopyTo(prepared);
            for (int stride = width * 4, y = height - 1; y > 0; y--) Subtract(prepared.Slice(y * stride, stride), prepared.Slice((y - 1) * stride, stride));
            using var packer = new Compressor(Level);
            var packed = packer.Wrap(prepared);
            to.Write(width);
            to.Write(height);
            to.Write(packed.Length);
            to.Write(packed);
        }
        finally { ArrayPool<byte>.Shared.Return(rows); }
    }

    static void Subtract(Span<byte> row, ReadOnlySpan<byte> above)
    {
        for (var i = 0; i < row.Length; i++) row[i] -= above[i];
    }

    static void Add(Span<byte> row, ReadOnlySpan<byte> above)
    {
        var i = 0;
        for (; i <= row.Length - Vector256<byte>.Count; i += Vector256<byte>.Count)
            (Vector256.Create<byte>(row[i..]) + Vector256.Create<byte>(above[i..])).CopyTo(row[i..]);
        for (; i < row.Length; i++) row[i] += above[i];
    }

    public static Texture Read(BinaryReader from, string name)
    {
        int width = from.ReadInt32(), height = from.ReadInt32(), length = from.ReadInt32();
        if (width < 0 || height < 0 || (long)width * height * 4 > Array.MaxLength) throw new InvalidDataException($"{name} has no possible size.");
        var pixels = new byte[width * height * 4];
        if (!TryUnpack(from.ReadBytes(length), pixels)) throw new InvalidDataException($"The pixels of {name} are damaged.");
        for (int stride = width * 4, y = 1; y < height; y++) Add(pixels.AsSpan(y * stride, stride), pixels.AsSpan((y - 1) * stride, stride));
        return new Texture(name, width, height, pixels);
    }

    static bool TryUnpack(byte[] packed, byte[] pixels)
    {
        using var unpacker = new Decompressor();
        try { return unpacker.Unwrap(packed, pixels) == pixels.Length; }
        catch (ZstdException) { return false; }
    }
}
