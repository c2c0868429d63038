/*
 * Holds the chosen settings, applies them and stores them. Volumes and graphics go through Save,
 * which keeps at most one background write running and repeats it while newer values have come in.
 * The language is written directly, as is needed before the restart that follows. Changing the
 * language and deleting the account both end in a message and a return to the first scene.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Account.Deletion;

namespace Hidamari.Game.Menus.Settings;

/// <summary>Each change is kept at once, so the next start finds it.</summary>
public sealed class SettingModel(
    ISceneController sceneController, IDialogManager dialogManager, GameSettingLocalSaveData saveData, IGlobalSettingsRepository globalSettings, ISoundPlayer soundPlayer)
{
    /// <summary>
    /// isChanged says that a value is newer than the last copy taken for writing, isSaving that the
    /// writing loop is running.
    /// </summary>
    bool isChanged, isSaving;

    public float BgmVolume { get; private set; } = saveData.GetBgmVolume();
    public float SeVolume { get; private set; } = saveData.GetSeVolume();
    public float VoiceVolume { get; private set; } = saveData.GetVoiceVolume();
    public bool IsSelectHighGraphics { get; private set; } = saveData.IsSelectHighGraphics();

    /// <summary>Pretty, or fast.</summary>
    public TabListModel Graphics { get; } = new(2, saveData.IsSelectHighGraphics() ? 0 : 1);

    public AssetLanguage Language { get; private set; } = globalSettings.LoadGlobalSettings().AssetSettings.Language;

    public void OnChangeBgmVolume(float volume)
    {
        BgmVolume = volume;
        // Bgm and Me share one slider, as Se and Env do below.
        Apply(volume, CueSoundCategory.Bgm, CueSoundCategory.Me);
    }

    public void OnChangeSeVolume(float volume)
    {
        SeVolume = volume;
        Apply(volume, CueSoundCategory.Se, CueSoundCategory.Env);
    }

    public void OnChangeVoiceVolume(float volume)
    {
        VoiceVolume = volume;
        Apply(volume, CueSoundCategory.Voice);
    }

    public void TrySe() => soundPlayer.Play(Se.Common.BuiltinOkButton);
    public void TryVoice() => soundPlayer.Play(Voice.Title.GetBuiltinGameStartVoice(Voice.Title.BuiltinCharacterIds[0]));

    void Apply(float volume, params ReadOnlySpan<CueSoundCategory> categories)
    {
        foreach (var category in categories) soundPlayer.SetVolumeWithCategory(category, volume);
        Save();
    }

    /// <summary>
    /// The property is set before Save, which may copy the values at once.
    /// </summary>
    public void OnChangeSelectGraphics(bool isHigh)
    {
        IsSelectHighGraphics = isHigh;
        Save();
        if (isHigh) QualityUtility.SetHighQuality();
        else QualityUtility.SetLowQuality();
    }

    void Save()
    {
        isChanged = true;
        // A running loop sees the flag just set and goes round again, so no second one is started.
        if (!isSaving) SaveAsync().Forget();
    }

    /// <summary>A slider changes with each frame, and a disk may take longer than one: a worker writes whatever is newest.</summary>
    async Task SaveAsync()
    {
        isSaving = true;
        // A failed write still lowers isSaving, so the next change can start the loop anew.
        try
        {
            // Ten changes during one write lead to one more write, with the values of the tenth.
            while (isChanged)
            {
                // Lowered before the values are copied: a change during the write raises it again
                // and is not lost.
                isChanged = false;
                // Copied here, so the worker gets one matching set and does not read properties
                // that may be changing.
                var (bgm, se, voice, isHigh) = (BgmVolume, SeVolume, VoiceVolume, IsSelectHighGraphics);
                await World.Current.Tasks.Outside(Task.Run(() => saveData.SaveGameSetting(bgm, se, voice, isHigh)));
            }
        }
        finally { isSaving = false; }
    }

    /// <summary>Kept before the player hears of it: however the message ends, the game comes back in the new language.</summary>
    public void SetLanguage(AssetLanguage language)
    {
        // Picking the current language again neither writes nor restarts.
        if (language == Language) return;
        Language = language;
        // Read afresh and written back whole, so the other global settings keep their stored
        // values.
        var settings = globalSettings.LoadGlobalSettings();
        settings.AssetSettings.Language = language;
        globalSettings.SaveGlobalSettings(settings);
        TellAndRestartAsync(SceneText.SettingDialog.LanguageChangeDialogBody).Forget();
    }

    public async Task OnUserDeleteButton()
    {
        // A cancelled dialog leaves everything as it is.
        if ((await dialogManager.ShowAsync(new UserDeleteConfirmDialog.Input())).IsDeleted) await TellAndRestartAsync(SceneText.UserDeleteSuccess.Body);
    }

    /// <summary>
    /// The game goes back only once the message is closed.
    /// </summary>
    async Task TellAndRestartAsync(SceneTextId body)
    {
        await dialogManager.TellAsync(SceneText.Common.Confirm, body);
        sceneController.GoFirst();
    }

    public void OnBack() => sceneController.BackOr(SceneName.Menu);
}
