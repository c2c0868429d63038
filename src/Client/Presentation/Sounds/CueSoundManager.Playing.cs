using Hidamari.Engine.Logging;
using Hidamari.Engine.Sound;

namespace Hidamari.Client.Presentation.Sounds;

public sealed partial class CueSoundManager
{
    const string NoSoundData = "指定サウンド情報がNullです", Ended = "SoundManagerの破棄によって、処理を中断しました。";

    readonly Dictionary<CueSoundCategory, List<CueSoundPlayerData>> soundPlayerDataList = [];

    internal Task<CueSoundPlayerData?> Prepare(CueSoundData? soundData, long startTimeMs = 0) => PrepareCore(soundData, asSync: false, startTimeMs);
    internal Task<CueSoundPlayerData?> PrepareAsSynced(CueSoundData? soundData, long startTimeMs) => PrepareCore(soundData, asSync: true, startTimeMs);

    /// <summary>Ends when the sound is over; for music when it has started.</summary>
    public Task Play(CueSoundData? soundData) => PlayCore(soundData, asSync: false);
    public Task PlayAsSynced(CueSoundData? soundData) => PlayCore(soundData, asSync: true);

    /// <summary>None for music, which has no entry, and for a cue that does not exist.</summary>
    async Task<CueSoundPlayerData?> PrepareCore(CueSoundData? soundData, bool asSync, long startTimeMs)
    {
        if (soundData == null)
        {
            Log.Info(NoSoundData);
            return null;
        }
        if (soundData.Category == CueSoundCategory.Bgm)
        {
            if (asSync) Log.Warning("BGMカテゴリはPrepareAsSynced非対応です。");
            (BgmSource.SheetName, BgmSource.CueName) = (soundData.CueSheetName, soundData.CueName);
            return null;
        }

        if (Start(GetPlayer(asSync), soundData, startTimeMs) is not { } playback) return null;
        await WaitUntil(() => playback.State != PlaybackState.Preparing, Ended);
        var entry = new CueSoundPlayerData(soundData, playback);
        if (!soundPlayerDataList.TryGetValue(soundData.Category, out var entries)) soundPlayerDataList.Add(soundData.Category, entries = []);
        entries.Add(entry);
        return entry;
    }

    Playback? Start(CuePlayer on, CueSoundData soundData, long startTimeMs)
    {
        switch (soundData.SettingType)
        {
            case CueSoundSettingType.Selector:
                on.ClearLabels();
                on.SetLabel(soundData.Selector, soundData.SelectorLabel);
                break;
            case CueSoundSettingType.GameVariable:
                Sounds.SetVariable(soundData.GameVariable, soundData.GameVariableValue);
                break;
        }
        on.StartSeconds = startTimeMs / 1000.0;
        return on.Prepare(soundData.CueSheetName, soundData.CueName);
    }

    async Task PlayCore(CueSoundData? soundData, bool asSync)
    {
        if (soundData == null)
        {
            Log.Info(NoSoundData);
            return;
        }
        if (soundData.Category == CueSoundCategory.Bgm)
        {
            if (BgmSource.SheetName != soundData.CueSheetName || BgmSource.CueName != soundData.CueName) await PrepareCore(soundData, asSync, 0);
            BgmSource.Play();
            return;
        }

        // An equal sound that is there already is used as it is: nothing sounds twice unless its key differs.
        var entry = GetSoundPlayerData(soundData) ?? await PrepareCore(soundData, asSync, 0);
        if (entry == null)
        {
            Log.Info("指定サウンド情報の音源がないため再生に失敗しました。");
            return;
        }
        entry.Playback.Start();
        await WaitUntil(() => entry.Playback.State == PlaybackState.Over, Ended);
        RemoveSoundPlayerData(entry);
    }

    CueSoundPlayerData? GetSoundPlayerData(CueSoundData? findSoundData)
    {
        if (findSoundData == null) Log.Info(NoSoundData);
        return findSoundData != null && soundPlayerDataList.TryGetValue(findSoundData.Category, out var entries)
            ? entries.Find(entry => entry.IsEqualSoundData(findSoundData))
            : null;
    }

    void RemoveSoundPlayerData(CueSoundPlayerData target)
    {
        target.Dispose();
        if (soundPlayerDataList.TryGetValue(target.SoundData.Category, out var entries)) entries.Remove(target);
    }

    void FinalizeAllSoundPlayerData()
    {
        var all = soundPlayerDataList.Values.SelectMany(entries => entries).ToArray();
        soundPlayerDataList.Clear();
        foreach (var entry in all) entry.Dispose();
    }
}
