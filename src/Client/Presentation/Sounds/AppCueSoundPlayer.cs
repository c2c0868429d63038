using System.Runtime.CompilerServices;

namespace Hidamari.Client.Presentation.Sounds;

/// <summary>The sounds of the whole process, with a volume for each category that others can follow, and the music that plays.</summary>
public sealed class AppCueSoundPlayer : ICueSoundPlayer
{
    static readonly ConditionalWeakTable<World, AppCueSoundPlayer> all = [];

    readonly Dictionary<CueSoundCategory, ReactiveProperty<float>> categoryVolumes =
        Enum.GetValues<CueSoundCategory>().ToDictionary(category => category, _ => new ReactiveProperty<float>(1));
    CueSoundPlayer? cueSoundPlayer;

    /// <summary>One for as long as the game runs, also when it returns to its first scene.</summary>
    public static AppCueSoundPlayer Instance => all.GetValue(World.Current, static _ => new());

    CueSoundPlayer Player => cueSoundPlayer ?? throw new InvalidOperationException("The sounds are not set up yet.");

    /// <summary>The track that plays, whichever screen started it, and the key that holds its sheet.</summary>
    internal CueSoundData? CurrentBgmData { get; set; }
    internal CueSoundKey CurrentBgmSoundKey { get; set; }

    public void Initialize(CueSoundPlayer player) => cueSoundPlayer = player;

    public ReadOnlyReactiveProperty<float> GetCategoryVolumeAsReactiveProperty(CueSoundCategory category) => categoryVolumes[category];

    public void SetVolumeWithCategory(CueSoundCategory category, float volume)
    {
        categoryVolumes[category].Value = volume;
        Player.SetVolumeWithCategory(category, volume);
    }

    public float GetVolumeWithCategory(CueSoundCategory category) => categoryVolumes[category].Value;

    public Task Prepare(CueSoundData data) => Player.Prepare(data);
    public Task Prepare(CueSoundData data, long startTimeMs) => Player.Prepare(data, startTimeMs);
    public Task PrepareAsSynced(CueSoundData data, long startTimeMs) => Player.PrepareAsSynced(data, startTimeMs);
    public Task Play(CueSoundData data) => Player.Play(data);
    public Task PlayAsSynced(CueSoundData data) => Player.PlayAsSynced(data);
    public void Stop(CueSoundData data, bool ignoresReleaseTime = false) => Player.Stop(data, ignoresReleaseTime);
    public void StopWithCategory(CueSoundCategory category, bool ignoresReleaseTime = false) => Player.StopWithCategory(category, ignoresReleaseTime);
    public void Pause(CueSoundData data) => Player.Pause(data);
    public void PauseWithCategory(CueSoundCategory category) => Player.PauseWithCategory(category);
    public void Resume(CueSoundData data) => Player.Resume(data);
    public void ResumeWithCategory(CueSoundCategory category) => Player.ResumeWithCategory(category);
    public CueSoundStatus GetStatus(CueSoundData data) => Player.GetStatus(data);
    public ISoundStatusAccessor? CreateSoundStatusAccessor(CueSoundData requestData) => Player.CreateSoundStatusAccessor(requestData);
    public CueSoundKey CreateCueSoundKey() => Player.CreateCueSoundKey();
    public Task RegisterCueSheet(string resourcePath, string cueSheetName, string acbFilePath, string? awbFilePath, CueSoundKey key) =>
        Player.RegisterCueSheet(resourcePath, cueSheetName, acbFilePath, awbFilePath, key);
    public void CancelRegisterCueSheetWithKey(CueSoundKey key) => Player.CancelRegisterCueSheetWithKey(key);
    public void SetCallback(Action<string, uint> callback) => Player.SetCallback(callback);
    public string? GetSoundUserData(string cueSheetName, string cueName) => Player.GetSoundUserData(cueSheetName, cueName);
}
