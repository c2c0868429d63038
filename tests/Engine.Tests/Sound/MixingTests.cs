/*
 * Measures the samples that the mixer gives for sine tones of known level and pitch. Tone.Play
 * starts a cue on a fresh SoundSystem without a device, and Heard.From then pulls samples by hand,
 * so time passes only as far as a test mixes. Each call goes on where the last one ended, which is
 * why some results are thrown away: they only move the sound to the moment to be measured. Level
 * shows volumes and fades, Pitch shows the tempo at work, and SharpestBend finds clicks.
 */
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Tests.Sound;

public class MixingTests
{
    /// <summary>Of a sine of half the full level.</summary>
    const double ToneLevel = .3535, NoBend = .002;

    [Theory]
    [InlineData("once", 0, .9)]
    [InlineData("loop", 0, 3)]
    [InlineData("music", 11, 3)] // over the seam of the loop after 12 s
    public void A_tone_keeps_level_pitch_and_curve(string cue, double start, double seconds)
    {
        using var sounds = Tone.Play(out _, cue, prepare: player => player.StartSeconds = start);
        Heard.From(sounds, .02); // the quick rise of a sound that begins in its middle
        var heard = Heard.From(sounds, seconds);

        Assert.Equal(ToneLevel, heard.Level(), .01);
        // Crossings are counted whole: over .9 s one more or less shifts the pitch by 1 / .9,
        // about 1.1, which the tolerance of 2 allows.
        Assert.Equal(441, heard.Pitch(0, seconds), 2.0);
        Assert.InRange(heard.SharpestBend(), 0, NoBend);
    }

    [Fact]
    public void A_faster_tempo_keeps_the_pitch()
    {
        var sheet = Tone.Sheet("kitchen", "Env", writer =>
            writer.Add(new Cue("once") { Waves = [writer.Store(Tone.Short)], Variables = [new("timeStretch", CueControl.Tempo, 1, 1.5f)] }));
        // At 1 the variable gives a tempo of 1.5, so the second of sound is over after 1 / 1.5 =
        // .667 s. Hence the tone is measured up to .6 s and silence from .7 s.
        using var sounds = Tone.Play(out var playback, "once", sheet);
        sounds.SetVariable("timeStretch", 1);
        var heard = Heard.From(sounds, .8);

        Assert.Equal(441, heard.Pitch(0, .6), 4.0);
        Assert.Equal(ToneLevel, heard.Level(0, .6), .02);
        Assert.Equal(0, heard.Level(.7, .8), .001);
        // The position counts seconds of the sound and not of the clock, so it ends at 1 although
        // only .667 s went by.
        Assert.Equal(1, playback.Position, .001);
    }

    [Fact]
    public void Volumes_change_what_sounds_without_a_click()
    {
        using var sounds = Tone.Play(out _, "loop", Tone.Sheet(category: "Env"));
        Heard.From(sounds, .1);
        sounds.Mixer["Env"].Volume = .25f;
        sounds.Mixer["Bgm"].Volume = 0;
        var heard = Heard.From(sounds, .5);

        // The first tenth is left out because the volume glides there; the bend below is taken
        // over the whole, glide included. Setting "Bgm" to 0 must leave a tone of "Env" alone.
        Assert.Equal(ToneLevel / 4, heard.Level(.1), .005);
        Assert.InRange(heard.SharpestBend(), 0, NoBend);
    }

    [Fact]
    public void Music_steps_back_for_a_jingle_and_returns_without_a_click()
    {
        using var sounds = Tone.Play(out _, "loop", Tone.Sheet(category: "Bgm"));
        sounds.Mixer["Bgm"].GiveWayTo(sounds.Mixer["Me"], .25f);
        // A gain of .001 makes the jingle itself all but silent, so the levels below are those of
        // the music alone.
        sounds.Sheets.Add(Tone.Sheet("jingles", "Me", writer => writer.Add(new Cue("jingle") { Waves = [writer.Store(Tone.Short)], Gain = .001f })));
        Assert.Equal(ToneLevel, Heard.From(sounds, .2).Level(), .01);
        new CuePlayer(sounds).Prepare("jingles", "jingle")!.Start();
        var heard = Heard.From(sounds, 2);

        // The jingle lasts 1 s: until then the music is at a quarter, and by 1.7 s it must be back
        // at its full level.
        Assert.Equal(ToneLevel / 4, heard.Level(.1, 1), .005);
        Assert.Equal(ToneLevel, heard.Level(1.7), .01);
        Assert.InRange(heard.SharpestBend(), 0, NoBend);
    }

    [Fact]
    public void Effects_dull_and_echo_only_the_categories_they_are_meant_for()
    {
        using var sounds = Tone.Play(out var playback, "loop");
        sounds.Mixer.Effects = new EffectSetting(LowPass: 2000, EchoSeconds: .3f, EchoGain: .5f, Sends: new() { ["Se"] = .5f });
        Heard.From(sounds, .5);
        playback.Stop(atOnce: true);
        var echo = Heard.From(sounds, 1);
        // The tone has stopped, so only echoes are left. They come .3 s apart: the first window
        // hears the first repeat, the second window, .3 s later, a weaker one.
        Assert.InRange(echo.Level(.1, .25), .05, .2);
        Assert.InRange(echo.Level(.4, .55), .02, echo.Level(.1, .25) * .7);

        sounds.Mixer.Effects = new EffectSetting(LowPass: 2000, Sends: new() { ["Voice"] = 1 });
        Assert.Equal(0, Heard.From(sounds, 1).Level(.5), .001);
    }

    [Fact]
    public void Many_loud_sounds_stay_below_the_full_level_and_cost_no_memory()
    {
        var sheet = Tone.Sheet();
        using var sounds = Tone.Play(out _, "loop", sheet);
        var player = new CuePlayer(sounds);
        for (var i = 0; i < 30; i++) player.Prepare(sheet.Name, "loop")!.Start();
        // Two channels share the array, so it holds a tenth of a second. It is made outside the
        // measured call, which must allocate nothing.
        var samples = new float[Mixer.Rate / 5];
        Assert.Equal(0, Allocations.Of(() => sounds.Mixer.Mix(samples)));
        // Together 31 tones with a peak of .5 would reach 15.5; the mixer has to hold them just
        // below 1.
        Assert.InRange(samples.Max(), .9f, 1);
    }
}
