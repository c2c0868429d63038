using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Sound;

/// <summary>
/// All sound of the program, for the thread of the frame loop. What changes shows, and events are raised, only in
/// <see cref="Update"/>; no other thread ever calls the program.
/// </summary>
public sealed class SoundSystem : IDisposable
{
    /// <summary>Seconds after which a sound card that was not there, since it still woke, is looked for again. Each look stops some frames, so the next one takes twice as long to come.</summary>
    const int FirstLook = 3;

    static readonly ConditionalWeakTable<World, SoundSystem> all = [];

    readonly Dictionary<string, float> variables = [];
    readonly List<Playback> playbacks = [];
    DecodingThread? decoding;
    SoundDevice? device;
    double untilLook, nextLook;
    SoundSettings settings = new();
    double unplayed;

    /// <param name="folder">Where relative paths begin.</param>
    public SoundSystem(string folder = "") => Sheets = new CueSheets(folder);

    /// <summary>The sounds of a frame loop, which moves them on. They are silent until <see cref="OpenDevice"/>.</summary>
    public static SoundSystem Of(World world) => all.GetValue(world, static world =>
    {
        var sounds = new SoundSystem(AppFacts.ShippedPath);
        world.Every(FramePhase.Begin, () => sounds.Update(world.Clock.RealDelta));
        AppLife.Of(world).Paused += () => sounds.IsSuspended = true;
        AppLife.Of(world).Resumed += () => sounds.IsSuspended = false;
        return sounds;
    });

    public Mixer Mixer { get; } = new();
    public CueSheets Sheets { get; }

    /// <summary>Takes down what a simulated run would let the player hear.</summary>
    public SoundRecording? Recording { get; set; }

    /// <summary>A cue that sounds has reached one of its marks.</summary>
    public event Action<CueMark>? Marked;

    /// <summary>Runs in real time on a device. Otherwise, as in simulated runs, sounds last as long as they should by the time given to
    /// <see cref="Update"/>, and <see cref="Sound.Mixer.Mix"/> can be called by hand.</summary>
    public bool IsAudible => device != null;

    /// <summary>From now on the player hears what starts. Without a sound card the game runs on, silently.</summary>
    public void OpenDevice()
    {
        if (device == null) Connect();
        if (device == null) return;
        decoding ??= new DecodingThread();
        Sheets.LoadsInBackground = true;
    }

    /// <summary>Stands still with all its sounds, as when the window is minimised. Its device is closed, or it would go on waking the machine.</summary>
    public bool IsSuspended
    {
        get;
        set
        {
            if (decoding == null || value == field) return;
            field = value;
            device?.Dispose();
            device = null;
            if (!value) Connect();
            decoding.IsResting = value;
        }
    }

    void Connect()
    {
        device = SoundDevice.TryOpen(Mixer);
        untilLook = nextLook = FirstLook;
        if (device?.Obstacle is { } obstacle) Log.Warning($"No sound card can be used ({obstacle}). The game plays silently.");
    }

    void LookForCard(double seconds)
    {
        untilLook -= seconds;
        if (untilLook > 0) return;
        untilLook = nextLook *= 2;
        device!.Dispose();
        device = SoundDevice.TryOpen(Mixer);
        if (device is { Obstacle: null }) Log.Info("There is a sound card again.");
    }

    /// <summary>Once a frame, with the real time since the last.</summary>
    public void Update(double seconds)
    {
        Sheets.TakeLoaded();
        if (device == null) PassSilently(seconds);
        else if (device.Obstacle != null) LookForCard(seconds);
        for (var i = 0; i < playbacks.Count; i++) playbacks[i].Update(Marked);
        for (var i = playbacks.Count - 1; i >= 0; i--)
        {
            if (playbacks[i].State != PlaybackState.Over) continue;
            var over = playbacks[i];
            playbacks.RemoveAt(i);
            over.Finish();
        }
    }

    void PassSilently(double seconds)
    {
        unplayed += seconds * Mixer.Rate;
        var samples = (int)unplayed;
        unplayed -= samples;
        if (Recording != null) Recording.GoOn(samples);
        else if (samples > 0) Mixer.Skip(samples);
    }

    /// <summary>What still sounds from the sheet ends kindly; a fade under way plays out.</summary>
    public void RemoveSheet(string name)
    {
        Sheets.Remove(name);
        foreach (var playback in playbacks)
            if (playback.Sheet.Name == name) playback.Stop();
    }

    /// <summary>A number that cues may follow, also those that sound already.</summary>
    public void SetVariable(string name, float value)
    {
        variables[name] = value;
        foreach (var playback in playbacks) playback.FollowVariables();
    }

    public float? GetVariable(string name) => variables.TryGetValue(name, out var value) ? value : null;

    /// <exception cref="InvalidDataException">The file is no such file.</exception>
    public void Configure(string path) => settings = SoundSettings.Read(File.ReadAllBytes(Path.Combine(Sheets.Folder, path)));

    /// <summary>Takes effects from the configuration; none for a dry sound.</summary>
    public void UseEffects(string? name)
    {
        if (name != null && !settings.Effects.ContainsKey(name)) Log.Warning($"There is no sound effect setting {name}.");
        Mixer.Effects = name == null ? EffectSetting.None : settings.Effects.GetValueOrDefault(name, EffectSetting.None);
    }

    internal Playback? Prepare(string sheetName, string cueName, CuePlayer player)
    {
        if (Sheets.Find(sheetName) is { } sheet) return Prepare(sheet, cueName, player);
        Log.Info($"There are no sounds {sheetName}.");
        return null;
    }

    internal Playback? Prepare(CueSheet sheet, string cueName, CuePlayer player)
    {
        if (sheet.Find(cueName) is not { } cue)
        {
            Log.Info($"There is no sound {cueName} in {sheet.Name}.");
            return null;
        }
        var playback = new Playback(this, player, sheet, cue);
        playbacks.Add(playback);
        return playback;
    }

    /// <summary>None for a cue that only ends others.</summary>
    internal Voice? MakeVoice(Playback playback, double startSeconds)
    {
        var (sheet, cue) = (playback.Sheet, playback.Cue);
        if (sheet.Choose(cue, playback.Player.Labels) is not { } wave) return null;
        var start = (int)Math.Clamp(startSeconds * wave.Rate, 0, wave.End - 1);
        var canStretch = cue.Variables.Any(variable => variable.Control == CueControl.Tempo);
        return new Voice(WaveReader.Open(sheet.WaveOf(wave), decoding, start), wave, Mixer[sheet.Category], canStretch, start);
    }

    /// <summary>The last loop of the player that still fades.</summary>
    internal Playback? FindLeaving(CuePlayer player) => playbacks.FindLast(playback => playback.Player == player && playback.IsLeaving);

    internal void StopOthers(Playback starting)
    {
        foreach (var playback in playbacks)
            if (playback != starting && playback.Sheet.Name == starting.Sheet.Name && starting.Cue.Stops.Contains(playback.Cue.Name))
                playback.FadeOut(starting.Cue.StopSeconds);
    }

    internal void StopAll(CuePlayer player, bool atOnce)
    {
        foreach (var playback in playbacks)
            if (playback.Player == player) playback.Stop(atOnce);
    }

    internal void FollowVariables(CuePlayer player)
    {
        foreach (var playback in playbacks)
            if (playback.Player == player) playback.FollowVariables();
    }

    public void Dispose()
    {
        device?.Dispose();
        foreach (var playback in playbacks.ToArray()) playback.Finish();
        playbacks.Clear();
        decoding?.Dispose();
        (device, decoding) = (null, null);
    }
}
