using System.Buffers;
using System.Text;
using MessagePack;
using MessagePack.Formatters;

namespace Hidamari.Masters.Formatters;

/// <summary>Stores one record as a map from field name to value. The generated formatters add the fields of each kind of record.</summary>
public abstract class MasterFormatter<T> : IMessagePackFormatter<T?> where T : class
{
    readonly byte[][] names;
    readonly byte[][] encodedKeys;

    protected MasterFormatter(params string[] fields)
    {
        names = Array.ConvertAll(fields, Encoding.UTF8.GetBytes);
        encodedKeys = Array.ConvertAll(fields, Encode);
    }

    protected abstract void Write(ref MessagePackWriter writer, T row, MessagePackSerializerOptions options);

    protected abstract T Read(ref MessagePackReader reader, int entries, MessagePackSerializerOptions options);

    public void Serialize(ref MessagePackWriter writer, T? value, MessagePackSerializerOptions options)
    {
        if (value is null)
        {
            writer.WriteNil();
            return;
        }
        writer.WriteMapHeader(encodedKeys.Length);
        Write(ref writer, value, options);
    }

    public T? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil()) return null;
        options.Security.DepthStep(ref reader);
        var row = Read(ref reader, reader.ReadMapHeader(), options);
        reader.Depth--;
        return row;
    }

    protected void WriteKey(ref MessagePackWriter writer, int index) => writer.WriteRaw(encodedKeys[index]);

    /// <summary>Index of the field that the next key names, or -1. Fields mostly come in order, so <paramref name="expected"/> is tried first.</summary>
    protected int ReadKey(ref MessagePackReader reader, int expected)
    {
        if (reader.TryReadNil()) return -1;
        if (!reader.TryReadStringSpan(out var key)) key = reader.ReadStringSequence()!.Value.ToArray();
        if ((uint)expected < (uint)names.Length && key.SequenceEqual(names[expected])) return expected;
        for (var i = 0; i < names.Length; i++)
            if (key.SequenceEqual(names[i])) return i;
        return -1;
    }

    /// <summary>Passes over a value of any depth without recursion, so that a crafted file can't exhaust the stack.</summary>
    protected static void SkipValue(ref MessagePackReader reader)
    {
        for (long left = 1; left > 0; left--)
        {
            switch (reader.NextMessagePackType)
            {
                case MessagePackType.Array: left += reader.ReadArrayHeader(); break;
                case MessagePackType.Map: left += 2L * reader.ReadMapHeader(); break;
                default: reader.Skip(); break;
            }
        }
    }

    /// <summary>Texts and decimals take the formatter of the options, which is how texts come to be shared.</summary>
    protected static TValue ReadThrough<TValue>(ref MessagePackReader reader, MessagePackSerializerOptions options) =>
        options.Resolver.GetFormatterWithVerify<TValue>().Deserialize(ref reader, options);

    protected static void WriteThrough<TValue>(ref MessagePackWriter writer, TValue value, MessagePackSerializerOptions options) =>
        options.Resolver.GetFormatterWithVerify<TValue>().Serialize(ref writer, value, options);

    static byte[] Encode(string name)
    {
        var buffer = new ArrayBufferWriter<byte>();
        var writer = new MessagePackWriter(buffer);
        writer.Write(name);
        writer.Flush();
        return buffer.WrittenSpan.ToArray();
    }
}
