using System.Text.Json;
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Motions;

/// <summary>All movements of the data files, ready to be given to figures.</summary>
static class MotionBook
{
    static readonly JsonSerializerOptions Json = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true, UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow };

    public static T Read<T>(string file)
    {
        using var stream = typeof(MotionBook).Assembly.GetManifestResourceStream("Cats/" + file) ?? throw new FileNotFoundException(file);
        return JsonSerializer.Deserialize<T>(stream, Json) ?? throw new InvalidDataException($"{file} is empty.");
    }

    /// <summary>Further names of movements, by name.</summary>
    public static Dictionary<string, string> Names(string file) =>
        Read<Dictionary<string, string[]>>(file).SelectMany(m => m.Value.Select(name => (Name: name, Motion: m.Key))).ToDictionary(m => m.Name, m => m.Motion);

    /// <summary>The movements of one file for figures with these postures and facings.</summary>
    public static Motion[] Sample(string file, string[] postures, string[] facings)
    {
        var scripts = Read<Dictionary<string, MotionScript>>(file);
        return [.. scripts.Where(s => !s.Key.StartsWith('_')).Select(s => new MotionSampler(s.Key, Whole(s.Value), postures, facings).Sample())];

        MotionScript Whole(MotionScript script) => script.Like == null ? script : script.Over(Whole(scripts[script.Like]));
    }
}
