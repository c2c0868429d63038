using Hidamari.Engine.Graphics;
using K4os.Compression.LZ4;

namespace Hidamari.Engine.Containers;

/// <summary>
/// Premultiplied RGBA bytes, packed with the fastest level of LZ4: a full-screen picture is read in 4 ms and written in 20, against
/// 30 and 100 as PNG, for up to twice the bytes, which only travel on this machine's disk.
/// </summary>
public static class PixelBlock
{
    public static void Write(BinaryWriter to, int width, int height, ReadOnlySpan<byte> pixels)
    {
        if (pixels.Length != width * height * 4) throw new ArgumentException($"{width} x {height} pixels need {width * height * 4} bytes, not {pixels.Length}.");
        var packed = new byte[LZ4Codec.MaximumOutputSize(pixels.Length)];
        var length = LZ4Codec.Encode(pixels, packed, LZ4Level.L00_FAST);
        to.Write(width);
        to.Write(height);
        to.Write(length);
        to.Write(packed, 0, length);
    }

    public static Texture Read(BinaryReader from, string name)
    {
        int width = from.ReadInt32(), height = from.ReadInt32(), length = from.ReadInt32();
        if (width < 0 || height < 0 || (long)width * height * 4 > Array.MaxLength) throw new InvalidDataException($"{name} has no possible size.");
        var pixels = new byte[width * height * 4];
        if (LZ4Codec.Decode(from.ReadBytes(length), pixels) != pixels.Length) throw new InvalidDataException($"The pixels of {name} are damaged.");
        return new Texture(name, width, height, pixels);
    }
}
