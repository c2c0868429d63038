using Hidamari.Client.Presentation.Movies;
using Hidamari.Client.Ui.Fading;
using Hidamari.Client.Ui.Prompts;
using Hidamari.Game.Reveals;

namespace Hidamari.Game.Gachas.Performance;

public sealed class GachaPerformanceView : Component, ISceneView
{
    /// <summary>The first tap opens the capsules, so it is asked for more warmly than the others.</summary>
    static readonly Color calling = Color.Hex("#ff9d8c");

    internal const string In = "In", Out = "Out";

    public required MoviePlayer Movie { get; init; }
    public required FaderBase MovieFader { get; init; }
    public required GachaPerformanceAnimatorView Card { get; init; }
    public required TapScreenAnimator TapScreenAnimator { get; init; }

    /// <summary>The light behind the cards.</summary>
    public required Animator BackImageAnimator { get; init; }

    /// <summary>Waits for the first tap, as it jumped out of the film.</summary>
    public required Image Capsule { get; init; }
    public required AppButton SkipButton { get; init; }
    public required FaderBase SkipFader { get; init; }

    GachaPerformancePresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;

    void Constructor(GachaPerformancePresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    public async Task PrepareAsync()
    {
        MovieFader.ShowImmediately();
        SkipFader.HideImmediately();
        TapScreenAnimator.Prepare();
        await presenter.PrepareAsync();
        if (presenter.AnimatorPresenters is [var first, ..]) Capsule.Sprite = World.Content.Sprite(PropSprites.Capsule((int)first.Rarity));
        // Here the curtain hides the wait for the first picture.
        if (presenter.MovieFile is { } film) await Movie.LoadMovieAsync(film, DestroyToken);
        await soundPlayer.StopBgmAsync();
        await soundPlayer.PlayBgmAsync(presenter.BgmSoundData!);
    }

    public async Task RunAsync()
    {
        if (presenter.MovieFile != null) await PlayMoviePerformanceAsync(DestroyToken);
        if (presenter.AnimatorPresenters.Count > 0) await PlayItemDropPerformanceAsync(DestroyToken);
        presenter.GoToResult();
    }

    /// <summary>A tap leads to the end of the prologue. From there on the film tells how rare the find is, and nothing skips that.</summary>
    async Task PlayMoviePerformanceAsync(CancellationToken token)
    {
        await Movie.PlayAsync(token);
        if (await IsFirstAsync(stop => TapScreenAnimator.WaitUntilTapAsync(null, stop), stop => Wait.Until(() => Movie.Time >= presenter.MoviePrologueDuration, stop), token))
            await Movie.SetTimeAsync(presenter.MoviePrologueDuration, token);
        await Movie.WaitUntilPlayEndAsync(token);
        MovieFader.HideAsync(token).Forget();
    }

    async Task PlayItemDropPerformanceAsync(CancellationToken token)
    {
        SkipFader.ShowAsync(token).Forget();
        await IsFirstAsync(ShowCardsAsync, stop => SkipButton.WaitUntilClickAsync(token: stop), token);
        BackImageAnimator.SetTrigger(Out);
        SkipFader.HideAsync(token).Forget();
    }

    async Task ShowCardsAsync(CancellationToken token)
    {
        await TapScreenAnimator.WaitUntilTapAsync(calling, token);
        BackImageAnimator.SetTrigger(In);
        // From here on the cards themselves sound.
        TapScreenAnimator.TapButton.Sound = AppButton.SeType.None;
        foreach (var one in presenter.AnimatorPresenters)
        {
            Card.Initialize(one, soundPlayer);
            await Card.PlayAndWaitStartAnimationAsync(token);
            await TapScreenAnimator.WaitUntilTapAsync(TextLook.Cream, token);
            await Card.PlayAndWaitEndAnimationAsync(token);
        }
    }

    /// <summary>Runs two things side by side until one of them ends, and stops the other. True when that was the first one.</summary>
    static async Task<bool> IsFirstAsync(Func<CancellationToken, Task> one, Func<CancellationToken, Task> other, CancellationToken token)
    {
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(token);
        var task = one(stop.Token);
        var ended = await Task.WhenAny(task, other(stop.Token));
        stop.Cancel();
        await ended;
        return ended == task;
    }
}
