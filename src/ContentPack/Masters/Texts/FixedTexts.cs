/*
 * Reads JSON files embedded in the assembly and turns them into master rows or into lists of names
 * by language. Every file goes through Load, which BuiltInTexts uses as well. Add writes the rows,
 * while PlayerNames and DinerNames build their lists through InLanguages.
 */
using System.Text.Json;
using Hidamari.Client.Assets;
using Hidamari.Masters;
using Hidamari.Masters.Rules;

namespace Hidamari.ContentPack.Masters.Texts;

/// <summary>Captions of screens, messages for server errors and names for new players, from the files beside this one.</summary>
static class FixedTexts
{
    /// <summary>
    /// The web defaults match property names without regard to case, so a file may write ja for Ja.
    /// </summary>
    static readonly JsonSerializerOptions json = new(JsonSerializerDefaults.Web);

    sealed record ErrorText(int Id, int Type, ErrorWords Ja, ErrorWords En);

    sealed record ErrorWords(string Title, string Body, string Button);

    sealed record NameText(int Id, NameWords Ja, NameWords En);

    sealed record NameWords(string Front, string Back);

    public static void Add(MasterRows rows)
    {
        foreach (var (key, words) in Load<Dictionary<string, Words>>("texts.json")) rows.Add(new SceneTextMaster { Key = key, Value = rows.Text(words) });
        foreach (var (id, type, ja, en) in Load<ErrorText[]>("errors.json"))
            rows.Add(new ErrorMaster { Id = id, Type = type, Title = rows.Text(ja.Title, en.Title), Body = rows.Text(ja.Body, en.Body),
                Button = rows.Text(ja.Button, en.Button) });
        foreach (var (id, ja, en) in Load<NameText[]>("names.json"))
            rows.Add(new UserNameDefaultMaster { Id = id, NameFront = rows.Text(ja.Front, en.Front), NameBack = rows.Text(ja.Back, en.Back) });
    }

    /// <summary>
    /// Computed at each access, so names.json is read and parsed anew every time; a caller that
    /// needs it often should keep the result.
    /// </summary>
    public static IReadOnlyDictionary<string, PlayerNames> PlayerNames =>
        InLanguages<NameText, PlayerNames>("names.json", names => new([.. names.Select(name => name.Ja.Front)], [.. names.Select(name => name.Ja.Back)]),
            names => new([.. names.Select(name => name.En.Front)], [.. names.Select(name => name.En.Back)]));

    /// <summary>Of the other diners in town, which the cats run there.</summary>
    public static IReadOnlyDictionary<string, IReadOnlyList<string>> DinerNames =>
        InLanguages<Words, IReadOnlyList<string>>("diners.json", names => [.. names.Select(name => name.Ja)], names => [.. names.Select(name => name.En)]);

    /// <summary>
    /// Loads the file once for both languages. The keys are the names of the enum values, Ja and
    /// En.
    /// </summary>
    static Dictionary<string, TText> InLanguages<TRow, TText>(string file, Func<TRow[], TText> ja, Func<TRow[], TText> en)
    {
        var rows = Load<TRow[]>(file);
        return new() { [nameof(AssetLanguage.Ja)] = ja(rows), [nameof(AssetLanguage.En)] = en(rows) };
    }

    internal static T Load<T>(string name)
    {
        // The type puts its namespace before the file name, and upper and lower case count. A file
        // that is not embedded gives null, which becomes an exception with its name.
        using var stream = typeof(FixedTexts).Assembly.GetManifestResourceStream(typeof(FixedTexts), name) ?? throw new FileNotFoundException(name);
        return JsonSerializer.Deserialize<T>(stream, json)!;
    }
}
