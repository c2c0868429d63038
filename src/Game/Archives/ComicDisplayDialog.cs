using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Archives;

/// <summary>Plays a little film and closes when it is over.</summary>
public sealed class ComicDisplayDialog : DialogBase
{
    /// <param name="ComicMovie">Only its file counts.</param>
    public sealed record Input(RawAsset ComicMovie) : IDialogInput<Output>;

    public sealed record Output;
}

public sealed class ComicDisplayDialogModel(ComicDisplayDialog.Input input, IDialogManager dialogManager) : DialogModelBase
{
    public RawAsset ComicMovie => input.ComicMovie;

    public void OnClose() => ResultCompletionSource.TrySetResult(new ComicDisplayDialog.Output());

    /// <summary>True when the player really wants to stop.</summary>
    public Task<bool> OnCloseConfirmationAsync() => dialogManager.AskAsync(SceneText.Archive.ConfirmExitMovieTitle, SceneText.Archive.ConfirmExitMovieMessage);
}
