using System.Buffers;
using System.IO.Hashing;

namespace Hidamari.Engine.Containers;

/// <summary>
/// An open file of content. It reads from its stream for as long as it lives; the stream stays its owner's. Objects are decoded on
/// worker threads when they are first asked for, live as long as the container and are unusable afterwards.
/// </summary>
public sealed class Container : IDisposable
{
    readonly Stream stream;
    readonly Dictionary<string, Entry> entries;
    readonly Dictionary<string, Task<object[]>> decoded = [];
    readonly List<object[]> held = [];
    readonly Lock reading = new();
    bool disposed;

    Container(Stream stream, Dictionary<string, Entry> entries) => (this.stream, this.entries) = (stream, entries);

    public IReadOnlyCollection<Entry> Entries => entries.Values;

    internal event Action? Closed;

    /// <summary>None when the bytes are no container or their CRC-32 is another one.</summary>
    public static Task<Container?> OpenAsync(Stream stream, uint expectedCrc) => Task.Run(() =>
    {
        if (Crc(stream) != expectedCrc) return null;
        try { return new Container(stream, ReadTable(stream)); }
        catch (Exception e) when (e is InvalidDataException or EndOfStreamException or ArgumentException or FormatException) { return null; }
    });

    static uint Crc(Stream stream)
    {
        stream.Position = 0;
        var crc = new Crc32();
        var buffer = ArrayPool<byte>.Shared.Rent(1 << 16);
        try
        {
            for (int count; (count = stream.Read(buffer, 0, buffer.Length)) > 0;) crc.Append(buffer.AsSpan(0, count));
        }
        finally { ArrayPool<byte>.Shared.Return(buffer); }
        return crc.GetCurrentHashAsUInt32();
    }

    static Dictionary<string, Entry> ReadTable(Stream stream)
    {
        var head = new byte[ContainerWriter.Mark.Length + sizeof(int)];
        stream.Position = 0;
        stream.ReadExactly(head);
        var length = BitConverter.ToInt32(head, ContainerWriter.Mark.Length);
        if (!head.AsSpan().StartsWith(ContainerWriter.Mark) || length < 0 || length > stream.Length)
            throw new InvalidDataException("This is no container.");
        var table = new byte[length];
        stream.ReadExactly(table);

        using var from = new BinaryReader(new MemoryStream(table));
        var entries = new Dictionary<string, Entry>();
        for (var count = from.ReadInt32(); count > 0; count--)
        {
            var entry = new Entry(from.ReadString(), from.ReadString(), from.ReadString(), from.ReadInt64(), from.ReadInt32());
            entries.Add(entry.Path, entry);
        }
        return entries;
    }

    /// <summary>All that an entry can be asked for, or none when the container has no such path. Call it on the loop's thread.</summary>
    public Task<object[]>? DecodeAsync(string path)
    {
        ObjectDisposedException.ThrowIf(disposed, this);
        if (decoded.TryGetValue(path, out var running)) return running;
        if (!entries.TryGetValue(path, out var entry)) return null;
        return decoded[path] = Task.Run(() => Keep(Decode(entry)));
    }

    object[] Decode(Entry entry)
    {
        using var from = EntryReader.Open(entry.Length, (place, to) => Read(entry, place, to));
        return Decoders.Decode(entry, from);
    }

    /// <summary>What an entry was decoded to, when that has happened.</summary>
    internal object[]? Ready(string path) =>
        !disposed && decoded.TryGetValue(path, out var task) && task.IsCompletedSuccessfully ? task.Result : null;

    void Read(Entry entry, int place, Span<byte> to)
    {
        lock (reading)
        {
            ObjectDisposedException.ThrowIf(disposed, this);
            stream.Position = entry.Offset + place;
            stream.ReadExactly(to);
        }
    }

    /// <summary>A container may be closed while a worker still decodes: what arrives afterwards goes at once.</summary>
    object[] Keep(object[] objects)
    {
        lock (reading)
        {
            if (!disposed)
            {
                held.Add(objects);
                return objects;
            }
        }
        Release(objects);
        throw new ObjectDisposedException(nameof(Container));
    }

    static void Release(object[] objects)
    {
        foreach (var one in objects.OfType<IDisposable>()) one.Dispose();
    }

    public void Dispose()
    {
        lock (reading)
        {
            if (disposed) return;
            disposed = true;
        }
        held.ForEach(Release);
        Closed?.Invoke();
    }
}
