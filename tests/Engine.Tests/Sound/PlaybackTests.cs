/*
 * Follows playbacks through their life: prepared, started, paused, stopped and over. Time passes
 * in two ways here, by SoundSystem.Update with a number of seconds or by mixing samples through
 * Heard.From, and the tests use whichever fits what they check. Positions, ends and marks are
 * mostly checked by updates alone, fades by the samples. CuePlayer prepares separate playbacks
 * that may sound together, whereas CueSource replaces its sound with each Play. The cues "once",
 * "loop", "music" and "stop" come from Tone.Sheet unless a test fills its own.
 */
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Tests.Sound;

public class PlaybackTests
{
    const double Frame = 1 / 60.0;

    /// <summary>
    /// Counts the time in whole frames, so a result can be off by about 1/60 s and the tolerances
    /// must be wider than that. A sound that does not end gives about the longest time instead of
    /// hanging the test.
    /// </summary>
    static double SecondsUntilOver(SoundSystem sounds, Playback playback, double longest = 20)
    {
        var seconds = 0.0;
        for (; playback.State != PlaybackState.Over && seconds < longest; seconds += Frame) sounds.Update(Frame);
        return seconds;
    }

    /// <summary>
    /// The expected time is what is left of the one second, divided by the tempo: 1 - .75 = .25 at
    /// tempo 1, and 1 / 1.5 = .667 with timeStretch at 1.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(.75, 0, .25)]
    [InlineData(0, 1, .667)]
    public void A_sound_lasts_its_length_by_the_clock_of_the_run(double start, float timeStretch, double expected)
    {
        var sheet = Tone.Sheet("steps", "Se", writer =>
            writer.Add(new Cue("once") { Waves = [writer.Store(Tone.Short)], Variables = [new("timeStretch", CueControl.Tempo, 1, 1.5f)] }));
        using var sounds = new SoundSystem();
        sounds.Sheets.Add(sheet);
        sounds.SetVariable("timeStretch", timeStretch);
        var playback = new CuePlayer(sounds) { StartSeconds = start }.Prepare("steps", "once")!;
        var ends = 0;
        playback.Ended += () => ends++;

        for (var i = 0; i < 60; i++) sounds.Update(Frame);
        // A prepared playback already counts as Playing, but a second of updates leaves it at its
        // start position until Start is called.
        Assert.Equal((PlaybackState.Playing, start), (playback.State, playback.Position));

        playback.Start();
        Assert.Equal(expected, SecondsUntilOver(sounds, playback), .03);
        // One update past the end, to show that Ended is not raised again.
        sounds.Update(Frame);
        Assert.Equal(1, ends);
        Assert.Equal(1, playback.Position, .001);
    }

    [Fact]
    public void A_paused_sound_stands_still_and_a_prepared_one_waits_for_its_start()
    {
        using var sounds = Tone.Play(out var playback, "music");
        sounds.Update(1);
        playback.Pause();
        sounds.Update(5);
        Assert.Equal((1, true), (playback.Position, playback.IsPaused));
        // Start does not lift a pause: five more seconds pass and the position stays at 1. Only
        // Resume moves it on.
        playback.Start();
        sounds.Update(5);
        Assert.Equal(1, playback.Position);
        playback.Resume();
        sounds.Update(12);
        Assert.Equal(1, playback.Position, .001); // once round

        var prepared = new CuePlayer(sounds).Prepare("tones", "once")!;
        // The other way round, Resume is no Start: a prepared playback stays at 0.
        prepared.Resume();
        sounds.Update(.5);
        Assert.Equal(0, prepared.Position);
    }

    /// <summary>
    /// The .2 s are the ReleaseSeconds of "music". Stopping at once still gets .01 s, for a cut
    /// without any fade would click.
    /// </summary>
    [Theory]
    [InlineData(false, .2)]
    [InlineData(true, .01)]
    public void Stopping_fades_over_the_release_or_ends_at_once(bool atOnce, double fade)
    {
        using var sounds = Tone.Play(out var playback, "music");
        Heard.From(sounds, .1);
        playback.Stop(atOnce);
        var heard = Heard.From(sounds, .5);

        Assert.InRange(heard.SharpestBend(), 0, .01);
        if (!atOnce) Assert.InRange(heard.Level(0, fade / 2), .1, .34);
        Assert.Equal(0, heard.Level(fade + .01), 1e-6);
        // The samples are already silent; an update, even of no time, comes before the state is
        // read.
        sounds.Update(0);
        Assert.Equal(PlaybackState.Over, playback.State);
    }

