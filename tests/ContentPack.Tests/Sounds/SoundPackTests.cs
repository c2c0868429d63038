/*
 * Makes the sound pack in memory and checks it from three sides: the sheets can be read and
 * decoded, the cues named by the game's constants exist, and long loops go on past their end. The
 * pack's files and the packer are static and shared by the tests. Read joins a sheet with its wave
 * file and hands the result to the tests that need real sound, while the check of names needs only
 * the lists that the pack files carry.
 */
using Hidamari.Client.Presentation.Sounds;
using Hidamari.ContentPack.Recipes;
using Hidamari.ContentPack.Sounds;
using Hidamari.Engine.Sound;

namespace Hidamari.ContentPack.Tests.Sounds;

public class SoundPackTests
{
    /// <summary>
    /// Keyed by path, so two files of the same path would stop the tests here with an exception.
    /// </summary>
    static readonly Dictionary<string, PackFile> files = new SoundPack().Files.ToDictionary(file => file.Path);

    static readonly FilmPacker packer = new();

    /// <summary>
    /// The wave file is found by name: Sounds/Bgm/bgm_main.acb goes with
    /// Sounds/Bgm/bgm_main_awb.awb. A sheet without such a file is read with null for its waves.
    /// </summary>
    static CueSheet Read(PackFile sheet)
    {
        var waves = files.GetValueOrDefault(Path.ChangeExtension(sheet.Path, null) + "_awb.awb");
        return CueSheetFile.Read(sheet.Path, sheet.Make(packer), waves?.Make(packer));
    }

    [Fact]
    public void Every_sheet_opens_and_its_short_sounds_decode_to_their_full_length() =>
        Parallel.ForEach(files.Values.Where(file => !file.Path.EndsWith(".awb") && !file.Path.EndsWith(".acf")), file =>
        {
            var sheet = Read(file);
            sheet.DecodeShortWaves();
            // Both sides are sorted, so the order of the cues does not matter, but a missing,
            // additional or doubled name fails.
            Assert.Equal(file.Names.Order(), sheet.Cues.Select(cue => cue.Name).Order());
            // A cue without waves is accepted if it stops others, and the next check wants each
            // cue it stops to be in the same sheet.
            Assert.All(sheet.Cues, cue => Assert.True(cue.Waves.Length > 0 || cue.Stops.Length > 0, $"{cue.Name} of {file.Path} does nothing."));
            Assert.All(sheet.Cues.SelectMany(cue => cue.Stops), stopped => Assert.NotNull(sheet.Find(stopped)));
        });

    [Fact]
    public void Every_cue_that_the_game_names_is_there()
    {
        var missing = new List<string>();
        // Collects what is missing instead of failing at once, so one run lists it all. A sheet
        // that is not in the pack counts as one without names, and all cues asked of it are
        // reported.
        void Need(string category, string sheet, params IEnumerable<string> cues)
        {
            var names = files.GetValueOrDefault($"Sounds/{category}/{sheet}.acb")?.Names ?? [];
            missing.AddRange(cues.Except(names).Select(cue => $"{category}/{sheet}: {cue}"));
        }

        foreach (var group in (Type[])[typeof(Bgm), typeof(Se), typeof(Me), typeof(Env)])
        foreach (var part in group.GetNestedTypes())
        {
            // Takes the string constants of the nested class by reflection, so a new constant is
            // checked without a change here. Names that end in CueSheetName become sheets; the
            // rest are cues, but for the two names left out below.
            var names = part.GetFields().Where(field => field.IsLiteral && field.FieldType == typeof(string)).ToDictionary(field => field.Name, field => (string)field.GetRawConstantValue()!);
            var sheets = names.Where(name => name.Key.EndsWith("CueSheetName")).Select(name => name.Value).ToArray();
            var cues = names.Where(name => !name.Key.EndsWith("CueSheetName") && name.Key is not ("TimeStretchVariableName" or "KitchenControlName")).Select(name => name.Value).ToArray();
            // Outside Bgm, each sheet of a part must have all cues of that part. A Bgm sheet needs
            // a cue of its own name and "stop", except in Bgm.Main, where the constants name the
            // cues and "stop" is added.
            foreach (var sheet in sheets) Need(group.Name, sheet, group != typeof(Bgm) ? cues : part == typeof(Bgm.Main) ? [.. cues, "stop"] : [sheet, "stop"]);
        }
        foreach (var cat in Voice.Title.BuiltinCharacterIds)
        {
            Need("Voice", Voice.Title.GetCueSheetName(cat), Voice.Title.GetBuiltinTitleCallVoice(cat).CueName, Voice.Title.GetBuiltinGameStartVoice(cat).CueName);
            Need("Voice", Voice.Loading.GetBuiltinLoadingVoice(cat).CueSheetName, "loading");
            Need("Voice", Voice.Main.GetCueSheetName(cat), Voice.Main.StoreLevelUpCueName, Voice.Main.CallCueName);
            Need("Voice", Voice.Brushing.GetCueSheetName(cat), Voice.Brushing.PositiveCueName, Voice.Brushing.NegativeCueName, Voice.Brushing.ResultSuccessCueName,
                Voice.Brushing.ResultGreatSuccessCueName, Voice.Brushing.ResultFailureCueName, Voice.Brushing.FriendShipLevelUpCueName);
            Need("Voice", Voice.LoginBonus.GetCueSheetName((uint)cat), Voice.LoginBonus.RewardCueName);
        }
        Need("Voice", Voice.Main.TutorialCueSheetName, Voice.Main.TutorialServeCueName);
        Need("Voice", Voice.Main.FavoriteAcquisitionCueSheetName, Voice.Main.FavoriteAcquisitionCueName);
        Assert.Empty(missing);
    }

    [Theory]
    [InlineData("Sounds/Bgm/bgm_main.acb", "bgm_main_day")]
    [InlineData("Sounds/Env/env_main_kitchen.acb", "loop")]
    public void Long_loops_play_on_past_their_end(string path, string cue)
    {
        var sheet = Read(files[path]);
        using var sounds = new SoundSystem();
        sounds.Sheets.Add(sheet);
        using var player = new CuePlayer(sounds);
        var end = sheet.Find(cue)!.Waves[0];
        // Starts half a second before the loop ends, so that the mixed stretch runs across the
        // seam.
        player.StartSeconds = (double)end.LoopEnd / end.Rate - .5;
        player.Prepare(sheet.Name, cue)!.Start();

        var samples = new float[Mixer.Rate * 2];
        sounds.Mixer.Mix(samples);
        // The highest sample of each part must reach .001, which finds a gap after the loop, and
        // must not pass 1.
        for (var part = 0; part < 10; part++) // never silent for a tenth of a second
            Assert.InRange(samples.AsSpan(part * samples.Length / 10, samples.Length / 10).ToArray().Max(), .001f, 1f);
    }
}
