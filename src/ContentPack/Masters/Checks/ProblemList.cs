using System.Runtime.CompilerServices;
using Hidamari.Masters;
using Hidamari.Masters.Tables;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Collects everything that is wrong, so that one run shows all of it.</summary>
sealed class ProblemList
{
    readonly List<string> problems = [];

    public IReadOnlyList<string> All => problems;

    /// <summary>What to do about the problems that are added from now on.</summary>
    public string Remedy { get; set; } = "";

    public void Add(string problem) => problems.Add($"{problem}. {Remedy}");

    public void Add(object row, string problem) => Add($"{Name(row)}: {problem}");

    public void Unless(bool holds, object row, string problem)
    {
        if (!holds) Add(row, problem);
    }

    /// <summary>Each row's value must be found among the others'.</summary>
    public void Refers<TRow, TOther>(MasterRowView<TRow> rows, Func<TRow, int> field, MasterRowView<TOther> others, Func<TOther, int> otherField,
        bool zeroIsNone = false, [CallerArgumentExpression(nameof(field))] string name = "") where TRow : class where TOther : class
    {
        var known = others.Select(otherField).ToHashSet();
        foreach (var row in rows)
            if (field(row) is var value && !(zeroIsNone && value == 0) && !known.Contains(value)) Add(row, $"{Field(name)} {value} names no {typeof(TOther).Name}");
    }

    public void Kind<TRow, TEnum>(MasterRowView<TRow> rows, Func<TRow, TEnum> field, [CallerArgumentExpression(nameof(field))] string name = "") 
        where TRow : class where TEnum : struct, Enum
    {
        foreach (var row in rows)
            if (!Enum.IsDefined(field(row))) Add(row, $"{Field(name)} {field(row)} is no {typeof(TEnum).Name}");
    }

    /// <summary>"row => row.ItemId" is the field ItemId.</summary>
    static string Field(string expression) => expression[(expression.LastIndexOf('.') + 1)..];

    static string Name(object row)
    {
        var key = MemoryDatabase.GetMetaDatabase().FindTable(row.GetType().Name)!.Indexes[0].Properties;
        return $"{row.GetType().Name} {string.Join(", ", key.Select(property => property.Property.GetValue(row)))}";
    }
}
