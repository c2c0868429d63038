using Hidamari.Engine.Logging;
using Hidamari.Engine.Sound;

namespace Hidamari.Client.Presentation.Sounds;

/// <summary>
/// All sounds of the game. Music comes from one source, one track at a time; every other sound is an entry of its category from its
/// preparation to its end. Requests that cannot be fulfilled only write a line to the log.
/// </summary>
public sealed partial class CueSoundManager : ComponentSingleton<CueSoundManager>
{
    readonly CancellationTokenSource ending = new();
    readonly Dictionary<CueSoundCategory, float> volumes = [];
    CueSource? bgmSource;
    CuePlayer? player, syncedPlayer;

    SoundSystem Sounds => SoundSystem.Of(World);

    CueSource BgmSource => bgmSource ??= new CueSource(Sounds);

    protected override void OnDestroy()
    {
        if (!IsInstance) return;
        ending.Cancel();
        BgmSource.Dispose();
        player?.Dispose();
        syncedPlayer?.Dispose();
        Sounds.UseEffects(null);
        FinalizeAllSoundPlayerData();
    }

    /// <summary>Sets up the mixer. May be called again, which ends what sounds.</summary>
    public void Initialized(string acfFileName, string resourceFilePath, string dspSettingName)
    {
        try { Sounds.Configure(Path.Combine(resourceFilePath, acfFileName)); }
        catch (Exception e) when (e is IOException or InvalidDataException) { Log.Warning($"The sound goes without its effects: {e.Message}"); }
        Sounds.UseEffects(dspSettingName);
        // The band makes room for a jingle and for whoever speaks.
        BusOf(CueSoundCategory.Bgm).GiveWayTo(BusOf(CueSoundCategory.Me), .35f);
        BusOf(CueSoundCategory.Bgm).GiveWayTo(BusOf(CueSoundCategory.Voice), .7f);
        // Whoever cheers is heard through the fanfare.
        BusOf(CueSoundCategory.Me).GiveWayTo(BusOf(CueSoundCategory.Voice), .5f);
        player?.Dispose();
        player = new CuePlayer(Sounds);
    }

    /// <summary>Synced sounds tell their position as exactly as others do here; they only keep choices of their own.</summary>
    CuePlayer GetPlayer(bool asSync) => asSync
        ? syncedPlayer ??= new CuePlayer(Sounds)
        : player ?? throw new InvalidOperationException("The sounds are not set up yet.");

    Bus BusOf(CueSoundCategory category) => Enum.IsDefined(category)
        ? Sounds.Mixer[category.ToString()]
        : throw new ArgumentException("指定されたカテゴリーは設定されていません。", nameof(category));

    public void SetVolumeWithCategory(CueSoundCategory category, float volume) => BusOf(category).Volume = SoundVolume.Gain(volumes[category] = volume);
    public float GetVolumeWithCategory(CueSoundCategory category) => volumes.GetValueOrDefault(category, 1);

    /// <summary>Each call adds a listener for good.</summary>
    public void SetCallback(Action<string, uint> callback) => Sounds.Marked += mark => callback(mark.Tag, mark.Id);

    public string? GetSoundUserData(string cueSheetName, string cueName) => Sounds.Sheets.Find(cueSheetName)?.Find(cueName)?.Text;

    /// <summary>Once a frame, until it holds or the manager ends.</summary>
    async Task WaitUntil(Func<bool> condition, string messageWhenEnded)
    {
        if (condition()) return;
        try { await World.Tasks.Until(condition, ending.Token); }
        catch (OperationCanceledException)
        {
            Log.Info(messageWhenEnded);
            throw;
        }
    }
}
