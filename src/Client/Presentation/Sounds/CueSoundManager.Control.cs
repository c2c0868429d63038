using Hidamari.Engine.Logging;
using Hidamari.Engine.Sound;

namespace Hidamari.Client.Presentation.Sounds;

public sealed partial class CueSoundManager
{
    public void Stop(CueSoundData? soundData, bool ignoresReleaseTime = false)
    {
        if (soundData == null) Log.Info(NoSoundData);
        else if (soundData.Category == CueSoundCategory.Bgm) StopBgm();
        else if (GetSoundPlayerData(soundData) is not { } entry) Log.Info("指定されたサウンド情報の音源がないため、停止できません。");
        else if (TryStop(entry, ignoresReleaseTime)) RemoveSoundPlayerData(entry);
    }

    public void StopWithCategory(CueSoundCategory category, bool ignoresReleaseTime = false)
    {
        if (category == CueSoundCategory.Bgm) StopBgm();
        else if (EntriesOf(category, "停止できません。") is { } entries)
            foreach (var stopped in entries.Where(entry => TryStop(entry, ignoresReleaseTime)).ToArray()) RemoveSoundPlayerData(stopped);
    }

    void StopBgm()
    {
        if (BgmSource.State == CueSourceState.Playing) BgmSource.Stop();
        else Log.Info($"再生中ではないため停止できません。現在のステータス：{BgmSource.State}");
    }

    static bool TryStop(CueSoundPlayerData entry, bool ignoresReleaseTime)
    {
        if (entry.Playback.State != PlaybackState.Playing)
        {
            Log.Info($"再生中ではないため停止できません。現在のステータス：{entry.Playback.State}");
            return false;
        }
        entry.Playback.Stop(ignoresReleaseTime);
        return true;
    }

    public void Pause(CueSoundData? soundData)
    {
        if (soundData == null) Log.Info(NoSoundData);
        else if (soundData.Category == CueSoundCategory.Bgm) PauseBgm();
        else if (GetSoundPlayerData(soundData) is { } entry) Pause(entry);
        else Log.Info("指定されたサウンド情報の音源がないため、一時停止できません。");
    }

    public void PauseWithCategory(CueSoundCategory category)
    {
        if (category == CueSoundCategory.Bgm) PauseBgm();
        else EntriesOf(category, "一時停止できません。")?.ForEach(Pause);
    }

    void PauseBgm()
    {
        if (!BgmSource.IsPaused && BgmSource.State == CueSourceState.Playing) BgmSource.IsPaused = true;
        else LogNotPaused(BgmSource.IsPaused, BgmSource.State.ToString());
    }

    static void Pause(CueSoundPlayerData entry)
    {
        var playback = entry.Playback;
        if (playback is { IsPaused: false, State: PlaybackState.Playing }) playback.Pause();
        else LogNotPaused(playback.IsPaused, playback.State.ToString());
    }

    static void LogNotPaused(bool isPaused, string state) => Log.Info($"ボーズ中：{isPaused}、または、再生中ではないため一時停止できません。現在のステータス：{state}");

    public void Resume(CueSoundData? soundData)
    {
        if (soundData == null) Log.Info(NoSoundData);
        else if (soundData.Category == CueSoundCategory.Bgm) ResumeBgm();
        else if (GetSoundPlayerData(soundData) is { } entry) Resume(entry);
        else Log.Info("指定されたサウンド情報の音源がないため、一時停止解除できません。");
    }

    public void ResumeWithCategory(CueSoundCategory category)
    {
        if (category == CueSoundCategory.Bgm) ResumeBgm();
        else EntriesOf(category, "解除できません。")?.ForEach(Resume);
    }

    void ResumeBgm()
    {
        if (BgmSource.IsPaused) BgmSource.IsPaused = false;
        else Log.Info("指定カテゴリー：Bgm音源が一時停止中ではなかっため、解除できません。");
    }

    static void Resume(CueSoundPlayerData entry)
    {
        if (entry.Playback.IsPaused) entry.Playback.Resume();
        else Log.Info($"指定音源：{entry.SoundData.CueName}が一時停止ではなかったため、解除できません。");
    }

    List<CueSoundPlayerData>? EntriesOf(CueSoundCategory category, string refusal)
    {
        if (soundPlayerDataList.TryGetValue(category, out var entries)) return entries;
        Log.Info($"指定カテゴリー：{category}音源がないため、{refusal}");
        return null;
    }

    public CueSoundStatus GetStatus(CueSoundData? soundData)
    {
        if (soundData == null)
        {
            Log.Info(NoSoundData);
            return CueSoundStatus.Error;
        }
        if (soundData.Category == CueSoundCategory.Bgm)
            return BgmSource.IsPaused ? CueSoundStatus.Pause : BgmSource.State switch
            {
                CueSourceState.Preparing => CueSoundStatus.Prep,
                CueSourceState.Playing => CueSoundStatus.Playing,
                _ => CueSoundStatus.Completed,
            };

        var entry = GetSoundPlayerData(soundData);
        if (entry != null)
            return entry.Playback.IsPaused ? CueSoundStatus.Pause : entry.Playback.State switch
            {
                PlaybackState.Preparing => CueSoundStatus.Prep,
                PlaybackState.Playing => CueSoundStatus.Playing,
                _ => CueSoundStatus.Completed,
            };
        Log.Info(soundPlayerDataList.ContainsKey(soundData.Category) ? "指定されたサウンド情報の音源がありません。" : "指定されたカテゴリー音源がありません。");
        return CueSoundStatus.Completed;
    }

    /// <summary>None for a sound that was not prepared, and for music.</summary>
    public ISoundStatusAccessor? CreateSoundStatusAccessor(CueSoundData? requestData)
    {
        if (GetSoundPlayerData(requestData) is { } entry) return new CueSoundStatusAccessor(this, entry);
        Log.Info("指定されたサウンド情報の音源がないため、情報提供ができません。");
        return null;
    }
}
