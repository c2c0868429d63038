/*
 * Stands between TitleView and TitleModel: it passes taps on and keeps the voices that the view
 * chooses from. PrepareAsync must finish before a voice is picked, since the list is empty until
 * then.
 */
namespace Hidamari.Game.Startup.Title;

/// <summary>What one cat says on the title.</summary>
public sealed record CharacterVoice(CueSoundData TitleCall, CueSoundData GameStart);

public sealed class TitlePresenter(TitleModel model)
{
    public string? UserId => model.UserId;
    public bool HasReloadByLanguageChanged => TitleModel.HasReloadByLanguageChanged;
    public IReadOnlyList<CharacterVoice> Voices { get; private set; } = [];

    public async Task PrepareAsync()
    {
        await model.PrepareAsync();
        Voices = [.. Voice.Title.BuiltinCharacterIds.Select(id => new CharacterVoice(Voice.Title.GetBuiltinTitleCallVoice(id), Voice.Title.GetBuiltinGameStartVoice(id)))];
    }

    public Task RunAsync() => model.RunAsync();
    public Task OnTapScreen() => model.OnTapScreen();
    public Task OnAndroidBackKey() => model.OnAndroidBackKey();
    /// <summary>
    /// The view does not wait for the dialog. Forget lets the task run on by itself, here and for
    /// the cache and contact buttons.
    /// </summary>
    public void OnClickTermsButton() => model.ShowTermsDialogAsync().Forget();
    public void OnClickDataTransferButton() => model.GoToDataTransferScene();
    public void OnClickCacheClearButton() => model.CacheClearDialogAsync().Forget();
    public void OnClickContactUsButton() => model.ContactUsDialogAsync().Forget();
}
