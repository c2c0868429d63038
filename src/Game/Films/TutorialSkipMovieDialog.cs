using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Presentation.Movies;
using Hidamari.Engine.Movies;

namespace Hidamari.Game.Films;

/// <summary>Plays a film over the whole screen, which the player may leave at any time.</summary>
public sealed class TutorialSkipMovieDialog : DialogBase
{
    public enum SkipButtonType { CenterBottom, RightTop }

    public sealed record Input : IDialogInput<Output>
    {
        /// <summary>A film that is loaded already.</summary>
        public RawAsset? MovieAsset { get; init; }

        /// <summary>The load path of the film when none is given. Without either, the dialog closes at once.</summary>
        public string? MovieAssetName { get; init; }
        public SkipButtonType SkipButtonType { get; init; }
    }

    public sealed record Output;
}

public sealed class TutorialSkipMovieDialogModel(TutorialSkipMovieDialog.Input input, IAssetManager assetManager) : DialogModelBase
{
    public TutorialSkipMovieDialog.SkipButtonType SkipButtonType => input.SkipButtonType;

    /// <summary>None until it is found, and when there is none to play.</summary>
    public RawAsset? MovieAsset { get; private set; } = input.MovieAsset;

    public async Task PrepareAsync()
    {
        if (MovieAsset == null && string.IsNullOrEmpty(input.MovieAssetName)) Close();
        else if (MovieAsset == null) assetManager.LoadRaw(input.MovieAssetName!, withData: false, movie => MovieAsset = movie);
        await assetManager.WaitAsync();
    }

    public void Close() => ResultCompletionSource.TrySetResult(new TutorialSkipMovieDialog.Output());
}

public sealed class TutorialSkipMovieDialogView : DialogViewBase
{
    const float FadeSeconds = .15f;

    public required MoviePlayer MoviePlayer { get; init; }

    /// <summary>All that is seen.</summary>
    public required CanvasGroup Film { get; init; }

    /// <summary>One for each place; the one that is asked for is shown.</summary>
    public required IReadOnlyDictionary<TutorialSkipMovieDialog.SkipButtonType, TextButton> SkipButtons { get; init; }

    TutorialSkipMovieDialogModel model = null!;
    ISoundPlayer soundPlayer = null!;
    bool isMusicPaused;

    void Constructor(TutorialSkipMovieDialogModel model, ISoundPlayer soundPlayer) => (this.model, this.soundPlayer) = (model, soundPlayer);

    public override async Task PrepareAsync()
    {
        await model.PrepareAsync();
        if (model.MovieAsset is { } movie) await MoviePlayer.LoadMovieAsync(movie.FilePath);
        foreach (var (place, button) in SkipButtons)
        {
            button.Object.Active = place == model.SkipButtonType;
            button.OnClickAsObservable.Subscribe(_ => StopMovieAndCloseAsync().Forget()).AddTo(this);
        }
    }

    public override async Task OpenAnimationAsync()
    {
        await base.OpenAnimationAsync();
        if (model.MovieAsset != null) PlayMovieAsync().Forget();
    }

    async Task PlayMovieAsync()
    {
        isMusicPaused = true;
        soundPlayer.PauseWithCategory(CueSoundCategory.Bgm);
        await MoviePlayer.PlayAsync(DestroyToken);
        await MoviePlayer.WaitUntilPlayEndAsync(DestroyToken);
        model.Close();
    }

    async Task StopMovieAndCloseAsync()
    {
        if (MoviePlayer.IsPlayEnded) return;
        await MoviePlayer.PauseAsync();
        model.Close();
    }

    /// <summary>What fills the screen fades away where it is: other dialogs shrink, which would show its edges.</summary>
    public override async Task CloseAnimationAsync()
    {
        Film.Interactable = false;
        await Tween.Value(Film, 1, 0, FadeSeconds, alpha => Film.Alpha = alpha);
        await base.CloseAnimationAsync();
    }

    protected override void OnAndroidBackKeyCore() => StopMovieAndCloseAsync().Forget();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        // However the film ended: whoever opened it would else go on in silence.
        if (isMusicPaused) soundPlayer.ResumeWithCategory(CueSoundCategory.Bgm);
    }
}

sealed class TutorialSkipMovieDialogLayout : DialogLayout<TutorialSkipMovieDialog, TutorialSkipMovieDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        MovieScreen screen = new() { TakesTouches = false };
        MoviePlayer player = new() { Target = screen };
        CanvasGroup group = new();
        var view = new TutorialSkipMovieDialogView
        {
            MoviePlayer = player, Film = group, IsEnableBlur = false,
            SkipButtons = new Dictionary<TutorialSkipMovieDialog.SkipButtonType, TextButton>
            {
                [TutorialSkipMovieDialog.SkipButtonType.CenterBottom] = Skip(Place.Bottom(0, 110, 360, 100)),
                [TutorialSkipMovieDialog.SkipButtonType.RightTop] = Skip(Place.TopRight(170, 78, 280, 92)),
            },
        };
        var film = new SceneObject("Film", Place.Fill()) { group, new Image(TextLook.Cream), new SceneObject("Screen", Place.Fill()) { screen, player } };
        foreach (var button in view.SkipButtons.Values) film.Add(button);
        return (view, film);
    }

    static TextButton Skip(RectTransform place) => new(SceneText.MainTutorial.MovieSkipButtonText, ButtonLook.Paper, place) { Sound = AppButton.SeType.Cancel };
}
