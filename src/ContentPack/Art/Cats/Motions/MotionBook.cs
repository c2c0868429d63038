using System.Text.Json;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Motions;

/// <summary>All movements of the data files, ready to be given to figures.</summary>
static class MotionBook
{
    static readonly JsonSerializerOptions Json = new(JsonSerializerDefaults.Web) { ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true, UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow };

    public static T Read<T>(string file)
    {
        using var stream = typeof(MotionBook).Assembly.GetManifestResourceStream("Cats/" + file) ?? throw new FileNotFoundException(file);
        return Read<T>(stream);
    }

    public static T Read<T>(Stream data) => JsonSerializer.Deserialize<T>(data, Json) ?? throw new InvalidDataException("A data file is empty.");

    /// <summary>Further names of movements, by name.</summary>
    public static Dictionary<string, string> Names(string file) =>
        Read<Dictionary<string, string[]>>(file).SelectMany(m => m.Value.Select(name => (Name: name, Motion: m.Key))).ToDictionary(m =>
            m.Name, m => m.Motion);

    /// <summary>The movements of one file for figures with these postures and facings; those in other postures are left out.</summary>
    /// <param name="added">Name of an entry whose curves are added to all movements and whose looks fill what they leave open.</param>
    public static Motion[] Sample(string file, string[] postures, string[] facings, string? added = null)
    {
        var scripts = Read<Dictionary<string, MotionScript>>(file);
        var pose = added == null ? null : scripts[added];
        return
        [
            .. scripts.Where(s => !s.Key.StartsWith('_')).Select(s => (Name: s.Key, Script: Whole(s.Value))).Where(s =>
                postures.Contains(s.Script.Posture ?? postures[0]))
                .Select(s => new MotionSampler(s.Name, s.Script, pose, postures, facings).Sample())
        ];

        MotionScript Whole(MotionScript script) => script.Like == null ? script : script.Over(Whole(scripts[script.Like]));
    }
}
