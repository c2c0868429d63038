/*
 * Gives TitleModel one place to ask about account, language and contact address, and passes the
 * work on to user data, global settings and the title's own save. Only SetLanguage does more than
 * pass on, as it writes to two stores.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Server.Users;

namespace Hidamari.Game.Startup.Title;

public interface ITitleRepository
{
    bool HasUserData();
    Task RequestLoginApiAsync();

    /// <summary>Gives the id of the new account.</summary>
    Task<string> RequestCreateUserApiAsync(string platform);
    string? GetUserId();
    AssetLanguage GetLanguage();

    /// <summary>Also ends the first choice. The running game keeps its language until the next start-up.</summary>
    void SetLanguage(AssetLanguage language);
    bool HasLanguageSelectionFinished();
    string GetContactUsUrl();
}

public sealed class TitleRepository(
    UserDataLocalSaveData userSaveData, IGlobalSettingsRepository globalSettingsRepository, TitleLocalSaveData titleLocalSaveData, UserRepository userRepository,
    GameSettingFactory gameSettingFactory) : ITitleRepository
{
    public bool HasUserData() => userRepository.HasUserData();
    /// <summary>
    /// Whether a request is really sent is decided by LogInIfNeededAsync.
    /// </summary>
    public Task RequestLoginApiAsync() => userRepository.LogInIfNeededAsync();
    public Task<string> RequestCreateUserApiAsync(string platform) => userRepository.CreateUserAsync(platform);
    public string? GetUserId() => userSaveData.GetUserId();
    public AssetLanguage GetLanguage() => globalSettingsRepository.LoadGlobalSettings().AssetSettings.Language;

    public void SetLanguage(AssetLanguage language)
    {
        // Loads the settings, changes the language alone and saves them whole, so the other values
        // go back as they were read.
        var settings = globalSettingsRepository.LoadGlobalSettings();
        settings.AssetSettings.Language = language;
        globalSettingsRepository.SaveGlobalSettings(settings);
        // Comes last: if saving throws, the choice does not count as made and the player is asked
        // again.
        titleLocalSaveData.SetHasLanguageSelectionFinished(true);
    }

    public bool HasLanguageSelectionFinished() => titleLocalSaveData.GetHasLanguageSelectionFinished();
    public string GetContactUsUrl() => gameSettingFactory.GetContactUsUrl();
}
