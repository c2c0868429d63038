using System.Text.Json;
using System.Text.Json.Nodes;
using Hidamari.Client.Assets;

namespace Hidamari.Client.Core.Builtins;

/// <summary>The built-in texts of every language, shipped inside the program.</summary>
public sealed class BuiltinSettings(params BuiltinText[] builtinTexts)
{
    public BuiltinText GetBuiltinText(AssetLanguage language) => builtinTexts.First(t => t.Language == language);

    /// <summary>Reads builtin-texts.json: each text with its two languages side by side.</summary>
    public static BuiltinSettings Load()
    {
        using var stream = typeof(BuiltinSettings).Assembly.GetManifestResourceStream("builtin-texts.json")!;
        var texts = JsonNode.Parse(stream)!.AsObject();
        return new(Read(AssetLanguage.Ja, "ja"), Read(AssetLanguage.En, "en"));

        BuiltinText Read(AssetLanguage language, string name)
        {
            var one = new JsonObject { [nameof(BuiltinText.Language)] = (int)language };
            foreach (var (key, both) in texts) one[key] = both![name]!.GetValue<string>();
            return one.Deserialize<BuiltinText>()!;
        }
    }
}
