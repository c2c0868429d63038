/*
 * Keeps the table descriptions findable by name while preserving the order in which they were
 * given.
 */
namespace Hidamari.Masters.Meta;

/// <summary>Describes all tables, in database order.</summary>
public sealed class MasterMetaDatabase(IEnumerable<MasterMetaTable> tables)
{
    /// <summary>
    /// A repeated table name makes the constructor throw; Ordinal makes lookups case-sensitive.
    /// </summary>
    readonly OrderedDictionary<string, MasterMetaTable> tables = new(tables.Select(table => KeyValuePair.Create(table.TableName, table)),
        StringComparer.Ordinal);

    public int Count => tables.Count;

    public IReadOnlyList<MasterMetaTable> AllTables => tables.Values;

    public MasterMetaTable? FindTable(string tableName) => tables.GetValueOrDefault(tableName);
}
