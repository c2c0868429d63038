/*
 * Writes the parts of two builder classes that depend on the tables. DatabaseBuilder gets an
 * Append for each table and an AppendAll that chains them in schema order; ImmutableBuilder gets
 * ReplaceAll, a Remove method and Diff for each. The written methods only add the table's key
 * selector and comparer, and leave the work to shared methods.
 */
using System.Text;
using Hidamari.MasterGenerator.Schema;

namespace Hidamari.MasterGenerator.Writers;

static class BuilderWriter
{
    public static string Write(List<Table> tables)
    {
        // The empty last line ends the text with a line break, so that the first method starts on
        // a line of its own.
        var text = new StringBuilder("""
            namespace Hidamari.Masters
            {
                using System.Collections.Generic;
                using Hidamari.Masters.Tables;

                public sealed partial class DatabaseBuilder
                {

            """);
        foreach (var table in tables)
            text.AppendLine($"        public DatabaseBuilder Append(IEnumerable<{table.Record}>? dataSource) => Append(dataSource, {table.Class}.PrimaryKeySelector, {table.Primary.Order});");
        // With two dollar signs a hole takes double braces, and single ones are braces of the
        // written code.
        text.Append($$"""

                    /// <summary>All tables in database order, also those without rows.</summary>
                    public DatabaseBuilder AppendAll(IMasterRowSource rows) => this
                        {{string.Join("\n            ", tables.Select(table => $".Append(rows.Of<{table.Record}>())"))}};
                }

                public sealed partial class ImmutableBuilder
                {

            """);
        foreach (var table in tables)
        {
            var (record, order) = (table.Record, table.Primary.Order);
            // The doubled braces leave {0} in the text, which string.Format fills with keys or
            // addOrReplaceData below.
            var arguments = $"memory.{table.Class}.PrimaryRows, {{0}}, {table.Class}.PrimaryKeySelector, {order}";
            // The written code puts a new database into memory; the With of DatabaseWriter swaps
            // this one table and keeps the others.
            string Publish(string rows) => $"memory = memory.With(new {table.Class}({rows}))";
            text.AppendLine($"        public void ReplaceAll(IReadOnlyList<{record}> data) => {Publish($"CopyAndSortByKey(data, {table.Class}.PrimaryKeySelector, {order})")};");
            // The record is part of the name because two tables with int keys would both take
            // int[]. ReplaceAll and Diff differ by the record type of their parameter.
            text.AppendLine($"        public void Remove{record}({table.Primary.Type}[] keys) => {Publish($"RemoveByKeys({string.Format(arguments, "keys")})")};");
            text.AppendLine($"        public void Diff({record}[] addOrReplaceData) => {Publish($"AddOrReplaceByKey({string.Format(arguments, "addOrReplaceData")})")};");
        }
        return text.AppendLine("    }").AppendLine("}").ToString();
    }
}
