using Hidamari.Masters;

namespace Hidamari.LocalServer.Tests;

/// <summary>Collects rows, so that each subsystem can add its own to a table that others use too.</summary>
sealed class SmallRows : IMasterRowSource
{
    readonly Dictionary<Type, object> tables = [];

    public SmallRows Append<T>(IEnumerable<T> rows) where T : class
    {
        tables[typeof(T)] = Of<T>().Concat(rows).ToList();
        return this;
    }

    public IEnumerable<T> Of<T>() where T : class => tables.TryGetValue(typeof(T), out var rows) ? (List<T>)rows : [];

    public byte[] Build() => new DatabaseBuilder().AppendAll(this).Build();
}
