/*
 * Writes a table as a MessagePack array of rows and reads it back, leaving each row to the
 * formatter that the options' resolver gives for T. A null array becomes nil and comes back as
 * null.
 */
using MessagePack;
using MessagePack.Formatters;

namespace Hidamari.Masters.Formatters;

/// <summary>All rows of a table, each through the formatter of its kind.</summary>
public sealed class MasterArrayFormatter<T> : IMessagePackFormatter<T[]?> where T : class
{
    public void Serialize(ref MessagePackWriter writer, T[]? value, MessagePackSerializerOptions options)
    {
        if (value is null)
        {
            writer.WriteNil();
            return;
        }
        var formatter = options.Resolver.GetFormatterWithVerify<T>();
        writer.WriteArrayHeader(value.Length);
        foreach (var row in value) formatter.Serialize(ref writer, row, options);
    }

    public T[]? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        if (reader.TryReadNil()) return null;
        var formatter = options.Resolver.GetFormatterWithVerify<T>();
        // ReadArrayHeader throws when the count exceeds the bytes left, so a false count can't
        // claim a huge array. Nil rows pass here as null.
        var rows = new T[reader.ReadArrayHeader()];
        for (var i = 0; i < rows.Length; i++) rows[i] = formatter.Deserialize(ref reader, options);
        return rows;
    }
}