    [Fact]
    public void A_cue_that_stops_others_fades_them_out_and_is_over_itself()
    {
        using var sounds = Tone.Play(out var music, "music");
        var player = new CuePlayer(sounds);
        var untouched = player.Prepare("tones", "once")!;
        untouched.Start();
        var stop = player.Prepare("tones", "stop")!;
        sounds.Update(Frame);
        // A cue without waves has no length that could run out, so it stays Playing until it is
        // started, and is over with the next update.
        Assert.Equal(PlaybackState.Playing, stop.State);

        stop.Start();
        sounds.Update(Frame);
        Assert.Equal(PlaybackState.Over, stop.State);
        sounds.RemoveSheet("tones"); // as whoever stops the music does next: the fade plays out
        untouched.Stop(atOnce: true);
        // The .5 s are the StopSeconds of the cue "stop", which go before the .2 s release of the
        // music itself. One frame of the fade has already passed in the update above, which the
        // tolerance covers.
        Assert.Equal(.5, SecondsUntilOver(sounds, music), .04);
    }

    [Fact]
    public void Removing_a_sheet_ends_its_loops_and_the_next_request_gives_nothing()
    {
        using var sounds = Tone.Play(out var loop, "loop");
        sounds.RemoveSheet("tones");
        // Left alone, the loop would run into the limit of 20 s.
        Assert.InRange(SecondsUntilOver(sounds, loop), 0, .1);
        using var player = new CuePlayer(sounds);
        Assert.Null(player.Prepare("tones", "loop"));
    }

    [Fact]
    public void A_source_plays_one_sound_at_a_time_and_keeps_playing_when_the_next_is_missing()
    {
        using var sounds = new SoundSystem();
        sounds.Sheets.Add(Tone.Sheet("day", "Bgm"));
        sounds.Sheets.Add(Tone.Sheet("night", "Bgm"));
        using var source = new CueSource(sounds) { SheetName = "day", CueName = "music" };
        Assert.Equal(CueSourceState.Stopped, source.State);
        source.Play();
        Heard.From(sounds, 1);

        // A request that cannot be met must leave the running music alone, so the state stays
        // Playing.
        source.SheetName = "missing";
        source.Play();
        Assert.Equal(CueSourceState.Playing, source.State);

        source.SheetName = "night";
        source.Play();
        // Skips the change from one sheet to the other, with the .2 s release of the first music.
        Heard.From(sounds, .3);
        Assert.Equal(.3535, Heard.From(sounds, .5).Level(), .01); // one tone, not two

        source.Volume = .5f;
        source.IsPaused = true;
        Assert.True(source.IsPaused);
        Heard.From(sounds, .1);
        Assert.Equal(0, Heard.From(sounds, .1).Level());
        source.IsPaused = false;
        // Half the volume gives half of .3535. The first tenth is skipped because the sound rises
        // again after the pause.
        Assert.Equal(.1768, Heard.From(sounds, .5).Level(.1), .005);

        source.CueName = "once";
        source.Play();
        sounds.Update(1.1);
        Assert.Equal(CueSourceState.Ended, source.State);
    }

    [Fact]
    public void Music_waits_until_little_is_left_of_the_last_also_when_one_between_was_never_heard()
    {
        using var sounds = new SoundSystem();
        sounds.Sheets.Add(Tone.Sheet());
        using var source = new CueSource(sounds) { SheetName = "tones" };
        // Only the two "music" cues are followed by mixing, so "stop" and "loop" are replaced
        // before a sample of them is heard. "stop" still fades the first music over its .5 s, of
        // which .25 s have passed when the level is taken. Had the last music begun at once, the
        // level would be far above .15.
        foreach (var cue in new[] { "music", "stop", "loop", "music" })
        {
            source.CueName = cue;
            source.Play();
            if (cue == "music") Heard.From(sounds, .25);
        }
        Assert.InRange(Heard.From(sounds, .02).Level(), .01, .15); // the end of the first alone, after half of its fade
        Assert.Equal(.3535, Heard.From(sounds, .6).Level(.4), .01);
    }

