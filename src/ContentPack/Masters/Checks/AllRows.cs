/*
 * Lets checks walk through all tables and columns by their metadata, without naming a row type.
 */
using Hidamari.Masters;
using Hidamari.Masters.Meta;
using Hidamari.Masters.Tables;

namespace Hidamari.ContentPack.Masters.Checks;

static class AllRows
{
    public static IEnumerable<(MasterMetaTable Table, IReadOnlyList<object> Rows)> Tables(MemoryDatabase db) =>
        MemoryDatabase.GetMetaDatabase().AllTables.Select(table => (table, ((IMasterTable)MemoryDatabase.GetTable(db, table.TableName)!).Rows));

    public static MasterMetaProperty? Find(this MasterMetaTable table, string name) => table.Properties.FirstOrDefault(property => property.Name == name);

    /// <summary>
    /// Meant for text columns: the cast throws on a value of another type.
    /// </summary>
    public static string? Text(this MasterMetaProperty property, object row) => (string?)property.Property.GetValue(row);
}
