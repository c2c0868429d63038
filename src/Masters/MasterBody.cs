/*
 * Turns the stored bytes of a table into plain MessagePack. Open looks at the first type code to
 * tell a single packed block, an array of packed blocks and an unpacked body apart, and Unpack
 * decodes the blocks one after another into a rented buffer. Bytes may point into that buffer, so
 * it must not be used after Dispose, and Dispose must run only once.
 */
using System.Buffers;
using K4os.Compression.LZ4;
using MessagePack;

namespace Hidamari.Masters;

/// <summary>The bytes of one table, unpacked where they are packed: as one block, or as an array of blocks.</summary>
readonly struct MasterBody : IDisposable
{
    public const sbyte BlockType = 99;
    const sbyte BlockArrayType = 98;

    readonly byte[]? rented;

    /// <summary>
    /// Without a rented array, Bytes is the caller's own memory and Dispose does nothing.
    /// </summary>
    MasterBody(ReadOnlyMemory<byte> bytes, byte[]? rented = null) => (Bytes, this.rented) = (bytes, rented);

    public ReadOnlyMemory<byte> Bytes { get; }

    public void Dispose()
    {
        if (rented is not null) ArrayPool<byte>.Shared.Return(rented);
    }

    public static MasterBody Open(ReadOnlyMemory<byte> body)
    {
        var reader = new MessagePackReader(body);
        if (reader.NextMessagePackType == MessagePackType.Extension)
        {
            var packed = reader.ReadExtensionFormat();
            if (packed.TypeCode != BlockType) throw new MasterDataException($"unknown kind of body {packed.TypeCode}");
            var inner = new MessagePackReader(packed.Data);
            var length = inner.ReadInt32();
            // The block holds the unpacked length as a MessagePack integer; what follows it is LZ4
            // data.
            return Unpack([length], [packed.Data.Slice(inner.Consumed)]);
        }
        if (reader.NextMessagePackType != MessagePackType.Array) return new(body);

        var items = reader.ReadArrayHeader();
        // Unpacked rows are an array too, so the first item decides: only an extension there can
        // announce packed blocks.
        if (items == 0 || reader.NextMessagePackType != MessagePackType.Extension) return new(body);
        var list = reader.ReadExtensionFormat();
        if (list.TypeCode != BlockArrayType) return new(body);
        var numbers = new MessagePackReader(list.Data);
        // The first item lists the lengths, and each other item is one block.
        var lengths = new int[items - 1];
        var blocks = new ReadOnlySequence<byte>[items - 1];
        for (var i = 0; i < lengths.Length; i++) lengths[i] = numbers.ReadInt32();
        for (var i = 0; i < blocks.Length; i++) blocks[i] = reader.ReadBytes() ?? throw new MasterDataException("a packed block is missing");
        return Unpack(lengths, blocks);
    }

    static MasterBody Unpack(int[] lengths, ReadOnlySequence<byte>[] blocks)
    {
        long total = 0;
        for (var i = 0; i < lengths.Length; i++)
        {
            // A block can't grow more than 255 times, so a false length is refused before any memory is taken for it.
            if (lengths[i] <= 0 || lengths[i] > 255 * blocks[i].Length) throw new MasterDataException("a packed block announces a false length");
            total += lengths[i];
        }
        // The total is 0 when the array holds a length list but no blocks.
        if (total is 0 or > int.MaxValue) throw new MasterDataException("the packed blocks have a false length");

        var rented = ArrayPool<byte>.Shared.Rent((int)total);
        var at = 0;
        for (var i = 0; i < lengths.Length; i++)
        {
            if (LZ4Codec.Decode(blocks[i].First.Span, rented.AsSpan(at, lengths[i])) != lengths[i])
            {
                // No MasterBody exists yet whose Dispose could return the buffer.
                ArrayPool<byte>.Shared.Return(rented);
                throw new MasterDataException("a packed block is damaged");
            }
            at += lengths[i];
        }
        // Rent may give a longer array than asked for, so only the filled part is handed on.
        return new(rented.AsMemory(0, at), rented);
    }
}
