/*
 * Opens a master data file in two steps. The constructor reads the header, then passes it to the
 * derived class's Init with the bytes after it and the options; ReadTable then fetches a table by
 * name, checks its place, unpacks it and deserializes its rows. Unreadable input surfaces as
 * MasterDataException.
 */
using Hidamari.Masters.Formatters;
using MessagePack;

namespace Hidamari.Masters;

/// <summary>
/// Reads a master data file: a map from table name to offset and length, then the bodies of the tables, to which the offsets refer.
/// </summary>
public abstract class MasterDatabaseBase
{
    /// <summary>
    /// Reads no file and doesn't call Init.
    /// </summary>
    protected MasterDatabaseBase() { }

    /// <summary>
    /// Init runs from here, before the body of the derived constructor, so it can't rely on
    /// anything set there.
    /// </summary>
    protected MasterDatabaseBase(byte[] databaseBinary, bool internString = true, IFormatterResolver? formatterResolver = null)
    {
        var (header, start) = ReadHeader(databaseBinary);
        var resolver = formatterResolver ?? MasterResolvers.CreateChain();
        var options = new MessagePackSerializerOptions(internString ? MasterResolvers.SharingTexts(resolver) : resolver)
            .WithSecurity(MessagePackSecurity.UntrustedData);
        Init(header, databaseBinary.AsMemory(start), options);
    }

    protected abstract void Init(IReadOnlyDictionary<string, (int Offset, int Length)> header, ReadOnlyMemory<byte> data, MessagePackSerializerOptions options);

    /// <summary>The rows of one table; none when the file lacks it.</summary>
    protected static TRow[] ReadTable<TRow>(IReadOnlyDictionary<string, (int Offset, int Length)> header, ReadOnlyMemory<byte> data,
        MessagePackSerializerOptions options, string name) where TRow : class
    {
        // An unlisted table counts as empty, so a file without it still loads.
        if (!header.TryGetValue(name, out var place)) return [];
        // Unsigned, so that negative values count as too large.
        if ((uint)place.Offset > (uint)data.Length || (uint)place.Length > (uint)(data.Length - place.Offset))
            throw new MasterDataException($"{name}: the body lies outside the file");
        try
        {
            // The check above tests the offset first, so the subtraction can't go below zero. With
            // 100 bytes of data, offset 90 and length 20 are refused, as only 10 bytes remain.
            return ReadRows<TRow>(data.Slice(place.Offset, place.Length), options);
        }
        catch (Exception fault) when (fault is MessagePackSerializationException or EndOfStreamException or OverflowException or MasterDataException)
        {
            // Faults from deeper down don't know the table, so its name is added here and the
            // first fault is kept as the cause.
            throw new MasterDataException($"{name}: {fault.Message}", fault);
        }
    }

    static TRow[] ReadRows<TRow>(ReadOnlyMemory<byte> body, MessagePackSerializerOptions options) where TRow : class
    {
        // The buffer must stay rented until the rows are read, so it is returned only when this
        // method ends.
        using var plain = MasterBody.Open(body);
        var reader = new MessagePackReader(plain.Bytes);
        var rows = options.Resolver.GetFormatterWithVerify<TRow[]?>().Deserialize(ref reader, options)
            ?? throw new MasterDataException("nil in place of the rows");
        // Lookups read every row, so a gap would only fail later and elsewhere.
        var gap = Array.IndexOf(rows, null);
        return gap < 0 ? rows : throw new MasterDataException($"row {gap} is nil");
    }

    static (Dictionary<string, (int, int)> Header, int Length) ReadHeader(byte[] file)
    {
        try
        {
            var reader = new MessagePackReader(file);
            if (reader.TryReadNil()) throw new MasterDataException("the file has no header");
            var count = reader.ReadMapHeader();
            var header = new Dictionary<string, (int, int)>(count, StringComparer.Ordinal);
            for (var i = 0; i < count; i++)
            {
                var name = reader.ReadString() ?? throw new MasterDataException("a table has no name");
                if (reader.ReadArrayHeader() != 2) throw new MasterDataException($"{name}: offset and length expected");
                // Arguments are evaluated from left to right, so the offset is read before the
                // length, the order in which WriteToStream writes them.
                if (!header.TryAdd(name, (reader.ReadInt32(), reader.ReadInt32()))) throw new MasterDataException($"{name} is listed twice");
            }
            // The bytes consumed by the header mark where the bodies start, the point from which
            // offsets count.
            return (header, (int)reader.Consumed);
        }
        catch (Exception fault) when (fault is MessagePackSerializationException or EndOfStreamException or OverflowException)
        {
            // MasterDataException isn't in the filter, so the precise messages thrown above pass
            // through unchanged.
            throw new MasterDataException("the header can't be read: " + fault.Message, fault);
        }
    }
}
