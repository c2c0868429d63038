/*
 * Writes the MessagePack formatter of one record. A field's place in the table ties both
 * directions together: it is the place of its name in the list given to the base class, the number
 * that WriteKey gets, and the case that Read handles. Read gathers the values in locals, in
 * whatever order the keys come, and then calls the constructor that RecordWriter writes.
 */
using System.Text;
using Hidamari.MasterGenerator.Schema;

namespace Hidamari.MasterGenerator.Writers;

static class FormatterWriter
{
    public static string Write(Table table)
    {
        var text = new StringBuilder($$"""

            namespace Hidamari.Masters.Formatters
            {
                using MessagePack;

                public sealed class {{table.Record}}Formatter() : MasterFormatter<{{table.Record}}>({{string.Join(", ", table.Fields.Select(field => $"\"{field.Name}\""))}})
                {
                    protected override void Write(ref MessagePackWriter writer, {{table.Record}} row, MessagePackSerializerOptions options)
                    {

            """);
        for (var i = 0; i < table.Fields.Count; i++)
        {
            var field = table.Fields[i];
            // Strings and decimals are handed on with the options, the other types go straight to
            // the writer. Reading makes the same division; change both together.
            text.AppendLine($"            WriteKey(ref writer, {i}); " + (field.Type is "string" or "decimal"
                ? $"WriteThrough(ref writer, row.{field.Name}, options);" : $"writer.Write(row.{field.Name});"));
        }
        text.Append($$"""
                    }

                    protected override {{table.Record}} Read(ref MessagePackReader reader, int entries, MessagePackSerializerOptions options)
                    {

            """);
        // A key that the data lacks leaves its local at the default, such as 0 or null, and the
        // record is still made.
        foreach (var field in table.Fields) text.AppendLine($"            {field.Type} {field.Local} = default!;");
        // ReadKey is given the index after the last one found, and 0 at first since at begins with
        // -1. A key that matches no case still has its value skipped, or the reader would take
        // that value for the next key.
        text.Append("""
                        for (int entry = 0, at = -1; entry < entries; entry++)
                        {
                            at = ReadKey(ref reader, at + 1);
                            switch (at)
                            {

            """);
        for (var i = 0; i < table.Fields.Count; i++)
            text.AppendLine($"                    case {i}: {table.Fields[i].Local} = {Reading(table.Fields[i].Type)}; break;");
        // The locals are passed by position, so their order must be that of the constructor's
        // parameters.
        return text.Append($$"""
                                default: SkipValue(ref reader); break;
                            }
                        }
                        return new {{table.Record}}({{string.Join(", ", table.Fields.Select(field => field.Local))}});
                    }
                }
            }

            """).ToString();
    }

    /// <summary>
    /// Gives the written expression that reads one value. SchemaReader takes over types unchecked,
    /// so a misspelt one such as flaot stops the generator here.
    /// </summary>
    static string Reading(string type) => type switch
    {
        "int" => "reader.ReadInt32()",
        "byte" => "reader.ReadByte()",
        "bool" => "reader.ReadBoolean()",
        "float" => "reader.ReadSingle()",
        "double" => "reader.ReadDouble()",
        "string" or "decimal" => $"ReadThrough<{type}>(ref reader, options)",
        _ => throw new FormatException($"unknown type {type}"),
    };
}
