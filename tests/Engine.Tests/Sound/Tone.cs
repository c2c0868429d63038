using System.Reflection;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Tests.Sound;

/// <summary>Sine tones of 441 Hz and half the full level, and sheets made of them: exactly a hundred samples a wave.</summary>
static class Tone
{
    public const int Rate = 44100;
    public const int LongSamples = 12 * Rate;

    /// <summary>One second, one channel.</summary>
    public static byte[] Short { get; } = Read("tone.ogg");
    /// <summary>Twelve seconds: long enough to be decoded while it plays.</summary>
    public static byte[] Long { get; } = Read("long-tone.ogg");

    static byte[] Read(string name)
    {
        using var stream = Assembly.GetExecutingAssembly().GetManifestResourceStream(name)!;
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    public static CueSheet Sheet(string name, string category, Action<CueSheetWriter> fill)
    {
        var writer = new CueSheetWriter(category);
        fill(writer);
        return CueSheetFile.Read(name, writer.Write());
    }

    /// <summary>Cues "once" (1 s), "loop" (a quarter second that goes round), "music" (12 s that go round) and "stop".</summary>
    public static CueSheet Sheet(string name = "tones", string category = "Se") => Sheet(name, category, writer =>
    {
        writer.Add(new Cue("once") { Waves = [writer.Store(Short)] });
        writer.Add(new Cue("loop") { Waves = [writer.Store(Short, loopStart: 11000, loopEnd: 22000)] });
        writer.Add(new Cue("music") { Waves = [writer.Store(Long, loopEnd: LongSamples)], ReleaseSeconds = .2f });
        writer.Add(new Cue("stop") { Stops = ["loop", "music"], StopSeconds = .5f });
    });

    public static SoundSystem Play(out Playback playback, string cue, CueSheet? sheet = null, Action<CuePlayer>? prepare = null)
    {
        var sounds = new SoundSystem();
        sheet ??= Sheet();
        sounds.Sheets.Add(sheet);
        var player = new CuePlayer(sounds);
        prepare?.Invoke(player);
        playback = player.Prepare(sheet.Name, cue)!;
        playback.Start();
        return sounds;
    }
}
