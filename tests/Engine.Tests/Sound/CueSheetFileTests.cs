/*
 * Writes small cue sheets with CueSheetWriter and reads them back whole, damaged or from a folder.
 * Files() gives the sheet and its waves as two byte arrays, which go to CueSheetFile.Read either
 * untouched or spoiled by one of the Damages. Where the reading can tell the damage, it must throw
 * InvalidDataException with a reason. Spoiled bytes inside the sounds must get through reading and
 * mixing without an exception, and a SoundSystem that loads from disk logs its failures and leaves
 * the sheet missing.
 */
using Hidamari.Engine.Logging;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Tests.Sound;

public class CueSheetFileTests
{
    static (byte[] Sheet, byte[] Waves) Files(string category = "Bgm")
    {
        var writer = new CueSheetWriter(category);
        writer.Add(new Cue("a") { Waves = [writer.Store(Tone.Short)], Text = "よい音" });
        writer.Add(new Cue("b") { Waves = [writer.Store(Tone.Short)], Stops = ["a"] });
        return writer.WriteApart();
    }

    [Fact]
    public void A_sheet_comes_back_whole_and_stores_a_shared_sound_once()
    {
        var (file, waves) = Files();
        var sheet = CueSheetFile.Read("x", file, waves);
        Assert.Equal("よい音", sheet.Find("a")!.Text);
        Assert.Equal(["a"], sheet.Find("b")!.Stops);
        // Both cues store the same tone, so a second copy would about double the waves; 100 spare
        // bytes leave no room for it.
        Assert.InRange(waves.Length, Tone.Short.Length, Tone.Short.Length + 100);
    }

    /// <summary>
    /// Each case pairs a piece of the expected message with a function from the whole sheet and
    /// waves to the pair that is read. The case with the 0 overwrites the one byte at index 12 and
    /// keeps the length, so it must be told apart from a sheet that is cut off.
    /// </summary>
    public static TheoryData<string, Func<byte[], byte[], (byte[], byte[])>> Damages => new()
    {
        { "is no cue sheet", (_, waves) => (waves, waves) },
        { "is no cue sheet", (_, waves) => ([], waves) },
        { "is cut off", (sheet, waves) => (sheet[..10], waves) },
        { "is cut off", (sheet, waves) => (sheet[..^1], waves) },
        { "description of the cues is damaged", (sheet, waves) => ([.. sheet[..12], 0, .. sheet[13..]], waves) },
        { "is missing", (sheet, _) => (sheet, []) },
        { "damaged or those of another sheet", (sheet, waves) => (sheet, waves[..^100]) },
        { "damaged or those of another sheet", (sheet, waves) => (sheet, [.. waves[..^1], 77]) },
    };

    /// <summary>
    /// Delegates cannot be serialized for test discovery, so the cases are enumerated only when the
    /// test runs.
    /// </summary>
    [Theory, MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void Damaged_files_are_refused_with_a_reason(string reason, Func<byte[], byte[], (byte[], byte[])> damage)
    {
        var (whole, wholeWaves) = Files();
        var (sheet, waves) = damage(whole, wholeWaves);
        Assert.Contains(reason, Assert.Throws<InvalidDataException>(() => CueSheetFile.Read("x", sheet, waves)).Message);
    }

    [Fact]
    public void Damaged_sounds_are_reported_and_never_reach_the_mixing_as_an_error()
    {
        var random = new Random(5);
        for (var round = 0; round < 40; round++)
        {
            var ogg = (byte[])(round % 2 == 0 ? Tone.Short : Tone.Long).Clone();
            // The first 4000 bytes stay whole, and the fixed seed repeats the same damage in each
            // run.
            for (var i = 0; i < 30; i++) ogg[random.Next(4000, ogg.Length)] = (byte)random.Next(256);
            var writer = new CueSheetWriter("Se");
            writer.Add(new Cue("a") { Waves = [writer.Store(ogg, round % 2 == 0 ? Tone.Rate : Tone.LongSamples)] });
            using var sounds = Tone.Play(out _, "a", CueSheetFile.Read("x", writer.Write()));
            // Nothing is asserted about the sound: the test fails only if reading, starting or
            // mixing throws.
            Heard.From(sounds, 2);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Sheets_load_from_files_and_bad_ones_stay_missing(bool audible)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            var (sheet, waves) = Files();
            File.WriteAllBytes(Path.Combine(folder.FullName, "good"), sheet);
            File.WriteAllBytes(Path.Combine(folder.FullName, "good_waves"), waves);
            using var sounds = new SoundSystem(folder.FullName);
            if (audible) sounds.OpenDevice();
            var errors = new List<string>();
            // The lock lets entries arrive from another thread while the list is in use.
            void Listen(LogEntry entry) { lock (errors) errors.Add(entry.Message); }
            Log.Written += Listen;
            sounds.Sheets.Load("good", "good", "good_waves");
            sounds.Sheets.Load("bad", "good_waves");
            sounds.Sheets.Load("gone", Path.Combine(folder.FullName, "gone"));
            // The checks below need finished loads, so updates run until none is left, for ten
            // seconds at most.
            SpinWait.SpinUntil(() => { sounds.Update(.01); return !sounds.Sheets.IsLoading; }, 10_000);
            Log.Written -= Listen;

            // A download may replace the files of a sheet whose sounds are still to be played.
            File.Delete(Path.Combine(folder.FullName, "good_waves"));
            new CuePlayer(sounds).Prepare("good", "a")!.Start();
            // Mixed by hand only where no device takes the samples. A sine with its peak at .5 has
            // a level of .5 / √2, about .354.
            if (!audible) Assert.InRange(Heard.From(sounds, .5).Level(), .3, .4);
            Assert.Null(sounds.Sheets.Find("bad"));
            Assert.Null(sounds.Sheets.Find("gone"));
            lock (errors) Assert.Equal(2, errors.Count(error => error.Contains("cannot be loaded")));
        }
        finally { folder.Delete(recursive: true); }
    }
}
