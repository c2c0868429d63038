/*
 * Tests the sound players from the loading of cue sheets to what is really heard. The constructor
 * joins a manager, an app-wide player and a screen's player over one sound system, and writes
 * small sheets made of a single tone into a temporary folder. Run steps the world so that sounds
 * start, fade and end; Tones then mixes a piece of audio and tells from its loudness how many
 * tones are playing. Music, registered sheets and status live in the app-wide player, which
 * several screen players share.
 */
using System.Reflection;
using Hidamari.Client.Assets;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Sound;
using Hidamari.Game.Restaurant.Service.Kitchen;

namespace Hidamari.Game.Tests.Presentation;

public sealed class SoundPlayerTests : IDisposable
{
    /// <summary>Of one tone; two of them are twice as loud.</summary>
    const double OneTone = .3535;

    readonly string folder = Directory.CreateTempSubdirectory("sounds").FullName;
    readonly World world = new();
    readonly SoundSystem sounds;
    readonly CueSoundManager manager = new();
    readonly AppCueSoundPlayer app = new();
    readonly AppSoundPlayer screen;

    public SoundPlayerTests()
    {
        sounds = SoundSystem.Of(world);
        world.Scenes.Kept.Add(new SceneObject("sound") { manager });
        manager.Initialized("kivo_acf.acf", folder, "Mixer");
        // The manager must be initialized before a player is built on it, and the screen's player
        // below needs this one in turn.
        app.Initialize(new CueSoundPlayer(manager));
        screen = new AppSoundPlayer(app);
        // Files carry the bare name of their sheet, which is the path that Sound puts together.
        foreach (var (sheet, category) in (ReadOnlySpan<(string, CueSoundCategory)>)
            [("bgm_title", CueSoundCategory.Bgm), ("bgm_main", CueSoundCategory.Bgm), ("bgm_brushing", CueSoundCategory.Bgm), ("env", CueSoundCategory.Env), ("se", CueSoundCategory.Se)])
            File.WriteAllBytes(Path.Combine(folder, sheet), Sheet(category));
    }

