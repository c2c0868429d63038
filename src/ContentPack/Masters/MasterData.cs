using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;
using Hidamari.Masters;
using Hidamari.Masters.Rules;

namespace Hidamari.ContentPack.Masters;

/// <summary>The master data as the game and its server read it. Event dates lie around the given day; the same day gives the same bytes.</summary>
public static partial class MasterData
{
    private static readonly JsonSerializerOptions options = new()
    {
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    public static MemoryDatabase Build(DateOnly week, TextLanguage language = TextLanguage.Ja) => new(BuildFile(week, language));

    public static byte[] BuildFile(DateOnly week, TextLanguage language = TextLanguage.Ja)
    {
        var (calendar, tables) = (new EventCalendar(week), Load("economy.json")["tables"]!.AsObject());
        var builder = new DatabaseBuilder();
        foreach (var (name, rows) in tables)
        {
            Settle(rows!, language, calendar);
            Append(builder, name, rows!);
        }
        builder.Append(Load("Texts/texts.json").AsObject().Select(text => new SceneTextMaster { Key = text.Key, Value = Text(text.Value!, language) }));
        builder.Append(Load("Texts/errors.json").AsArray().Select(row => new ErrorMaster
        {
            Id = (int)row!["id"]!, Type = (int)row["type"]!, Title = Text(row, language, "title"), Body = Text(row, language, "body"), Button = Text(row, language, "button"),
        }));
        builder.Append(Load("Texts/names.json").AsArray().Select(row => new UserNameDefaultMaster
        {
            Id = (int)row!["id"]!, NameFront = Text(row, language, "front"), NameBack = Text(row, language, "back"),
        }));
        return builder.Build();
    }

    /// <summary>What the game server needs beside the rows.</summary>
    public static GameRules Rules()
    {
        var economy = Load("economy.json");
        var rules = economy["rules"]!.AsObject();
        var rewards = economy["friendshipRewards"]!.DeepClone();
        foreach (var reward in rewards.AsArray()) reward!.AsObject().Remove("Id");
        rules["friendshipRewards"] = rewards;
        return GameRules.Read(JsonSerializer.SerializeToUtf8Bytes(rules));
    }

    private static void Append(DatabaseBuilder builder, string table, JsonNode rows)
    {
        var record = typeof(MemoryDatabase).Assembly.GetType($"Hidamari.Masters.{table}Master", throwOnError: true)!;
        var list = rows.Deserialize(typeof(List<>).MakeGenericType(record), options);
        typeof(DatabaseBuilder).GetMethod("Append", [typeof(IEnumerable<>).MakeGenericType(record)])!.Invoke(builder, [list]);
    }

    /// <summary>Picks the language of every text and turns days of events into dates.</summary>
    private static void Settle(JsonNode node, TextLanguage language, EventCalendar calendar)
    {
        foreach (var row in node.AsArray())
            foreach (var (name, value) in row!.AsObject().ToArray())
            {
                if (value is JsonObject) row[name] = Text(value, language);
                else if (value!.GetValueKind() == JsonValueKind.String && EventDay().Match((string)value!) is { Success: true } day)
                    row[name] = calendar.Noon(int.Parse(day.Groups[1].ValueSpan), int.Parse(day.Groups[2].ValueSpan));
            }
    }

    private static string Text(JsonNode texts, TextLanguage language, string? part = null)
    {
        var text = texts[language == TextLanguage.Ja ? "ja" : "en"]!;
        return (string)(part is null ? text : text[part])!;
    }

    private static JsonNode Load(string name)
    {
        var resource = $"Hidamari.ContentPack.Masters.{name.Replace('/', '.')}";
        using var stream = typeof(MasterData).Assembly.GetManifestResourceStream(resource) ?? throw new FileNotFoundException(resource);
        return JsonNode.Parse(stream)!;
    }

    [GeneratedRegex(@"^E(\d+)\+(\d+) 12:00:00$")]
    private static partial Regex EventDay();
}
