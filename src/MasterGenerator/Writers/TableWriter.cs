/*
 * Writes the table class for one kind of record: an index and finders for each key, the check for
 * duplicate keys, and a description of fields and keys. The primary key is treated apart, because
 * the rows already lie in its order; the other keys get an index that the constructor sorts and a
 * field keeps. WriteFinders writes the methods of one key, and calls DirectSearch for a primary
 * key that is a single int.
 */
using System.Text;
using Hidamari.MasterGenerator.Schema;

namespace Hidamari.MasterGenerator.Writers;

static class TableWriter
{
    public static string Write(Table table)
    {
        var (record, primary) = (table.Record, table.Primary);
        var text = new StringBuilder($$"""

            namespace Hidamari.Masters.Tables
            {
                using System;
                using System.Collections.Generic;
                using System.Diagnostics.CodeAnalysis;
                using Hidamari.Masters.Meta;
                using Hidamari.Masters.Validation;

                public sealed class {{table.Class}} : MasterTableBase<{{record}}>, IMasterUniqueValidation
                {

            """);
        // The first key is the primary one and needs no sorted index of its own. A group by
        // GroupId gives a field byGroupId.
        foreach (var key in table.Keys.Skip(1)) text.AppendLine($"        private readonly MasterIndex<{record}, {key.Type}> by{key.Name};");
        // The rows must come sorted by the primary key: its index and DirectSearch use them as
        // they lie, and in another order would miss rows that exist.
        text.AppendLine().AppendLine($"        public {table.Class}({record}[] sortedData) : base(sortedData)").AppendLine("        {");
        foreach (var key in table.Keys.Skip(1))
            text.AppendLine($"            by{key.Name} = MasterIndex<{record}, {key.Type}>.Sorted(sortedData, {key.Selector}, {key.Order});");
        text.AppendLine("        }").AppendLine();
        // A property with the same kind of name as the fields, so that the finders and
        // ValidateUnique needn't tell the primary key from the others.
        text.AppendLine($"        private MasterIndex<{record}, {primary.Type}> by{primary.Name} => new(PrimaryRows, PrimaryKeySelector, {primary.Order});").AppendLine();
        text.AppendLine($"        public static Func<{record}, {primary.Type}> PrimaryKeySelector => {primary.Selector};").AppendLine();
        // Compares the objects, not the fields: only Keys[0] itself counts as primary.
        foreach (var key in table.Keys) WriteFinders(text, record, key, key == primary);

        text.AppendLine("        public void ValidateUnique(MasterValidationResult resultSet)").AppendLine("        {");
        // Keys from group lines are left out, as several rows may share their value.
        foreach (var key in table.Keys.Where(key => key.Unique)) text.AppendLine($"            by{key.Name}.ValidateUnique(\"{key.Shown}\", resultSet);");
        text.AppendLine("        }").AppendLine();
        text.AppendLine($"        public static MasterMetaTable CreateMetaTable() => new(typeof({record}), typeof({table.Class}), \"{record}\",");
        text.AppendLine($"            [{string.Join(", ", table.Fields.Select(field => $"\"{field.Name}\""))}],");
        // A primary key Id becomes (["Id"], true, Comparer<int>.Default). The primary key comes
        // first, as in table.Keys.
        text.AppendLine($"            [{string.Join(", ", table.Keys.Select(key => $"([{string.Join(", ", key.Fields.Select(field => $"\"{field.Name}\""))}], {(key.Unique ? "true" : "false")}, {key.Order})"))}]);");
        return text.AppendLine("    }").AppendLine("}").ToString();
    }

    static void WriteFinders(StringBuilder text, string record, Key key, bool primary)
    {
        var (name, type) = (key.Name, key.Type);
        if (!primary) text.AppendLine($"        public MasterRowView<{record}> SortBy{name} => by{name}.All;");
        if (key.Unique)
        {
            // A key of two fields has a type such as (int, int) and so goes through the index.
            // DirectSearch halves the range: for key 30 among 10, 20, 30 it looks at place 1,
            // finds 20, sets low to 2 and finds 30. In an empty table high starts at -1, and the
            // answer is null. The sum is made unsigned so that two large places can't overflow.
            text.AppendLine(primary && type == "int" ? DirectSearch(record, name) : $"        public {record}? FindBy{name}({type} key) => by{name}.Find(key);");
            // Calls the finder written just before, so both forms of it must keep the same name
            // and signature.
            text.AppendLine($"        public bool TryFindBy{name}({type} key, [NotNullWhen(true)] out {record}? row) => (row = FindBy{name}(key)) is not null;");
            text.AppendLine($"        public {record}? FindClosestBy{name}({type} key, bool selectLower = true) => by{name}.FindClosest(key, selectLower);");
            text.AppendLine($"        public MasterRowView<{record}> FindRangeBy{name}({type} min, {type} max, bool ascendant = true) => by{name}.FindRange(min, max, ascendant);");
        }
        else
        {
            // The same name as for a unique key, but the result is a view of rows, since a group
            // may hold several; so there is no TryFind here.
            text.AppendLine($"        public MasterRowView<{record}> FindBy{name}({type} key) => by{name}.FindGroup(key);");
            text.AppendLine($"        public MasterRowView<{record}> FindClosestBy{name}({type} key, bool selectLower = true) => by{name}.FindClosestGroup(key, selectLower);");
            text.AppendLine($"        public MasterRowView<{record}> FindRangeBy{name}({type} min, {type} max, bool ascendant = true) => by{name}.FindGroupRange(min, max, ascendant);");
        }
        text.AppendLine();
    }

    /// <summary>The lookup that the game uses most reads the key without a detour.</summary>
    static string DirectSearch(string record, string name) => $$"""
                public {{record}}? FindBy{{name}}(int key)
                {
                    var rows = PrimaryRows;
                    for (int low = 0, high = rows.Length - 1; low <= high;)
                    {
                        var middle = (int)(((uint)low + (uint)high) >> 1);
                        var found = rows[middle].{{name}};
                        if (found == key) return rows[middle];
                        if (found < key) low = middle + 1; else high = middle - 1;
                    }
                    return null;
                }
        """;
}
