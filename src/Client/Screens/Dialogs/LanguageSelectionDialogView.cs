/*
 * Lets the player pick a language from a dropdown and hands the pick to whoever awaits the dialog.
 * The layout builds the controls, and the view fills the dropdown and ties it both ways to the
 * model, which holds the current choice. The OK button and the Android back key both end in the
 * model, which completes the result.
 */
using Hidamari.Client.Assets;
using Hidamari.Client.Ui.Dropdowns;
using Hidamari.Client.Ui.Kit;

namespace Hidamari.Client.Screens.Dialogs;

public sealed class LanguageSelectionDialogModel(LanguageSelectionDialog.Input input) : DialogModelBase
{
    readonly ReactiveProperty<AssetLanguage> language = new(input.Language);

    public ReadOnlyReactiveProperty<AssetLanguage> Language => language;
    public void SetLanguage(AssetLanguage chosen) => language.Value = chosen;
    public void Close() => ResultCompletionSource.TrySetResult(new LanguageSelectionDialog.Output(HasCanceled: false, language.Value));
    /// <summary>
    /// Answers with the language proposed at the start, so a pick already made in the dropdown is
    /// dropped.
    /// </summary>
    public void Cancel() => ResultCompletionSource.TrySetResult(new LanguageSelectionDialog.Output(HasCanceled: true, input.Language));
}

public sealed class LanguageSelectionDialogView : DialogViewBase
{
    public required AppDropdown Dropdown { get; init; }
    public required TextButton OkButton { get; init; }

    LanguageSelectionDialogModel model = null!;

    void Constructor(LanguageSelectionDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        // One sorted array serves both directions: its names fill the dropdown, and an index
        // coming back is looked up in it.
        var languages = LanguageUtility.CreateSortedLanguages();
        int IndexOf(AssetLanguage language) => Array.FindIndex(languages, pair => pair.Language == language);
        Dropdown.Initialize([.. languages.Select(pair => pair.Name)], IndexOf(model.Language.CurrentValue));
        // Subscribing passes on the current value at once. The two subscriptions do not chase each
        // other, since the property publishes no value equal to the one it holds.
        model.Language.Subscribe(language => Dropdown.ChangeIndex(IndexOf(language))).AddTo(this);
        Dropdown.Index.Subscribe(index => model.SetLanguage(languages[index].Language)).AddTo(this);
        OkButton.OnClickAsObservable.Subscribe(_ => model.Close()).AddTo(this);
        return Task.CompletedTask;
    }

    protected override void OnAndroidBackKeyCore()
    {
        // The first press only folds an open list; with the list closed, the press cancels.
        if (Dropdown.IsOpen) Dropdown.Close();
        else model.Cancel();
    }
}

sealed class LanguageSelectionDialogLayout : DialogLayout<LanguageSelectionDialog, LanguageSelectionDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var view = new LanguageSelectionDialogView
        {
            Dropdown = new AppDropdown(Place.Top(0, 262, 760, 108)), OkButton = new TextButton(SceneText.Common.OkButton, ButtonLook.Teal, Place.Bottom(0, 116, 480, 108)),
        };
        var frame = new DialogFrame(980, 800, SceneText.LanguageSelectionDialog.Title)
        {
            new SceneObject("Body", Place.Top(0, 142, 820, 60)) { new Label(SceneText.LanguageSelectionDialog.Body.ToText(), TextLook.Title(34)) },
            view.OkButton, view.Dropdown,
        };
        frame.Guests = (DinerCat.Momo, DinerCat.Latte);
        return (view, frame.Object);
    }
}
