/*
 * Plays one film in a dialog, and closes the dialog when the film ends or the player confirms that
 * it should stop. PrepareAsync starts the film without waiting for it, so button and back key can
 * be used before it is loaded, and both check for that. Each change between playing and pausing by
 * the player goes through SetPausedAsync, which keeps the mark in step with the film. The layout
 * builds the parts and hands them to the view.
 */
using Hidamari.Client.Presentation.Movies;
using Hidamari.Engine.Movies;

namespace Hidamari.Game.Archives;

public sealed class ComicDisplayDialogView : DialogViewBase
{
    public required RoundButton TogglePlayButton { get; init; }
    public required MoviePlayer MoviePlayer { get; init; }

    /// <summary>Lies over the film while it stands still.</summary>
    public required SceneObject PausedMark { get; init; }

    ComicDisplayDialogModel model = null!;

    void Constructor(ComicDisplayDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        TogglePlayButton.OnClickAsObservable.Subscribe(_ => TogglePlayAsync().Forget()).AddTo(this);
        // Not awaited, since this task lasts until the film is over and would hold back the
        // preparation for as long.
        PlayMovieAsync().Forget();
        return Task.CompletedTask;
    }

    async Task PlayMovieAsync()
    {
        await MoviePlayer.LoadMovieAsync(model.ComicMovie.FilePath, DestroyToken);
        await MoviePlayer.PlayAsync(DestroyToken);
        await MoviePlayer.WaitUntilPlayEndAsync(DestroyToken);
        // The dialog may be gone by the time the wait ends, and then there is nothing left to
        // close.
        if (this.Exists()) await CloseAsync();
    }

    /// <summary>A film that is not there yet can neither stand still nor go on.</summary>
    Task TogglePlayAsync() => MoviePlayer.IsLoaded ? SetPausedAsync(!MoviePlayer.IsPaused) : Task.CompletedTask;

    async Task SetPausedAsync(bool isPaused)
    {
        PausedMark.Active = isPaused;
        await (isPaused ? MoviePlayer.PauseAsync(DestroyToken) : MoviePlayer.PlayAsync(DestroyToken));
    }

    async Task CloseAfterConfirmationAsync()
    {
        if (!MoviePlayer.IsLoaded)
        {
            // Nothing runs yet that could be missed.
            model.OnClose();
            return;
        }
        // Noted before the pause below. A player who decides to stay gets a running film back,
        // while one that was already paused stays paused.
        var wasPaused = MoviePlayer.IsPaused;
        await SetPausedAsync(true);
        if (await model.OnCloseConfirmationAsync()) await CloseAsync();
        else if (!wasPaused) await SetPausedAsync(false);
    }

    async Task CloseAsync()
    {
        // The film falls silent before the result is set, because the archive resumes its music
        // once the dialog is done.
        await MoviePlayer.PauseAsync(DestroyToken);
        model.OnClose();
    }

    protected override void OnAndroidBackKeyCore() => CloseAfterConfirmationAsync().Forget();
}

sealed class ComicDisplayDialogLayout : DialogLayout<ComicDisplayDialog, ComicDisplayDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        MovieScreen screen = new() { TakesTouches = false };
        MoviePlayer player = new() { Target = screen };
        var paused = new SceneObject("Paused", Place.Center(0, 0)) { Standing.At(Sprites.Play, 0, 0, 2.4f) };
        // The film starts by itself, so the mark is hidden until the first pause.
        paused.Active = false;
        var view = new ComicDisplayDialogView
        {
            MoviePlayer = player, PausedMark = paused,
            TogglePlayButton = new(Sprites.Pause, Place.Bottom(0, 72, 0, 0)),
        };
        var frame = new DialogFrame(1010, 1452);
        frame.Add(new SceneObject("Film", Place.Top(0, 665, 950, 1266)) { screen, player, paused });
        frame.Add(view.TogglePlayButton);
        frame.Add(view.ClosedBy(RoundButton.Close(30, 26)));
        return (view, frame.Object);
    }
}
