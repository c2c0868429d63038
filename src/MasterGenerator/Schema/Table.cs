namespace Hidamari.MasterGenerator.Schema;

/// <summary>One table of the schema, as written there.</summary>
sealed class Table(string name)
{
    /// <summary>Name of the record and of the table in the file.</summary>
    public string Record { get; } = name + "Master";

    public string Class => Record + "Table";

    public List<Field> Fields { get; } = [];

    /// <summary>The primary key first, then the others in their order.</summary>
    public List<Key> Keys { get; } = [];

    public List<string> Rules { get; } = [];

    public Key Primary => Keys[0];
}

sealed class Field(string name, string type)
{
    public string Name { get; } = name;

    /// <summary>C# type: int, byte, bool, float, double, decimal or string.</summary>
    public string Type { get; } = type;

    public string Local => "_" + Name;
}

sealed class Key(List<Field> fields, bool unique)
{
    public List<Field> Fields { get; } = fields;

    public bool Unique { get; } = unique;

    /// <summary>As in the names of the finders: <c>Id</c>, <c>GachaGroupIdAndDecorationId</c>.</summary>
    public string Name => string.Join("And", Fields.Select(part => part.Name));

    /// <summary>As in messages: <c>Id</c>, <c>(GachaGroupId, DecorationId)</c>.</summary>
    public string Shown => Fields.Count == 1 ? Name : $"({string.Join(", ", Fields.Select(part => part.Name))})";

    public string Type => Fields.Count == 1 ? Fields[0].Type : $"({string.Join(", ", Fields.Select(part => part.Type))})";

    public string Order => Type == "string" ? "StringComparer.Ordinal" : $"Comparer<{Type}>.Default";

    public string Selector => Fields.Count == 1 ? $"static row => row.{Name}" : $"static row => ({string.Join(", ", Fields.Select(part => "row." + part.Name))})";
}
