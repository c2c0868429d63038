using Hidamari.Masters.Tables;

namespace Hidamari.Masters.Validation;

/// <summary>Shared by the validators of all rows of a table.</summary>
sealed class OncePerTable
{
    bool taken;

    public bool Take() => !taken && (taken = true);
}

sealed class MasterValidator<T, TKey>(MasterValidationDatabase all, T row, MasterValidationResult result, OncePerTable once, string keyName, Func<T, TKey> key)
    : IMasterValidator<T> where T : class
{
    public MasterRecordSet<T> OwnRows => new(all.RowsOf<T>());

    public MasterReferenceSet<T, TOther> ReferencesTo<TOther>() where TOther : class => new(all.RowsOf<TOther>(), this);

    public void Require(MasterRule rule)
    {
        if (!rule.Holds) Report($"Validate failed: {rule.Form}, {rule.Members}");
    }

    public bool FirstInTable() => once.Take();

    public void Report(string message) => result.AddFailure(typeof(T), $"{message}, PK({keyName}) = {key(row)}", row);
}

/// <summary>All rows of the table that the current row belongs to.</summary>
public readonly struct MasterRecordSet<T>(MasterRowView<T> rows) where T : class
{
    public MasterRowView<T> Rows { get; } = rows;
}

/// <summary>The rows that a field of the current row may name.</summary>
public readonly struct MasterReferenceSet<T, TOther>(MasterRowView<TOther> rows, IMasterValidator<T> validator) where T : class where TOther : class
{
    public void MustExist(string field, int value, string otherField, Func<TOther, int> otherValue)
    {
        foreach (var other in rows)
            if (otherValue(other) == value) return;
        validator.Report($"Exists failed: {typeof(T).Name}.{field} -> {typeof(TOther).Name}.{otherField}, value = {value}");
    }
}
