using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Films;
using Hidamari.Game.Tutorial.Dialogs;

namespace Hidamari.Game.Gachas.Result;

/// <summary>Tells a new player what decorations are good for and how to put them up. Comes after a draw until it was seen to its end.</summary>
public sealed class FirstDrawGuide(ITutorialRepository tutorial, IDialogManager dialogs, ILoader loader)
{
    /// <summary>Seconds for a look at the first prizes, before the explanation covers them.</summary>
    const float FirstLook = 1.2f;

    /// <param name="token">Cancelled when the player leaves meanwhile.</param>
    public async Task ShowIfNeededAsync(CancellationToken token)
    {
        if (tutorial.IsViewedTutorialMovie(TutorialMovieType.GachaDecoTutorial)) return;
        await Wait.Seconds(FirstLook, token);
        await dialogs.ShowAsync(new TutorialSmallImageDialog.Input(
            tutorial.GetTutorialImageName(TutorialConstant.GachaGetDecoTutorialImageId), SceneText.DecoTutorial.GetDecoDialogTitle.ToText(), SceneText.DecoTutorial.GetDecoDialogBody.ToText()));
        var place = await dialogs.ShowAsync(new TutorialImageLinkDialog.Input(
            tutorial.GetTutorialImageName(TutorialConstant.GachaPlaceDecoTutorialImageId), SceneText.DecoTutorial.PlaceDecoDialogTitle.ToText(), SceneText.DecoTutorial.PlaceDecoDialogBody.ToText(),
            SceneText.DecoTutorial.PlaceDecoDialogLink.ToText()));
        if (tutorial.GetTutorialMovieByType(TutorialMovieType.GachaDecoTutorial) is not { } film) return;
        if (place.IsLinkClicked)
            await dialogs.ShowAsync(new TutorialSkipMovieDialog.Input { MovieAssetName = film.MoviePath, SkipButtonType = TutorialSkipMovieDialog.SkipButtonType.RightTop });
        await dialogs.TellAsync(SceneText.DecoTutorial.CompleteTutorialDialogTitle, SceneText.DecoTutorial.CompleteTutorialDialogBody);
        using (loader.ShowConnection()) await tutorial.RequestTutorialMoviePlayApiAsync(film.Id);
    }
}
