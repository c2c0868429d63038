/*
 * Reads the source of a project as text and reports code that names types of a room beside or
 * above its own. The floors come from a table in the docs, the types from the declarations in the
 * files. Uses are gathered both from using lines and from names written out with dots, then each
 * one is compared by floor. Faults are collected and shown together.
 */
using System.Text.RegularExpressions;

namespace Hidamari.Game.Tests;

/// <summary>Keeps the order of docs/architecture.md.</summary>
public sealed partial class ArchitectureTests
{
    [Theory]
    [InlineData("Game")]
    [InlineData("Client")]
    public void Nobody_names_what_lies_beside_or_above_but_to_go_there(string project)
    {
        var floors = FloorsOf(project);
        var folder = Path.Combine(ProjectFolder.Root, "src", project);
        // Comments are cut away, so a type named only in prose is no use of it. Files directly in
        // the project folder belong to no room and are left out.
        var files = Directory.GetFiles(folder, "*.cs", SearchOption.AllDirectories).Select(path => (Path: Path.GetRelativePath(folder, path), Code: Comment().Replace(File.ReadAllText(path), "")))
            .Where(file => Path.GetDirectoryName(file.Path) is { Length: > 0 } room && !room.StartsWith("obj") && !room.StartsWith("bin")).ToArray();
        var types = files.SelectMany(file => Declaration().Matches(file.Code).Select(type => (Space: Namespace().Match(file.Code).Groups[1].Value, Name: type.Groups[1].Value)))
            .ToLookup(type => type.Space, type => type.Name);

        var faults = new List<string>();
        foreach (var (path, code) in files)
        {
            var room = path.Split(Path.DirectorySeparatorChar)[0];
            if (!floors.TryGetValue(room, out var floor)) faults.Add($"src/{project}/{room} has no floor. Give it one in docs/architecture.md.");
            var uses = Use().Matches(code).Where(use => use.Groups["project"].Value == project).Select(use => use.Groups["space"].Value)
                .Select(space => (Space: space, Types: types[space].Where(type => Regex.IsMatch(code, $@"\b{type}\b"))));
            foreach (var (space, found) in uses.Concat(WrittenOut(code, project, types)))
            {
                // The third word is the room: Hidamari.Game.Shops gives Shops.
                var other = space.Split('.')[2];
                // Floors count downwards from 0, so a higher number lies below and may be used
                // freely.
                if (other == room || !floors.TryGetValue(other, out var its) || its > floor) continue;
                var named = found.Distinct().ToArray();
                // Scenes and dialogs may be named from anywhere, as one has to name them to go
                // there.
                var known = named.Where(type => !type.EndsWith("Scene") && !type.EndsWith("Dialog")).ToArray();
                // A using line of which no known type is found in the code is a fault as well,
                // told as "something".
                if (known.Length > 0 || named.Length == 0)
                    faults.Add($"{path} knows {string.Join(", ", known.DefaultIfEmpty("something"))} of {other}, which lies {(its == floor ? "beside" : "above")} it. Move that down.");
            }
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults.Distinct()));
    }

    /// <summary>Types that the code names together with their room, as in Hidamari.Game.Shops.ShopTab or Shops.ShopTab.</summary>
    static IEnumerable<(string Space, IEnumerable<string> Types)> WrittenOut(string code, string project, ILookup<string, string> types)
    {
        foreach (var name in DottedName().Matches(code).Select(match => match.Value))
        {
            var words = name.Split('.');
            var first = words[0] == "Hidamari" ? 1 : 0;
            if (words[first] == project) first++;
            // Tries each split of the name into namespace and type. For Shops.ShopTab in Game it
            // looks for ShopTab in Hidamari.Game.Shops; a leading Hidamari or project name was
            // skipped above.
            for (var type = first + 1; type < words.Length; type++)
            {
                var space = $"Hidamari.{project}.{string.Join('.', words[first..type])}";
                if (types[space].Contains(words[type])) yield return (space, [words[type]]);
            }
        }
    }

    /// <summary>From the top, which is 0.</summary>
    static Dictionary<string, int> FloorsOf(string project)
    {
        var text = File.ReadAllText(Path.Combine(ProjectFolder.Root, "docs", "architecture.md"));
        // The table runs from its heading to the next blank line. Without the heading the index
        // throws.
        var table = text.Split($"| Floor of `{project}` |")[1].Split("\n\n")[0];
        // The number of the row is the floor, so all rooms in the first row get 0. A room listed
        // twice makes ToDictionary throw.
        return Floor().Matches(table).SelectMany((line, floor) => Room().Matches(line.Value).Select(room => (room.Groups[1].Value, floor))).ToDictionary();
    }

    [GeneratedRegex(@"//.*")] private static partial Regex Comment();
    [GeneratedRegex(@"^namespace ([\w.]+);", RegexOptions.Multiline)] private static partial Regex Namespace();
    /// <summary>
    /// Matches at the start of a line only, so indented, nested types are not counted.
    /// </summary>
    [GeneratedRegex(@"^(?:[a-z]+ )*(?:class|struct|interface|enum|record) ([A-Z]\w*)", RegexOptions.Multiline)] private static partial Regex Declaration();
    [GeneratedRegex(@"^using (?:static |\w+ = )?(?<space>Hidamari\.(?<project>\w+)\.(?<room>\w+)[\w.]*);", RegexOptions.Multiline)] private static partial Regex Use();
    /// <summary>
    /// Begins only where no word or dot stands before, so it does not start in the middle of a
    /// longer name.
    /// </summary>
    [GeneratedRegex(@"(?<![\w.])[A-Z]\w*(?:\.[A-Z]\w*)+")] private static partial Regex DottedName();
    /// <summary>
    /// Takes rows whose first cell holds nothing but names in backticks, which passes over the line
    /// under the heading.
    /// </summary>
    [GeneratedRegex(@"^\| (?:`\w+` )+\|", RegexOptions.Multiline)] private static partial Regex Floor();
    [GeneratedRegex(@"`(\w+)`")] private static partial Regex Room();
}
