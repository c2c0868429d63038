namespace Hidamari.Masters.Tables;

/// <summary>Any table, for tools that go through all of them.</summary>
public interface IMasterTable
{
    IReadOnlyList<object> Rows { get; }
}
