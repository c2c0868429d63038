using System.Collections;

namespace Hidamari.Masters.Meta;

/// <summary>Describes one table for tools: its fields and keys.</summary>
public sealed class MasterMetaTable
{
    internal MasterMetaTable(Type recordType, Type tableType, string tableName, string[] properties, (string[] Properties, bool Unique, IComparer Order)[] indexes)
    {
        (RecordType, TableType, TableName) = (recordType, tableType, tableName);
        Properties = [.. properties.Select(name => new MasterMetaProperty(recordType.GetProperty(name)!))];
        Indexes = [.. indexes.Select((index, at) => new MasterMetaIndex(
            [.. index.Properties.Select(name => Properties.First(property => property.Name == name))], isPrimary: at == 0, index.Unique, index.Order))];
    }

    public Type RecordType { get; }

    public Type TableType { get; }

    /// <summary>Name of the record, and of the table in the file.</summary>
    public string TableName { get; }

    public IReadOnlyList<MasterMetaProperty> Properties { get; }

    /// <summary>The primary key first.</summary>
    public IReadOnlyList<MasterMetaIndex> Indexes { get; }

    public override string ToString() => TableName;
}
