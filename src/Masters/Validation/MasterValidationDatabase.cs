using System.Collections;
using Hidamari.Masters.Tables;

namespace Hidamari.Masters.Validation;

/// <summary>The rows of every table by their kind, for rules that look beyond their own row.</summary>
public sealed class MasterValidationDatabase : IEnumerable
{
    readonly Dictionary<Type, object> tables = [];

    public void Add<T>(MasterRowView<T> rows) where T : class => tables.Add(typeof(T), rows);

    public MasterRowView<T> RowsOf<T>() where T : class => (MasterRowView<T>)tables[typeof(T)];

    IEnumerator IEnumerable.GetEnumerator() => tables.GetEnumerator();
}
