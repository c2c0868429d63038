/*
 * Writes the record class of one table: fields with init properties, an empty constructor for
 * object initializers, and an internal one that takes all values in schema order, which the
 * formatter calls. If the table has rules, the class also gets a Validate method with one
 * statement for each. Rule translates a line of the schema into such a statement, with Reference
 * for those that point to another table.
 */
using System.Text;
using Hidamari.MasterGenerator.Schema;

namespace Hidamari.MasterGenerator.Writers;

static class RecordWriter
{
    public static string Write(Table table)
    {
        // The interface is named under the same condition under which Validate is written below;
        // one without the other would not compile.
        var text = new StringBuilder($$"""
            namespace Hidamari.Masters
            {
                using Hidamari.Masters.Codes;
                using Hidamari.Masters.Validation;

                public sealed partial class {{table.Record}}{{(table.Rules.Count == 0 ? "" : $" : IMasterValidatable<{table.Record}>")}}
                {

            """);
        // Fields behind the properties, set by one constructor: hundreds of setters less to compile while the game starts.
        foreach (var field in table.Fields)
        {
            // The empty constructor leaves a string unset, and null! keeps the compiler from
            // warning about it.
            text.AppendLine($"        private readonly {field.Type} {field.Local}{(field.Type == "string" ? " = null!" : "")};");
            text.AppendLine($"        public {field.Type} {field.Name} {{ get => {field.Local}; init => {field.Local} = value; }}");
        }
        // Must be written out, since a class that declares another constructor gets no empty one
        // by itself.
        text.AppendLine().AppendLine($"        public {table.Record}() {{ }}").AppendLine();
        text.AppendLine($"        internal {table.Record}({string.Join(", ", table.Fields.Select(field => $"{field.Type} {field.Local}"))})").AppendLine("        {");
        // Parameters and fields have the same names, such as _Id, so without this. the parameter
        // would be assigned to itself.
        foreach (var field in table.Fields) text.AppendLine($"            this.{field.Local} = {field.Local};");
        text.AppendLine("        }");
        if (table.Rules.Count > 0)
        {
            text.AppendLine().AppendLine($"        public void Validate(IMasterValidator<{table.Record}> validator)").AppendLine("        {");
            foreach (var rule in table.Rules) text.Append("            ").AppendLine(Rule(table, rule));
            text.AppendLine("        }");
        }
        return text.AppendLine("    }").AppendLine("}").ToString();
    }

    static string Rule(Table table, string rule)
    {
        var guard = "";
        var when = rule.IndexOf(" when ", StringComparison.Ordinal);
        // ItemId -> Item when Kind == 2 becomes the rule ItemId -> Item and the guard if (Kind ==
        // 2). The 6 is the length of the word with its two spaces.
        if (when >= 0) (rule, guard) = (rule.Substring(0, when), $"if ({rule.Substring(when + 6)}) ");
        // Three parts at most, so that a pattern after matches may contain spaces.
        var words = rule.Split([' '], 3);
        // Here the second word is a method of TableRules and there is no field, so this comes
        // before the lookup.
        if (words[0] == "check") return $"TableRules.{words[1]}(this, validator);";

        var name = words[0];
        // A misspelt field stops the generator, instead of giving code that doesn't compile.
        var field = table.Fields.FirstOrDefault(field => field.Name == name) ?? throw new FormatException($"{table.Record} has no field {name}");
        // The switch binds tighter than the plus, so the guard stands before whichever statement
        // is chosen. Kind in ItemKind gives Defined<ItemKind>("Kind", Kind), with isByte added for
        // a byte field.
        return guard + words[1] switch
        {
            "->" => Reference(name, words[2]),
            "in" => $"validator.Require(MasterRule.Defined<{words[2]}>(\"{name}\", {name}{(field.Type == "byte" ? ", isByte: true" : "")}));",
            "filled" => $"validator.Require(MasterRule.Filled(\"{name}\", {name}));",
            "matches" => $"validator.Require(MasterRule.Matches(\"{name}\", {name}, @\"{words[2]}\"));",
            _ => throw new FormatException($"unknown rule {rule}"),
        };
    }

    static string Reference(string name, string target)
    {
        var dot = target.IndexOf('.');
        // Item points to the Id of ItemMaster, Item.GroupId to its GroupId.
        var field = dot < 0 ? "Id" : target.Substring(dot + 1);
        var record = (dot < 0 ? target : target.Substring(0, dot)) + "Master";
        return $"validator.ReferencesTo<{record}>().MustExist(\"{name}\", {name}, \"{field}\", static other => other.{field});";
    }
}
