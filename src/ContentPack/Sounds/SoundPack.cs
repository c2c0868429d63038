using System.Reflection;
using System.Text.Json;
using Hidamari.Engine.Sound;

namespace Hidamari.ContentPack.Sounds;

/// <summary>Everything that is heard: <c>cues.json</c> has one line for each cue, the recordings lie beside it.</summary>
public sealed class SoundPack : IFiles
{
    const string Folder = "Sounds/";

    /// <summary>Heard before there is any content from the server.</summary>
    static bool IsShipped(string sheet) => sheet is "bgm_title" or "se_common"
        || sheet.StartsWith("Title/", StringComparison.Ordinal) || sheet.StartsWith("Loading/", StringComparison.Ordinal);

    static readonly JsonSerializerOptions json = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public IEnumerable<PackFile> Files => Sheets().SelectMany(FilesOf).Prepend(new(Folder + "kivo_acf.acf", Effects.Write) { Shipped = true });

    /// <summary>A hint of the room around voices and small sounds; music is recorded with its own.</summary>
    static SoundSettings Effects { get; } = new()
    {
        Effects = { ["Mixer"] = new(LowPass: 3500, EchoSeconds: .09f, EchoGain: .3f, Sends: new() { ["Voice"] = .08f, ["Se"] = .04f }) },
    };

    /// <summary>The cues of each sheet, such as "Voice/Main/voice_main".</summary>
    static IEnumerable<IGrouping<(string Category, string Sheet), RecordedCue>> Sheets() =>
        JsonSerializer.Deserialize<RecordedCue[]>(Read("cues.json"), json)!.GroupBy(cue => (cue.Category, cue.Sheet));

    static IEnumerable<PackFile> FilesOf(IGrouping<(string Category, string Sheet), RecordedCue> cues)
    {
        var (category, sheet) = cues.Key;
        var path = $"{Folder}{category}/{sheet}";
        string[] names = [.. cues.Select(cue => cue.Cue)];
        if (category is "Se" or "Env")
        {
            yield return new(path + ".acb", () => Write(cues).Write()) { Names = names, Shipped = IsShipped(sheet) };
            yield break;
        }
        var files = new Lazy<(byte[] Sheet, byte[] Waves)>(() => Write(cues).WriteApart());
        yield return new(path + ".acb", () => files.Value.Sheet) { Names = names, Shipped = IsShipped(sheet) };
        yield return new(path + "_awb.awb", () => files.Value.Waves) { Shipped = IsShipped(sheet) };
    }

    static CueSheetWriter Write(IGrouping<(string Category, string Sheet), RecordedCue> cues)
    {
        var writer = new CueSheetWriter(cues.Key.Category);
        var waves = cues.Where(cue => cue.File != null).ToDictionary(cue => cue.Cue, cue => writer.Store(Read(cue.File!), cue.Samples, cue.LoopStart, cue.LoopEnd));
        foreach (var cue in cues) writer.Add(cue.ToCue(waves));
        return writer;
    }

    /// <summary>A recording for other uses, such as the sound of a film.</summary>
    /// <param name="name">Without its extension.</param>
    public static byte[] Recording(string name) => Read(name + ".ogg");

    static byte[] Read(string file)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream(Folder + file) ?? throw new FileNotFoundException($"There is no recording {file}.");
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
