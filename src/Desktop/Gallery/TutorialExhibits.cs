/*
 * Opens each kind of tutorial dialog on its own, without playing the tutorial up to it. An exhibit
 * only builds the input of its dialog and hands back the task of ShowAsync; the rest comes from
 * DialogExhibit. Texts come from the game's SceneText or are written here in both languages.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Ui.Kit;
using Hidamari.Game.Films;
using Hidamari.Game.Tutorial.Dialogs;
using Hidamari.Masters;

namespace Hidamari.Desktop.Gallery;

sealed class TutorialImageExhibit() : DialogExhibit("tutorial-image")
{
    /// <summary>
    /// The text is chosen here and not in a field, because Showing creates an exhibit once and uses
    /// it for both languages; the language is set just before the build.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new TutorialImageDialog.Input(
        "Images/Tutorial/restaurant", AppFacts.IsJapanese ? "ここが 新しい お店です。\nお客さんが 待っていますよ！" : "This is your new diner.\nThe guests are waiting!"));
}

sealed class TutorialSmallImageExhibit() : DialogExhibit("tutorial-small-image")
{
    /// <summary>
    /// Uses the game's own texts for getting a decoration, so a change to them appears here too.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new TutorialSmallImageDialog.Input(
        "Images/Tutorial/decorate_1", SceneText.DecoTutorial.GetDecoDialogTitle.ToText(), SceneText.DecoTutorial.GetDecoDialogBody.ToText()));
}

sealed class TutorialImageLinkExhibit() : DialogExhibit("tutorial-image-link")
{
    /// <summary>
    /// Like the small image, but with a fourth text for the link.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new TutorialImageLinkDialog.Input(
        "Images/Tutorial/decorate_2", SceneText.DecoTutorial.PlaceDecoDialogTitle.ToText(), SceneText.DecoTutorial.PlaceDecoDialogBody.ToText(),
        SceneText.DecoTutorial.PlaceDecoDialogLink.ToText()));
}

/// <summary>A film that covers the screen, with its way out.</summary>
sealed class TutorialFilmExhibit() : DialogExhibit("tutorial-film")
{
    /// <summary>
    /// Enough time for the film to be under way in the picture.
    /// </summary>
    public override double Seconds => 6;

    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new TutorialSkipMovieDialog.Input { MovieAssetName = "Movies/Tutorial/opening" });
}

/// <summary>Momo's first words.</summary>
sealed class TutorialSpeechExhibit() : DialogExhibit("tutorial-speech")
{
    public override double Seconds => 2;

    /// <summary>
    /// Besides the words, the dialog is told which cat speaks and which voice line belongs to them.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new TutorialSpeechDialogDialog.Input(
        AppFacts.IsJapanese ? "ようこそ、店長！\nきょうから いっしょに がんばろうね。" : "Welcome, boss!\nFrom today we're a team.", DinerCat.Momo, "Main/Tutorial/voice_chara001_tutorial", "line1"));
}

sealed class TutorialTextExhibit() : DialogExhibit("tutorial-text")
{
    public override double Seconds => 2;

    /// <summary>
    /// The place type ties the text to the currency display, which fits words about sales.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new TutorialTextDialog.Input(
        AppFacts.IsJapanese ? "売上が 入りました！\nさっそく せつびを レベルアップ！" : "Your first sales!\nSpend the Coins on a level-up.", TutorialUiPlaceType.Currency));
}