    [Fact]
    public void Waves_are_chosen_by_label_or_take_turns()
    {
        var sheet = Tone.Sheet("steps", "Se", writer =>
        {
            CueWave[] waves = [writer.Store(Tone.Short, 100, label: "wood"), writer.Store(Tone.Short, 200, label: "stone")];
            writer.Add(new Cue("chosen") { Selector = "floor", Waves = waves });
            writer.Add(new Cue("in turn") { Waves = waves });
        });
        using var sounds = new SoundSystem();
        sounds.Sheets.Add(sheet);
        using var player = new CuePlayer(sounds);
        // Each call prepares a new playback and so takes the next turn. Length is in seconds;
        // times the rate it gives back the 100 or 200 samples stored.
        double Length(string cue) => player.Prepare("steps", cue)!.Length * Tone.Rate;

        Assert.Equal([100, 200, 100], [Length("in turn"), Length("in turn"), Length("in turn")]);
        // While no label is set for the selector, the first wave is taken.
        Assert.Equal(100, Length("chosen"));
        player.SetLabel("floor", "stone");
        Assert.Equal([200, 200], [Length("chosen"), Length("chosen")]);
    }

    [Fact]
    public void A_loop_of_several_waves_changes_them_after_each_round()
    {
        var sheet = Tone.Sheet("day", "Bgm", writer => writer.Add(new Cue("music")
        {
            Waves = [writer.Store(Tone.Long, loopEnd: Tone.LongSamples), writer.Store(Tone.Short, loopEnd: 22000)],
        }));
        using var sounds = Tone.Play(out var music, "music", sheet);
        var lengths = new List<double>();
        // In 24 s the waves change twice: after 12 s to the short one, whose 22000 samples last
        // .499 s, and at about 12.5 s back to the long one, which runs until 24.5 s.
        for (var i = 0; i < 60 * 24; i++)
        {
            sounds.Update(Frame);
            if (lengths.Count == 0 || lengths[^1] != music.Length) lengths.Add(music.Length);
        }
        Assert.Equal([12, .5, 12], lengths.Select(length => Math.Round(length, 1)));

        Heard.From(sounds, .2);
        Assert.Equal(.3535, Heard.From(sounds, .2).Level(), .01);
        music.Stop();
        Assert.Equal(0, Heard.From(sounds, 1).Level(.5));
    }

    [Fact]
    public void The_next_wave_begins_at_the_sample_at_which_a_round_is_over_however_long_the_frames_are()
    {
        const int Round = 22000;
        var sheet = Tone.Sheet("day", "Bgm", writer => writer.Add(new Cue("music") { Waves = [writer.Store(Tone.Short, loopEnd: Round), writer.Store(Tone.Long, loopEnd: Tone.LongSamples)] }));
        using var sounds = Tone.Play(out var music, "music", sheet);
        for (var i = 0; i < 3; i++) sounds.Update(.25);
        Assert.Equal(12, music.Length);
        // The round ends after 22000 / 44100 = .4989 s, inside the second frame, so the position
        // is .75 - .4989 = .2511. A wave that began only with the next frame would stand at .25,
        // 50 samples off, while one sample is allowed.
        Assert.Equal(.75 - (double)Round / Tone.Rate, music.Position, 1.0 / Tone.Rate);
    }

    [Fact]
    public void Marks_are_told_once_each_time_they_are_passed()
    {
        var sheet = Tone.Sheet("marked", "Bgm", writer => writer.Add(new Cue("loop")
        {
            Waves = [writer.Store(Tone.Long, loopEnd: Tone.LongSamples)],
            Marks = [new(0, "start", 1), new(6, "middle", 2)],
        }));
        using var sounds = Tone.Play(out _, "loop", sheet);
        var told = new List<uint>();
        sounds.Marked += mark => told.Add(mark.Id);
        // Twenty seconds of a 12 s loop pass the marks at 0, 6, 12 and 18 s. The first is told
        // although Start came before the subscription, since marks are told during updates.
        for (var i = 0; i < 60 * 20; i++) sounds.Update(Frame);
        Assert.Equal([1u, 2, 1, 2], told);
    }
}
