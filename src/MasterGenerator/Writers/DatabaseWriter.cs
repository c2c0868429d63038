/*
 * Writes the part of MemoryDatabase that depends on the tables: a field and a property for each,
 * and the methods that must go through all of them. These fill the database from ready tables or
 * from bytes, validate it, find a table by name, describe the tables, and turn the database back
 * into a builder. All walk the same list in schema order, so a new table in the schema reaches
 * each of them.
 */
using System.Text;
using Hidamari.MasterGenerator.Schema;

namespace Hidamari.MasterGenerator.Writers;

static class DatabaseWriter
{
    /// <summary>
    /// Table names must differ, since each becomes a field, a property and a case of GetTable. The
    /// written code relies on the classes of TableWriter and on the Append methods of
    /// BuilderWriter.
    /// </summary>
    public static string Write(List<Table> tables)
    {
        // Writes one piece for each table with the separator between them. The separator carries
        // the indentation, because a hole indents only its first line: eight spaces for members,
        // twelve for what stands inside them.
        string Each(string separator, Func<Table, string> write) => string.Join(separator, tables.Select(write));
        // In the written class, With makes a shallow copy and swaps one table, so the old database
        // stays as it was and the two share the other tables. That copy and Init set the fields
        // outside a constructor, which is why they are not readonly and start as null!. Init looks
        // up a table's bytes under its record name, such as ItemMaster, the name that GetTable
        // takes too. Constructor parameters get their comma from the separator because a parameter
        // list can't end with one.
        return $$"""
            namespace Hidamari.Masters
            {
                using System;
                using System.Collections.Generic;
                using Hidamari.Masters.Meta;
                using Hidamari.Masters.Tables;
                using Hidamari.Masters.Validation;
                using MessagePack;

                public sealed partial class MemoryDatabase : MasterDatabaseBase
                {
                    {{Each("\n        ", table => $"private {table.Class} _{table.Class} = null!;\n        public {table.Class} {table.Class} => _{table.Class};")}}

                    /// <summary>Takes ready tables, one for each kind of record.</summary>
                    public MemoryDatabase(
                        {{Each(",\n            ", table => $"{table.Class} {table.Class}")}})
                    {
                        {{Each("\n            ", table => $"_{table.Class} = {table.Class};")}}
                    }

                    protected override void Init(IReadOnlyDictionary<string, (int Offset, int Length)> header, ReadOnlyMemory<byte> data, MessagePackSerializerOptions options)
                    {
                        {{Each("\n            ", table => $"_{table.Class} = new(ReadTable<{table.Record}>(header, data, options, \"{table.Record}\"));")}}
                    }

                    private void ValidateTables(MasterValidationDatabase all, MasterValidationResult result)
                    {
                        {{Each("\n            ", table => $"ValidateTable(all, result, {table.Class}, {table.Class}.PrimaryKeySelector, \"{table.Primary.Shown}\");")}}
                    }

                    private MasterValidationDatabase AllRows() => new()
                    {
                        {{Each("\n            ", table => $"{table.Class}.All,")}}
                    };

                    /// <summary>The table of that name, such as "ItemMaster", or null.</summary>
                    public static object? GetTable(MemoryDatabase db, string? tableName) => tableName switch
                    {
                        {{Each("\n            ", table => $"\"{table.Record}\" => db.{table.Class},")}}
                        _ => null,
                    };

                    private static IEnumerable<MasterMetaTable> CreateMetaTables() =>
                    [
                        {{Each("\n            ", table => $"{table.Class}.CreateMetaTable(),")}}
                    ];

                    public DatabaseBuilder ToDatabaseBuilder() => new DatabaseBuilder()
                        {{Each("\n            ", table => $".Append({table.Class}.PrimaryRows)")}};

                    {{Each("\n        ", table => $"internal MemoryDatabase With({table.Class} table) {{ var copy = (MemoryDatabase)MemberwiseClone(); copy._{table.Class} = table; return copy; }}")}}
                }
            }

            """;
    }
}
