/*
 * Turns the schema's text into tables, one line at a time. A line that starts without a space
 * opens a table through ReadHead; an indented one goes through ReadDetail to the table opened
 * last, so the order of lines matters. Keys are resolved to the table's own fields at once, while
 * rules stay text until RecordWriter turns them into code.
 */
namespace Hidamari.MasterGenerator.Schema;

/// <summary>Reads master.schema; the head of that file explains its form.</summary>
static class SchemaReader
{
    public static List<Table> Read(string text)
    {
        var tables = new List<Table>();
        var number = 0;
        foreach (var raw in text.Split('\n'))
        {
            // Counted before blank lines and comments are skipped, so that the number in a message
            // is that of the line in the text.
            number++;
            // Takes off a carriage return as well, and leaves a line of mere spaces empty, so that
            // line[0] is only read where there is a character.
            var line = raw.TrimEnd();
            if (line.Length == 0 || line[0] == '#') continue;
            try
            {
                // An indented line before the first table asks for index -1; that is an
                // ArgumentException too, and is reported with its line number.
                if (line[0] != ' ') tables.Add(ReadHead(line));
                else ReadDetail(tables[tables.Count - 1], line.Trim());
            }
            catch (Exception fault) when (fault is FormatException or InvalidOperationException or ArgumentException)
            {
                throw new FormatException($"line {number}: {fault.Message}");
            }
        }
        return tables;
    }

    static Table ReadHead(string line)
    {
        var colon = line.IndexOf(':');
        if (colon < 0) throw new FormatException($"a table begins with its name and a colon, not with {line}");
        var table = new Table(line.Substring(0, colon));
        foreach (var word in line.Substring(colon + 1).Split([' '], StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = word.Split(':');
            // Id becomes an int field, Name:text a string one, and Rate:float keeps its type as
            // written. FormatterWriter.Reading refuses types it doesn't know.
            table.Fields.Add(new Field(parts[0], parts.Length == 1 ? "int" : parts[1] == "text" ? "string" : parts[1]));
        }
        // The first field is the primary key unless a key line says otherwise. A head without
        // fields fails here.
        table.Keys.Add(new Key([table.Fields[0]], unique: true));
        return table;
    }

    static void ReadDetail(Table table, string line)
    {
        var words = line.Split(' ');
        switch (words[0])
        {
            // Replaces the first key instead of adding one, because Table.Primary is Keys[0].
            case "key": table.Keys[0] = ReadKey(table, words[1], unique: true); break;
            case "unique": table.Keys.Add(ReadKey(table, words[1], unique: true)); break;
            case "group": table.Keys.Add(ReadKey(table, words[1], unique: false)); break;
            // Any other first word makes the line a rule; whether it makes sense shows only in
            // RecordWriter.Rule.
            default: table.Rules.Add(line); break;
        }
    }

    /// <summary>
    /// GroupId+ItemId gives one key of two fields, compared in that order.
    /// </summary>
    static Key ReadKey(Table table, string names, bool unique) =>
        new([.. names.Split('+').Select(name => table.Fields.FirstOrDefault(field => field.Name == name)
            ?? throw new FormatException($"{table.Record} has no field {name}"))], unique);
}