    static byte[] Sheet(CueSoundCategory category)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream("tone.ogg")!;
        var tone = new byte[stream.Length];
        stream.ReadExactly(tone);
        var writer = new CueSheetWriter(category.ToString());
        writer.Add(new Cue("once") { Waves = [writer.Store(tone)] });
        writer.Add(new Cue("loop") { Waves = [writer.Store(tone, loopEnd: 44100)] });
        writer.Add(new Cue("night") { Waves = [writer.Store(tone, loopEnd: 44100)] });
        // This cue has no wave of its own: playing it fades the two loops out over half a second.
        writer.Add(new Cue("stop") { Stops = ["loop", "night"], StopSeconds = .5f });
        return writer.Write();
    }

    /// <summary>
    /// The key is part of the value, so two sounds that differ only in it are not equal.
    /// </summary>
    CueSoundData Sound(string sheet, string cue, CueSoundCategory category, int key = 0) => new(sheet, cue, Path.Combine(folder, sheet), "", category, key);
    CueSoundData Music(string sheet, string cue = "loop") => Sound(sheet, cue, CueSoundCategory.Bgm);

    void Run(double seconds)
    {
        for (var left = seconds; left > 1e-6; left -= Clock.FixedStep) world.Step();
    }

    /// <summary>How many tones are heard.</summary>
    double Tones()
    {
        var samples = new float[Mixer.Rate / 5];
        sounds.Mixer.Mix(samples);
        // Mixed twice into the same buffer, so only the second piece is measured and a change that
        // settles during the first does not count.
        sounds.Mixer.Mix(samples);
        // The root mean square of the samples, divided by that of one tone: 1 is one tone, .25 a
        // tone at a quarter of its gain.
        return Math.Sqrt(samples.Sum(sample => sample * (double)sample) / samples.Length) / OneTone;
    }

    [Fact]
    public void A_sheet_is_loaded_once_and_stays_until_its_last_key_is_released()
    {
        // Each key stands for one user of the sheet; the second registration finds the sheet
        // already loaded and only adds its key.
        var (a, b) = (app.CreateCueSoundKey(), app.CreateCueSoundKey());
        world.RunUntil(app.RegisterCueSheet(folder, "se", "se", null, a));
        var loaded = sounds.Sheets.Find("se");
        world.RunUntil(app.RegisterCueSheet(folder, "se", "se", null, b));
        Assert.Same(loaded, sounds.Sheets.Find("se"));
        app.CancelRegisterCueSheetWithKey(a);
        Assert.NotNull(sounds.Sheets.Find("se"));
        app.CancelRegisterCueSheetWithKey(b);
        Assert.Null(sounds.Sheets.Find("se"));
    }

    [Fact]
    public void A_damaged_sheet_leaves_the_store_and_one_from_elsewhere_stays()
    {
        // The data path is static and outlives this test, so it is put back at the end; otherwise
        // later tests would point into a deleted folder.
        var oldData = AppFacts.PersistentDataPath;
        AppFacts.PersistentDataPath = folder + "/device";
        try
        {
            var store = Directory.CreateDirectory(BundleConstant.SevraneDirectoryPath).FullName;
            foreach (var place in (ReadOnlySpan<string>)[store, folder])
            {
                // Cutting off the last 100 bytes makes a sheet that exists but is incomplete.
                File.WriteAllBytes(Path.Combine(place, "torn"), Sheet(CueSoundCategory.Se)[..^100]);
                var key = app.CreateCueSoundKey();
                world.RunUntil(app.RegisterCueSheet(place, "torn", "torn", null, key));
                app.CancelRegisterCueSheetWithKey(key);
            }
            // Only the copy in the store is deleted after the failed load; the one in the plain
            // folder is left alone. Neither registration may throw.
            Assert.Equal((false, true), (File.Exists(store + "/torn"), File.Exists(folder + "/torn")));
        }
        finally { AppFacts.PersistentDataPath = oldData; }
    }

    [Fact]
    public void An_effect_ends_with_its_sound_and_is_heard_twice_only_under_two_keys()
    {
        var sound = Sound("se", "once", CueSoundCategory.Se);
        var first = screen.PlayAsync(sound);
        // Equal to the first in all its values, so it shares that sound: one tone is heard, and
        // both tasks end with it.
        var equal = screen.PlayAsync(sound);
        Run(.1);
        Assert.Equal(1, Tones(), .05);
        screen.Play(sound with { KeyId = 7 });
        Run(.1);
        // The second tone began later than the first. Waves in step add up to 2, others to less,
        // so the range is wide.
        Assert.InRange(Tones(), 1.1, 2.1);
        Assert.False(first.IsCompleted);
        Run(1);
        Assert.True(first.IsCompletedSuccessfully && equal.IsCompletedSuccessfully);
        Assert.Equal(CueSoundStatus.Completed, app.GetStatus(sound));
    }

    [Fact]
    public void A_cancelled_or_missing_sound_ends_without_an_error()
    {
        using var cancelling = new CancellationTokenSource();
        var loop = Sound("se", "loop", CueSoundCategory.Se);
        var playing = screen.PlayAsync(loop, cancelling.Token);
        // The unlooped cue is over in little more than a second, so still playing after three
        // shows that this one repeats.
        Run(3);
        Assert.False(playing.IsCompleted);
        cancelling.Cancel();
        world.RunUntil(playing);
        Assert.Equal(0, Tones(), .01);
        // The token is cancelled already, so this must return instead of looping on. The two calls
        // after it name a missing cue and a missing file, and end just as quietly.
        world.RunUntil(screen.PlayAsync(loop, cancelling.Token));
        world.RunUntil(screen.PlayAsync(Sound("se", "no such cue", CueSoundCategory.Se)));
        world.RunUntil(screen.PlayAsync(Sound("no such file", "once", CueSoundCategory.Se)));
    }

    [Fact]
    public void Music_changes_with_one_track_at_a_time_and_outlives_its_screen()
    {
        world.RunUntil(screen.PlayBgmAsync(Music("bgm_title")));
        Run(.1);
        var next = new AppSoundPlayer(app);
        // Covers a change of sheet, a change of cue within one sheet, and a return to a track
        // played before. One second after each, a single tone means that the old track is gone.
        foreach (var track in (CueSoundData[])[Music("bgm_main"), Music("bgm_main", "night"), Music("bgm_brushing"), Music("bgm_main")])
        {
            world.RunUntil(next.PlayBgmAsync(track));
            Run(1);
            Assert.Equal(1, Tones(), .05);
        }
        // No step is run here: the task is complete as soon as the call returns.
        Assert.True(next.PlayBgmAsync(Music("bgm_main")).IsCompletedSuccessfully); // it plays already

        screen.Dispose();
        next.Dispose();
        Run(1);
        Assert.Equal(1, Tones(), .05);
        // The sheet of a track that no longer plays is released, while the current music sounds on
        // without its screens.
        Assert.Null(sounds.Sheets.Find("bgm_title"));

        // This player started nothing, yet it can stop the music, because the track is held by the
        // app-wide player.
        var last = new AppSoundPlayer(app);
        world.RunUntil(last.StopBgmAsync());
        Assert.Null(sounds.Sheets.Find("bgm_main"));
        Assert.InRange(Tones(), .2, .95); // the fade of half a second plays out although its sheet is gone
        Run(.6);
        Assert.Equal(0, Tones(), .01);
    }

    [Fact]
    public void Ambience_ends_with_its_closing_cue_and_follows_its_volume_and_pause()
    {
        var loop = Sound("env", "loop", CueSoundCategory.Env);
        var ambience = screen.PlayAsync(loop);
        Run(.1);
        screen.SetVolumeWithCategory(CueSoundCategory.Env, .5f);
        // A category's volume passes through SoundVolume.Gain, so the expected loudness is the
        // gain for .5 and not .5 itself.
        Assert.Equal(SoundVolume.Gain(.5f), Tones(), .05);
        screen.PauseWithCategory(CueSoundCategory.Env);
        // Paused, the sound is silent but keeps its status and its pending task; resuming brings
        // it back at the volume set before.
        Assert.Equal((0, CueSoundStatus.Pause), (Math.Round(Tones(), 2), app.GetStatus(loop)));
        screen.ResumeWithCategory(CueSoundCategory.Env);
        Assert.Equal(SoundVolume.Gain(.5f), Tones(), .05);
        screen.Play(loop.SetCueName("stop"));
        // Longer than the half second of fading. The wait then ends as a success, not as a
        // cancellation.
        Run(.7);
        Assert.True(ambience.IsCompletedSuccessfully);
    }

    [Fact]
    public void The_kitchen_plays_from_its_place_and_does_not_wait_for_the_end()
    {
        using var source = new CueSource(sounds);
        using var kitchen = new KitchenSoundPlayer(app, source);
        var chopping = Sound("se", "loop", CueSoundCategory.Se);
        // The cue loops for ever, so coming back from here shows that the task covers only the
        // start.
        world.RunUntil(kitchen.PlayAsync(chopping));
        kitchen.SetVolume(.25f);
        Run(.1);
        // Unlike a category's volume, this one is the gain itself: .25 gives a quarter of a tone.
        Assert.Equal(.25, Tones(), .03);
        kitchen.Stop(chopping);
        Run(.2);
        Assert.Equal(0, Tones(), .01);
    }

    [Fact]
    public void The_end_of_the_manager_ends_every_wait()
    {
        var playing = app.Play(Sound("se", "loop", CueSoundCategory.Se));
        // Playing directly on the app-wide player does not load a sheet, so it is registered
        // before the second attempt.
        world.RunUntil(screen.RegisterCueSheetAsync(Sound("se", "loop", CueSoundCategory.Se)));
        var loop = app.Play(Sound("se", "loop", CueSoundCategory.Se));
        Run(.1);
        manager.Object.Destroy();
        Run(.1);
        Assert.True(playing.IsCompletedSuccessfully); // its sheet was not there
        // Destroying the manager cancels the wait of a sound that was really playing.
        Assert.True(loop.IsCanceled);
        Assert.Equal(0, Tones(), .01);
    }

    [Theory]
    [InlineData("se<once<2<0<file", CueSoundSettingType.None, "file", "")]
    [InlineData("se<once<2<0<file<bank<more", CueSoundSettingType.None, "file", "bank")]
    [InlineData("se<once<2<0<floor<wood<file", CueSoundSettingType.Selector, "file", "")]
    [InlineData("se<once<2<0<timeStretch<0.5<file<bank", CueSoundSettingType.GameVariable, "file", "bank")]
    public void Events_of_animations_spell_out_a_sound(string text, CueSoundSettingType type, string acb, string awb)
    {
        var sound = CueSoundAnimationPlayer.ConvertCueSoundData(text, type);
        Assert.Equal(("se", "once", CueSoundCategory.Se, acb, awb, type), (sound.CueSheetName, sound.CueName, sound.Category, sound.AcbFilePath, sound.AwbFilePath, sound.SettingType));
        if (type == CueSoundSettingType.GameVariable) Assert.Equal(.5f, sound.GameVariableValue);
    }

    public void Dispose()
    {
        // The world with its manager goes before the sound system it uses, and the folder last,
        // when nothing should be reading from it any more.
        world.Dispose();
        sounds.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
