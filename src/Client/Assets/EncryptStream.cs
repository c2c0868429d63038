using Hidamari.Client.Assets.Sevrane.Streams;

namespace Hidamari.Client.Assets;

/// <summary>Stored files are scrambled with a table that two digests give; the entry for a byte follows from the three low bytes of its position.</summary>
public sealed class EncryptStream : MaskingStream
{
    const int ArraySize = 256;
    readonly byte[] table = new byte[ArraySize];

    public EncryptStream(Stream stream, byte[] hash1, byte[] hash2) : base(stream)
    {
        if (hash1 == null) throw new ArgumentNullException(nameof(hash1), "パラメータがnullです。");
        if (hash2 == null) throw new ArgumentNullException(nameof(hash2), "パラメータがnullです。");
        if (hash1.Length * hash2.Length < ArraySize) throw new ArgumentOutOfRangeException(nameof(hash1), "The keys are too short.");
        for (var i = 0; i < ArraySize; i++) table[i] = (byte)(hash1[i % hash1.Length] ^ hash2[i / hash1.Length]);
    }

    protected override void Mask(Span<byte> bytes, long position)
    {
        while (bytes.Length > 0)
        {
            // The two higher bytes are the same for all positions up to the next multiple of 256.
            int low = (int)(position & 255), high = (int)((position >> 8 ^ position >> 16) & 255);
            var run = bytes[..Math.Min(bytes.Length, ArraySize - low)];
            for (var i = 0; i < run.Length; i++) run[i] ^= table[low + i ^ high];
            bytes = bytes[run.Length..];
            position += run.Length;
        }
    }
}
