using Hidamari.ContentPack.Recipes;
using Hidamari.ContentPack.Sounds;
using Hidamari.Engine.Sound;

namespace Hidamari.ContentPack.Tests.Sounds;

public class SoundPackTests
{
    static readonly Dictionary<string, PackFile> files = new SoundPack().Files.ToDictionary(file => file.Path);

    static CueSheet Read(PackFile sheet)
    {
        var waves = files.GetValueOrDefault(Path.ChangeExtension(sheet.Path, null) + "_awb.awb");
        return CueSheetFile.Read(sheet.Path, sheet.Make(), waves?.Make());
    }

    [Fact]
    public void Every_sheet_opens_and_its_short_sounds_decode_to_their_full_length() =>
        Parallel.ForEach(files.Values.Where(file => !file.Path.EndsWith(".awb") && !file.Path.EndsWith(".acf")), file =>
        {
            var sheet = Read(file);
            sheet.DecodeShortWaves();
            Assert.Equal(file.Names.Order(), sheet.Cues.Select(cue => cue.Name).Order());
            Assert.All(sheet.Cues, cue => Assert.True(cue.Waves.Length > 0 || cue.Stops.Length > 0, $"{cue.Name} of {file.Path} does nothing."));
            Assert.All(sheet.Cues.SelectMany(cue => cue.Stops), stopped => Assert.NotNull(sheet.Find(stopped)));
        });

    [Theory]
    [InlineData("Sounds/Bgm/bgm_main.acb", "bgm_main_day")]
    [InlineData("Sounds/Env/env_main_kitchen.acb", "loop")]
    public void Long_loops_play_on_past_their_end(string path, string cue)
    {
        var sheet = Read(files[path]);
        using var sounds = new Engine.Sound.Sounds();
        sounds.Sheets.Add(sheet);
        using var player = new CuePlayer(sounds);
        var end = sheet.Find(cue)!.Waves[0];
        player.StartSeconds = (double)end.LoopEnd / end.Rate - .5;
        player.Prepare(sheet.Name, cue)!.Start();

        var samples = new float[Mixer.Rate * 2];
        sounds.Mixer.Mix(samples);
        for (var part = 0; part < 10; part++) // never silent for a tenth of a second
            Assert.InRange(samples.AsSpan(part * samples.Length / 10, samples.Length / 10).ToArray().Max(), .001f, 1f);
    }
}
