/*
 * Collects tables in memory and writes them as one file: a MessagePack map from table name to
 * offset and length, then the bodies back to back. Append sorts and serializes one table, packs it
 * where that pays, and notes its place in the header list; WriteToStream puts that header before
 * the bodies. Offsets count from the first byte after the header, so the header's own size doesn't
 * matter to them.
 */
using System.Buffers;
using Hidamari.Masters.Formatters;
using K4os.Compression.LZ4;
using MessagePack;

namespace Hidamari.Masters;

/// <summary>Writes master data files. Tables stand in the order in which they are appended, their rows in the order of their keys.</summary>
public sealed partial class DatabaseBuilder
{
    /// <summary>Shorter bodies would only grow by packing.</summary>
    const int ShortestPacked = 64;

    readonly ArrayBufferWriter<byte> data = new();
    readonly List<(string Name, int Offset, int Length)> header = [];
    readonly MessagePackSerializerOptions options;
    readonly bool compress;

    /// <param name="formatterResolver">Formatters of the records; those of this library when absent.</param>
    /// <param name="compress">False leaves every body readable as it is.</param>
    public DatabaseBuilder(IFormatterResolver? formatterResolver = null, bool compress = true)
    {
        options = new MessagePackSerializerOptions(formatterResolver ?? MasterResolvers.CreateChain());
        this.compress = compress;
    }

    public byte[] Build()
    {
        using var stream = new MemoryStream();
        WriteToStream(stream);
        return stream.ToArray();
    }

    /// <summary>
    /// Changes neither the header list nor the bodies, so more tables can be appended afterwards
    /// and the whole written again.
    /// </summary>
    public void WriteToStream(Stream stream)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        writer.WriteMapHeader(header.Count);
        foreach (var (name, offset, length) in header)
        {
            writer.Write(name);
            writer.WriteArrayHeader(2);
            writer.WriteInt32(offset);
            writer.WriteInt32(length);
        }
        writer.Flush();
        stream.Write(buffer.WrittenSpan);
        stream.Write(data.WrittenSpan);
    }

    DatabaseBuilder Append<TRow, TKey>(IEnumerable<TRow>? rows, Func<TRow, TKey> key, IComparer<TKey> order) where TRow : class
    {
        var name = typeof(TRow).Name;
        // Checked before the null test, so a name already listed throws even when no rows come
        // with it.
        if (header.Exists(entry => entry.Name == name))
            throw new InvalidOperationException($"TableName is already appended in builder. TableName: {name} Type:{typeof(TRow).FullName}");
        // Null leaves the table out of the header, which ReadTable turns into no rows; an empty
        // sequence is still listed.
        if (rows is null) return this;

        var sorted = rows.ToArray();
        // Sorts a copy, so the caller's collection keeps its order. Rows with equal keys end up in
        // no fixed order, as Array.Sort isn't stable.
        Array.Sort(Array.ConvertAll(sorted, row => key(row)), sorted, order);
        var body = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(body);
        options.Resolver.GetFormatterWithVerify<TRow[]>().Serialize(ref writer, sorted, options);
        writer.Flush();

        var offset = data.WrittenCount;
        if (compress && body.WrittenCount >= ShortestPacked) Pack(body.WrittenSpan);
        else data.Write(body.WrittenSpan);
        header.Add((name, offset, data.WrittenCount - offset));
        return this;
    }

    void Pack(ReadOnlySpan<byte> body)
    {
        var packed = new byte[LZ4Codec.MaximumOutputSize(body.Length)];
        var length = LZ4Codec.Encode(body, packed, LZ4Level.L09_HC);
        var writer = new MessagePackWriter(data);
        // The 5 is the size of the length that follows, as WriteInt32 takes one type byte and four
        // value bytes whatever the number. A body packed to 300 bytes announces 305.
        writer.WriteExtensionFormatHeader(new ExtensionHeader(MasterBody.BlockType, length + 5));
        writer.WriteInt32(body.Length);
        writer.WriteRaw(packed.AsSpan(0, length));
        writer.Flush();
    }
}
