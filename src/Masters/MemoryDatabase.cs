using Hidamari.Masters.Meta;
using Hidamari.Masters.Tables;
using Hidamari.Masters.Validation;
using MessagePack;

namespace Hidamari.Masters;

/// <summary>The whole master data, read-only: one table for each kind of record.</summary>
public sealed partial class MemoryDatabase
{
    static MasterMetaDatabase? metaTable;

    /// <summary>Decodes a master data file.</summary>
    public MemoryDatabase(byte[] databaseBinary, bool internString = true, IFormatterResolver? formatterResolver = null)
        : base(databaseBinary, internString, formatterResolver)
    {
    }

    /// <summary>Descriptions of all tables, for tools.</summary>
    public static MasterMetaDatabase GetMetaDatabase() => metaTable ??= new(CreateMetaTables());

    public ImmutableBuilder ToImmutableBuilder() => new(this);

    /// <summary>Checks keys and rules of all tables and lists every failure.</summary>
    public MasterValidationResult Validate()
    {
        var result = new MasterValidationResult();
        ValidateTables(AllRows(), result);
        return result;
    }

    static void ValidateTable<TRow, TKey>(MasterValidationDatabase all, MasterValidationResult result, MasterTableBase<TRow> table,
        Func<TRow, TKey> key, string keyName) where TRow : class
    {
        ((IMasterUniqueValidation)table).ValidateUnique(result);
        var once = new OncePerTable();
        foreach (var row in table.All)
        {
            if (row is not IMasterValidatable<TRow> rules) return;
            rules.Validate(new MasterValidator<TRow, TKey>(all, row, result, once, keyName, key));
        }
    }
}
