using System.Text.RegularExpressions;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Both files must hold the same rows; only texts for people may differ, and those must be there and take the same values.</summary>
static partial class LanguageCheck
{
    /// <summary>Names of languages stand in their own language, the choice of a language in all of them; secret words and lists of names are for everyone.</summary>
    static readonly HashSet<string> shared = ["common@japanese", "common@traditional_chinese", "language_selection_dialog@title", "PhraseMaster",
        "NgWordMaster", "NgWhiteWordMaster"];

    public static void Run(MemoryDatabase ja, MemoryDatabase en, ProblemList problems)
    {
        foreach (var ((table, rows), (_, others)) in AllRows.Tables(ja).Zip(AllRows.Tables(en)))
        {
            if (rows.Count != others.Count)
            {
                problems.Add($"{table.TableName}: {rows.Count} rows in Japanese, {others.Count} in English");
                continue;
            }
            foreach (var property in table.Properties)
                for (var i = 0; i < rows.Count; i++)
                    Compare(property.Name, property.Property.GetValue(rows[i]), property.Property.GetValue(others[i]), rows[i], problems);
        }
    }

    static void Compare(string field, object? ja, object? en, object row, ProblemList problems)
    {
        if (row is SceneTextMaster { Key: var key } && shared.Contains(key) || shared.Contains(row.GetType().Name)) return;
        if (ja is null || en is null) problems.Add(row, $"{field} is missing");
        else if (ja is not string japanese || en is not string english) problems.Unless(Equals(ja, en), row, $"{field} is {ja} in Japanese, {en} in English");
        else if (JapaneseLetter().IsMatch(english)) problems.Add(row, $"{field} is not translated");
        else if (japanese.Length == 0 != (english.Length == 0)) problems.Add(row, $"{field} is empty in one language");
        else if (!Placeholders(japanese).SetEquals(Placeholders(english))) problems.Add(row, $"{field} has other placeholders in English");
    }

    static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    [GeneratedRegex(@"[\u3040-\u30ff\u4e00-\u9fff]")]
    private static partial Regex JapaneseLetter();

    [GeneratedRegex(@"\{[^}]*\}")]
    private static partial Regex Placeholder();
}
