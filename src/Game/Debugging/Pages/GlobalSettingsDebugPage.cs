/*
 * Switches the server or the language, or deletes the local records, and then starts the game
 * again. A changed choice is put into the shared GlobalSettings and saved by SaveAndRestart.
 * Deleting goes straight to Restart and saves no settings.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Game.Debugging.Sheet;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>Where the game gets its data from, in which language, and who plays. Each choice starts it anew.</summary>
public sealed class GlobalSettingsDebugPage(IGlobalSettingsRepository globalSettingsRepository, AppPlatformSdk appPlatformSdk, ISceneController sceneController) : DebugPage
{
    public const string PageName = "グローバル設定";

    const double DoubleTapSeconds = .2;

    readonly GlobalSettings globalSettings = GlobalSettings.Instance;
    /// <summary>
    /// The last tap that did not delete. A tap that comes too late becomes the first of a new pair.
    /// </summary>
    double lastTap;

    public override string Title => PageName;

    protected internal override void Fill()
    {
        var labels = Array.ConvertAll(ServerEnvironment.List, environment => environment.Label);
        // The labels keep the order of ServerEnvironment.List, so the chosen index fits both.
        AddPicker("アクセス先のサーバー", labels, Array.IndexOf(labels, globalSettings.ServerEnvironment.Label), chosen => OnEnvironmentConfirmed(ServerEnvironment.List[chosen]));
        // The casts between language and index need AssetLanguage to count from 0 without gaps.
        AddPicker("言語", Enum.GetNames<AssetLanguage>(), (int)globalSettings.AssetSettings.Language, chosen => OnLanguageConfirmed((AssetLanguage)chosen));
        AddLabel("");
        AddButton("全環境のユーザー削除（クライアントのみ）", TapDelete, "素早く２回タップしてください", new Color(1, 0, 0));
    }

    /// <summary>Until the game starts anew, which always begins with the released servers.</summary>
    void OnEnvironmentConfirmed(ServerEnvironment environment)
    {
        // Choosing what is already set neither saves nor restarts.
        if (environment.Label == globalSettings.ServerEnvironment.Label) return;
        globalSettings.ServerEnvironment = environment;
        SaveAndRestart();
    }

    void OnLanguageConfirmed(AssetLanguage language)
    {
        if (language == globalSettings.AssetSettings.Language) return;
        globalSettings.AssetSettings.Language = language;
        SaveAndRestart();
    }

    void SaveAndRestart()
    {
        globalSettingsRepository.SaveGlobalSettings(globalSettings);
        Restart();
    }

    void TapDelete()
    {
        var now = World.Clock.Time;
        // Taps at 10.0 and 10.15 seconds delete; taps at 10.0 and 10.3 do not.
        if (now - lastTap <= DoubleTapSeconds) DeleteLocalSaveData();
        else lastTap = now;
    }

    void DeleteLocalSaveData()
    {
        // What is still under way would write its record again.
        LocalSaveDataSettings.Initialize(new ForgottenRecords());
        // Delete throws if the folder is missing, hence the question first.
        if (Directory.Exists(GlobalConstants.LocalSaveDataRootDirectory)) Directory.Delete(GlobalConstants.LocalSaveDataRootDirectory, recursive: true);
        appPlatformSdk.ResetCrashReportUserId();
        Restart();
    }

    void Restart()
    {
        // Needs the page to hang below the sheet in the object tree.
        Object.GetAbove<DebugSheet>()!.Hide();
        sceneController.GoFirst();
    }
}
